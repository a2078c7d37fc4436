namespace Korvane;

/// <summary>The main battery. Orders to fire go to the server; the ship fires at the echo, on every client alike.</summary>
public sealed partial class ShipControl
{
    const float Recoil = 5;

    public required MainGun[] MainGuns { get; init; }

    /// <summary>Whom it fights.</summary>
    public Node? TargetShip { get; set; }

    /// <summary>Whom the player has locked with the camera.</summary>
    public Node? TargetShipF { get; set; }

    /// <summary>Seconds until a gun is loaded, by its <see cref="MainGun.Idx"/>.</summary>
    public Dictionary<int, float> CurMainCDs { get; } = [];

    /// <summary>Whether a gun bears on the target, by its <see cref="MainGun.Idx"/>.</summary>
    public Dictionary<int, bool> CurMainGunLocks { get; } = [];

    /// <summary>Seconds until the first gun is loaded: all guns load together.</summary>
    public float FirstMainCD => MainGuns.Length > 0 ? CurMainCDs.GetValueOrDefault(MainGuns[0].Idx) : 0;

    /// <summary>When it last fired, by the program's clock.</summary>
    public double LastAttack { get; private set; }

    /// <summary>Whether some loaded gun bears on it, and it can be seen.</summary>
    public bool CanFireMain(Node target)
    {
        if (target.Find<ShipControl>() is { InvisibleDur: > 0 }) return false;
        foreach (var gun in MainGuns)
            if (CurMainCDs[gun.Idx] == 0 && gun.CanLock(target.Position)) return true;
        return false;
    }

    /// <summary>Turns all weapons to a new target, or back to rest.</summary>
    public void ChangeTargetShip(Node? target)
    {
        if (target == TargetShip) return;
        TargetShip = target;
        Aim();
    }

    /// <summary>The order to fire at the target with all guns that can.</summary>
    public Msg.SyncMainFire GetSyncMainFire()
    {
        var order = new Msg.SyncMainFire { PlayerID = Info.Id, TargetID = TargetShip!.Get<ShipControl>().Info.Id, K = BattleInfo.Ins.MainFocusK };
        foreach (var gun in MainGuns)
            if (CurMainGunLocks[gun.Idx] && CurMainCDs[gun.Idx] == 0) order.GunIdx.Add(gun.Idx);
        return order;
    }

    public void FireMain(Msg.SyncMainFire order, float delay)
    {
        if (Die) return;
        float cd = Math.Max(0, MainGunCD - delay);
        foreach (var gun in MainGuns) CurMainCDs[gun.Idx] = cd;
        (QuietDur, InvisibleDur) = (0, 0);
        if (TargetShip?.Find<ShipControl>() is not { } target) return;
        Run(Salvo.Fire(MainGuns.Where(gun => order.GunIdx.Contains(gun.Idx)), target, order.K, MainCnt, (gun, offset) =>
        {
            var shell = GameObjectPool.GetObj(KuangBaoDur > 0 ? "Cannons/FrenzyShell" : gun.Bullet, needWaitInit: true);
            shell.Get<CannonBullet>().Init(this, target, gun.FirePosition.Position, offset, delay, order.Act);
            ShowShot(gun);
            return true;
        }));
    }

    /// <summary>All guns and launchers are loaded at once.</summary>
    public void ClearMainSubCd()
    {
        foreach (var gun in MainGuns) CurMainCDs[gun.Idx] = 0;
        Array.Clear(CurTorpedoCDs);
    }

    /// <summary>Loads the guns faster by so many seconds.</summary>
    public void MainCdReduce(float seconds)
    {
        foreach (var gun in MainGuns) CurMainCDs[gun.Idx] = Math.Max(0, CurMainCDs[gun.Idx] - seconds);
    }

    void ShowShot(MainGun gun)
    {
        LastAttack = Time.Real;
        bool isShown = BattleFx.ShowsGunsOf(this);
        gun.Fire(withSmoke: isShown);
        var back = Vector3.Transform(-gun.Node.Forward, Quaternion.Inverse(Node.Rotation));
        _sway.Push(back, Recoil);
        if (isShown) BattleFx.Play(SoundMgr.ShipFire(Rd.ShipSize), Node.Position, BattleFx.Flashes);
    }

    /// <summary>All weapons follow the target as far as they can.</summary>
    void Aim()
    {
        foreach (var gun in MainGuns) CurMainGunLocks[gun.Idx] = gun.LockTarget(TargetShip);
        NJLocked = NJ?.LockTarget(this, TargetShip) ?? false;
        SGLocked = SG?.LockTarget(TargetShip) ?? false;
    }

    void Load(float dt)
    {
        MainCdReduce(dt);
        for (int i = 0; i < CurTorpedoCDs.Length; i++) CurTorpedoCDs[i] = Math.Max(0, CurTorpedoCDs[i] - dt);
        _heat.Cool(dt, Time.Real);
        CurSGCD = Math.Max(0, CurSGCD - dt);
        CurSpeedUpCd = Math.Max(0, CurSpeedUpCd - dt);
    }
}
