namespace Art;

/// <summary>5, healing: it will not hurt a bit, and if it does, there is plenty left.</summary>
public sealed class Doctor : Figurine
{
    static readonly Color _white = Palette.Foam.Mix(Palette.Parchment, 0.55f), _red = Palette.Enemy.Mix(Palette.EnemySail, 0.6f),
        _hair = Palette.Quality[0].Lighter(0.35f);

    public override Model Make()
    {
        var build = new Build
        {
            Fine = Fine, Skin = Complexions.Ebony.Mix(Complexions.Umber, 0.45f), Legs = 0.56f, Torso = 0.66f, Stance = 0.12f, ArmRadius = 0.05f, ArmLength = 0.26f,
            HandSize = 1.25f,
            Hips = new(0.165f, 0.14f), Waist = new(0.15f, 0.125f, 0.01f), Chest = new(0.185f, 0.145f, 0.01f), Shoulders = new(0.18f, 0.105f),
        };
        var head = new Head(build)
        {
            Jaw = -0.015f, Chin = 0.075f, Nose = new(0.036f, 0.05f, 0.075f), Blush = 0.15f,
            Eyes = new() { Iris = Palette.SeaShallow, Lid = 0, Cheer = 0.1f, Tall = 0.1f, Gaze = new(0.1f, 0.1f) },
            Brows = new() { Color = _hair, Thick = 0.027f, Raised = 0.035f, Arch = 0.045f, Height = 0.44f },
            Mouth = new() { Wide = 0.125f, Height = 0.125f, Smile = 0.45f, Open = 0.055f, Teeth = 0.95f, Skew = 0.08f },
            Hairline = Head.Rim(0.64f, 0.5f, 0.32f, 0.2f), Hair = _hair,
        };
        var sleeved = new Arm(build) { Sleeve = _white, Cuff = _white, Loose = new(0.02f, 0.022f, 0.025f), Glove = _red, GloveCollar = 0.008f };
        return new CaptainFigure(build)
        {
            Legs = new Legs(build) { Trousers = Palette.Ink.Lighter(0.1f), Loose = new(0.01f, 0.01f, 0.02f), Boots = _red.Darker(0.25f), Sole = Palette.DeepInk,
                BootHeight = 0.14f, BootWidth = 0.95f }.Make(),
            Body = Coat(build),
            Head = head,
            OnHead = Shape.Join(Tufts(build), Glasses(build), Mirror(build, head)),
            Right = sleeved with { Upper = new(0.6f, -0.8f, 0.15f), Fore = new(0.3f, 0.35f, 0.75f), Grip = new(0.12f, 1, -0.05f), Prop = Syringe(build) },
            Left = sleeved with { Upper = new(0.75f, -0.6f, 0.1f), Fore = new(0.45f, 0.85f, 0.35f), Palm = new(-0.3f, 0, 1), Curl = 0.2f },
            HeadTurn = new(0, 5, 7),
            BodyTurn = new(-4, 0, 2),
        }.Stand("doctor");
    }

    static Shape Coat(Build build)
    {
        var coat = build.Drape(-0.6f, 0.97f, 14, 346, t => 0.03f + 0.085f * (1 - t) * (1 - t), 8, 14).Paint(_white).Shade(0.1f, 0.7f, 0.16f);
        var lapels = build.Strap(0.085f, 0.05f, (8, 0.42f), (20, 0.7f), (38, 0.93f)).Paint(_white.Lighter(0.3f));
        var shirt = build.Wear(0.1f, 1, 0.01f, 6).Paint(_red);
        var bow = Hair.Lock(build, Palette.Ink, 0.045f, new(0, build.Neck.Y - 0.05f, 0.14f), new(0.06f, build.Neck.Y - 0.03f, 0.15f),
            new(0.12f, build.Neck.Y - 0.05f, 0.13f)).WithMirror();
        var heart = Heart(0.14f).Paint(_red).On(build, 0.6f, 42, 0.062f);
        return Shape.Join(shirt, coat, lapels, lapels.Mirror(), bow, heart,
            Shape.Lathe(build.Sides(10), new(0.1f, -0.02f), new(0.115f, 0), new(0.1f, 0.05f), new(0.07f, 0.05f)).Move(build.Neck).Paint(_white));
    }

    static Shape Heart(float size) => Shape.Plate(Outline.Of("M0,30 C-8,20 -34,8 -30,-12 C-27,-28 -6,-28 0,-12 C6,-28 27,-28 30,-12 C34,8 8,20 0,30 Z", 3)
        .Select(p => p * size).ToArray(), 0.025f, 0.008f);

    /// <summary>What science has left him stands out at the sides.</summary>
    static Shape Tufts(Build build) => Shape.Join(
        Hair.Lock(build, _hair, 0.11f, new(0.26f, 0.38f, -0.05f), new(0.38f, 0.42f, -0.08f), new(0.48f, 0.52f, -0.12f)),
        Hair.Lock(build, _hair, 0.1f, new(0.26f, 0.3f, -0.08f), new(0.39f, 0.28f, -0.12f), new(0.5f, 0.33f, -0.18f)),
        Hair.Lock(build, _hair, 0.09f, new(0.24f, 0.22f, -0.12f), new(0.34f, 0.17f, -0.17f), new(0.42f, 0.17f, -0.24f))).WithMirror()
        + Hair.Lock(build, _hair, 0.05f, new(0, 0.07f, 0.2f), new(0, 0, 0.27f), new(0.02f, -0.09f, 0.3f));

    static Shape Glasses(Build build)
    {
        var rim = Circle.Hoop(build, 0.115f, 0.115f, 0.013f);
        var ring = rim.Turn(y: 18).Move(0.122f, 0.3f, 0.312f).WithMirror();
        return (ring + Shape.Tube([new(-0.02f, 0.32f, 0.335f), new(0.02f, 0.32f, 0.335f)], 0.013f, 4)
            + Shape.Tube([new(0.225f, 0.31f, 0.27f), new(0.31f, 0.3f, 0)], 0.012f, 4).WithMirror()).Gilded();
    }

    static Shape Mirror(Build build, Head head)
    {
        var disc = Shape.Lathe(build.Sides(14), new(0, -0.02f), new(0.12f, 0), new(0.125f, 0.02f), new(0.1f, 0.02f), new(0, 0))
            .Paint(v => v.Position.Y > 0.018f ? Palette.Brass : Palette.Foam).Finish(Finish.Metal);
        return head.Band(0.52f, 0.565f, 0.02f, 0.03f).Paint(Palette.WoodDark) + disc.Turn(x: 90).Turn(x: -38).Move(0.03f, 0.63f, 0.215f);
    }

    static Shape Syringe(Build build)
    {
        var glass = Shape.Lathe(build.Sides(12), new(0.09f, 0), new(0.09f, 0.3f)).Paint(Palette.Foam.Mix(Palette.Own, 0.2f)).Finish(new Finish(0.7f));
        var filling = Shape.Lathe(build.Sides(12), new(0.097f, 0.02f), new(0.097f, 0.2f)).Paint(_red, Palette.Warn).Finish(new Finish(0.7f, 0.3f));
        var rings = Shape.Join(new[] { -0.03f, 0.29f }.Select(y => Shape.Lathe(build.Sides(12), new(0.04f, 0), new(0.115f, 0), new(0.115f, 0.04f), new(0.05f, 0.045f))
            .Move(0, y, 0)));
        var nozzle = Shape.Lathe(build.Sides(10), new(0.085f, 0.33f), new(0.045f, 0.4f), new(0.018f, 0.42f), new(0.014f, 0.66f), new(0, 0.7f));
        var plunger = Shape.Lathe(build.Sides(8), new(0, -0.3f), new(0.1f, -0.3f), new(0.1f, -0.265f), new(0.028f, -0.26f), new(0.028f, -0.02f));
        var drop = Shape.Lathe(build.Sides(8), new(0, -0.03f), new(0.028f, 0), new(0.02f, 0.03f), new(0, 0.075f)).Move(0.01f, 0.72f, 0).Paint(Palette.Warn)
            .Finish(new Finish(0.5f, 0.4f));
        return Shape.Join(glass, filling, drop, Shape.Join(rings, nozzle, plunger).Gilded()).Move(0, 0.05f, 0);
    }
}
