namespace Korvane;

/// <summary>
/// Fire in battles without a server: against the clan's boss and in the campaign. Orders are carried out at once, and each
/// shot carries the damage that is worked out here. Luck, skills and distance count in the campaign alone.
/// </summary>
public sealed partial class ShipControl
{
    /// <summary>Salvos fired at ships of an expedition or at the boss.</summary>
    public int Salvos { get; private set; }

    static bool IsCampaign => GameData.BattleMode == BattleMode.Pve;

    /// <summary>Fires at the clan's boss.</summary>
    public void FireMain2() => FireLocally();

    /// <summary>Fires at a ship of the campaign.</summary>
    public void FireMain3() => FireLocally();

    public void FireTorpedo2(Vector3 tpos) => LaunchLocally(tpos);

    public void FireTorpedo3(Vector3 tpos) => LaunchLocally(tpos);

    /// <summary>A bolt at a ship or the boss.</summary>
    public void FireSub2(ICenter target)
    {
        if (NJ != null) Shoot(NJ, target, delay: 0, SubHit());
    }

    /// <summary>Fire bombs on the target and around it.</summary>
    public void FireShot2()
    {
        if (SG == null || TargetShip is not { } target) return;
        var order = new Msg.SyncShotFire { BeginIndex = -1 };
        for (int i = 0; i < Rd.SubCnt; i++)
        {
            order.TargetX.Add(target.Position.X + (i == 0 ? 0 : GameRandom.Range(-30, 30)));
            order.TargetY.Add(target.Position.Z + (i == 0 ? 0 : GameRandom.Range(-30, 30)));
        }
        FireShot(order, 0);
    }

    /// <summary>What the second weapon does to somebody just now.</summary>
    public LocalHit SubHit() => Roll(Enraged(SubGunDamage), Rd.SubWeapon);

    /// <summary>What the ram does to somebody just now.</summary>
    public LocalHit RamHit() => Roll(Enraged(RamDamage), Weapon.Ram);

    /// <summary>What the exploding wreck does.</summary>
    public LocalHit WreckHit() => new((int)(SkillRd!.Param1 * MaxHP / 100), this, Weapon.Wreck);

    void FireLocally()
    {
        if (Die || TargetShip?.Find<ICenter>() is not { } target) return;
        var guns = Array.FindAll(MainGuns, gun => CurMainGunLocks[gun.Idx]);
        if (guns.Length == 0) return;
        foreach (var gun in MainGuns) CurMainCDs[gun.Idx] = MainGunCD;
        (QuietDur, InvisibleDur) = (0, 0);
        int salvo = ++Salvos, stage = BattleInfo.Ins.PveIndex;
        Run(Salvo.Fire(guns, target, BattleInfo.Ins.MainFocusK, MainCnt, (gun, offset) =>
        {
            if (BattleInfo.Ins.GameOver || BattleInfo.Ins.PveIndex != stage) return false;
            var shell = GameObjectPool.GetObj("Cannons/Shot05", needWaitInit: true).Get<BossBullet>();
            var hit = Roll(ShellDamage(target), Weapon.Guns) with { Volley = salvo };
            shell.Init(gun.FirePosition.Position, Node, target, offset, Rd.MainSpeed, hit);
            ShowShot(gun);
            return true;
        }));
    }

    void LaunchLocally(Vector3 tpos)
    {
        int batch = TakeLauncher(delay: 0);
        if (batch < 0) return;
        bool isFriend = Info.TeamID == BattleInfo.Ins.MyInfo.TeamID;
        foreach (float place in TorpedoFan.Places(Rd.SubCnt))
            GameObjectPool.GetObj("Torpedo/boss_" + TorpedoName(isFriend), needWaitInit: true).Get<BossTorpedo>()
                .Init(Node, Node.Position, tpos, place * Rd.SubOffAngle, place * Rd.SubOffPos, TorpedoSpeed, SubHit());
    }

    /// <summary>Falls with the distance, except for ships that are made for it; some armour helps from afar.</summary>
    int ShellDamage(ICenter target)
    {
        int damage = _attributes.ShellDamage;
        if (!IsCampaign) return damage;
        damage = Enraged(damage);
        int distance = (int)Vector3.Distance(Node.Position, target.Center with { Y = Node.Position.Y });
        damage = (int)(Gunfire.Force(Rd, distance, isEscort: false) / 100 * damage);
        return damage - (int)(Gunfire.FarArmour((target as ShipControl)?.SkillRd, distance) * damage / 100);
    }

    int Enraged(int damage) => IsCampaign ? damage + damage * (int)HitRules.Rage(this) / 100 : damage;

    LocalHit Roll(int damage, Weapon kind)
    {
        if (!IsCampaign || Crit(kind) * 10 <= GameRandom.Range(0, 1000)) return new(damage, this, kind);
        // The perk adds to what a critical hit multiplies the damage with, and lets fire bombs do so much more.
        float critical = HitRules.Critical(this), perk = Buff(10);
        return new((int)(damage * (kind == Weapon.Flame ? critical * (1 + perk) : critical + perk)), this, kind, IsCrit: true);
    }
}
