namespace Art;

/// <summary>8, the shock wave: when she strikes, hats fly.</summary>
public sealed class Drummer : Figurine
{
    static readonly Color _coat = Palette.Quality[2].Mix(Palette.OwnSail, 0.3f).Darker(0.12f), _hair = Palette.WoodDark.Mix(Palette.DeepInk, 0.35f),
        _white = Palette.Parchment;

    public override Model Make()
    {
        var build = new Build { Fine = Fine, Skin = Complexions.Copper, Legs = 0.5f, Torso = 0.56f, HandSize = 1.2f, Stance = 0.17f, Waist = new(0.165f, 0.14f),
            Hips = new(0.19f, 0.16f) };
        var head = new Head(build)
        {
            Eyes = new() { Iris = Palette.Wood.Mix(Palette.Action, 0.25f), Lid = 0, Cheer = 0.2f, Wing = 0.022f },
            Brows = new() { Color = _hair, Height = 0.445f, Arch = 0.04f, Thick = 0.021f },
            Mouth = new() { Wide = 0.1f, Height = 0.145f, Smile = 0.22f, Open = 0.115f, Teeth = 0.28f },
            Hairline = Head.Rim(0.53f, 0.4f, 0.28f, 0.14f), Hair = _hair,
        };
        var braided = new Arm(build)
        {
            Sleeve = _coat, Cuff = _coat, Loose = new(0.02f, 0.02f, 0.018f), Glove = _white, GloveCollar = 0.02f, Shoulder = Epaulette(build),
            Upper = new(1, 0.05f, 0.25f), Fore = new(0.25f, 0.85f, 0.35f), Grip = new(-0.25f, 0.75f, 0.75f), Prop = Mallet(build),
        };
        return new CaptainFigure(build)
        {
            Legs = new Legs(build) { Trousers = _white, Loose = new(0.012f, 0.012f, 0), Boots = Palette.Ink.Darker(0.3f), Sole = Palette.DeepInk, Brim = Palette.Brass,
                BootHeight = 0.24f, BootWidth = 1 }.Make(),
            Body = Shape.Join(Coat(build), Drum(build)),
            Head = head,
            OnHead = Shape.Join(Curls(build), Shako(build)),
            Right = braided,
            Left = braided with { Upper = new(1, -0.3f, 0.3f), Fore = new(0.35f, 0.75f, 0.55f) },
            HeadTurn = new(6, 4, -5),
            BodyTurn = new(3, 0, 3),
        }.Stand("drummer");
    }

    static Shape Epaulette(Build build) => Shape.Lathe(build.Sides(10), new(0.06f, -0.045f), new(0.115f, -0.035f), new(0.105f, 0.01f), new(0, 0.035f))
        .Move(0.01f, 0.055f, 0).Gilded();

    static Shape Coat(Build build)
    {
        var coat = build.Wear(-0.16f, 0.97f, t => 0.02f + 0.03f * (1 - t) * (1 - t), 8).Paint(_coat);
        var braid = Shape.Join(Enumerable.Range(0, 3).Select(i => build.Strap(0.035f, 0.034f, (-36, 0.63f + i * 0.11f), (0, 0.61f + i * 0.11f),
            (36, 0.63f + i * 0.11f)))).Gilded();
        var collar = Shape.Lathe(build.Sides(12), new(0.12f, -0.03f), new(0.13f, -0.02f), new(0.125f, 0.055f), new(0.1f, 0.055f)).Move(build.Neck).Paint(Palette.Brass);
        return Shape.Join(coat, braid, collar);
    }

    /// <summary>Worn high in front, its skin to the enemy.</summary>
    static Shape Drum(Build build)
    {
        const float radius = 0.32f, half = 0.13f;
        int sides = build.Sides(18);
        var skin = Shape.Lathe(sides, new(radius, half - 0.001f), new(radius * 0.5f, half + 0.003f), new(0, half + 0.004f)).Paint(_white);
        var barrel = Shape.Lathe(sides, new(0, -half), new(radius, -half), new(radius + 0.012f, 0), new(radius, half)).Paint(_coat);
        Shape Ring(float inner, float outer, float high, float low) =>
            Shape.Lathe(sides, new(outer, low), new(outer, high), new(inner, high + 0.002f), new(inner, low));
        var hoops = (Ring(radius - 0.012f, radius + 0.028f, half + 0.022f, half - 0.035f) + Ring(radius - 0.012f, radius + 0.028f, -half + 0.035f, -half - 0.02f))
            .Gilded();
        var waves = Ring(0.195f, 0.235f, half + 0.012f, half - 0.01f).Paint(_coat) + Ring(0.1f, 0.14f, half + 0.012f, half - 0.01f).Paint(Palette.Quality[2]);
        var ropes = Shape.Join(Enumerable.Range(0, 9).SelectMany(i => new[] { 0, 1 }.Select(side =>
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 9);
            var (sin2, cos2) = MathF.SinCos((i + (side == 0 ? 0.5f : -0.5f)) * MathF.Tau / 9);
            float r = radius + 0.02f;
            return Shape.Tube([new(sin * r, -half, cos * r), new(sin2 * r, half, cos2 * r)], 0.011f, 3);
        }))).Paint(_white);
        var strap = build.Strap(0.055f, 0.038f, (-40, 0.35f), (-46, 0.8f), (-95, 0.96f), (-170, 0.75f)).Paint(_white);
        return Shape.Join(skin, barrel, hoops, waves, ropes).Turn(x: 90).Turn(x: -10).Move(0, build.Legs + 0.17f, 0.33f) + strap + strap.Mirror();
    }

    static Shape Curls(Build build) => Shape.Join(Enumerable.Range(0, 5)
        .Select(i => Shape.Ball(0.1f, build.Sides(7)).Move(0.27f - 0.012f * i * i * 0.5f, 0.4f - i * 0.075f, -0.04f - i * 0.035f))).Paint(_hair, _hair.Lighter(0.12f))
        .WithMirror() + Shape.Join(Enumerable.Range(0, 3).Select(i => Shape.Ball(0.12f, build.Sides(7)).Move((i - 1) * 0.15f, 0.17f, -0.24f))).Paint(_hair);

    static Shape Shako(Build build)
    {
        var hat = Shape.Lathe(build.Sides(16), new(0.28f, 0), new(0.295f, 0.02f), new(0.27f, 0.18f), new(0.31f, 0.36f), new(0.3f, 0.375f), new(0, 0.36f)).Paint(_coat);
        var bands = (Shape.Lathe(build.Sides(16), new(0.28f, -0.01f), new(0.31f, 0), new(0.302f, 0.05f), new(0.27f, 0.055f))
            + Shape.Lathe(build.Sides(16), new(0.28f, 0.33f), new(0.318f, 0.335f), new(0.322f, 0.375f), new(0.28f, 0.38f))).Gilded();
        var peak = Shape.Lathe(build.Sides(16), new(0.26f, 0), new(0.4f, -0.012f), new(0.4f, 0.008f), new(0.26f, 0.025f))
            .Bend(p => p with { Z = p.Z > 0 ? p.Z * 1.02f : p.Z * 0.6f, Y = p.Y - Math.Max(0, p.Z) * 0.16f, X = p.X * 0.76f }).Paint(Palette.DeepInk)
            .Finish(Finish.Lacquer);
        var badge = Shape.Plate(Circle.Star(5, 0.085f, 0.045f), 0.03f, 0.01f).Turn(y: 180).Move(0, 0.2f, 0.285f).Gilded();
        var plume = Hair.Lock(build, _white, Palette.Quality[2], 0.085f, new(0, 0.36f, 0.22f), new(0, 0.52f, 0.24f), new(0.03f, 0.66f, 0.2f), new(0.09f, 0.76f, 0.1f));
        return Shape.Join(hat, bands, peak, badge, plume).Turn(x: -8, z: -5).Move(0, 0.47f, -0.01f);
    }

    static Shape Mallet(Build build) => Shape.Lathe(build.Sides(7), new(0, -0.12f), new(0.022f, -0.11f), new(0.018f, 0.34f)).Paint(Palette.WoodLight)
        + Shape.Ball(0.1f, build.Sides(10)).Scale(1, 0.85f, 1).Move(0, 0.37f, 0).Paint(Palette.Warn)
        + Shape.Lathe(build.Sides(10), new(0.09f, -0.015f), new(0.104f, 0), new(0.09f, 0.015f)).Move(0, 0.37f, 0).Paint(_white);
}
