namespace Art;

public sealed class KettleBayView() : MapView(new KettleBay())
{
    protected override Actor Own => Sailing(new Ember(), -20, -60, heading: 18);
    protected override float Heading => 6;
    protected override float Aside => 32;
    protected override Actor Other => Hunting(new Falcon(), 92, 92, heading: 225);
}
