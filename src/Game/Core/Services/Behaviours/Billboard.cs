namespace Korvane;

/// <summary>Always faces the camera.</summary>
public sealed class Billboard : Component
{
    protected override void OnLateFrame()
    {
        if (World.Seen.Camera is { } camera) Node.LookAt(camera.Node.Position);
    }
}
