namespace Art;

public sealed class WhiteMarketView() : MapView(new WhiteMarket())
{
    protected override Actor Own => Sailing(new Otter(), 74, -14, heading: -24, turning: -4);
    protected override float Heading => -10;
    protected override float Aside => -34;
    protected override Actor Other => Hunting(new Kestrel(), -100, 150, heading: 140);
}
