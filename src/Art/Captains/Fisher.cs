using System.Numerics;

namespace Art;

/// <summary>6, the slowing shell: nobody has ever seen her hurry, and nothing has ever got away.</summary>
public sealed class Fisher : Figurine
{
    static readonly Color _oilskin = Palette.Gold.Mix(Palette.Action, 0.18f), _net = Palette.SeaBright.Mix(Palette.SeaShallow, 0.3f),
        _hair = Palette.ParchmentShade.Mix(Palette.WoodLight, 0.2f);

    public override Model Make()
    {
        var build = new Build
        {
            Fine = Fine, Skin = Complexions.Sand, Legs = 0.44f, Torso = 0.6f, Stance = 0.16f, ArmRadius = 0.066f, HandSize = 1.25f,
            Hips = new(0.27f, 0.23f, 0.01f), Waist = new(0.255f, 0.23f, 0.03f), Chest = new(0.25f, 0.22f, 0.03f), Shoulders = new(0.21f, 0.135f),
        };
        var head = new Head(build)
        {
            Jaw = 0.02f, Blush = 0.6f, Nose = new(0.05f, 0.046f, 0.05f),
            Eyes = new() { Iris = Palette.SeaBright, Lid = 0.36f, Cheer = 0.12f, Gaze = new(-0.35f, 0), Anger = -0.1f },
            Brows = new() { Color = _hair, Thick = 0.024f, Anger = -0.25f, Height = 0.41f },
            Mouth = new() { Wide = 0.085f, Height = 0.12f, Smile = 0.3f, Skew = -0.22f },
            Hairline = Head.Rim(0.56f, 0.42f, 0.27f, 0.14f), Hair = _hair,
        };
        var coated = new Arm(build) { Sleeve = _oilskin, Cuff = _oilskin, Loose = new(0.03f, 0.03f, 0.04f) };
        return new CaptainFigure(build)
        {
            Legs = new Legs(build) { Trousers = _net.Darker(0.55f), Boots = _net.Darker(0.35f), Sole = Palette.DeepInk, Brim = _net, BootHeight = 0.27f,
                BootWidth = 1.25f }.Make(),
            Body = Oilskin(build),
            Head = head,
            OnHead = Shape.Join(SouWester(build), Fringe(build), Braid(build), Straw()),
            Right = coated with { Upper = new(0.65f, -0.8f, 0.1f), Fore = new(0.4f, 0.2f, 0.65f), Grip = new(0.2f, 1, -0.05f), Prop = LandingNet(build),
                Facing = new(-0.15f, 0, 1) },
            Left = coated with { Upper = new(0.8f, -0.65f, -0.2f), Fore = new(-0.5f, -0.7f, 0.35f), Palm = new(-1, -0.2f, -0.3f) },
            HeadTurn = new(0, 0, -7),
            BodyTurn = new(3, 0, 3),
        }.Stand("fisher");
    }

    static Shape Oilskin(Build build)
    {
        var coat = build.Drape(-0.46f, 0.96f, 9, 351, t => 0.035f + 0.075f * (1 - t) * (1 - t), 8, 14).Paint(_oilskin).Shade(0.15f, 0.6f, 0.14f)
            .Finish(new Finish(0.2f));
        var jersey = build.Wear(-0.1f, 1, 0.014f, 7).Paint(_net.Darker(0.3f));
        var collar = Shape.Lathe(build.Sides(12), new(0.15f, -0.05f), new(0.17f, -0.035f), new(0.135f, 0.06f), new(0.1f, 0.05f)).Move(build.Neck)
            .Paint(_oilskin.Darker(0.1f));
        var clasps = Shape.Join(Enumerable.Range(0, 4).Select(i => (Shape.Box(0.11f, 0.035f, 0.02f, 0.006f).Paint(Palette.Iron)
            + Trim.Button(0.017f).Move(0.045f, 0, -0.01f)).On(build, 0.06f + i * 0.22f, 0, 0.068f - i * 0.008f)));
        var pocket = Shape.Box(0.15f, 0.14f, 0.03f, 0.01f).Paint(_oilskin.Darker(0.12f)).On(build, 0.02f, -42, 0.08f);
        var tail = Shape.Plate([new(-0.05f, 0.16f), new(-0.02f, 0.08f), new(-0.035f, -0.04f), new(0.035f, -0.04f), new(0.02f, 0.08f), new(0.06f, 0.15f),
            new(0, 0.125f)], 0.025f, 0.008f).Paint(Palette.Quality[0], Palette.Own).On(build, 0.14f, -42, 0.075f);
        return Shape.Join(jersey, coat, collar, clasps, pocket, tail);
    }

    static Shape SouWester(Build build) => Shape.Lathe(build.Sides(18), new(0.28f, 0.03f), new(0.46f, -0.035f), new(0.465f, -0.01f), new(0.335f, 0.065f),
        new(0.3f, 0.16f), new(0.19f, 0.235f), new(0, 0.26f)).Bend(p =>
        p.Z < 0 ? p with { Z = p.Z * (1 + 0.45f * Math.Max(0, 0.07f - p.Y) * 7), Y = p.Y + p.Z * 0.3f * Math.Clamp((0.1f - p.Y) * 10, 0, 1) } : p with { Y = p.Y
            + Math.Max(0, p.Z - 0.25f) * 0.5f })
        .Paint(_oilskin).Finish(new Finish(0.2f)).Turn(x: -10, z: 4).Move(0, 0.46f, -0.01f)
        + Shape.Lathe(build.Sides(16), new(0.31f, 0), new(0.337f, 0.005f), new(0.325f, 0.05f), new(0.3f, 0.055f)).Paint(_net).Turn(x: -10, z: 4)
            .Move(0, 0.535f, -0.02f);

    static Shape Fringe(Build build) => Hair.Lock(build, _hair, 0.055f, new(0.1f, 0.57f, 0.19f), new(0, 0.53f, 0.265f), new(-0.13f, 0.48f, 0.25f),
        new(-0.24f, 0.39f, 0.2f)) + Hair.Lock(build, _hair, 0.045f, new(0.08f, 0.57f, 0.19f), new(0.17f, 0.51f, 0.23f), new(0.25f, 0.41f, 0.18f));

    static Shape Braid(Build build) => Shape.Join(Enumerable.Range(0, 5)
        .Select(i => Shape.Ball(0.066f - i * 0.005f, build.Sides(7)).Scale(1, 0.95f, 0.9f).Move(-0.22f - 0.01f * i, 0.12f - i * 0.085f, 0.13f + 0.034f * i)))
        .Paint(_hair)
            + Shape.Ball(0.04f, build.Sides(6)).Move(-0.265f, -0.29f, 0.29f).Paint(Palette.Warn);

    /// <summary>Chewed since spring.</summary>
    static Shape Straw() => Shape.Tube(Curve.Smooth(4, new(-0.05f, 0.12f, 0.25f), new(-0.13f, 0.1f, 0.33f), new(-0.2f, 0.12f, 0.38f)), 0.009f, 4)
        .Paint(Palette.Rope);

    static Shape LandingNet(Build build)
    {
        const float radius = 0.25f, deep = 0.3f;
        var shaft = Trim.Pole(build, 0.66f, 0.5f, 0.027f, Palette.WoodLight);
        Vector3 Place(float angle, float t)
        {
            var (sin, cos) = MathF.SinCos(angle);
            float wide = radius * MathF.Sqrt(1 - 0.92f * t * t);
            return new(sin * wide, 0.74f + cos * wide - t * 0.1f, t * deep);
        }
        var hoop = Shape.Tube(Enumerable.Range(0, 19).Select(i => Place(i * MathF.Tau / 18, 0)).ToArray(), 0.026f, build.Sides(6)).Paint(Palette.Wood);
        var ropes = Enumerable.Range(0, 9).Select(i => Shape.Tube(Enumerable.Range(0, 5).Select(n => Place(i * MathF.Tau / 9 + n * 0.17f, n / 4f)).ToArray(), 0.012f,
            3));
        var back = Enumerable.Range(0, 9).Select(i => Shape.Tube(Enumerable.Range(0, 5).Select(n => Place(i * MathF.Tau / 9 - n * 0.17f, n / 4f)).ToArray(), 0.012f,
            3));
        var floats = Shape.Join(Enumerable.Range(0, 5).Select(i => Shape.Ball(0.045f, build.Sides(7)).Move(Place((i - 2) * 0.75f, 0)))
            .Select((ball, i) => ball.Paint(i % 2 == 0 ? Palette.Warn : Palette.Parchment)));
        return Shape.Join([shaft, hoop, floats, Shape.Join([.. ropes, .. back]).Paint(_net)]);
    }
}
