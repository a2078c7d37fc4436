namespace Korvane;

/// <summary>When a bot uses its captain, and on whom: each of the sixteen has its moment.</summary>
sealed class CaptainTactics(ShipControl ship, Lookout lookout)
{
    const float Frame = 1 / 60f;
    const float Hurt = 0.8f;
    const int Blesses = 50;

    float _waited;

    /// <summary>Against a lone beginner bots hold their captains back.</summary>
    public bool IsTime()
    {
        _waited += Frame;
        var rules = Config.game_config.Row;
        if (_waited < rules.NpasInterval && IsNewPlayer(rules)) return false;
        _waited = 0;
        return true;
    }

    public void Use()
    {
        var (enemies, friends) = (lookout.Enemies, lookout.Friends);
        switch (ship.Cap!.ID)
        {
            case Captains.FireRing when enemies.Count > 0 && enemies[0].Distance < Strength: Fire(); break;
            case Captains.Shield or Captains.CounterShield when enemies.Exists(enemy => enemy.IsClear): Fire(); break;
            case Captains.Wall or Captains.ShockWave or Captains.Invisibility or Captains.Frenzy or Captains.Shark: FireAt(enemies.Find(enemy => enemy.IsClear)); break;
            case Captains.Ice or Captains.Slowness or Captains.Seal: FireAt(enemies.Find(enemy => enemy is { IsClear: true, IsVisible: true })); break;
            case Captains.Healing: FireAt(friends.Where(friend => friend is { IsClear: true, IsVisible: true } && Share(friend) < Hurt).OrderBy(Share).FirstOrDefault()); break;
            case Captains.Mines when enemies.Exists(enemy => enemy.IsClear): ((Captain07)ship.Cap).PutMine(); Fire(); break;
            case Captains.Turret when enemies.Count > 0 && enemies[0].Distance < Range: Fire(); break;
            case Captains.Nova when enemies.Count > 0 && (enemies[0].Distance < Range || friends.Exists(friend => Share(friend) < 1 && friend.Distance < Range)): Fire(); break;
            case Captains.Blessing: FireAt(friends.Find(friend => friend is { IsClear: true, IsVisible: true } && NeedsBlessing(friend.Ship))); break;
        }
    }

    float Strength => ship.CapRd!.Sp1[ship.Info.CaptainLv];
    float Range => ship.CapRd!.Range;

    static float Share(Sighting friend) => (float)friend.Ship.CurHP / friend.Ship.MaxHP;

    static bool NeedsBlessing(ShipControl friend) =>
        friend.BeBlessingDur <= 0 && (friend.FrozenDur > 0 || friend.BeSealDur > 0 || GameRandom.Range(0, 100) < Blesses);

    static bool IsNewPlayer(Config.game_config.Types.Record rules)
    {
        if (BattleInfo.Ins.RealCnt != 1) return false;
        int row = rules.MatchingPalyerCount.IndexOf(rules.MatchingPalyerCount.FirstOrDefault(count => count >= 2));
        return GameData.MyPlayerInfo!.BestScore < (row < 0 ? 0 : rules.MatchingPalyerScore[row]);
    }

    void Fire() => Send(new() { PlayerID = ship.Info.Id, TX = ship.Node.Position.X, TZ = ship.Node.Position.Z });

    void FireAt(Sighting seen)
    {
        if (seen.Ship is { } target)
            Send(new() { PlayerID = ship.Info.Id, TargetID = target.Info.Id, TX = target.Node.Position.X, TZ = target.Node.Position.Z });
    }

    static void Send(Msg.CaptainFire order) => PVPClient.Ins?.Send(order);
}
