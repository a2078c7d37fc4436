using static Engine.Place;

namespace Korvane;

/// <summary>The small buttons in the upper left corner, for what is used between shots.</summary>
static class Quiet
{
    public static Node Button(string name, float x, string icon, Button button, params Component[] over) =>
        Button(name, x, new Image(icon), button, over);

    /// <param name="x">Of its middle, on a picture of 1920.</param>
    public static Node Button(string name, float x, Image icon, Button button, params Component[] over) =>
        new(name, Area(x - 36, 36, 72, 72, TopLeft))
        {
            new Image("Skin/Quiet"),
            button,
            new Node("Icon", Box(48, 48)) { icon },
            over.Select(component => new Node("Over", Fill) { component }),
        };
}
