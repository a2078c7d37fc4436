namespace Engine;

/// <summary>Beside a camera: it has the sun behind it at any time of the day, so that nobody is shown off in his own shade.</summary>
public sealed class SunBehind : Component
{
    protected override void OnLateFrame() =>
        Get<Camera>().Weather = World.Sea.Weather with { Sun = Weather.Behind(new(Node.Position, Node.Position + Node.Forward)).Sun };
}
