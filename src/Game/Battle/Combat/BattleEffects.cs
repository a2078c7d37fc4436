namespace Korvane;

/// <summary>Effects that are played once and go back to the pool. <see cref="BattleFx.Show(string, Vector3, float, float)"/> plays them.</summary>
static class BattleEffects
{
    [Template("Particles/MuzzleSmoke")]
    static Node MuzzleSmoke() => Once("Particles/MuzzleSmoke");

    [Template("Particles/Splash")]
    static Node Splash() => Once("Particles/Splash");

    [Template("Particles/Hit")]
    static Node Hit() => Once("Particles/Hit");

    [Template("Particles/Blast")]
    static Node Blast() => Once("Particles/Blast");

    [Template("Particles/ShipBomb")]
    static Node ShipBomb() => Once("Particles/ShipBomb");

    [Template("Skills/ShayuHitFx")]
    static Node Bite() => Once("Skills/ShayuHitFx");

    static Node Once(string path)
    {
        var effect = new Effect(path);
        return new(path) { effect, new AutoDestroy { Dur = effect.Seconds } };
    }
}
