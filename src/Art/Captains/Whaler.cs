using System.Numerics;

namespace Art;

/// <summary>4, the shell of ice: where she comes from, this is summer.</summary>
public sealed class Whaler : Figurine
{
    static readonly Color _ice = Palette.Sky.Mix(Palette.Foam, 0.5f), _fur = Palette.Foam.Mix(Palette.Parchment, 0.5f), _hair = Palette.DeepInk.Mix(Palette.Ink, 0.3f);

    public override Model Make()
    {
        var build = new Build
        {
            Fine = Fine, Skin = Complexions.Copper, Legs = 0.42f, Torso = 0.6f, Stance = 0.16f, ArmRadius = 0.072f, HandSize = 1.2f,
            Hips = new(0.26f, 0.23f), Waist = new(0.245f, 0.22f, 0.02f), Chest = new(0.25f, 0.21f, 0.02f), Shoulders = new(0.215f, 0.14f),
        };
        var head = new Head(build)
        {
            Jaw = 0.015f, Blush = 0.75f, Nose = new(0.042f, 0.032f, 0.035f),
            Eyes = new() { Iris = Palette.WoodDark, Lid = 0.26f, Cheer = 0.16f, Wing = 0.022f },
            Brows = new() { Color = _hair, Thick = 0.02f, Arch = 0.03f },
            Mouth = new() { Wide = 0.065f, Height = 0.125f, Smile = 0.45f },
            Hairline = Head.Rim(0.5f, 0.36f, 0.26f, 0.15f), Hair = _hair, Ears = false,
        };
        var furry = new Arm(build) { Sleeve = _ice, Cuff = _ice, Loose = new(0.04f, 0.035f, 0.03f), Glove = _fur, GloveCollar = 0.05f };
        return new CaptainFigure(build)
        {
            Legs = new Legs(build) { Trousers = Palette.Ink.Lighter(0.15f), Brim = _fur, BootHeight = 0.22f, BootWidth = 1.25f }.Make(),
            Body = Parka(build),
            Head = head,
            OnHead = Shape.Join(Hood(build, head)),
            Right = furry with { Upper = new(0.65f, -0.75f, 0.15f), Fore = new(0.35f, 0.15f, 0.7f), Grip = new(0.06f, 1, 0), Prop = Harpoon(build) },
            Left = furry with { Upper = new(0.6f, -0.9f, 0.1f), Fore = new(0.2f, -0.85f, 0.45f), Curl = 0.8f },
            HeadTurn = new(0, 4, 3),
        }.Stand("whaler");
    }

    static Shape Parka(Build build)
    {
        var coat = build.Wear(-0.34f, 1, t => 0.045f + 0.05f * (1 - t) * (1 - t), 8).Paint(_ice.Mix(Palette.Sky, 0.3f), _ice);
        var yoke = build.Wear(0.52f, 0.6f, 0.062f, 1).Paint(Palette.Own.Mix(Palette.OwnSail, 0.5f));
        // Diamonds like those that the frost draws on windows.
        var border = build.Wear(-0.2f, -0.06f, t => 0.094f - 0.012f * t, 1).Paint(Palette.Own.Mix(Palette.OwnSail, 0.5f));
        var diamonds = Shape.Join(Enumerable.Range(0, 14).Select(i => Shape.Plate([new(0, 0.036f), new(-0.036f, 0), new(0, -0.036f), new(0.036f, 0)], 0.02f, 0.003f)
            .On(build, -0.13f, i * 360f / 14, 0.09f))).Paint(_fur);
        var toggles = Shape.Join(Enumerable.Range(0, 3).Select(i => Shape.Tube([new(-0.05f, 0, 0), new(0.05f, 0, 0)], 0.018f, 5).Paint(Palette.Wood)
            .On(build, 0.12f + i * 0.17f, 0, 0.078f - i * 0.005f)));
        var tooth = Hair.Lock(build, Palette.Parchment, 0.03f, build.On(0.86f, 0, 0.07f), build.On(0.78f, 0, 0.1f), build.On(0.68f, 4, 0.08f));
        return Shape.Join(coat, yoke, border, diamonds, toggles, tooth, Fur.Hem(build, _fur, 0.062f, -0.34f, 0.085f));
    }

    static Shape Hood(Build build, Head head)
    {
        var hood = head.Cap(away => away < 62 ? 0.62f : away < 80 ? 0.3f : -0.02f, 0.075f, 0.05f).Paint(_ice.Mix(Palette.Sky, 0.25f), _ice);
        var ruff = Fur.Ring(build, _fur, 0.085f, 12, angle => new Vector3(-0.335f * MathF.Sin(float.DegreesToRadians(angle)),
            0.315f + 0.335f * MathF.Cos(float.DegreesToRadians(angle)), 0.1f - 0.08f * MathF.Cos(float.DegreesToRadians(angle))));
        var ears = Hair.Lock(build, _ice, _fur, 0.075f, new(0.2f, 0.6f, -0.06f), new(0.27f, 0.73f, -0.08f), new(0.3f, 0.83f, -0.08f)).WithMirror();
        var braids = Shape.Join(Enumerable.Range(0, 4).Select(i => Shape.Ball(0.052f - i * 0.005f, build.Sides(7)).Scale(1, 1.1f, 0.9f)
            .Move(0.2f + i * 0.008f, 0.07f - i * 0.075f, 0.235f + i * 0.012f))).Paint(_hair)
            + Shape.Ball(0.035f, build.Sides(6)).Move(0.228f, -0.22f, 0.28f).Paint(Palette.Own);
        return Shape.Join(hood, ruff, ears, braids.WithMirror());
    }

    /// <summary>Its point is a splinter of an old glacier.</summary>
    static Shape Harpoon(Build build)
    {
        Color deep = Palette.Own.Mix(Palette.OwnSail, 0.2f), pale = Palette.Foam;
        Shape Crystal(float wide, float tall) => Shape.Lathe(5, new(0, -tall * 0.3f), new(wide, 0), new(wide * 0.8f, tall * 0.45f), new(0, tall)).Flat()
            .Paint(deep, pale).Finish(new Finish(Gloss: 0.5f, Glow: 0.28f));
        var shaft = Trim.Pole(build, 0.66f, 0.62f, 0.028f, Palette.Wood);
        var rope = Shape.Join(Enumerable.Range(0, 3).Select(i => Shape.Lathe(build.Sides(8), new(0.026f, -0.02f), new(0.045f, 0), new(0.026f, 0.02f))
            .Move(0, 0.5f + i * 0.036f, 0))).Paint(Palette.Rope);
        return Shape.Join(shaft, rope, Crystal(0.09f, 0.46f).Move(0, 0.66f, 0), Crystal(0.05f, 0.2f).Turn(z: -50).Move(0.06f, 0.66f, 0),
            Crystal(0.05f, 0.17f).Turn(z: 52).Move(-0.06f, 0.64f, 0));
    }
}
