namespace Korvane;

/// <summary>The mark on a target, for show: it stays where the real one rests.</summary>
public sealed class TargetUI4Ar : Component
{
    protected override void OnStarted() => Node.Position = TargetUI.RestingPlace(World.Screen);
}
