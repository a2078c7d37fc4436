namespace Art;

partial class Library
{
    /// <summary>How large the ice around each ship must be, by her id: it was made for a ship of 50 m.</summary>
    static readonly float[] _ice = [0.72f, 0.75f, 0.75f, 0.95f, 0.92f, 0.9f, 0.8f, 1.08f, 1, 0.95f, 0.95f, 0.98f, 1.05f, 0.85f, 1.15f];

    const string Blast = "Particles/Blast";

    /// <summary>What captains do to ships and to the sea.</summary>
    static IEnumerable<KeyValuePair<string, Recipe>> Skills() =>
    [
        Once("Skills/FireCircle", 1.5f, phase => new FlamePatch { Phase = phase }),
        Hold("Skills/ShieldCircle", phase => new RoundShield { Phase = phase }),
        Hold("Skills/ShieldCircle" + Enemies, phase => new RoundShield { Phase = phase, Team = Team.Enemy }),
        Hold("Skills/ShieldFace", phase => new WallShield { Phase = phase }),
        Hold("Skills/ShieldFace" + Enemies, phase => new WallShield { Phase = phase, Team = Team.Enemy }),
        Hold("Skills/FrozenMesh", phase => new IceBlock { Phase = phase }),
        .. _ice.Select((size, i) => Like($"Skills/FrozenMesh/FrozenMesh{i + 1}", "Skills/FrozenMesh", size, 1, holds: true)),
        Once("Skills/FrozenMesh/FrozenBroken", 1.1f, phase => new IceShatters { Phase = phase }),
        Loop("Skills/TreatmentFx", 1.6f, phase => new HealingGlow { Phase = 0.15f + 0.65f * phase }),
        Loop("Skills/SlowFx", 2, phase => new Entangled { Phase = phase }),
        Like("Skills/SkillMineBomb", Blast, 1.2f, 1.3f),
        Once("Skills/ShockWave", 1, phase => new WaveFront { Phase = phase }),
        Loop("Skills/SkillKuangbao", 0.7f, phase => new Frenzy { Phase = phase }),
        Once("Skills/Nova", 2, phase => new NovaRing { Phase = phase }),
        Once("Skills/NovaDamageFx", 1.5f, phase => new StarRain { Phase = phase }),
        Loop("Skills/SkillShayu", 1.4f, phase => new Shark { Phase = 0.12f + 0.76f * phase }),
        Like("Skills/SkillShayu1", "Skills/SkillShayu", 1, 1.4f, loops: true),
        Like("Skills/ShayuHitFx", "Particles/Splash", 2, 1.2f),
        Loop("Skills/SealFx", 1.2f, phase => new Locked { Phase = phase }),
        Hold("Skills/CounterShield", phase => new MirrorShield { Phase = phase }),
        Once("Skills/SkillBlessing", 1.4f, phase => new BlessingGiven { Phase = phase }),
        Loop("Skills/BlessingFx", 1.6f, phase => new Blessing { Phase = phase }),
        Loop("Skills/Speedup", 0.6f, phase => new FullSail { Phase = phase }),
        Loop("Skills/InvincibleFx", 1.6f, phase => new SafeReturn { Phase = phase }),
        Like("Skills/WreckBomb", Blast, 1.7f, 1.6f),
    ];

    /// <summary>What happens in every battle.</summary>
    static IEnumerable<KeyValuePair<string, Recipe>> Happenings() =>
    [
        Like("Particles/ShipBomb", Blast, 1.5f, 1.8f),
        Once("Particles/Invisible", 1.2f, phase => new Vanishing { Phase = phase }),
        Loop("Particles/AuraWave", 2.4f, phase => new AuraWave { Phase = phase }),
        Loop("Particles/LightBeam", 2, phase => new LightBeam { Phase = phase }),
        Once("Particles/MuzzleSmoke", 1.1f, phase => new Smoke { Phase = phase }),
        Once("Particles/Splash", 1.2f, phase => new Splash { Phase = phase }, 1.3f),
        Once(Blast, 1.2f, phase => new Explosion { Phase = phase }),
        Like("Particles/Hit", Blast, 0.55f, 1.1f),
        Loop("Particles/BurningShip", 1.2f, phase => new BurningShip { Phase = phase }, 0.8f),
        Once("Particles/Wreckage", 3, phase => new SinkingWreck { Phase = 0.3f + 0.7f * phase }),
        Loop("Particles/BowWave", 0.5f, phase => new BowFoam { Phase = phase }),
        Loop("Ships/Skins/Light", 2.4f, phase => new Glitter { Phase = phase }),
        .. Enumerable.Range(1, _skins.Length).Select(ship => Like($"Ships/Skins/Light_{ship}_1", "Ships/Skins/Light", 1, 2.4f, loops: true)),
    ];
}
