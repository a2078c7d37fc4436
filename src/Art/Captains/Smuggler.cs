using System.Numerics;

namespace Art;

/// <summary>9, invisibility: you have never met him, and your purse agrees.</summary>
public sealed class Smuggler : Figurine
{
    static readonly Color _night = Palette.SeaDeep.Mix(Palette.DeepInk, 0.45f), _lining = Palette.SeaShallow.Mix(Palette.SeaBright, 0.3f), _hair = Palette.DeepInk;

    public override Model Make()
    {
        var build = new Build
        {
            Fine = Fine, Skin = Complexions.Honey, Legs = 0.54f, Torso = 0.6f, ArmRadius = 0.05f, HandSize = 1.2f,
            Hips = new(0.175f, 0.145f), Waist = new(0.155f, 0.13f), Chest = new(0.2f, 0.155f, 0.01f), Shoulders = new(0.195f, 0.11f),
        };
        var head = new Head(build)
        {
            Jaw = -0.02f, Chin = 0.072f, Nose = new(0.034f, 0.04f, 0.062f), Blush = 0.12f,
            Eyes = new() { Iris = Palette.SeaShallow, Lid = 0.27f, Anger = 0.28f, Cheer = 0.22f, Gaze = new(-0.75f, 0), Lift = 0.008f },
            Brows = new() { Color = _hair, Thick = 0.018f, Anger = 0.5f, Arch = 0.035f, Height = 0.435f, Raised = 0.025f },
            Mouth = new() { Wide = 0.09f, Height = 0.12f, Smile = 0.35f, Skew = 0.3f },
            Hairline = Head.Rim(0.52f, 0.38f, 0.26f, 0.12f), Hair = _hair,
        };
        var dark = new Arm(build) { Sleeve = _night.Lighter(0.08f), Cuff = _night.Lighter(0.08f), Loose = new(0.02f, 0.02f, 0.02f), Glove = Palette.WoodDark,
            GloveCollar = 0.035f };
        return new CaptainFigure(build)
        {
            Legs = new Legs(build) { Trousers = Palette.DeepInk.Mix(Palette.Iron, 0.5f), Loose = new(0.01f, 0.012f, 0), Boots = Palette.WoodDark,
                Sole = Palette.DeepInk, Brim = _lining, BootHeight = 0.3f, BootWidth = 0.95f }.Make(),
            Body = Clothes(build),
            Head = head,
            OnHead = Shape.Join(Mask(head), Hat(build), Beard.Moustache(build, _hair, 0.13f, 0.02f, 0.05f),
                Hair.Lock(build, _hair, 0.04f, new(0, 0.075f, 0.205f), new(0, 0.03f, 0.25f), new(0, -0.03f, 0.245f))),
            Right = dark with { Upper = new(0.55f, -0.75f, 0.3f), Fore = new(0.05f, 1, 0.35f), Grip = new(0.3f, 0.4f, -1), Prop = Sack(build) },
            Left = dark with { Upper = new(0.7f, -0.6f, 0.5f), Fore = new(-0.2f, 0.35f, 0.9f), Palm = new(0, 1, 0.2f), Fingers = new(0.1f, 0.1f, 1), Curl = 0.35f,
                Prop = Coin(build) },
            HeadTurn = new(-3, -8, -5),
            BodyTurn = new(-4, 6, 0),
        }.Stand("smuggler");
    }

    static Shape Clothes(Build build)
    {
        Shape Cape(float loose, Color colour) => build.Drape(-0.66f, 0.98f, 48, 312, t => loose + 0.17f * (1 - t) * (1 - t), 8, 12).Paint(colour)
            .Finish(v => new Finish(Flutter: 0.016f * Math.Clamp(0.7f - v.Position.Y, 0, 1)));
        var collar = Shape.Lathe(build.Sides(12), new(0.14f, -0.05f), new(0.16f, -0.05f), new(0.235f, 0.13f), new(0.215f, 0.135f), new(0.12f, -0.02f))
            .Bend(p => p with { Y = p.Y - Math.Max(0, p.Z) * 0.75f }).Move(build.Neck).Paint(v => v.Edge > 0 ? _lining : _night);
        var sash = build.Wear(0.14f, 0.3f, 0.036f, 2).Paint(_lining)
            + Hair.Lock(build, _lining, 0.05f, build.On(0.2f, 28, 0.05f), build.On(0, 32, 0.07f), build.On(-0.3f, 30, 0.05f));
        return Shape.Join(build.Wear(0.1f, 1, 0.014f, 7).Paint(_night.Lighter(0.08f)),
            build.Drape(0.2f, 0.95f, -16, 16, _ => 0.026f, 5, 4).Paint(Palette.ParchmentShade), sash, Cape(0.06f, _night), Cape(0.034f, _lining), collar);
    }

    /// <summary>It hides who he is, not what he thinks.</summary>
    static Shape Mask(Head head)
    {
        Vector2[] mask = Outline.Mirrored(new(0, 0.365f), new(0.07f, 0.41f), new(0.17f, 0.425f), new(0.25f, 0.39f), new(0.255f, 0.3f), new(0.21f, 0.2f),
            new(0.12f, 0.19f), new(0.05f, 0.245f), new(0, 0.265f));
        return head.Front.Lay(mask, _night.Darker(0.35f), 0.006f);
    }

    static Shape Hat(Build build)
    {
        var felt = Shape.Lathe(build.Sides(20), new(0.27f, 0.02f), new(0.5f, 0), new(0.505f, 0.022f), new(0.31f, 0.055f), new(0.285f, 0.2f), new(0.24f, 0.26f),
            new(0, 0.24f)).Bend(p => p with { Y = p.Y + 0.16f * Math.Clamp((MathF.Sqrt(p.X * p.X + p.Z * p.Z) - 0.3f) * 5, 0, 1) * MathF.Pow(MathF.Abs(p.X) / 0.5f,
                2) - 0.03f * Math.Max(0, p.Z) }).Paint(_night);
        var band = Shape.Lathe(build.Sides(16), new(0.29f, 0), new(0.318f, 0.005f), new(0.308f, 0.055f), new(0.28f, 0.06f)).Move(0, 0.055f, 0).Paint(_lining);
        var feather = Hair.Lock(build, _lining, Palette.Foam, 0.06f, new(-0.26f, 0.1f, 0.08f), new(-0.42f, 0.26f, -0.02f), new(-0.5f, 0.4f, -0.2f),
            new(-0.44f, 0.44f, -0.42f));
        return Shape.Join(felt, band, feather).Turn(x: -6, z: 7).Move(0, 0.47f, -0.01f);
    }

    /// <summary>Over the shoulder; nobody has asked him what is in it.</summary>
    static Shape Sack(Build build) => Shape.Lathe(build.Sides(12), new(0, -0.46f), new(0.17f, -0.42f), new(0.24f, -0.27f), new(0.2f, -0.1f), new(0.06f, -0.01f),
        new(0.045f, 0.02f), new(0.085f, 0.07f), new(0, 0.06f)).Paint(Palette.Rope.Darker(0.15f), Palette.Rope).Turn(x: 180).Move(0, 0.04f, 0)
        + Shape.Lathe(build.Sides(8), new(0.05f, 0), new(0.072f, 0.015f), new(0.05f, 0.03f)).Paint(Palette.Warn).Move(0, 0.03f, 0);

    static Shape Coin(Build build) => Shape.Lathe(build.Sides(12), new(0, -0.012f), new(0.06f, -0.012f), new(0.065f, 0), new(0.06f, 0.012f), new(0.045f, 0.006f),
        new(0, 0.006f)).Turn(x: 65, y: 20).Move(0, 0.16f, 0).Paint(Palette.Gold).Finish(Finish.Metal);
}
