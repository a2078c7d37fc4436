namespace Art;

public sealed class BrokenTeethView() : MapView(new BrokenTeeth())
{
    protected override Actor Own => Sailing(new Basilisk(), 45, -40, heading: -24, turning: -4);
    protected override float Heading => -6;
    protected override float Aside => -32;
    protected override Actor Other => Hunting(new Crown(), 30, 150, heading: 190);
}
