using System.Numerics;

namespace Art;

/// <summary>She has caught a thunderstorm in her rigging, and her sails hang from it like rain.</summary>
public sealed partial class Thunderhead : Toy
{
    static readonly Color
        _storm = Palette.Ink.Mix(Palette.DeepInk, 0.4f).Mix(Palette.Quality[2], 0.05f),
        _flash = Palette.Gold.Lighter(0.45f),
        _copper = Palette.ActionLip.Mix(Palette.Brass, 0.35f);

    readonly Hull _hull = new()
    {
        Length = 44, Beam = 18, Planks = 6,
        Sheer = new((0, 16.5f), (0.15f, 14.4f), (0.33f, 10), (0.5f, 7.6f), (0.7f, 8), (0.86f, 10.4f), (1, 12.6f)),
        Stem = new((-4, -7), (0, -2), (6, 1.6f), (13, 5)),
    };

    public override Model Make() => new Model("thunderhead", Body())
    {
        new Sail(28, 32, 15, 9) { Team = Team, Emblem = Emblems.Thunderhead, EmblemWidth = 0.36f }.Rig("main.course", new(0, 31.4f, -4)),
        new Sail(22, 26, 14, 8) { Team = Team, Emblem = Emblems.Thunderhead, EmblemWidth = 0.42f }.Rig("fore.course", new(0, 31, 9)),
        Gun.Turret("fore.gun", new(0, 11, 14.5f), _storm, 1.15f),
        Gun.Turret("port.gun", new(-4.4f, 12, -11.5f), _storm, 1.05f),
        Gun.Turret("starboard.gun", new(4.4f, 12, -11.5f), _storm, 1.05f),
        Torpedo.Launcher("port.torpedo", new(-5, 6, 2.4f), -60),
        Torpedo.Launcher("starboard.torpedo", new(5, 6, 2.4f), 60),
        new Model(Fitted.Ensign) { At = _hull.Side(0.05f, 1) + new Vector3(0, 2.2f, 0) },     // on one of her rods
        new Model("storm", Storm()).Placed(new(0, 33.4f, 0)),
        new Model("port.bolt", Bolt(new(-10, 32.6f, -9), new(-6.2f, 23.2f, -22.2f))),
        new Model("starboard.bolt", Bolt(new(10, 32.6f, -9), new(6.2f, 23.2f, -22.2f))),
        new Model("fore.bolt", Bolt(new(2, 32.6f, 12), new(0, 23.4f, 30.8f))),
    }.Shaded();

    Shape Body() => Shape.Join(
        _hull.Planking(plank => _storm.Mix(Palette.Quality[0], plank * 0.08f)).Shade(-1, 7, 0.5f),
        _hull.StemPost(0.9f, _storm), _hull.Rail(0, 0.95f, _copper), _hull.Taffrail(_copper),
        _hull.Wale(0, 0.97f, 0.84f, 0.7f, Palette.Sail(Team)),
        _hull.Floors(Palette.WoodLight, Palette.Wood, (0.3f, 11), (0.7f, 5.6f), (0.98f, 8)),
        Barbette.Under(new(0, 11, 14.5f), _storm, 1.15f, 3.4f),
        Barbette.Under(new(4.4f, 12, -11.5f), _storm, 1.05f).WithMirror(),
        Mast.Pole(29, 1.5f).Move(0, 4.5f, -5.4f), Mast.Pole(29, 1.3f).Move(0, 4.5f, 7.6f),
        Rods(), SideBolt().WithMirror(), Head(), Stern());

    /// <summary>Lightning that runs along her side.</summary>
    Shape SideBolt()
    {
        var corners = Enumerable.Range(0, 10).Select(i => _hull.Side(0.12f + i * 0.078f, i % 2 == 0 ? 0.8f : 0.56f, 0.45f));
        return Shape.Tube(corners.ToArray(), t => 0.75f * (1 - 0.8f * t), 4).Paint(_flash).Finish(Finish.Lamp);
    }

    /// <summary>Masts of copper at which the bolts aim.</summary>
    Shape Rods()
    {
        return Rod(6.6f).Move(_hull.Side(0.05f, 1)).WithMirror() + Rod(15).Turn(x: 52).Move(0, 13.4f, 19);

        static Shape Rod(float height) => Shape.Join(
            Shape.Lathe(7, new(0.6f, 0), new(0.36f, height)), Shape.Ball(1.05f, 8).Move(0, height, 0),
            Shape.Join(Enumerable.Range(1, 2).Select(i => Shape.Lathe(7, new(0.4f, -0.4f), new(1.3f, 0), new(0.4f, 0.4f)).Move(0, height - 1 - i * 1.9f, 0))))
            .Paint(_copper).Finish(Finish.Metal);
    }
}
