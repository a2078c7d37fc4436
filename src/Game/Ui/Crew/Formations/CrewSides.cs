using static Engine.Place;

namespace Korvane;

/// <summary>What the plates beside the ship have in common: a heading, and below them one or two buttons.</summary>
static class CrewSides
{
    /// <summary>Above the buttons.</summary>
    public static readonly Place PlatePlace = Inset(0, 168, 0, 0);

    public static Node Plate(string title, params Node[] contents) => new("Plate", PlatePlace)
    {
        new Image("Skin/Plate"), Widgets.Words("Title", new(TopLeft, TopRight, Top, new(0, -24), new(-72, 54)), title, Lettering.Title.At(40)), contents,
    };

    /// <summary>The list goes on.</summary>
    public static Node Below() => Widgets.Picture("Below", new(BottomLeft, BottomRight, Bottom, new(0, 12), new(-24, 60)), "Skin/FadeBottom");

    /// <summary>What is done less often.</summary>
    public static Node Small(string icon, Action clicked, string look = "Plain") =>
        Widgets.Pressed("Small", Box(138, 144).On(BottomLeft), "Skin/Button" + look, Widgets.On(clicked), Widgets.Icon("Icon", Inset(30, 36, 30, 30), icon));

    public static Node Main(string text, Action clicked, string? icon = null, string look = "Action") =>
        Widgets.TextButton("Main", Box(420, 144).On(BottomRight), text, Widgets.On(clicked), look, icon, 50);
}
