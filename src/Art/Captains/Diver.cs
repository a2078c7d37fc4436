using System.Numerics;

namespace Art;

/// <summary>13, the shark: it took his arm, he took its head. They get on well now.</summary>
public sealed class Diver : Figurine
{
    static readonly Color _shark = Palette.SeaMiddle.Mix(Palette.Quality[0], 0.45f), _belly = Palette.Foam, _signal = Palette.Action.Mix(Palette.Warn, 0.3f),
        _suit = Palette.SeaDeep.Mix(Palette.Ink, 0.45f), _rubber = Palette.DeepInk.Mix(Palette.Iron, 0.5f);

    public override Model Make()
    {
        var build = new Build
        {
            Fine = Fine, Skin = Complexions.Honey.Mix(Complexions.Copper, 0.4f), Legs = 0.5f, Torso = 0.62f, Stance = 0.17f, ArmRadius = 0.07f, HandSize = 1.3f,
            Hips = new(0.2f, 0.165f), Waist = new(0.195f, 0.16f, 0.01f), Chest = new(0.25f, 0.19f, 0.02f), Shoulders = new(0.235f, 0.135f),
        };
        var head = new Head(build)
        {
            Jaw = 0.02f, Chin = 0.072f, Nose = new(0.042f, 0.04f, 0.045f), Blush = 0.25f,
            Eyes = new() { Iris = Palette.SeaShallow.Mix(Palette.SeaBright, 0.5f), Lid = 0.16f, Anger = 0.22f, Cheer = 0.18f, Gaze = new(0.2f, 0) },
            Brows = new() { Color = Palette.WoodDark, Thick = 0.026f, Anger = 0.35f, Raised = 0.025f, Height = 0.41f },
            Mouth = new() { Wide = 0.12f, Height = 0.125f, Smile = 0.3f, Open = 0.06f, Teeth = 0.95f, Skew = 0.22f, GoldTooth = 1 },
            Hairline = Head.Rim(0.6f, 0.5f, 0.3f, 0.2f), Hair = _rubber, Ears = false,
        };
        var suited = new Arm(build) { Sleeve = _suit, Cuff = _suit, Loose = new(0.014f, 0.012f, 0.012f), Glove = _signal, GloveCollar = 0.012f };
        return new CaptainFigure(build)
        {
            Legs = new Legs(build) { Trousers = _suit, Loose = new(0.012f, 0.014f, 0.01f), BootHeight = 0.14f, BootWidth = 0.95f, Boots = _signal, Brim = _rubber,
                Sole = _rubber }.Make() + Flippers(build),
            Body = Suit(build),
            Head = head,
            OnHead = Shape.Join(Shark(build), Scar(head)),
            Right = suited with { Upper = new(0.65f, -0.7f, 0.15f), Fore = new(0.45f, 0.35f, 0.7f), Grip = new(0.13f, 1, 0), Prop = Trident(build) },
            Left = suited with { Upper = new(0.55f, -0.9f, 0.05f), Lost = true },
            HeadTurn = new(-5, 17, 3),
            BodyTurn = new(2, 0, 4),
        }.Stand("diver");
    }

    static Shape Suit(Build build)
    {
        var suit = build.Wear(0.05f, 1, 0.012f, 8).Paint(_suit);
        var side = build.Drape(0.12f, 0.9f, 68, 112, _ => 0.024f, 6, 3).Paint(_signal);
        var belt = Trim.Belt(build, 0.14f, 0.25f, 0.04f, _rubber, 0.1f);
        var leads = Shape.Join(((float[])[-62, -32, 32, 62]).Select(angle => Shape.Box(0.085f, 0.1f, 0.06f, 0.015f).On(build, 0.19f, angle, 0.06f)))
            .Paint(Palette.Quality[0]).Finish(Finish.Iron);
        var collar = Shape.Lathe(build.Sides(14), new(0.2f, -0.09f), new(0.245f, -0.075f), new(0.2f, 0), new(0.165f, 0.02f), new(0.16f, 0.06f), new(0.12f, 0.06f))
            .Scale(1, 1, 0.9f).Move(build.Neck).Gilded();
        var bolts = Shape.Join(Enumerable.Range(0, 5).Select(i => (i - 2) * 38f)
            .Select(angle => Shape.Ball(0.022f, 6).Move(new Girth(0.22f, 0.2f).Point(angle, build.Neck.Y - 0.035f)))).Paint(Palette.Brass.Darker(0.2f))
            .Finish(Finish.Metal);
        var chest = build.Drape(0.26f, 0.8f, -30, 30, _ => 0.026f, 5, 5).Paint(_shark, _belly);
        return Shape.Join(suit, chest, side, side.Mirror(), belt, leads, collar, bolts);
    }

    /// <summary>He looks out from between its teeth.</summary>
    static Shape Shark(Build build)
    {
        var body = new Clay { Soft = 0.09f }
            .Add(Lump.Ellipsoid(0.375f, 0.35f, 0.37f).Move(0, 0.42f, -0.06f).Paint(_shark))
            .Add(Lump.Ellipsoid(0.27f, 0.15f, 0.34f).Turn(x: -6).Move(0, 0.65f, 0.2f).Paint(_shark))
            .Add(Lump.Ellipsoid(0.14f, 0.09f, 0.13f).Move(0, 0.68f, 0.5f).Paint(_shark))
            .Cut(Lump.Ellipsoid(0.3f, 0.34f, 0.5f).Move(0, 0.24f, 0.22f).Paint(Palette.Warn.Darker(0.35f)), 0.03f)
            .Cut(Lump.Box(0.8f, 0.3f, 0.9f, 0.05f).Move(0, -0.05f, -0.05f).Paint(_belly), 0.02f)
            .Stain(Lump.Ellipsoid(0.24f, 0.075f, 0.36f).Move(0, 0.555f, 0.28f).Paint(_belly), 0.09f)
            .Mold(build.Cell(0.058f));
        var teeth = Shape.Join(Enumerable.Range(0, 9).Select(i => (i - 4) * 0.3f).Select(a =>
        {
            var (sin, cos) = MathF.SinCos(a);
            return Shape.Lathe(4, new(0.036f, 0), new(0, 0.085f)).Scale(1, 1, 0.6f).Turn(x: 180).Turn(y: -a * 57)
                .Move(sin * 0.285f, 0.555f - 0.05f * sin * sin * 2, 0.02f + cos * 0.34f);
        })).Paint(_belly).Finish(Finish.Lacquer);
        var eye = Shape.Join(Shape.Ball(0.07f, build.Sides(9)).Paint(_belly).Finish(Finish.Lacquer).Move(0.2f, 0.715f, 0.27f),
            Shape.Ball(0.046f, build.Sides(9)).Paint(Palette.DeepInk).Finish(Finish.Lacquer).Move(0.217f, 0.715f, 0.305f));
        var fin = Shape.Plate([new(-0.2f, -0.05f), new(0.13f, -0.05f), new(0.02f, 0.14f), new(-0.16f, 0.34f), new(-0.14f, 0.14f)], 0.09f, 0.03f).Turn(y: -90)
            .Move(0, 0.76f, -0.1f).Paint(_shark.Darker(0.12f));
        var gills = Shape.Join(Enumerable.Range(0, 3).Select(i => Shape.Tube(Curve.Smooth(4, new(0.362f - i * 0.012f, 0.5f, -0.08f - i * 0.07f),
            new(0.385f - i * 0.016f, 0.42f, -0.095f - i * 0.07f), new(0.37f - i * 0.014f, 0.33f, -0.08f - i * 0.07f)), 0.011f, 4))).Paint(_shark.Darker(0.45f));
        return Shape.Join(body, teeth, eye.WithMirror(), fin, gills.WithMirror());
    }

    static Shape Scar(Head head) => Shape.Tube(head.Front.Along([new(-0.045f, 0.43f), new(-0.095f, 0.36f)], 0.001f), 0.006f, 4).Paint(head.Build.Skin.Lighter(0.35f));

    static Shape Flippers(Build build)
    {
        var blade = Shape.Plate(Outline.Mirrored(new(0, 0.5f), new(0.1f, 0.47f), new(0.185f, 0.53f), new(0.14f, 0.22f), new(0.095f, 0), new(0, -0.02f)), 0.05f, 0.015f)
            .Turn(x: 90).Move(0, 0.05f, 0).Paint(_signal);
        Shape Rib(float near, float far) => Shape.Tube([new(near, 0.078f, 0.16f), new(far, 0.075f, 0.47f)], 0.02f, 5);
        var ribs = Rib(0, 0) + Rib(0.07f, 0.13f).WithMirror();
        return Shape.Join(blade, ribs.Paint(_signal.Lighter(0.25f))).Turn(y: 13).Move(build.Stance, 0, -0.02f).WithMirror();
    }

    static Shape Trident(Build build)
    {
        var shaft = Trim.Pole(build, 0.72f, 0.6f, 0.028f, Palette.Wood);
        Shape Barb(Vector3 at) => Shape.Lathe(4, new(0, -0.01f), new(0.05f, 0), new(0, 0.13f)).Scale(1, 1, 0.5f).Move(at);
        var prongs = Shape.Tube(Curve.Smooth(build.Sides(5), new(0, 0.6f, 0), new(0.11f, 0.63f, 0), new(0.15f, 0.74f, 0), new(0.15f, 0.88f, 0)), 0.024f, build.Sides(6))
            .WithMirror() + Shape.Tube([new(0, 0.58f, 0), new(0, 0.95f, 0)], 0.026f, build.Sides(6));
        return shaft + Shape.Join(prongs, Barb(new(0.15f, 0.86f, 0)), Barb(new(-0.15f, 0.86f, 0)), Barb(new(0, 0.94f, 0)),
            Shape.Lathe(build.Sides(8), new(0.026f, 0.5f), new(0.045f, 0.52f), new(0.045f, 0.6f), new(0.026f, 0.62f))).Gilded();
    }
}
