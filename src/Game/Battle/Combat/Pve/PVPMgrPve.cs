namespace Korvane;

/// <summary>
/// An expedition: stage after stage in one sea, without a battle server. The hull that is left, and the clock, go on from one to the
/// next. The main server hears of every stage and says what may be chosen after it.
/// </summary>
public sealed partial class PVPMgrPve : PVPMgr
{
    const float OpeningTime = 0.8f, ResultDelay = 1;

    /// <summary>The enemies of this stage.</summary>
    readonly List<ShipControl> _enemies = [];

    bool _isFighting;

    /// <summary>What is left of the enemies, and the clock of the whole run.</summary>
    public required PveTitleUI PTU { get; init; }

    /// <summary>Holds the dialogs between the stages.</summary>
    public required Node UIPanel { get; init; }

    /// <summary>White before a stage begins.</summary>
    public required Image Mask { get; init; }

    /// <summary>Keeps touches away while the main server is asked.</summary>
    public required LoadingUI LoadingUI { get; init; }

    public required PveSea Sea { get; init; }

    /// <summary>From 1; the eleventh has no end.</summary>
    static int Chapter => GameData.PveInfo!.PveIndex;

    /// <summary>Asks the main server until it has answered. It takes a question that comes twice as one.</summary>
    public async Routine<T> Ask<T>(Func<MainClient, Routine<T>> question) => await Busy(MainClient.Ins!.Insist(question));

    /// <summary>The player waits for an answer, or watches something.</summary>
    public bool IsBusy => LoadingUI.Node.Active;

    /// <summary>Nothing can be pressed until it is done.</summary>
    public async Routine<T> Busy<T>(Routine<T> work)
    {
        LoadingUI.Node.Active = true;
        try
        {
            return await work;
        }
        finally
        {
            LoadingUI.Node.Active = false;
        }
    }

    /// <summary>The own ship is sunk, or all enemies are, or the time is up.</summary>
    bool IsDecided => MyShipControl.Die || PTU.IsTimeOut() || _enemies.TrueForAll(enemy => enemy.Die);

    /// <summary>Home. What has been reached is kept there.</summary>
    public void Leave()
    {
        Time.Scale = 1;
        World.Scenes.Load("to_menu");
    }

    public void Pause()
    {
        if (_isFighting && !IsDecided && Time.Scale > 0) PTU.Pause();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        var ship = GameData.AllShips[Info.PveShipId];
        var own = TakePart(Info.PveShipId);
        own.Crew = GameData.GetCrewBonuses(ship);
        (own.YokeSkillId, own.YokeSkillLv) = (Config.ships.Of(ship.CfgId).YokeSkillId, GameData.GetYokeSkillLevel(ship.CfgId));
        MyShipControl = Enter(own);
        App.Ins!.OnLoseFocus += Pause;
        App.Ins.OnGainFocus += Pause;
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        MyShipControl.CurHP = Info.PveCurHp > 0 ? Info.PveCurHp : MyShipControl.MaxHP;
        Run(ISail());
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        Time.Scale = 1;
        if (App.Ins is not { } app) return;
        app.OnLoseFocus -= Pause;
        app.OnGainFocus -= Pause;
    }

    async Routine ISail()
    {
        Info.GameOver = true;       // as between two stages: she doesn't recover while he chooses
        if (Info.IsPveTimeOffered) await IShow<PveRecoverMgr>();
        await IChoose(Info.WaitChooseBuffs);
        if (Info.PveIndex == 1) MyShipControl.CurHP = MyShipControl.MaxHP;      // her first perk may be more hull
        while (true)
        {
            await IOpenStage();
            bool isWon = await IFight();
            if (PTU.IsTimeOut()) await ITellTimeOut();
            else await Wait.Seconds(ResultDelay);

            var (hp, ship, stage, seconds) = (Math.Max(0, MyShipControl.CurHP), Info.PveShipId, Info.PveIndex, PTU.GetDur());
            var answer = await Ask(client => client.FinishPveBattle(isWon, hp, ship, stage, seconds));
            if (!isWon)
            {
                ShowOver(Info.PveIndex - 1 > GameData.PveInfo!.BestSubIndex ? PveEnd.Best : PveEnd.Sunk);
                return;
            }
            if (!answer.IsValid)
            {
                Leave();
                return;
            }

            Info.PveIndex++;
            if (Chapter < Campaign.EndlessChapter && Info.PveIndex > PveStage.Count(Chapter))
            {
                ShowOver(PveEnd.Cleared);
                return;
            }
            if (answer.IsWatchAd) await IShow<PveRecoverMgr>();
            else if (answer.BuffIds.Count > 0) await IChoose(answer.BuffIds);
            if (!(await IShow<PveSuccessMgr>()).IsGoingOn) return;
        }
    }

    /// <summary>Until all enemies are sunk, or the own ship for good, or the time is up.</summary>
    async Routine<bool> IFight()
    {
        while (true)
        {
            _isFighting = true;
            if (!App.Ins!.HasFocus) Pause();        // he has turned away before it began
            await Wait.Until(() => IsDecided);
            _isFighting = false;
            Info.GameOver = true;
            if (PTU.IsTimeOut()) return false;
            if (!MyShipControl.Die) return true;
            if (!Info.HasPveReBirthTime) return false;
            Info.HasPveReBirthTime = false;
            if (!(await IShow<PveRebirthMgr>()).IsRaised) return false;
            Raise();
        }
    }

    /// <summary>Back at the place of departure, whole; the enemies are as they were.</summary>
    void Raise()
    {
        MyShipControl.ReBorth();
        MyShipControl.Node.Active = true;
        BattleUI.Ins?.ShowControl();
        Info.GameOver = false;
    }
}
