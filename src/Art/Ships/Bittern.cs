namespace Art;

/// <summary>The hunter in the reeds: a boat tied from bundles, grown around a bow that was meant for a fortress.</summary>
public sealed partial class Bittern : Toy
{
    static readonly Color
        _reed = Palette.Gold.Mix(Palette.Wood, 0.55f),
        _green = Palette.Confirm.Mix(Palette.WoodDark, 0.3f),
        _buff = Palette.WoodLight.Mix(Palette.Parchment, 0.3f);

    readonly Hull _hull = new()
    {
        Length = 30, Beam = 12.5f, Planks = 5,
        Sheer = new((0, 14), (0.12f, 10.6f), (0.3f, 7), (0.55f, 5.6f), (0.8f, 6.4f), (1, 9)),
        Breadth = new((0, 0.34f), (0.18f, 0.74f), (0.45f, 1), (0.7f, 0.88f), (0.88f, 0.5f), (1, 0.1f)),
        Transom = new((-4, -5), (1, -1), (7, 1.4f), (15, 6)),
    };

    public override Model Make() => new Model("bittern", Body())
    {
        new Sail(15.5f, 18, 12.5f, 6) { Team = Team, Slant = 8, Emblem = Emblems.Bittern, EmblemWidth = 0.46f, Patch = new(0.84f, 0.8f) }
            .Rig("main.course", new(0, 28, -5.4f)),
        Flag.Stream("main.flag", new(0, 32.4f, -6.6f), 6, 2.2f, Team),
        Gun.Turret("aft.gun", new(0, 10.2f, -11.2f), _green, 0.84f),
        Crossbow.Mount("crossbow", new(0, 5.2f, 3.4f), Palette.Wood.Mix(Palette.WoodDark, 0.35f), 1.7f),
    }.Shaded();

    Shape Body() => Shape.Join(
        _hull.Planking(plank => plank switch
        {
            0 => Palette.Sail(Team),
            _ => _reed.Mix(_green, plank % 2 * 0.22f).Darker(0.07f * plank),
        }),
        _hull.StemPost(1, _reed.Darker(0.2f)), _hull.Rail(0, 0.95f, _reed), _hull.Taffrail(_reed),
        _hull.Floors(Palette.WoodLight, Palette.Wood, (0.28f, 7.4f), (0.98f, 4.4f)),
        Barbette.Under(new(0, 10.2f, -11.2f), Palette.Wood, 0.84f, 3),
        Mast.Pole(28.5f, 1.1f).Move(0, 4, -6.6f),
        Rigging.Shrouds(new(0, 27, -6.6f), _hull.Side(0.22f, 1), _hull.Side(0.3f, 1), _hull.Side(0.37f, 1)),
        Bindings(), Head(), Rushes());
}
