using Msg;
using static Engine.Place;

namespace Korvane;

/// <summary>A line from what is said about a module to where it sits on the ship, wherever one looks from. Its end can be touched.</summary>
public sealed class PartPointer(ModuleType module) : Component
{
    public required Node Line { get; init; }
    public required Node End { get; init; }

    /// <summary>The stand whose ship it points at.</summary>
    public ShipStand? Stand { get; set; }

    protected override void OnLateFrame()
    {
        bool isSeen = Stand?.Ship.Exists() == true;
        Line.Active = End.Active = isSeen;
        if (!isSeen) return;
        var seen = Stand!.Camera.ToScreen(ShipParts.Place(Stand.Ship!, module));
        var at = Node.ToLocal(Node.FindAbove<Canvas>()!.ToWorld(new(seen.X, seen.Y)));
        End.Anchored = new(at.X, at.Y);
        Line.Width = MathF.Round(MathF.Sqrt(at.X * at.X + at.Y * at.Y)) + 15;
        Line.Roll = float.RadiansToDegrees(MathF.Atan2(at.Y, at.X));
    }

    /// <param name="from">A point, from which the line starts.</param>
    public static Node Build(ModuleType module, Place from, Action touched, out PartPointer pointer)
    {
        pointer = new PartPointer(module)
        {
            Line = new Node("Line", Box(200, 30).Around(Left)) { new Image("Skin/Pointer") },
            End = Widgets.Pressed("End", Box(72, 72), null, Widgets.On(touched)),
        };
        return new Node($"{module}", from) { pointer, pointer.Line, pointer.End };
    }
}
