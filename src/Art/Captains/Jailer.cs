using System.Numerics;

namespace Art;

/// <summary>14, the sealing shell: what he locks stays locked. He has forgotten which key it was.</summary>
public sealed class Jailer : Figurine
{
    static readonly Color _iron = Palette.Iron.Lighter(0.08f), _coat = Palette.Iron.Mix(Palette.Confirm, 0.22f).Darker(0.2f), _leather = Palette.Wood.Darker(0.25f);

    public override Model Make()
    {
        var build = new Build
        {
            Fine = Fine, Skin = Complexions.Sand.Mix(Palette.Quality[0], 0.16f), Legs = 0.46f, Torso = 0.78f, Stance = 0.2f, ArmRadius = 0.088f, ArmLength = 0.29f,
                HandSize = 1.55f,
            Hips = new(0.28f, 0.24f, 0.02f), Waist = new(0.32f, 0.29f, 0.06f), Chest = new(0.32f, 0.25f, 0.04f), Shoulders = new(0.285f, 0.17f),
        };
        var head = new Head(build)
        {
            Jaw = 0.085f, Chin = 0.1f, Nose = new(0.065f, 0.05f, 0.05f), Blush = 0.35f,
            Eyes = new() { Iris = Palette.Confirm, Wide = 0.062f, Tall = 0.072f, Apart = 0.105f, Lid = 0.26f, Anger = 0.25f, Gaze = new(0, -0.1f) },
            Brows = new() { Color = Palette.WoodDark, Thick = 0.036f, Anger = 0.5f, Arch = 0, Height = 0.385f, Apart = 0.025f },
            Mouth = new() { Wide = 0.125f, Height = 0.1f, Smile = -0.3f },
            Hairline = Head.Rim(0.46f, 0.4f, 0.28f, 0.16f), Hair = _leather,
        };
        var heavy = new Arm(build) { Sleeve = _coat.Lighter(0.1f), Loose = new(0.02f, 0.02f, 0), Glove = _leather, GloveCollar = 0.04f, Shoulder = Pauldron(build) };
        return new CaptainFigure(build)
        {
            Legs = new Legs(build) { Trousers = _coat.Darker(0.25f), Boots = _leather.Darker(0.2f), Sole = Palette.DeepInk, Brim = _iron, BootHeight = 0.24f,
                BootWidth = 1.4f }.Make(),
            Body = Clothes(build),
            Head = head,
            OnHead = Shape.Join(Tusks(), Cap(build, head)),
            Right = heavy with { Upper = new(0.6f, -0.75f, 0.25f), Fore = new(0.45f, 0.15f, 0.9f), Grip = new(0.9f, 0, -0.5f), Facing = new(0.35f, 0, 1),
                Prop = Keys(build) },
            Left = heavy with { Upper = new(0.55f, -1, 0.05f), Fore = new(0.2f, -0.85f, 0.45f), Grip = new(0, 0.25f, 1), Prop = BallAndChain(build) },
            HeadTurn = new(-7, 0, -3),
            BodyTurn = new(-5, 0, 0),
        }.Stand("jailer");
    }

    static Shape Pauldron(Build build) => Shape.Lathe(build.Sides(10), new(0.12f, -0.06f), new(0.155f, -0.045f), new(0.12f, 0.045f), new(0, 0.085f)).Turn(z: -18)
        .Move(0.015f, 0.035f, 0).Paint(_iron).Finish(Finish.Iron) + Shape.Lathe(5, new(0.035f, 0), new(0, 0.11f)).Turn(z: -18).Move(0.04f, 0.11f, 0).Gilded();

    static Shape Clothes(Build build)
    {
        var coat = build.Wear(-0.22f, 0.97f, t => 0.025f + 0.05f * (1 - t) * (1 - t), 9, 16).Paint(_coat, _coat.Lighter(0.1f));
        var belt = build.Wear(0.16f, 0.3f, 0.066f, 1, 16).Paint(_leather);
        // The lock that all his keys do not fit.
        var plate = Shape.Box(0.2f, 0.18f, 0.06f, 0.022f).Gilded()
            + (Shape.Lathe(8, new(0.028f, 0), new(0, 0.004f)).Turn(x: -90).Move(0, 0.02f, -0.031f) + Shape.Box(0.022f, 0.07f, 0.006f, 0).Move(0, -0.02f, -0.032f))
            .Paint(Palette.DeepInk);
        var shackle = Shape.Tube(Curve.Smooth(8, new(-0.06f, 0.08f, 0), new(-0.055f, 0.17f, 0), new(0, 0.205f, 0), new(0.055f, 0.17f, 0), new(0.06f, 0.08f, 0)), 0.02f,
            build.Sides(6)).Paint(_iron).Finish(Finish.Iron);
        var straps = build.Strap(0.08f, 0.045f, (-20, 0.3f), (-30, 0.6f), (-45, 0.86f), (-95, 0.96f), (-150, 0.8f), (-165, 0.3f)).Paint(_leather);
        var collar = Shape.Lathe(build.Sides(12), new(0.16f, -0.06f), new(0.2f, -0.05f), new(0.175f, 0.07f), new(0.14f, 0.07f)).Move(build.Neck).Paint(_iron)
            .Finish(Finish.Iron);
        return Shape.Join(coat, belt, straps, straps.Mirror(), collar, (plate + shackle).On(build, 0.22f, 0, 0.1f));
    }

    static Shape Tusks() => Shape.Lathe(5, new(0.02f, 0), new(0.014f, 0.03f), new(0, 0.055f)).Turn(z: -8).Move(0.075f, 0.085f, 0.262f).WithMirror()
        .Paint(Palette.Parchment).Finish(Finish.Lacquer);

    static Shape Cap(Build build, Head head)
    {
        var iron = head.Cap(Head.Rim(0.5f, 0.46f, 0.4f, 0.34f), 0.05f).Paint(_iron).Finish(Finish.Iron);
        var rivets = Shape.Join(Enumerable.Range(0, 8).Select(i => head.Spot(i * 45 + 22, i is 0 or 7 ? 0.535f : 0.49f, 0.055f, Palette.Brass, 0.024f)))
            .Finish(Finish.Metal);
        var crest = Shape.Tube(Enumerable.Range(0, 9).Select(i => MathF.SinCos((i - 4) * 0.34f))
            .Select(a => new Vector3(0, 0.35f + a.Cos * 0.345f, -0.01f + a.Sin * 0.335f)).ToArray(), 0.035f, build.Sides(6)).Gilded();
        return Shape.Join(iron, rivets, crest);
    }

    /// <summary>The bar of the grip is the ring's rim; the keys hang from it.</summary>
    static Shape Keys(Build build)
    {
        const float radius = 0.17f;
        Shape Hanging(Shape part) => part.Turn(z: -90);
        var ring = Circle.Hoop(build, radius, radius, 0.022f).Move(0, -radius, 0).Paint(_iron.Lighter(0.15f)).Finish(Finish.Iron);
        Shape Key(float lean, Color colour, int teeth)
        {
            var bow = Circle.Hoop(build, 0.06f, 0.06f, 0.02f, 10).Move(0, -0.05f, 0);
            var bit = Shape.Join(Enumerable.Range(0, teeth).Select(i => Shape.Box(0.085f, 0.034f, 0.03f, 0.006f).Move(0.05f, -0.3f - i * 0.052f, 0)));
            return Shape.Join(bow, Shape.Lathe(build.Sides(6), new(0, -0.43f), new(0.02f, -0.42f), new(0.02f, -0.11f)), bit).Paint(colour).Finish(Finish.Metal)
                .Turn(z: lean).Move(lean * 0.0028f, -2 * radius + 0.03f, 0);
        }
        return Hanging(Shape.Join(ring, Key(-26, Palette.Brass, 3), Key(2, Palette.Quality[0], 2).Move(0, 0, -0.03f),
            Key(28, Palette.Brass.Mix(Palette.Warn, 0.35f), 3)));
    }

    /// <summary>For guests who like to walk about.</summary>
    static Shape BallAndChain(Build build)
    {
        var links = Shape.Join(Enumerable.Range(0, 2).Select(i => Shape.Lathe(6, new(0.028f, -0.014f), new(0.056f, 0), new(0.028f, 0.014f), new(0.028f, -0.014f))
            .Scale(0.8f, 1, 1.15f).Turn(x: 90).Turn(y: i * 90).Move(0, -0.06f - i * 0.075f, 0)));
        var ball = Shape.Ball(0.15f, build.Sides(12)).Move(0, -0.32f, 0);
        return (links.Paint(Palette.Quality[0]) + ball.Paint(_iron.Darker(0.2f))).Finish(Finish.Iron).Turn(x: 90)
            + Shape.Lathe(build.Sides(7), new(0, -0.17f), new(0.04f, -0.165f), new(0.034f, 0.15f), new(0, 0.16f)).Paint(Palette.Wood);
    }
}
