using System.Numerics;

namespace Art;

/// <summary>10, frenzy: two pistols, no plan.</summary>
public sealed class Berserker : Figurine
{
    static readonly Color _blood = Palette.Enemy.Mix(Palette.EnemySail, 0.5f).Darker(0.12f), _hair = Palette.DeepInk.Mix(Palette.WoodDark, 0.3f),
        _leather = Palette.WoodDark;

    public override Model Make()
    {
        var build = new Build
        {
            Fine = Fine, Skin = Complexions.Rose.Mix(Palette.Warn, 0.16f), Legs = 0.46f, Torso = 0.74f, Stance = 0.2f, ArmRadius = 0.1f, ArmLength = 0.28f, HandSize = 1.5f,
            Hips = new(0.22f, 0.18f), Waist = new(0.22f, 0.18f, 0.01f), Chest = new(0.34f, 0.24f, 0.04f), Shoulders = new(0.31f, 0.17f),
        };
        var head = new Head(build)
        {
            Jaw = 0.05f, Chin = 0.08f, Nose = new(0.05f, 0.042f, 0.05f), Blush = 0.5f,
            Eyes = new() { Iris = Palette.Warn, Lid = 0.1f, Anger = 0.55f, Wide = 0.078f, Tall = 0.088f, Gaze = new(0, 0.1f) },
            Brows = new() { Color = _hair, Thick = 0.034f, Anger = 0.85f, Arch = 0, Height = 0.4f, Apart = 0.035f },
            Mouth = new() { Wide = 0.125f, Height = 0.14f, Smile = 0.12f, Open = 0.085f, Teeth = 0.97f, GoldTooth = 1 },
            Hairline = Head.Rim(0.54f, 0.4f, 0.26f, 0.12f), Hair = _hair,
        };
        var bare = new Arm(build) { Shoulder = Shape.Empty };
        return new CaptainFigure(build)
        {
            Legs = new Legs(build) { Trousers = _blood, Loose = new(0.03f, 0.035f, 0.02f), Waist = 0.2f, Boots = _leather, Sole = Palette.DeepInk, Brim = Palette.Iron,
                BootHeight = 0.24f, BootWidth = 1.3f }.Make(),
            Body = Harness(build),
            Head = head,
            OnHead = Shape.Join(Mane(build), Headband(build, head), Paint(head), Beard.Full(build, _hair, 0.2f, 1.25f)),
            Right = bare with { Upper = new(1, -0.1f, 0.2f), Fore = new(0.3f, 1, 0.25f), Grip = new(-0.15f, 0.5f, -0.8f), Facing = new(0.25f, 1, 0.45f),
                Prop = Pistol(build) },
            Left = bare with { Upper = new(1, -0.35f, 0.35f), Fore = new(0.15f, 0.4f, 1), Grip = new(0, 1, -0.25f), Facing = new(0.35f, 0.25f, 1),
                Prop = Pistol(build) },
            HeadTurn = new(-4, -3, -6),
            BodyTurn = new(-5, 0, 3),
        }.Stand("berserker");
    }

    static Shape Harness(Build build)
    {
        var body = build.Wear(0.1f, 1, 0, 9, 16).Paint(v => build.Skin.Mix(Palette.Warn, 0.25f * Math.Clamp(0.2f - v.Normal.Y, 0, 1))).Finish(Build.Flesh);
        var chest = Shape.Join(Shape.Ball(0.14f, build.Sides(10)).Scale(1.15f, 0.72f, 0.34f).Turn(y: 20, z: -8)
            .Move(0.135f, build.Legs + build.Torso * 0.76f, build.Chest.Deep + 0.01f).WithMirror()).Paint(build.Skin).Finish(Build.Flesh);
        var strap = build.Strap(0.1f, 0.03f, (-62, 0.28f), (-20, 0.47f), (24, 0.73f), (60, 0.93f), (110, 0.95f), (165, 0.7f), (215, 0.28f))
            .Paint(_leather.Lighter(0.06f));
        (float Up, float Angle)[] loops = [(0.36f, -43), (0.425f, -30), (0.495f, -16), (0.575f, -2), (0.655f, 11), (0.735f, 24)];
        var shells = Shape.Join(loops.Select(at => (Shape.Tube([new(0, -0.055f, 0), new(0, 0.04f, 0)], 0.026f, build.Sides(6)).Paint(Palette.Brass)
            + Shape.Lathe(build.Sides(6), new(0.026f, 0.03f), new(0.018f, 0.07f), new(0, 0.08f)).Paint(_blood)).Finish(Finish.Metal).Turn(z: -38)
            .On(build, at.Up, at.Angle, 0.055f)));
        var belt = Trim.Belt(build, 0.1f, 0.24f, 0.045f, _leather, 0.15f);
        return Shape.Join(body, chest, strap, shells, belt);
    }

    static Shape Mane(Build build) => Shape.Join(Enumerable.Range(0, 5).Select(i =>
    {
        float around = 0.5f + i * 0.42f;
        var (sin, cos) = MathF.SinCos(around);
        Vector3 root = new(sin * 0.24f, 0.42f - i * 0.045f, cos * 0.2f - 0.06f), way = new(sin, 0.5f - i * 0.2f, cos - 0.5f);
        return Hair.Lock(build, _hair, _hair.Lighter(0.14f), 0.11f, root, root + way * 0.16f, root + way * 0.27f + new Vector3(0, 0.02f, 0),
            root + way * 0.4f + new Vector3(0, 0.08f, 0));
    })).WithMirror() + Hair.Lock(build, _hair, _hair.Lighter(0.14f), 0.15f, new(0, 0.55f, -0.05f), new(0.04f, 0.72f, -0.08f), new(-0.03f, 0.84f, -0.16f),
        new(0.08f, 0.95f, -0.24f));

    static Shape Headband(Build build, Head head)
    {
        Shape Tail(float down, float aside) => Hair.Lock(build, _blood, 0.055f, new(0.1f, 0.46f, -0.29f), new(0.3f, 0.42f - down * 0.3f, -0.42f),
            new(0.5f + aside, 0.38f - down, -0.44f), new(0.66f + aside, 0.42f - down, -0.5f)).Finish(new Finish(Sheer: 0.5f, Flutter: 0.008f));
        return head.Band(0.465f, 0.535f, 0.045f, 0.015f).Paint(_blood) + Tail(0, 0) + Tail(0.14f, -0.05f);
    }

    static Shape Paint(Head head)
    {
        var front = head.Front;
        Shape Stripe(float low, float high) => front.Lay([new(0.09f, low), new(0.225f, low + 0.015f), new(0.22f, high + 0.01f), new(0.1f, high)], _blood, 0.003f)
            + front.Lay([new(-0.225f, low + 0.015f), new(-0.09f, low), new(-0.1f, high), new(-0.22f, high + 0.01f)], _blood, 0.003f);
        return Stripe(0.165f, 0.188f);
    }

    /// <summary>The grip runs along y, the muzzle looks to -z.</summary>
    static Shape Pistol(Build build)
    {
        var grip = Shape.Tube(Curve.Smooth(4, new(0, -0.13f, 0.035f), new(0, -0.02f, 0), new(0, 0.09f, -0.04f)), t => 0.042f - 0.006f * t, build.Sides(7))
            .Paint(Palette.Wood);
        var knob = Shape.Ball(0.058f, build.Sides(8)).Move(0, -0.15f, 0.04f).Gilded();
        var stock = Shape.Box(0.085f, 0.08f, 0.3f, 0.02f).Move(0, 0.11f, -0.14f).Paint(Palette.Wood);
        var barrel = Shape.Lathe(build.Sides(10), new(0.05f, 0), new(0.055f, 0.05f), new(0.045f, 0.06f), new(0.045f, 0.36f), new(0.06f, 0.4f), new(0.1f, 0.5f),
            new(0.105f, 0.525f), new(0.085f, 0.525f), new(0.05f, 0.42f), new(0, 0.42f)).Turn(x: -90).Move(0, 0.165f, 0.03f).Paint(Palette.Iron.Lighter(0.12f))
            .Finish(Finish.Iron);
        var rings = Shape.Join(new[] { 0.09f, 0.3f }.Select(z => Shape.Lathe(build.Sides(10), new(0.045f, 0), new(0.062f, 0.008f), new(0.062f, 0.032f),
            new(0.045f, 0.04f)).Turn(x: -90).Move(0, 0.165f, 0.03f - z))).Gilded();
        var cock = Hair.Lock(build, Palette.Iron, 0.025f, new(0, 0.17f, 0.03f), new(0, 0.26f, 0.06f), new(0, 0.28f, 0));
        return Shape.Join(grip, knob, stock, barrel, rings, cock);
    }
}
