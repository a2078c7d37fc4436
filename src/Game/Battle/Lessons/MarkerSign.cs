using static Engine.Place;

namespace Korvane;

/// <summary>A triangle over the place that a lesson sends the ship to.</summary>
sealed class MarkerSign : GoalPointer
{
    const float Over = 130;     // units of the canvas

    public required Node Marker { get; init; }

    protected override float OverGoal => 1;

    public static Node Build(Node marker)
    {
        var tip = new Node("Tip", Box(0, 0)) { new Node("Image", Box(72, 50)) { new Image("Skin/MarkArrow") { Color = Palette.Gold } } };
        return new Node("Triangle", Box(0, 0)) { new Group { TakesTouches = false }, new MarkerSign { Marker = marker, ArrImage = tip }, tip };
    }

    protected override void Show()
    {
        ArrImage.Active = Marker.IsShown;
        if (ArrImage.Active) PointAt(Marker.Position, Over);
    }
}
