namespace Korvane.Tests;

/// <summary>
/// Who says what touched whom. On the server's battles the client that sails the bots reports nearly all of it, everybody only
/// what the server can sort out. In lessons and in the campaign no server judges: whoever is struck is hurt at once.
/// </summary>
public class ContactTests
{
    const string Hurt = "hurt", Torpedo = "SyncTorpedoDestroy";

    /// <summary>The player's ship uses a weapon on ship 2, a friend, or 3, an enemy.</summary>
    [Theory]
    //                    weapon     on  bot holder                  other client     lesson  campaign
    [InlineData(Weapon.Guns, 3, "MainHitVote", "", Hurt, Hurt)]
    [InlineData(Weapon.Guns, 2, "", "", "", "")]
    [InlineData(Weapon.Torpedo, 3, Torpedo + ", TorpedoHitVote", "", Hurt, Hurt)]
    [InlineData(Weapon.Torpedo, 2, Torpedo, Torpedo, "", "")]
    [InlineData(Weapon.Crossbow, 3, "SubHitVote", "", Hurt, Hurt)]
    [InlineData(Weapon.Crossbow, 2, "", "", "", "")]
    [InlineData(Weapon.Flame, 3, "SyncShotBomb, ShotHitVote", "", Hurt, Hurt)]
    [InlineData(Weapon.Ram, 3, "HornsHitVote", "HornsHitVote", Hurt, Hurt)]
    [InlineData(Weapon.Ram, 2, "", "", "", "")]
    [InlineData(Weapon.Wreck, 3, "FinalHitVote", "", Hurt, Hurt)]
    public void Contacts_are_reported_by_whom_it_concerns(Weapon weapon, int struck, string holder, string other, string lesson, string campaign)
    {
        Assert.Equal(holder, Fight(weapon, struck, isHolder: true));
        Assert.Equal(other, Fight(weapon, struck));
        Assert.Equal(lesson, Fight(weapon, struck, isLesson: true));
        Assert.Equal(campaign, Fight(weapon, struck, isCampaign: true));
    }

    /// <summary>A pupil comes through every lesson: what would sink him does nothing, the rest a part.</summary>
    [Theory]
    [InlineData(Weapon.Guns, 4)]
    [InlineData(Weapon.Ram, 4)]
    [InlineData(Weapon.Torpedo, 2)]
    public void Nobody_is_sunk_while_he_learns(Weapon weapon, int part)
    {
        using var sea = new Sea(ship: 5);
        GameData.IsGuide = true;
        var (own, foe) = (PVPMgr.Ins.Ships[1], PVPMgr.Ins.Ships[3]);
        int damage = weapon switch { Weapon.Guns => foe.MainGunDamage, Weapon.Ram => foe.RamDamage, _ => foe.SubGunDamage };
        own.CurHP = damage / part + 1;
        PVPMgr.Ins.Judge(foe, own, weapon);
        Assert.Equal(1, own.CurHP);
        PVPMgr.Ins.Judge(foe, own, weapon);
        Assert.Equal(1, own.CurHP);
    }

    static string Fight(Weapon weapon, int struck, bool isHolder = false, bool isLesson = false, bool isCampaign = false)
    {
        using var sea = new Sea(weapon switch { Weapon.Crossbow => 7, Weapon.Flame or Weapon.Wreck => 14, _ => 5 });
        BattleInfo.Ins.IsAIHolder = isHolder;
        GameData.IsGuide = isLesson;
        if (isCampaign) GameData.BattleMode = BattleMode.Pve;
        return sea.Use(weapon, struck);
    }

    sealed class Sea(int ship) : BattleFixture(ship)
    {
        /// <summary>What the client reports, and whether the ship was hurt without a server.</summary>
        public string Use(Weapon weapon, int struck)
        {
            bool isNear = weapon is Weapon.Ram or Weapon.Wreck;
            Place(1, 0, -250);
            for (int id = 2; id <= 4; id++) Place(id, id == struck ? 0 : 350, id == struck ? isNear ? -210 : -170 : -400 + id * 50, 90);
            var (own, target, pain) = (Ship(1), Ship(struck), new Pain());
            target.Node.Add(pain);
            own.TargetShip = target.Node;
            Wait(2);
            Reports();
            int whole = target.CurHP;

            Fire(weapon, own, target);
            Wait(5);
            bool isHurt = target.CurHP < whole || pain.Hits.Count > 0;
            Assert.All(pain.Hits, hit => Assert.True(hit.Kind == weapon && hit.Damage > 0));
            return string.Join(", ", new[] { Reports(), isHurt ? Hurt : "" }.Where(part => part != ""));
        }

        static void Fire(Weapon weapon, ShipControl own, ShipControl target)
        {
            bool isLocal = GameData.BattleMode == BattleMode.Pve;
            var (id, at, now) = (target.Info.Id, target.Node.Position, GameData.GetNowTimeStamp());
            switch (weapon)
            {
                case Weapon.Guns when isLocal: own.FireMain3(); break;
                case Weapon.Guns: own.FireMain(new Msg.SyncMainFire { GunIdx = { 1 }, K = 1 }, 0); break;
                case Weapon.Torpedo when isLocal: own.FireTorpedo3(at); break;
                case Weapon.Torpedo: own.FireTorpedo(new Msg.SyncTorpedoFire { OZ = -250, ToZ = at.Z }, 0); break;
                case Weapon.Crossbow when isLocal: own.FireSub2(target); break;
                case Weapon.Crossbow: own.FireSub(new Msg.SyncSubFire { TargetID = id }, 0); break;
                case Weapon.Flame: own.FireShot(new Msg.SyncShotFire { TargetX = { at.X }, TargetY = { at.Z } }, 0); break;
                case Weapon.Ram: own.SkillSpeedUp(0); break;
                case Weapon.Wreck: own.CurHP = 0; break;
            }
        }
    }

    /// <summary>Feels what no server judges, as ships of the campaign do.</summary>
    sealed class Pain : Component, IHitTaker
    {
        public List<LocalHit> Hits { get; } = [];

        public void BeShoot(LocalHit hit) => Hits.Add(hit);
    }
}
