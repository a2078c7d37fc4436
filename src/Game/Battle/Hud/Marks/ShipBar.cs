namespace Korvane;

/// <summary>Keeps a bar at what its ship has.</summary>
static class ShipBar
{
    public static void Begin(this HPSlider bar, ShipControl ship)
    {
        bar.InitShield(counter: ship.Info.CaptainCfgId == Captains.CounterShield);
        bar.Show(ship);
    }

    public static void Show(this HPSlider bar, ShipControl ship)
    {
        (bar.MaxHP, bar.CurHP) = (ship.MaxHP, ship.CurHP);
        (bar.CurShieldHP, bar.MaxShieldHP) = ship switch
        {
            { Spsd: { } shield } when shield.Exists() => (shield.CurHp, Math.Max(shield.MaxHp, 1)),
            { Scsd: { } counter } when counter.Exists() => (counter.Dur, Math.Max(counter.MaxDur, 1)),
            _ => (0, bar.MaxShieldHP),
        };
    }
}
