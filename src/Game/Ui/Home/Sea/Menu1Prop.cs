namespace Korvane;

/// <summary>Something that drifts until the supply ship comes by.</summary>
public sealed class Menu1Prop : Component
{
    public static Node Build(string model) => new("Prop") { new Menu1Prop(), new Body(model) };

    protected override void OnFrame()
    {
        var sea = Menu1Mgr.Ins!;
        if (Vector3.Distance(Node.Position, sea.ShipPos3.Position) > Menu1Mgr.PickRange) return;
        sea.FlyPickFx(Node.Position);
        Node.Destroy();
    }
}
