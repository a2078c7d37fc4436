namespace Korvane;

/// <summary>
/// A bot: sails a ship and sends the orders that a player's client would send. Runs on the one client that the server
/// chose. About once a second it looks around, fights and steers on. A mode says where its bots want to go and how well
/// they play.
/// </summary>
public abstract partial class AIControllerBase : Component
{
    const int GuidedAttacks = 80, SpeedUps = 33;
    const float Near = 3;       // ship's lengths from a place at which the bot counts as there

    /// <summary>Seconds after which it looks again whether the server has answered. On a slow line that may be so between any two rounds, and never at one.</summary>
    const float Moment = 0.2f;

    double _fought;

    /// <summary>The ship that it sails.</summary>
    protected ShipControl Ship { get; private set; } = null!;

    protected Lookout Lookout { get; private set; } = null!;

    /// <summary>How well it plays this battle.</summary>
    protected Skill Skill { get; set; } = Skill.Best;

    /// <summary>Where it is heading.</summary>
    protected Vector3 TPos { get; set; }

    /// <summary>Where it may roam.</summary>
    protected Vector3[] Points { get; set; } = [];

    protected static Config.game_config.Types.Record Rules => Config.game_config.Row;

    /// <summary>The row for a score, which is a whole hundred; null if there is none. Some modes have a table of their own.</summary>
    protected virtual Skill? GetDateByRd(int id) => Config.aicfg.Find(id) is { } row
        ? new(row.Shd, row.Actd, row.Skilld, row.Focus / 100f, row.Zoomk / 100f)
        : null;

    /// <summary>Where to go first.</summary>
    protected abstract Vector3 GetTPos1();

    /// <summary>Where to go when it has arrived.</summary>
    protected abstract Vector3 GetTPos();

    /// <summary>A change of mind on the way; asked in every round.</summary>
    protected virtual Vector3 GetTPos2() => TPos;

    protected virtual bool CheckCanSpeedup() => Ship.InvisibleDur <= 0;

    /// <summary>In a player's first battles it leaves the second weapon and the captain alone.</summary>
    protected virtual bool SparesBeginners => true;

    protected virtual Vector3[] GetPoins() => AIMgr.Ins.Points[Ship.Info.TeamID - 1];

    /// <summary>Whom to fire at, first choice first.</summary>
    protected virtual void GetEscs(List<Sighting> enemies) => enemies.Sort(static (a, b) => a.Distance.CompareTo(b.Distance));

    protected override void OnCreated()
    {
        Ship = Get<ShipControl>();
        Lookout = new Lookout(Ship);
        _tactics = new CaptainTactics(Ship, Lookout);
    }

    protected override void OnShown()
    {
        PlaceGuide();
        Run(SyncGame());
        Run(IStrategy());
        if (GameData.IsOnServer && !GameData.IsPractice) Run(ISendEmoji());
    }

    /// <summary>Switched off it sails no more, though its node stays.</summary>
    protected override void OnHidden()
    {
        StopRoutines();
        if (_guide.Exists()) _guide.Node.Active = false;
    }

    protected override void OnDestroyed()
    {
        if (_guide.Exists()) _guide.Node.Destroy();
    }

    protected static bool Draws(int chance) => GameRandom.Range(0, 100) < chance;

    /// <summary>Round after round, as long as it is switched on.</summary>
    protected virtual async Routine IStrategy()
    {
        Points = GetPoins();
        await Wait.Frame;
        Skill = GetDateByRd(Ship.Info.Score / 100 * 100) ?? Skill.Best;
        if (BattleInfo.Ins.RealCnt == 1 && Ship.Info.TeamID != BattleInfo.Ins.MyInfo.TeamID) Skill = Skill.Times(Skill.Zoom);
        TPos = GetTPos1();
        await Wait.Seconds(GameRandom.Range(0f, 1f));

        while (true)
        {
            while (!Ship.CanMove) await Wait.Frame;
            TPos = GetTPos2();
            Lookout.Look();
            GetEscs(Lookout.Enemies);
            bool waits = PVPClient.Ins?.Owes(_fought) == true;
            if (!waits) Fight();

            await Sail(waits ? Moment : 1);
        }
    }

    void Fight()
    {
        _fought = Time.Real;
        if (Draws(AttackChance()))
        {
            FireMain();
            FireSub();
            UseCaptain();
        }
        if (CheckCanSpeedup() && Ship.CurSpeedUpCd == 0 && Draws(SpeedUps)) Send(new Msg.SyncSpeedUp { PlayerID = Ship.Info.Id });
    }

    /// <summary>On towards its goal, or to the next one.</summary>
    protected Routine Sail(float seconds = 1)
    {
        if (Vector3.Distance(Ship.Node.Position, TPos) < Near * Ship.Size.Z) TPos = GetTPos();
        return IMove(TPos, seconds);
    }

    /// <summary>It holds back when everybody whom it sees is far off.</summary>
    int AttackChance()
    {
        if (GameData.IsGuide) return GuidedAttacks;
        bool seesAny = false;
        foreach (var enemy in Lookout.Enemies)
        {
            if (enemy.IsHidden) continue;
            if (enemy.Distance <= Ship.Rd.MainRange / 2) return Skill.Attacks;
            seesAny = true;
        }
        return seesAny ? Skill.Attacks / 2 : Skill.Attacks;
    }

    /// <summary>In a lesson nobody passes it on: the ship obeys at once.</summary>
    protected void Send(Google.Protobuf.IMessage order)
    {
        if (!GameData.IsGuide) PVPClient.Ins?.Send(order);
        else if (order is Msg.SyncMainFire guns) Ship.FireMain(guns, 0);
        else if (order is Msg.SyncTorpedoFire torpedoes) Ship.FireTorpedo(torpedoes, 0);
        else if (order is Msg.SyncSpeedUp) Ship.SkillSpeedUp(0);
    }
}
