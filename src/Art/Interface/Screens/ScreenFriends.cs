using SkiaSharp;

namespace Art;

/// <summary>A pier from above, with a berth for each friend: whoever is here has left his boat at it.</summary>
public sealed partial class ScreenFriends : IPicture
{
    enum Being { InBattle, InTeam, Online, Away }

    sealed record Friend(string Name, Being Being, string About, Color Boat, bool Gold = true, bool Writes = false)
    {
        public Mate Mate { get; } = Mate.Named(Name);
    }

    static readonly Friend[] _friends =
    [
        new("Mira", Being.InBattle, "In battle", Palette.Gold), new("Wren", Being.InTeam, "In a team", Palette.EnemySail, Writes: true),
        new("Finn", Being.Away, "Here today", Palette.OwnSail, Gold: false), new("Lulu", Being.Online, "Online", Palette.OwnSail, Writes: true),
        new("Aykut", Being.Online, "Online", Palette.Action), new("Petra", Being.Away, "Days away: 2", Palette.Gold),
        new("Old Tom", Being.Online, "Online", Palette.Confirm, Gold: false), new("Barnaby", Being.Online, "Online", Palette.EnemySail),
    ];

    static readonly View _view = new(new(0, 66, -16), new(0, 0, -1), Angle: 34);

    /// <summary>Two and two, on both sides of the pier.</summary>
    static SKRect Berth(int i) => Areas.At(i % 2 == 0 ? 36 : 1260, 150 + i / 2 * 186, 624, 162);

    public Scene Compose() => new()
    {
        View = _view, Weather = Weather.Behind(_view) with { Swell = 0.3f }, ShadowReach = 50, Time = 61,
        Actors = [new Actor(Boardwalk()) { At = new(0, 0, 44), Floats = false }, .. _friends.Select(Moored)],
        Overlay = Draw,
    };

    static Model Boardwalk() => new Model("boardwalk", Shape.Join(
        Pier.Build(90, 6.4f, lamp: false), Cargo.Heap().Turn(y: 70).Move(0.9f, Pier.Height, -31), Cargo.Heap(1).Turn(y: 200).Move(-0.6f, Pier.Height, -53.5f))).Shaded();

    /// <summary>His boat on her rope, or the buoy that keeps his berth.</summary>
    static Actor Moored(Friend friend, int i)
    {
        int side = i % 2 == 0 ? -1 : 1;
        bool here = friend.Being is Being.Online or Being.InTeam;
        var place = _view.Under(new(960 + side * (here ? 198 : 176), Berth(i).MidY + 6));
        return new(here ? Boat(friend.Boat) : Buoy()) { At = place, Heading = here ? side * -76 + i % 3 * 7 : 0 };
    }

    static Model Boat(Color paint) => new Model("boat", Shape.Join(
        Rowboat.Build(paint), Shape.Ball(1).Scale(1.25f, 0.1f, 3).Move(0, 0.5f, 0).Paint(paint.Lighter(0.12f)),
        Shape.Tube(Curve.Rope(new(0, 1.9f, 3.4f), new(0.4f, 2.6f, 5), 0.3f, 4), 0.14f, 5).Paint(Palette.Rope),
        Shape.Tube([new(-1.9f, 1.3f, -2.6f), new(-0.4f, 1.35f, 2)], 0.13f, 5).Paint(Palette.WoodLight).WithMirror())).Shaded();

    public static Model Buoy() => new Model("buoy", Shape.Join(
        Shape.Lathe(14, new(0, -0.4f), new(1, -0.2f), new(1.15f, 0.3f)).Paint(Palette.EnemySail),
        Shape.Lathe(14, new(1.15f, 0.3f), new(0.8f, 0.9f)).Paint(Palette.Parchment),
        Shape.Lathe(14, new(0.8f, 0.9f), new(0.3f, 1.3f), new(0, 1.35f)).Paint(Palette.EnemySail))).Shaded();

    static void Draw(SKCanvas canvas)
    {
        canvas.Fade(Contour.Box(new(0, 0, 1920, 240)), Palette.DeepInk, Palette.DeepInk, 0.6f, 0);
        canvas.Fade(Contour.Box(new(0, 840, 1920, 1080)), Palette.DeepInk, Palette.DeepInk, 0, 0.75f);
        ScreenHead.Title(canvas, "Friends");
        canvas.Choice(Areas.At(684, 42, 552, 66), ["Friends", "Find players"], 0);
        ScreenHead.Purses(canvas);
        canvas.Glow(new(1572, 978), 330, Palette.Action, 0.4f);
        for (int i = 0; i < _friends.Length; i++) DrawFriend(canvas, Berth(i), _friends[i]);
        DrawFoot(canvas, Areas.At(36, 912, 1848, 132));
    }
}
