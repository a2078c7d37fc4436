using static Engine.Place;

namespace Korvane;

static partial class Widgets
{
    /// <summary>Says what the time runs out for, and how much of it is left: "Leaves in 11:04:20".</summary>
    public static Node TimeLeft(string name, Place place, string about, Countdown time, Lettering style)
    {
        float height = place.Size.Y;
        return new(name, place)
        {
            new Stack { Sideways = true, Spacing = style.Size * 0.35f, Grows = false },
            new Node("About", Box(0, height)) { new Text(style), new SnugText { Widest = place.Size.X * 0.6f }, new LanguageLabel { Value = about, Case = CharCase.None } },
            new Node("Time", Box(place.Size.X * 0.4f, height)) { new Text(style) { Align = Align.Left }, time },
        };
    }
}
