using static Engine.Place;

namespace Korvane;

/// <summary>The whole screen grows dark but for one thing, and only that can be pressed. Without one nothing can.</summary>
public sealed class Spotlight : Component, ITouchShape, IClick
{
    /// <summary>Seconds in which the light closes in, and how far it stands off.</summary>
    const float Closing = 0.12f, Margin = 12;

    /// <summary>How much the dark covers.</summary>
    const float Night = 0.72f, Dusk = 0.25f;

    static readonly Color _dark = Palette.DeepInk.Mix(Palette.OwnSail, 0.2f);

    Node? _lit;
    Vector2 _low, _high;

    /// <summary>Left, right, above and below the light.</summary>
    public required IReadOnlyList<Node> Shades { get; init; }

    public required Node Rim { get; init; }

    /// <summary>What stays in the light. Off, nothing is dark and everything can be pressed.</summary>
    public Node? Lit
    {
        get => _lit.Exists() ? _lit : null;
        set
        {
            if (value != null && value != _lit) (_low, _high) = (-Node.Size / 2, Node.Size / 2);
            _lit = value;
            Draw(0);
        }
    }

    /// <summary>The rest is only a little darker: what stands there is to be seen.</summary>
    public bool IsDusk { get; set; }

    /// <summary>It has closed in.</summary>
    public bool IsStanding => Rim.Active;

    /// <summary>A tap into the dark.</summary>
    public event Action? Tapped;

    public static Spotlight Build()
    {
        var shades = Enumerable.Range(1, 4).Select(i => new Node($"Shade{i}", Box(0, 0)) { new Image { Color = _dark } }).ToArray();
        var light = new Spotlight { Shades = shades, Rim = Widgets.Picture("Rim", Box(0, 0), "Skin/Lit") };
        _ = new Node("Spotlight", Fill) { light, shades, light.Rim };
        return light;
    }

    /// <summary>Whatever is pressed elsewhere comes to nothing.</summary>
    public bool Takes(Vector3 point)
    {
        if (Lit is not { } lit) return true;
        var (low, high) = ScreenArea.Of(lit, Node);
        var at = Node.ToLocal(point);
        return at.X < low.X || at.Y < low.Y || at.X > high.X || at.Y > high.Y;
    }

    public void OnClick(Pointer pointer) => Tapped?.Invoke();

    protected override void OnLateFrame() => Draw(Time.RealDelta);

    void Draw(float dt)
    {
        foreach (var shade in Shades) shade.Get<Image>().Alpha = IsDusk ? Dusk : Night;
        var half = Node.Size / 2;
        var (low, high) = (Vector2.Zero, Vector2.Zero);
        if (Lit is { } lit)
        {
            (low, high) = ScreenArea.Of(lit, Node);
            (low, high) = (Vector2.Max(low - new Vector2(Margin), -half), Vector2.Min(high + new Vector2(Margin), half));
            float way = 1 - MathF.Exp(-dt / Closing);
            (_low, _high) = (Vector2.Lerp(_low, low, way), Vector2.Lerp(_high, high, way));
            bool isThere = Vector2.Distance(_low, low) + Vector2.Distance(_high, high) < 4;
            if (isThere) (_low, _high) = (low, high);
            Rim.Active = isThere;
            if (isThere) Lay(Rim, low, high);
        }
        else
        {
            (_low, _high) = (default, default);
            Rim.Active = false;
        }
        Lay(Shades[0], -half, new(_low.X, half.Y));
        Lay(Shades[1], new(_high.X, -half.Y), half);
        Lay(Shades[2], new(_low.X, _high.Y), new(_high.X, half.Y));
        Lay(Shades[3], new(_low.X, -half.Y), new(_high.X, _low.Y));
    }

    static void Lay(Node node, Vector2 low, Vector2 high)
    {
        var size = Vector2.Max(high - low, default);
        var middle = (low + high) / 2;
        node.Place = Box(size.X, size.Y).At(middle.X, middle.Y);
    }
}
