using static Engine.Place;

namespace Korvane;

/// <summary>Lines of pennants tie the first ship's mast to those of the other two, while they ride the waves.</summary>
public sealed class SignalLines : Component
{
    const float Sag = 84;

    /// <summary>The lines change their length in steps: each is drawn anew for it.</summary>
    const float Step = 12;

    public Node Line1 { get; } = Line("Line1");
    public Node Line2 { get; } = Line("Line2");

    protected override void OnLateFrame()
    {
        if (MenuMgr.Ins?.Frames.LastOrDefault()?.Stage is not { } stage) return;
        var camera = stage.Get("Camera").Get<Camera>();
        var ships = stage.All<ShipSkin>().ToList();
        Tie(Line1, camera, ships, 1);
        Tie(Line2, camera, ships, 2);
    }

    void Tie(Node line, Camera camera, List<ShipSkin> ships, int to)
    {
        line.Active = ships.Count > to;
        if (!line.Active) return;
        var (left, right) = (Mast(camera, ships[0]), Mast(camera, ships[to]));
        if (left.X > right.X) (left, right) = (right, left);
        var way = right - left;
        line.Anchored = left;
        line.Width = MathF.Round(way.Length() / Step) * Step;
        line.Roll = float.RadiansToDegrees(MathF.Atan2(way.Y, way.X));
    }

    Vector2 Mast(Camera camera, ShipSkin ship)
    {
        var body = ship.Get<Body>();
        var seen = camera.ToScreen((body.Part("main.flag") ?? body.Part("Flag")!).Position);
        var at = Node.ToLocal(Node.FindAbove<Canvas>()!.ToWorld(new(seen.X, seen.Y)));
        return new(at.X, at.Y);
    }

    static Node Line(string name) => new(name, Box(480, Sag).Around(TopLeft)) { new Image("Skin/SignalLine") };
}
