namespace Art;

/// <summary>3, the wall of shields: he has laid a thousand bricks today and would like a thousand more.</summary>
public sealed class Mason : Figurine
{
    static readonly Color _brick = Palette.Warn.Mix(Palette.Wood, 0.5f), _linen = Palette.ParchmentShade, _hair = Palette.DeepInk.Mix(Palette.WoodDark, 0.4f);

    public override Model Make()
    {
        var build = new Build
        {
            Fine = Fine, Skin = Complexions.Umber, Legs = 0.45f, Stance = 0.16f, ArmRadius = 0.074f, HandSize = 1.35f,
            Hips = new(0.225f, 0.19f), Waist = new(0.24f, 0.2f, 0.02f), Chest = new(0.27f, 0.21f, 0.03f), Shoulders = new(0.24f, 0.14f),
        };
        var head = new Head(build)
        {
            Jaw = 0.035f, Nose = new(0.058f, 0.045f, 0.05f), Blush = 0.2f,
            Eyes = new() { Iris = Palette.Wood, Lid = 0.14f, Cheer = 0.22f, Anger = 0.15f },
            Brows = new() { Color = _hair, Thick = 0.03f, Anger = 0.25f, Arch = 0.015f },
            Mouth = new() { Wide = 0.1f, Height = 0.105f, Smile = 0.35f, Open = 0.045f, Teeth = 0.95f },
            Hairline = Head.Rim(0.52f, 0.4f, 0.26f, 0.2f), Hair = _hair, HairThick = 0.018f,
        };
        var sleeved = new Arm(build) { Sleeve = _brick, Loose = new(0.02f, 0.02f, 0) };
        return new CaptainFigure(build)
        {
            Legs = new Legs(build) { Trousers = _linen.Darker(0.35f), Loose = new(0.03f, 0.03f, 0.03f), Boots = Palette.Wood.Darker(0.2f), BootWidth = 1.2f }.Make(),
            Body = Clothes(build),
            Head = head,
            OnHead = Shape.Join(Beard.Moustache(build, _hair, 0.17f, 0.045f, -0.05f), PaperHat(build)),
            Right = sleeved with { Upper = new(0.55f, -0.85f, 0.1f), Fore = new(0.35f, -0.35f, 0.55f), Grip = new(0.1f, 1, 0.05f), Prop = Hammer(build),
                Facing = new(0.3f, 0, 1) },
            Left = sleeved with { Upper = new(0.75f, -0.65f, 0.2f), Fore = new(0.3f, 1, 0.2f), Fingers = new(0.6f, 0.1f, -0.4f), Palm = new(0, 1, 0), Curl = 0.1f,
                Prop = Bricks() },
            HeadTurn = new(0, -5, -5),
        }.Stand("mason");
    }

    static Shape Clothes(Build build)
    {
        var apron = build.Drape(-0.42f, 0.74f, -52, 52, t => 0.035f + 0.05f * MathF.Pow(1 - t, 3), 7, 7).Paint(_linen).Shade(0.2f, 0.6f, 0.2f);
        var strings = build.Strap(0.045f, 0.03f, (-40, 0.7f), (-48, 0.88f), (-110, 0.96f), (-180, 0.9f)).WithMirror().Paint(_linen);
        var belt = Trim.Belt(build, 0.18f, 0.29f, 0.055f, Palette.WoodDark, 0.1f);
        var trowel = (Shape.Plate(Outline.Mirrored(new(0, -0.17f), new(0.065f, 0), new(0, 0.03f)), 0.02f, 0.008f).Paint(Palette.Quality[0]).Finish(Finish.Iron)
            + Shape.Lathe(6, new(0.02f, 0.02f), new(0.024f, 0.12f), new(0, 0.13f)).Paint(Palette.SeaBright)).On(build, 0.16f, -48, 0.1f);
        return Shape.Join(build.Wear(0.1f, 1, 0.016f, 7).Paint(_brick), apron, strings, belt, trowel, Scarf.Tied(build, Palette.SeaBright, 0.034f));
    }

    /// <summary>Folded from yesterday's news.</summary>
    static Shape PaperHat(Build build)
    {
        const float brim = 0.1f, tall = 0.27f;
        var hat = Shape.Lathe(build.Sides(16), new(0.29f, 0.02f), new(0.34f, 0), new(0.355f, brim), new(0.325f, brim + 0.005f), new(0.31f, brim - 0.03f),
            new(0.3f, 0.2f), new(0.3f, brim + tall), new(0, brim + tall)).Bend(p =>
        {
            float fold = Math.Clamp((p.Y - brim) / tall, 0, 1);
            return new(p.X * (1.08f - 0.2f * fold), p.Y - fold * MathF.Abs(p.X) * 0.62f, p.Z * (1 - 0.94f * fold));
        }).Paint(v => Palette.Parchment.Darker(v.Position.Y < brim + 0.002f ? 0.02f : 0.1f));
        var news = Shape.Join(Enumerable.Range(0, 4).Select(i => Shape.Box(i == 0 ? 0.16f : 0.1f, 0.012f, 0.012f, 0)
            .Move(i == 0 ? 0 : (i - 2) * 0.12f, i == 0 ? 0.065f : 0.035f, 0.348f - MathF.Abs(i == 0 ? 0 : i - 2) * 0.02f))).Paint(Palette.Ink);
        return (hat + news).Turn(x: -8, z: -6).Move(0, 0.5f, -0.01f);
    }

    static Shape Brick() => Shape.Box(0.27f, 0.095f, 0.15f, 0.016f).Paint(_brick);

    static Shape Bricks() => Shape.Join(Brick().Turn(y: 8).Move(0, 0.06f, 0), Brick().Turn(y: -9).Move(0.015f, 0.158f, 0.01f),
        Brick().Turn(y: 24).Move(-0.01f, 0.256f, 0));

    /// <summary>Its head is a wall in small.</summary>
    static Shape Hammer(Build build)
    {
        var shaft = Shape.Lathe(build.Sides(7), new(0.03f, -0.45f), new(0.032f, 0.1f), new(0.04f, 0.12f), new(0, 0.14f)).Paint(Palette.WoodLight);
        var core = Shape.Box(0.42f, 0.23f, 0.21f, 0.01f).Paint(Palette.ParchmentShade);
        var courses = Shape.Join(Enumerable.Range(0, 2).SelectMany(row => Enumerable.Range(0, 2)
            .Select(i => Shape.Box(0.2f, 0.1f, 0.235f, 0.016f).Move((i - 0.5f) * 0.215f, (row - 0.5f) * 0.115f, 0).Paint(_brick.Lighter(0.08f * ((row + i) % 2))))));
        var irons = Shape.Box(0.05f, 0.27f, 0.265f, 0.014f).Move(0.215f, 0, 0).WithMirror().Paint(Palette.Iron.Lighter(0.1f)).Finish(Finish.Iron);
        return shaft + Shape.Join(core, courses, irons).Move(0, -0.5f, 0);
    }
}
