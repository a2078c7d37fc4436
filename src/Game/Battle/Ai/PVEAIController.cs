namespace Korvane;

/// <summary>An enemy in an expedition. He roams, and fires at whoever is nearest in sight. No server takes part, so his ship obeys at once.</summary>
public sealed class PVEAIController : AIControllerBase
{
    const int SpeedUps = 33;

    protected override Vector3 GetTPos1() => RandomPoint();

    protected override Vector3 GetTPos() => RandomPoint();

    /// <summary>He tells nobody where he is.</summary>
    protected override void OnShown() => Run(IStrategy());

    protected override async Routine IStrategy()
    {
        await Wait.Frame;
        Points = AIMgr.Ins.AllPoints;
        TPos = GetTPos1();
        await Wait.Seconds(GameRandom.Range(0f, 1f));
        while (true)
        {
            while (!Ship.CanMove) await Wait.Frame;
            Lookout.Look();
            GetEscs(Lookout.Enemies);
            FireMain();
            if (MayUseSub) FireSub();
            if (Ship.CurSpeedUpCd == 0 && Draws(SpeedUps)) Ship.SkillSpeedUp(0);
            await Sail();
        }
    }

    /// <summary>Beginners are spared the second weapon.</summary>
    static bool MayUseSub => GameData.MyPlayerInfo!.FightTimes >= Rules.AiSubgunUnlock;

    void FireMain()
    {
        var target = Lookout.Enemies.Find(enemy => enemy.IsClear && Ship.CanFireMain(enemy.Ship.Node)).Ship;
        if (target == null) return;
        Ship.ChangeTargetShip(target.Node);
        Ship.FireMain3();
    }

    void FireSub()
    {
        foreach (var enemy in Lookout.Enemies)
            if (!enemy.IsHidden && FireSub(enemy.Ship, enemy.Distance)) return;
    }

    bool FireSub(ShipControl target, float distance)
    {
        if (Ship.NJ == null && Ship.SG == null)
        {
            if (!Ship.CanFireTorpedo()) return false;
            Ship.FireTorpedo3(target.Node.Position);
            return true;
        }
        if (distance >= Ship.Rd.SubRange || Ship.NJ is { } && Ship.NJTooHot || Ship.SG is { } flame && (Ship.CurSGCD > 0 || !flame.LockTarget(target.Node))) return false;
        Ship.ChangeTargetShip(target.Node);
        if (Ship.NJ != null) Ship.FireSub2(target);
        else Ship.FireShot2();
        return true;
    }
}
