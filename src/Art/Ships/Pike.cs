namespace Art;

/// <summary>A plucky sloop: one mast, one patched sail, and the grin of a fish that has never lost a fight it remembers.</summary>
public sealed partial class Pike : Toy
{
    static readonly Color
        _green = Palette.Confirm.Mix(Palette.Wood, 0.25f).Darker(0.08f),
        _belly = Palette.Parchment.Mix(Palette.Gold, 0.22f);

    readonly Hull _hull = new()
    {
        Length = 25, Beam = 13, Planks = 5,
        Sheer = new((0, 10.6f), (0.2f, 8.6f), (0.42f, 6), (0.66f, 6), (1, 8.4f)),
    };

    public override Model Make() => new Model("pike", Body())
    {
        new Sail(16.5f, 20.5f, 14, 6) { Team = Team, Emblem = Emblems.Pike, EmblemWidth = 0.6f, Patch = new(0.17f, 0.8f) }.Rig("main.course", new(0, 25.5f, -0.6f)),
        Jib.Rig("jib", new(0, 13.2f, 22), new(0, 26, 5), new(0, 13.5f, 10.5f), Team),
        Flag.Stream("main.flag", new(0, 30.4f, -1.8f), 6, 2.4f, Team),
        Gun.Turret("fore.gun", new(0, 7.4f, 7.6f), _green, 0.86f),
        Gun.Turret("aft.gun", new(0, 9.4f, -7.6f), _green, 0.86f),
        Torpedo.Launcher("port.torpedo", new(-3.6f, 4.4f, 1.6f), -66),
        Torpedo.Launcher("starboard.torpedo", new(3.6f, 4.4f, 1.6f), 66),
    }.Shaded();

    Shape Body() => Shape.Join(
        _hull.Planking(plank => plank switch
        {
            0 => Palette.Sail(Team),
            1 => _belly,
            _ => Palette.WoodLight.Mix(Palette.Wood, (plank - 2) * 0.35f),
        }),
        _hull.StemPost(0.9f, Palette.WoodDark), _hull.Rail(0, 0.95f, Palette.WoodLight), _hull.Taffrail(Palette.WoodLight),
        _hull.Floors(Palette.WoodLight, Palette.Wood, (0.27f, 7), (0.68f, 4.2f), (0.98f, 5.4f)),
        Barbette.Under(new(0, 7.4f, 7.6f), Palette.Wood, 0.86f), Barbette.Under(new(0, 9.4f, -7.6f), Palette.Wood, 0.86f),
        Mast.Pole(27, 1.15f).Move(0, 3.6f, -1.8f),
        Shape.Tube([new(0, 8, 11), new(0, 12.9f, 22.4f)], t => 0.7f - 0.3f * t, 7).Paint(Palette.Wood, Palette.WoodLight),
        Rigging.Shrouds(new(0, 24, -1.8f), _hull.Side(0.36f, 1), _hull.Side(0.43f, 1), _hull.Side(0.5f, 1)),
        Rigging.Stay(new(0, 13, 22), new(0, 29.5f, -1.2f)),
        Head(), Fins(), Stern());
}
