using System.Numerics;

namespace Art;

/// <summary>7, mines: seventy years among gunpowder, and he still thinks it is funny.</summary>
public sealed class PowderMonkey : Figurine
{
    static readonly Color _red = Palette.EnemySail, _white = Palette.Parchment, _soot = Palette.Iron.Darker(0.45f), _beard = Palette.Quality[0].Lighter(0.6f);

    public override Model Make()
    {
        var build = new Build
        {
            Fine = Fine, Skin = Complexions.Sand.Mix(Palette.Warn, 0.08f), Legs = 0.4f, Torso = 0.5f, Stance = 0.15f, ArmRadius = 0.045f, ArmLength = 0.225f,
                HandSize = 1.35f,
            Hips = new(0.185f, 0.16f), Waist = new(0.19f, 0.17f, 0.03f), Chest = new(0.185f, 0.15f, 0.01f), Shoulders = new(0.175f, 0.11f),
        };
        var head = new Head(build)
        {
            Jaw = 0.01f, Nose = new(0.055f, 0.055f, 0.085f), Blush = 0.7f,
            Eyes = new() { Iris = Palette.Action, Wide = 0.083f, Tall = 0.1f, Lid = 0, Gaze = new(0.25f, 0.2f), Lash = 0.008f, Cheer = 0.08f },
            Brows = new() { Color = _beard, Thick = 0.034f, Arch = 0.05f, Height = 0.445f, Raised = 0.02f, Anger = 0.2f },
            Mouth = new() { Wide = 0.135f, Height = 0.135f, Smile = 0.4f, Open = 0.075f, Teeth = 0.5f, Gap = 1, GoldTooth = -2 },
        };
        var bare = new Arm(build) { Sleeve = _white, Loose = new(0.025f, 0.02f, 0) };
        return new CaptainFigure(build)
        {
            Legs = new Legs(build) { Trousers = _soot, Loose = new(0.03f, 0.035f, 0.03f), Boots = Palette.WoodDark, Sole = Palette.DeepInk, BootHeight = 0.16f }.Make(),
            Body = Clothes(build),
            Head = head,
            OnHead = Shape.Join(Beard.Full(build, _beard, 0.42f, 1.1f), Fuses(build), Kerchief(build, head)),
            Right = bare with { Upper = new(0.85f, -0.45f, 0.25f), Fore = new(0.35f, 1, 0.15f), Fingers = new(0.6f, 0.15f, -0.3f), Palm = new(0, 1, 0), Curl = 0.25f,
                Prop = Mine(build) },
            Left = bare with { Upper = new(0.75f, -0.55f, 0.3f), Fore = new(0.5f, 0.55f, 0.6f), Grip = new(-0.3f, 1, 0.2f), Prop = Match(build) },
            HeadTurn = new(4, 0, 6),
            BodyTurn = new(-7, 0, 0),
        }.Stand("powder-monkey");
    }

    static Shape Clothes(Build build)
    {
        var waistcoat = build.Drape(0.08f, 0.93f, 34, 326, _ => 0.034f, 5).Paint(_soot);
        var belt = Trim.Belt(build, 0.12f, 0.25f, 0.045f, Palette.Wood.Darker(0.25f), 0.11f);
        return Shape.Join(build.Stripes(0.1f, 1, 7, _red, _white), waistcoat, belt);
    }

    static Shape Kerchief(Build build, Head head) =>
        head.Cap(Head.Rim(0.52f, 0.44f, 0.32f, 0.2f), 0.03f).Paint(_red)
        + Hair.Lock(build, _red, 0.05f, new(-0.2f, 0.3f, -0.2f), new(-0.34f, 0.28f, -0.26f), new(-0.45f, 0.2f, -0.28f))
        + Hair.Lock(build, _red, 0.045f, new(-0.2f, 0.3f, -0.2f), new(-0.3f, 0.2f, -0.29f), new(-0.35f, 0.08f, -0.31f))
        + Shape.Join(Enumerable.Range(0, 6).Select(i => head.Spot(i * 60 + 20, i % 2 == 0 ? 0.5f : 0.58f, 0.034f, _white)));

    /// <summary>They remind him when it is time to throw.</summary>
    static Shape Fuses(Build build)
    {
        Shape Fuse(Vector3 root, Vector3 bend, Vector3 end) =>
            Shape.Tube(Curve.Smooth(build.Sides(4), root, bend, end), 0.014f, 5).Paint(Palette.Rope) + Fire.Spark(0.07f).Move(end);
        return Shape.Join(Fuse(new(0.2f, 0, 0.2f), new(0.32f, -0.02f, 0.3f), new(0.37f, 0.1f, 0.32f)),
            Fuse(new(-0.17f, -0.08f, 0.2f), new(-0.29f, -0.14f, 0.31f), new(-0.37f, -0.05f, 0.34f)),
            Fuse(new(0.03f, -0.2f, 0.24f), new(0.08f, -0.3f, 0.3f), new(0.19f, -0.3f, 0.36f)));
    }

    static Shape Mine(Build build)
    {
        const float radius = 0.185f;
        var ball = Shape.Ball(radius, build.Sides(14)).Paint(_soot.Lighter(0.08f)).Finish(Finish.Iron);
        var band = Shape.Lathe(build.Sides(14), new(radius * 0.98f, -0.025f), new(radius + 0.012f, -0.02f), new(radius + 0.012f, 0.02f), new(radius * 0.98f, 0.025f))
            .Paint(_red).Finish(Finish.Lacquer);
        Vector3[] ways = [new(0, 1, 0), new(1, 0.55f, 0.2f), new(-1, 0.55f, 0.2f), new(0.1f, 0.5f, 1), new(0, 0.5f, -1), new(0.8f, -0.6f, 0.7f),
            new(-0.8f, -0.6f, 0.7f)];
        var horns = Shape.Join(ways.Select(way => Shape.Lathe(build.Sides(7), new(0.042f, radius - 0.02f), new(0.034f, radius + 0.045f), new(0.02f, radius + 0.06f),
            new(0, radius + 0.062f)).Aim(way, new(0.1f, 0.2f, -1))));
        return Shape.Join(ball, band, horns.Paint(_red).Finish(Finish.Lacquer)).Move(0, radius + 0.01f, 0);
    }

    static Shape Match(Build build) => Shape.Lathe(build.Sides(6), new(0, -0.16f), new(0.024f, -0.15f), new(0.02f, 0.26f), new(0, 0.27f)).Paint(Palette.Wood)
        + Fire.Spark(0.11f).Move(0, 0.3f, 0);
}
