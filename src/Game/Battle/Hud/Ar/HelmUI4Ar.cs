namespace Korvane;

/// <summary>The tiller, for show.</summary>
public sealed class HelmUI4Ar : HelmUI
{
    protected override bool IsReal => false;

    protected override void OnCreated()
    {
        if (GameData.ControlMode == 2) Node.Destroy();
    }
}
