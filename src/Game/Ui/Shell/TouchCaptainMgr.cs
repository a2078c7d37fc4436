namespace Korvane;

/// <summary>An area behind the panels that follows the captain: a tap on him makes him act and speak.</summary>
public sealed class TouchCaptainMgr : Component, IClick
{
    void IClick.OnClick(Pointer pointer)
    {
        if (MenuMgr.Ins is { CapainCanTouch: true } menu && !GameData.IsGuide && menu.DialogPanel.Children.IsEmpty) menu.RandomPlayCaptainAnim(withSound: true);
    }

    protected override void OnLateFrame()
    {
        if (MenuMgr.Ins?.Captain is not { IsShown: true } captain || World.Seen.Camera is not { } camera) return;
        var chest = camera.ToScreen(captain.Position + captain.Up * captain.Get<Body>().Skeleton.High.Y * 0.5f * captain.Scale);
        if (chest.Z > 0) Node.Position = new(chest.X, chest.Y, 0);
    }
}
