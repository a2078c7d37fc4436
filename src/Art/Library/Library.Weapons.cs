namespace Art;

partial class Library
{
    /// <summary>What ships fire, lay and strike with.</summary>
    static IEnumerable<KeyValuePair<string, Recipe>> Weapons() =>
    [
        Entry("Cannons/Horns", () => Large(new BowRam())),
        Entry("Cannons/Horns_BarberPole", () => Large(new BowRam { Skin = 73 })),
        Entry("Cannons/Horns_GoldenRam", () => Large(new BowRam { Skin = 74 })),
        Entry("Cannons/Horns_Horns_1", () => Large(new BowRam { Skin = 73 })),
        Entry("Cannons/Horns_Horns_2", () => Large(new BowRam { Skin = 74 })),
        Entry("Cannons/Horns_Narwhal", () => Large(new BowRam { Skin = 75 })),
        Entry("Cannons/Horns_Anvil", () => Large(new BowRam { Skin = 76 })),
        Entry("Cannons/Jian", () => new("bolt", Crossbow.Bolt().Scale(1.3f))),
        Entry("Cannons/ShotBullet", () => new FireBall().Make()),
        .. Sided("Cannons/Shot05", () => new ShellFlight { Phase = 0.6f }),
        .. Sided("Cannons/Shell", () => new ShellFlight { Phase = 0.6f }),
        Entry("Cannons/FrenzyShell", () => new ShellFlight { Phase = 0.9f, Team = Team.Enemy }.Make()),
        .. ((string[])["", "boss_"]).SelectMany(boss => ((bool[])[false, true]).SelectMany(slim => (KeyValuePair<string, Recipe>[])
        [
            Entry($"Torpedo/{boss}torpedo{(slim ? "2" : "")}_blue", () => new TorpedoRun { IsSlim = slim }.Make()),
            Entry($"Torpedo/{boss}torpedo{(slim ? "2" : "")}_red", () => new TorpedoRun { IsSlim = slim, Team = Team.Enemy }.Make()),
        ])),
        Entry("Skills/IceBullet", () => new SkillShell { Spell = Spell.Ice }.Make()),
        Entry("Skills/TreatmentBullet", () => new SkillShell { Spell = Spell.Healing }.Make()),
        Entry("Skills/SlowBullet", () => new SkillShell { Spell = Spell.Slowness }.Make()),
        Entry("Skills/SealBullet", () => new SkillShell { Spell = Spell.Seal }.Make()),
        Entry("Skills/SkillMineBlue", () => new Mine().Make()),
        Entry("Skills/SkillMineRed", () => new Mine { Team = Team.Enemy }.Make()),
        Entry("Skills/SkillTurretBlue", () => new RaftGun().Make()),
        Entry("Skills/SkillTurretRed", () => new RaftGun { Team = Team.Enemy }.Make()),
    ];

    /// <summary>A ram must be seen coming.</summary>
    static Model Large(BowRam ram) => new("ram", ram.Make().Shape.Scale(1.5f));
}
