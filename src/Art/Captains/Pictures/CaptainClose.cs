using System.Numerics;

namespace Art;

/// <summary>Three captains from the chest up, in the finer form that portraits use.</summary>
public sealed class CaptainClose : IPicture
{
    /// <summary>High over the sea, so that there is only sky behind them.</summary>
    const float Height = 60;

    public Scene Compose()
    {
        // From a little below, so that they stand before blue sky; they bend forward to meet the eye.
        var view = new View(new(0, Height - 1.5f, 7.4f), new(0, Height + 0.16f, 0), Angle: 13.2f);
        var duchess = Bust(new Duchess { Fine = true }, -1.03f, 0.1f, 12);
        Limb.Find(duchess.Model, "right")!.Reach(duchess, new(0.5f, -1, -0.15f), new(0.25f, -1, 0.1f), 1);      // raised, her rapier would be in the way
        duchess.Pose("right.hand", 0);
        return new()
        {
            View = view,
            ShadowReach = 2,
            Weather = Weather.Behind(view) with { Clouds = 3 },
            Actors = [Bust(new Stoker { Fine = true }, 1, 0, -8), Bust(new PowderMonkey { Fine = true }, -0.04f, -0.1f, 0), duchess],
        };
    }

    /// <summary>Tall or short, all have their eyes on one line.</summary>
    static Actor Bust(Figurine captain, float aside, float ahead, float heading)
    {
        var model = captain.Make();
        float neck = model.All().First(part => part.Part.Name == "head").Place.Translation.Y;
        return new(model) { At = new(aside, Height - neck, ahead), Heading = heading, Trim = -9, Floats = false };
    }
}
