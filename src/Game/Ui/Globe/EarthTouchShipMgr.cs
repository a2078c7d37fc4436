namespace Korvane;

/// <summary>A ship on the globe. A tap leads to her.</summary>
public sealed class EarthTouchShipMgr : Component, IClick
{
    /// <summary>Of the globe, when she lies before the camera.</summary>
    public required Quaternion EarthTargetRotation { get; init; }

    public required Vector3 CamTargetPos { get; init; }

    protected override void OnCreated()
    {
        var size = Get<Body>().Skeleton;
        Node.Add(new Collider { Shape = RoundedHull.Box(size.Low, size.High), Layer = Layers.Finger });
    }

    void IClick.OnClick(Pointer pointer) => EarthScenceTouchMgr.Ins?.MoveTo(EarthTargetRotation, CamTargetPos);
}
