/*
 * Shows a wall of effects, eight to a row, each playing around a ship of the same kind. Build
 * gives every node an Effect and an Again, which looks at it each frame and starts it once more
 * when it is over.
 */
namespace Korvane;

/// <summary>Every effect around a ship, over and over.</summary>
static class Happenings
{
    const int Columns = 8;

    /// <summary>
    /// The order here is the order on the wall, from left to right and top to bottom.
    /// </summary>
    static readonly string[] _effects =
    [
        "Particles/MuzzleSmoke", "Particles/Splash", "Particles/Hit", "Particles/ShipBomb", "Particles/BurningShip", "Particles/Wreckage", "Particles/BowWave", "Particles/Invisible",
        "Particles/AuraWave", "Particles/LightBeam", "Skills/FireCircle", "Skills/ShieldCircle", "Skills/ShieldFace", "Skills/FrozenMesh/FrozenMesh5", "Skills/FrozenMesh/FrozenBroken", "Skills/TreatmentFx",
        "Skills/SlowFx", "Skills/SkillKuangbao", "Skills/Nova", "Skills/NovaDamageFx", "Skills/SkillShayu", "Skills/SealFx", "Skills/CounterShield", "Skills/SkillBlessing",
        "Skills/BlessingFx", "Skills/Speedup", "Skills/InvincibleFx", "Skills/WreckBomb", "Ships/Skins/Light_5_1", "Skills/ShayuHitFx", "Skills/SkillMineBomb",
    ];

    [Template("Stages/Happenings")]
    static Node Build()
    {
        var stage = new Node("Happenings") { new Node("Camera") { new Camera { FlatHeight = 480, Backdrop = Backdrop.Plain, Color = Palette.SeaMiddle } } };
        stage.Get("Camera").Position = new(0, 160, -400);
        stage.Get("Camera").LookAt(new(0, 14, 0));
        for (int i = 0; i < _effects.Length; i++)
        {
            var at = new Node(_effects[i]) { new Body("Ships/uShip_5") { Floats = false }, new Effect(_effects[i]), new Again() };
            // The whole-number division gives the row: i = 10 is column 2 of row 1, at x -156 and
            // y 56. A 33rd effect would open a fifth row at y -280.
            at.Position = new((i % Columns - 3.5f) * 104, (1.5f - i / Columns) * 112, 0);
            at.Heading = 65;
            stage.Add(at);
        }
        return stage;
    }

    /// <summary>Plays what is over anew.</summary>
    sealed class Again : Component
    {
        protected override void OnFrame()
        {
            // Without the check the effect would start anew each frame and not get past its
            // beginning.
            if (!Get<Effect>().IsPlaying) Get<Effect>().Play();
        }
    }
}
