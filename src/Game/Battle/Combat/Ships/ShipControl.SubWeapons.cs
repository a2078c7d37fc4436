namespace Korvane;

/// <summary>The second weapon: torpedoes, a crossbow (<see cref="NJ"/>) or a flame gun (<see cref="SG"/>).</summary>
public sealed partial class ShipControl
{
    readonly CrossbowHeat _heat = new();

    /// <summary>Seconds until each launcher is loaded.</summary>
    public float[] CurTorpedoCDs { get; private set; } = [];

    /// <summary>Its torpedoes under way, by their ids.</summary>
    public Dictionary<int, TorpedoBullet> TorpedoBullets { get; } = [];

    /// <summary>From which id the next torpedo's is sought.</summary>
    public int TorpedoIdBegin { get; set; }

    public NuJian? NJ { get; init; }

    /// <summary>The crossbow's heat; overheated, the seconds until it has cooled.</summary>
    public float CurNJCD => _heat.Value;

    public bool NJTooHot => _heat.IsTooHot;

    /// <summary>The heat at which it gives out.</summary>
    public float NJHeatFull => _attributes.SubHeat;

    public bool NJLocked { get; private set; }

    public ShotGun? SG { get; init; }
    public float CurSGCD { get; private set; }
    public bool SGLocked { get; private set; }

    public bool CanFireTorpedo() => Array.IndexOf(CurTorpedoCDs, 0) >= 0;

    /// <summary>The order to launch torpedoes towards a point.</summary>
    public Msg.SyncTorpedoFire GetSyncTorpedoFire(Vector3 at) =>
        new() { PlayerID = Info.Id, OX = Node.Position.X, OZ = Node.Position.Z, ToX = at.X, ToZ = at.Z, TorpedoIdB = TorpedoIdBegin };

    /// <summary>Each launcher fires by itself, the first that is loaded.</summary>
    public void FireTorpedo(Msg.SyncTorpedoFire order, float delay)
    {
        int batch = TakeLauncher(delay);
        if (batch < 0) return;
        string template = "Torpedo/" + TorpedoName(isFriend: Info.TeamID == BattleInfo.Ins.MyInfo.TeamID);
        foreach (float place in TorpedoFan.Places(Rd.SubCnt))
        {
            while (TorpedoBullets.ContainsKey(TorpedoIdBegin)) TorpedoIdBegin++;
            var torpedo = GameObjectPool.GetObj(template, needWaitInit: true).Get<TorpedoBullet>();
            TorpedoBullets[TorpedoIdBegin] = torpedo;
            torpedo.Run(this, TorpedoIdBegin, batch, new(order.OX, 0, order.OZ), new(order.ToX, 0, order.ToZ),
                place * Rd.SubOffAngle, place * Rd.SubOffPos, delay);
        }
    }

    /// <summary>Empties the first launcher that is loaded; -1 if none is.</summary>
    int TakeLauncher(float delay)
    {
        (QuietDur, InvisibleDur) = (0, 0);
        int batch = Array.IndexOf(CurTorpedoCDs, 0);
        if (batch < 0) return batch;
        CurTorpedoCDs[batch] = Math.Max(0, SubGunCD - delay);
        BattleFx.Play("TorpedoFire", Node.Position);
        return batch;
    }

    string TorpedoName(bool isFriend) => $"torpedo{(Rd.SubWeapon == Weapon.TwinTorpedo ? "2" : "")}_{(isFriend ? "blue" : "red")}";

    public void RemoveTorpedo(int id) => TorpedoBullets.Remove(id);

    public void TorpedoBomb(int id) => TorpedoBullets.GetValueOrDefault(id)?.Bomb();

    /// <summary>Loads the launchers faster by so many seconds.</summary>
    public void SubCdReduce(float seconds)
    {
        for (int i = 0; i < CurTorpedoCDs.Length; i++) CurTorpedoCDs[i] = Math.Max(0, CurTorpedoCDs[i] - seconds);
    }

    public void FireSub(Msg.SyncSubFire order, float delay)
    {
        if (NJ != null && TargetShip?.Find<ShipControl>() is { } target) Shoot(NJ, target, delay, hit: null);
    }

    /// <param name="hit">The damage that the bolt carries where no server judges it.</param>
    void Shoot(NuJian bow, ICenter target, float delay, LocalHit? hit)
    {
        (QuietDur, InvisibleDur) = (0, 0);
        _heat.Fire(SubDt, _attributes.SubHeat, SubGunCD, delay, Time.Real);
        GameObjectPool.GetObj("Cannons/Jian", needWaitInit: true).Get<Jian>().Init(this, target, bow.JianPos.Position, default, delay, hit);
        bow.Fire();
        LastAttack = Time.Real;
    }

    public void FireShot(Msg.SyncShotFire order, float delay)
    {
        (QuietDur, InvisibleDur) = (0, 0);
        CurSGCD = Math.Max(0, SubGunCD - delay);
        LastAttack = Time.Real;
        if (SG != null) Run(IFireShot(SG, order, delay));
    }

    async Routine IFireShot(ShotGun gun, Msg.SyncShotFire order, float delay)
    {
        for (int i = 0; i < order.TargetX.Count; i++)
        {
            BattleFx.Play(SoundMgr.ShipFire(1), gun.Node.Position);
            int index = order.BeginIndex + i;
            var bomb = GameObjectPool.GetObj("Cannons/ShotBullet", needWaitInit: true).Get<ShotBullet>();
            PVPMgr.Ins.ShotBullets[index] = bomb;
            bomb.Init(this, gun.BulletPos.Position, new(order.TargetX[i], 0, order.TargetY[i]), index, delay);
            await Wait.Seconds(Salvo.ShotGap);
        }
    }
}
