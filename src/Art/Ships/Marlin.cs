namespace Art;

/// <summary>Fast and vain: a sword for a bow, masts that lean back from her own speed, a fin of cloth along her back.</summary>
public sealed partial class Marlin : Toy
{
    /// <summary>Masts and sails lean aft by so much, in degrees.</summary>
    const float Rake = 8;

    static readonly Color _silver = Palette.Foam.Mix(Palette.Quality[0], 0.25f);

    readonly Hull _hull = new()
    {
        Length = 38, Beam = 14.6f,
        Sheer = new((0, 12.4f), (0.16f, 10), (0.36f, 7.4f), (0.6f, 6.6f), (0.82f, 8), (1, 11)),
        Breadth = new((0, 0.6f), (0.2f, 0.86f), (0.45f, 1), (0.68f, 0.88f), (0.87f, 0.5f), (1, 0.07f)),
    };

    /// <summary>Her back shines in her team's colour.</summary>
    Color Back => (Team == Team.Own ? Palette.SeaDeep : Palette.WoodDark).Mix(Palette.Sail(Team), 0.4f);

    public override Model Make() => new Model("marlin", Body())
    {
        new Sail(17, 22, 13.5f, 7.5f) { Team = Team, Emblem = Emblems.Marlin, EmblemWidth = 0.6f }.Rig("fore.course", default).Placed(new(0, 27.5f, 4.6f), lift: Rake),
        new Sail(18, 24, 16, 8) { Team = Team, Emblem = Emblems.Marlin, EmblemWidth = 0.55f }.Rig("main.course", default).Placed(new(0, 33, -8.9f), lift: Rake),
        Fin(),
        Flag.Stream("main.flag", new(0, 40.6f, -11.1f), 8, 2.6f, Team),
        Gun.Turret("fore.gun", new(0, 9, 12.2f), Back),
        Gun.Turret("middle.gun", new(0, 8.6f, -2.6f), Back),
        Gun.Turret("aft.gun", new(0, 11.6f, -14), Back),
        Torpedo.Launcher("port.torpedo", new(-3.9f, 5.4f, 2.6f), -78, tubes: 2),
        Torpedo.Launcher("starboard.torpedo", new(3.9f, 5.4f, 2.6f), 78, tubes: 2),
    }.Shaded();

    Shape Body() => Shape.Join(
        _hull.Planking(plank => plank switch
        {
            0 or 1 => Back.Lighter(0.1f * plank),
            2 or 3 => _silver,
            _ => Palette.WoodLight.Mix(Palette.Wood, (plank - 3) * 0.25f),
        }),
        _hull.StemPost(0.8f, Palette.WoodDark), _hull.Rail(0, 0.94f, Palette.WoodLight),
        _hull.Wale(0, 0.97f, 0.73f, 0.7f, Palette.Brass).Finish(Finish.Metal),
        _hull.Taffrail(Palette.Brass).Finish(Finish.Metal),
        _hull.Floors(Palette.WoodLight, Palette.Wood, (0.2f, 9), (0.72f, 5), (0.98f, 6.8f)),
        Barbette.Under(new(0, 9, 12.2f), Palette.Wood), Barbette.Under(new(0, 8.6f, -2.6f), Palette.Wood, height: 3.6f), Barbette.Under(new(0, 11.6f, -14), Palette.Wood),
        Mast.Pole(26.5f, 1.1f).Turn(x: -Rake).Move(0, 4.6f, 7), Mast.Pole(37, 1.25f).Turn(x: -Rake).Move(0, 4.6f, -6),
        Rigging.Shrouds(new(0, 26, 4), _hull.Side(0.56f, 1), _hull.Side(0.62f, 1)),
        Rigging.Shrouds(new(0, 29, -9.4f), _hull.Side(0.24f, 1), _hull.Side(0.3f, 1)),
        Head(), Fins(), Stern());
}
