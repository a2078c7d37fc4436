namespace Korvane;

/// <summary>The wheel, for show.</summary>
public sealed class Helm2UI4Ar : Helm2UI
{
    protected override bool IsReal => false;

    protected override void OnCreated()
    {
        if (GameData.ControlMode == 1) Node.Destroy();
    }
}
