namespace Korvane;

/// <summary>Guns, the second weapon and the captain. The ship fires when the server passes the orders on.</summary>
public abstract partial class AIControllerBase
{
    CaptainTactics _tactics = null!;
    Job? _volley;

    void FireMain()
    {
        foreach (var enemy in Lookout.Enemies)
        {
            if (!enemy.IsClear || !Ship.CanFireMain(enemy.Ship.Node)) continue;
            Target(enemy.Ship);
            var order = Ship.GetSyncMainFire();
            order.K = Aim(enemy.Distance);
            Send(order);
            return;
        }
    }

    /// <summary>Perfect up to a distance, then worse and worse; a good bot loses less.</summary>
    float Aim(float distance)
    {
        float full = Rules.MaxDamageDisQte * Ship.Rd.MaxDamageDisQte, least = Rules.MinDamagePerQte * Ship.Rd.MinDamagePerQte;
        if (distance < full) return 1;
        float far = (distance - full) / (Ship.MainGunRange - full);
        return float.Lerp(100 - far * (100 - least / 2), 100 - far * (100 - least), Skill.Focus) / 100;
    }

    /// <summary>Whether the player has fought fewer battles than it takes to meet this.</summary>
    bool Spares(int battles) => SparesBeginners && GameData.MyPlayerInfo!.FightTimes < battles;

    void FireSub()
    {
        if (GameData.IsTraning && GameData.MyPlayerInfo!.TranningProgress < Rules.SubgunBtnUnlock) return;
        if (Spares(Rules.AiSubgunUnlock)) return;
        foreach (var enemy in Lookout.Enemies)
            if (!enemy.IsHidden && FireSub(enemy)) return;
    }

    /// <summary>Whether it has fired.</summary>
    protected bool FireSub(Sighting enemy)
    {
        var target = enemy.Ship.Node.Position;
        if (Ship.NJ != null)
        {
            if (_volley is { IsRunning: true } || enemy.Distance >= Ship.Rd.SubRange) return false;
            Target(enemy.Ship);
            _volley = Run(ISubGun(enemy.Ship));
            return true;
        }
        if (Ship.SG != null)
        {
            if (!Ship.SG.LockTarget(enemy.Ship.Node) || Ship.CurSGCD > 0 || enemy.Distance >= Ship.Rd.SubRange) return false;
            Ship.ChangeTargetShip(enemy.Ship.Node);
            Send(new Msg.SyncShotFire { PlayerID = Ship.Info.Id, TargetX = { target.X }, TargetY = { target.Z } });
            return true;
        }
        if (!Ship.CanFireTorpedo()) return false;
        Send(Ship.GetSyncTorpedoFire(target));
        return true;
    }

    /// <summary>Bolt after bolt, until the crossbow is too hot or the target out of reach. While the server is silent it doesn't heat up, and all would fly at once.</summary>
    async Routine ISubGun(ShipControl target)
    {
        while (!Ship.NJTooHot && target.Exists() && target.CanBeFire && Ship.CanMove)
        {
            float distance = Vector3.Distance(Ship.Node.Position, target.Node.Position);
            if (distance >= Ship.Rd.SubRange || Lookout.IsHidden(target, distance)) return;
            if (PVPClient.Ins is not { IsLate: true }) Send(new Msg.SyncSubFire { PlayerID = Ship.Info.Id, TargetID = target.Info.Id });
            await Wait.Seconds(1 / Ship.Rd.SubCnt);
        }
    }

    void UseCaptain()
    {
        if (Ship.Cap is not { MagicCount: > 0 } || Ship.BeSealDur > 0 || GameData.IsGuide || !Draws(Skill.Captain)) return;
        if (Spares(Rules.AiSkillUnlock)) return;
        if (GameData.IsTraning && GameData.MyPlayerInfo!.TranningProgress < Rules.SkillBtnUnlock) return;
        if (_tactics.IsTime()) _tactics.Use();
    }

    protected void Target(ShipControl target)
    {
        PVPClient.Ins?.SendLock(Ship.Info.Id, target.Info.Id);
        Ship.ChangeTargetShip(target.Node);
    }
}
