namespace Korvane;

/// <summary>
/// The first bot there was. It reads no table: its chances are fixed, and how eager it is follows its score alone. No mode
/// sends it out; it sails a ship that carries it, whoever runs the other bots.
/// </summary>
public sealed class AIControllerBak : AIControllerBase
{
    const int Fires = 84, Freezes = 19, Launches = 19, Burns = 69;      // per cent
    const int LeastEager = 10, LeastEagerFriend = 25;
    const float Aim = 0.5f, RoundTime = 3, FireReach = 45;

    /// <summary>Shares of the guns' range. Within the first it takes any target, within each further one half as often.</summary>
    static readonly float[] _bands = [0.3f, 0.5f, 0.7f, 0.9f, 1];

    /// <summary>Per cent of the highest league's score.</summary>
    int Eagerness => Math.Max(
        Ship.Info.TeamID == BattleInfo.Ins.MyInfo.TeamID ? LeastEagerFriend : LeastEager,
        Ship.Info.Score * 100 / CfgMgr.GetTable<Config.arena>().Records[^1].Score);

    protected override Vector3 GetTPos1() => RandomPoint();

    /// <summary>Once at the stronghold it stays there.</summary>
    protected override Vector3 GetTPos()
    {
        var stronghold = BattleInfo.Ins.StrongholdPos;
        return TPos == stronghold || Draws(Eagerness) ? stronghold : RandomPoint();
    }

    protected override void OnShown()
    {
        base.OnShown();
        Run(SyncRestoreHP());
    }

    protected override async Routine IStrategy()
    {
        Points = GetPoins();
        await Wait.Frame;
        TPos = GetTPos1();
        for (int attacks = 100; ; attacks = 2 * Eagerness)
        {
            while (!Ship.CanMove) await Wait.Frame;
            Lookout.Look();
            if (Draws(attacks) && FindTarget() is { Ship: not null } target) Attack(target);
            if (Ship.NJ == null && Lookout.Enemies.Count > 0 && Draws(Launches)) FireSub(Lookout.Enemies[GameRandom.Range(0, Lookout.Enemies.Count)]);
            if (HasCaptain(1) && Lookout.Enemies.Exists(enemy => enemy.Distance < FireReach) && Draws(Burns)) UseCaptain(Ship);
            await Sail(RoundTime);
        }
    }

    /// <summary>The nearer, the likelier; of several the nearest.</summary>
    Sighting FindTarget()
    {
        var (found, least) = (default(Sighting), (float)Ship.MainGunRange);
        foreach (var enemy in Lookout.Enemies)
            if (enemy.IsClear && enemy.IsVisible && enemy.Distance < least && Tempts(enemy.Distance / Ship.MainGunRange)) (found, least) = (enemy, enemy.Distance);
        return found;
    }

    static bool Tempts(float share)
    {
        for (int i = 0; i < _bands.Length; i++)
            if (share < _bands[i] && GameRandom.Range(0, 1 << i) == 0) return true;
        return false;
    }

    void Attack(Sighting target)
    {
        Target(target.Ship);
        if (HasCaptain(4) && target.Ship.FrozenDur <= 0 && Draws(Freezes)) UseCaptain(target.Ship);
        else if (Ship.CanFireMain(target.Ship.Node) && Draws(Fires))
        {
            var order = Ship.GetSyncMainFire();
            order.K = Aim;
            Send(order);
        }
        if (Ship.NJ != null) FireSub(target);
    }

    bool HasCaptain(int id) => Ship.Cap is { MagicCount: > 0 } captain && captain.ID == id;

    void UseCaptain(ShipControl target)
    {
        var at = target.Node.Position;
        Send(new Msg.CaptainFire { PlayerID = Ship.Info.Id, TargetID = target.Info.Id, TX = at.X, TZ = at.Z });
    }
}
