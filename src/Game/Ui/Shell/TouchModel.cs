namespace Korvane;

/// <summary>Makes the model on its node answer a tap, while nothing else wants the player's attention.</summary>
public abstract class TouchModel : Component, IClick
{
    protected abstract void Answer(MenuMgr menu);

    protected override void OnCreated()
    {
        var size = Get<Body>().Skeleton;
        Node.Add(new Collider { Shape = RoundedHull.Box(size.Low, size.High), Layer = Layers.Finger });
    }

    void IClick.OnClick(Pointer pointer)
    {
        if (MenuMgr.Ins is { Loading.Node.Active: false, HasDialog: false } menu && !GameData.IsGuide) Answer(menu);
    }
}
