using static Engine.Place;

namespace Korvane;

/// <summary>Two strips of light that cross a thing now and then.</summary>
public sealed class Sheen : Component
{
    const float Way = 260;

    protected override void OnShown() => Run(Shine());

    async Routine Shine()
    {
        Node[] strips = [Strip(30), Strip(14)];
        try
        {
            while (true)
            {
                foreach (var strip in strips) strip.Anchored = new(-Way, Way);
                await Wait.Seconds(3);
                await Wait.All(strips[0].SlideTo(new(Way, -Way), 2), strips[1].SlideTo(new(Way, -Way), 1.5f).After(0.5f));
            }
        }
        finally
        {
            foreach (var strip in strips) strip.Destroy();
        }
    }

    Node Strip(float width)
    {
        var strip = new Node("Strip", Box(width, 700)) { new Image { Color = Color.White with { A = 0.35f } } };
        strip.Roll = -45;
        Node.Add(strip);
        return strip;
    }
}
