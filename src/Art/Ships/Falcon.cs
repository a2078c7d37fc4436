using System.Numerics;

namespace Art;

/// <summary>The proud one: a beak for a bow, wings along the sides, a fan of tail feathers over the stern.</summary>
public sealed partial class Falcon : Toy
{
    static readonly Color _cream = Palette.Parchment.Mix(Palette.ParchmentShade, 0.45f);

    readonly Hull _hull = new()
    {
        Length = 36, Beam = 16.5f,
        Sheer = new((0, 15), (0.17f, 12.8f), (0.34f, 9.8f), (0.48f, 7.3f), (0.66f, 7.2f), (0.84f, 9), (1, 11.5f)),
    };

    /// <summary>The back of the bird in her team's colour, so that friend and foe differ from every side.</summary>
    Color Plumage => (Team == Team.Own ? Palette.Ink : Palette.WoodDark).Mix(Palette.Sail(Team), 0.22f);

    public override Model Make() => new Model("falcon", Body())
    {
        new Sail(23, 28, 14.5f, 8.5f) { Team = Team }.Rig("main.course", new(0, 31, -3.2f)),
        new Sail(16, 22, 10, 6) { Team = Team, Emblem = Emblems.Falcon, EmblemWidth = 0.46f }.Rig("main.top", new(0, 42, -3.4f)),
        new Sail(18.5f, 23, 13, 7.5f) { Team = Team, Emblem = Emblems.Falcon }.Rig("fore.course", new(0, 26.5f, 7.6f)),
        Flag.Stream("main.flag", new(0, 47, -4.4f), 8, 2.8f, Team),
        Flag.Stream("fore.flag", new(0, 32, 6.4f), 5, 1.8f, Team),
        Gun.Turret("fore.gun", new(0, 8.6f, 12.4f), Plumage, 1.12f),
        Gun.Turret("aft.gun", new(0, 9.4f, -9), Plumage, 1.12f),
        Torpedo.Launcher("port.torpedo", new(-4.6f, 5.8f, 1.5f), -62),
        Torpedo.Launcher("starboard.torpedo", new(4.6f, 5.8f, 1.5f), 62),
    }.Shaded();

    Shape Body() => Shape.Join(
        _hull.Planking(plank => plank switch
        {
            0 => Plumage,
            1 => _cream,
            _ => Palette.WoodLight.Mix(Palette.Wood, 0.3f + (plank - 2) * 0.14f).Mix(Palette.WoodDark, (plank - 2) * 0.12f),
        }),
        _hull.StemPost(0.8f, Palette.WoodDark),
        _hull.Rail(0, 0.93f, Palette.WoodLight),
        _hull.Wale(0, 0.97f, 0.72f, 0.7f, Palette.Brass).Finish(Finish.Metal),
        _hull.Floors(Palette.WoodLight, Palette.Wood, (0.17f, 11.4f), (0.36f, 8.2f), (0.72f, 5.2f), (0.98f, 7)),
        Barbette.Under(new(0, 8.6f, 12.4f), Palette.Wood, 1.12f), Barbette.Under(new(0, 9.4f, -9), Palette.Wood, 1.12f),
        Masts(), Stern(), Wings(), Head());

    Shape Masts()
    {
        Vector3 main = new(0, 4.5f, -4.4f), fore = new(0, 4.5f, 6.4f), sprit = new(0, 17, 32);
        return Shape.Join(
            Mast.Pole(42.5f, 1.25f, top: 28).Move(main), Mast.Pole(27.5f, 1.05f).Move(fore),
            Shape.Tube([new(0, 9.2f, 15.5f), sprit], t => 0.85f - 0.4f * t, 8).Paint(Palette.Wood, Palette.WoodLight),
            Rigging.Shrouds(main + new Vector3(0, 26, 0), _hull.Side(0.33f, 1), _hull.Side(0.39f, 1), _hull.Side(0.45f, 1)),
            Rigging.Shrouds(fore + new Vector3(0, 22, 0), _hull.Side(0.64f, 1), _hull.Side(0.69f, 1), _hull.Side(0.74f, 1)),
            Rigging.Stay(fore + new Vector3(0, 22, 0), main + new Vector3(0, 40, 0)));
    }
}
