namespace Art;

public sealed class HomeBayNight : HomeBay
{
    protected override Weather Weather => HarbourLight.Night;

    protected override IEnumerable<Actor> Set(Model town, IEnumerable<Model> ships) =>
    [
        new Actor(Lamplight.Lit(town)) { Floats = false }, .. Berthed(ships.Select(Lamplight.Lit)),
        new Actor(Glimmer.Of(Lamplight.Lamps(town).Where(lamp => lamp is { Y: < 24, Z: < 50 }), Harbour.View.Eye)) { Floats = false },
        new Actor(new NightSky().Make()) { At = new(0, 0, 420), Floats = false },
    ];
}
