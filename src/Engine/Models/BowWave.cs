namespace Engine;

/// <summary>The foam that a bow throws up, as high as the ship is fast. Belongs on her "WavePos".</summary>
public sealed class BowWave(Body ship) : Component
{
    /// <summary>Metres a second below which the water stays calm, and at which the wave is in full force.</summary>
    const float Calm = 3, Brisk = 16;

    readonly Effect _foam = new("Particles/BowWave");

    protected override void OnCreated() => Node.Add(_foam);

    protected override void OnFrame()
    {
        float force = Math.Clamp((ship.Wake!.Speed - Calm) / (Brisk - Calm), 0, 1), half = (ship.Skeleton.High.X - ship.Skeleton.Low.X) / 2;
        _foam.Size = force == 0 ? 0 : Math.Clamp(half / 10, 0.6f, 1.3f) * (0.45f + 0.55f * force);
    }
}
