namespace Art;

public sealed class LanternReachView() : MapView(new LanternReach())
{
    protected override Actor Own => Sailing(new Falcon(), 5, -70, heading: 28);
    protected override float Heading => 8;
    protected override float Aside => 32;
    protected override Actor Other => Hunting(new Marlin(), 150, 120, heading: 215);
}
