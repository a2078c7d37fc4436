using static Engine.Place;

namespace Korvane;

/// <summary>A triangle over the place to sail to: the player's own sails would hide it.</summary>
sealed class MarkerSign : Component
{
    const float Height = 34;        // m over the water

    public required Node Marker { get; init; }
    public required Node Sign { get; init; }

    public static Node Build(Node marker)
    {
        var sign = new Node("Sign", Box(72, 50)) { new Image("Skin/MarkArrow") { Color = Palette.Gold } };
        return new Node("Triangle", Box(0, 0)) { new MarkerSign { Marker = marker, Sign = sign }, sign };
    }

    protected override void OnLateFrame()
    {
        if (World.Seen.Camera is not { } camera) return;
        var at = camera.ToScreen(Marker.Position + new Vector3(0, Height, 0));
        Sign.Active = Marker.IsShown && at.Z > 0;
        Node.Position = new(at.X, at.Y, 0);
    }
}
