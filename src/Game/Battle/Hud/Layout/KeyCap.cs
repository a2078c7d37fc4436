using static Engine.Place;

namespace Korvane;

/// <summary>Tells on a control which key does the same.</summary>
static class KeyCap
{
    const float Height = 36, Edge = 11;

    /// <param name="sign">As it is printed on keyboards of all languages.</param>
    public static Node Build(string sign, Vector2 side)
    {
        var text = new Text(Lettering.Small.In(Palette.Ink)) { Content = sign };
        var cap = Build(side, new Node("Sign", Fill) { text });
        cap.Width = Math.Max(Height, text.PreferredWidth + 2 * Edge);
        return cap;
    }

    /// <param name="turned">Degrees from the right, counter-clockwise.</param>
    public static Node Arrow(float turned, Vector2 side, Vector2 aside)
    {
        var arrow = new Node("Arrow", Box(14, 16)) { new Image("Skin/KeyArrow") };
        arrow.Roll = turned;
        var cap = Build(side, arrow);
        cap.Anchored = aside;
        return cap;
    }

    static Node Build(Vector2 side, Node sign) => new("KeyCap", Box(Height, Height).On(side).Around(Middle)) { new Image("Skin/KeyCap"), sign };
}
