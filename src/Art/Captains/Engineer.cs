using System.Numerics;

namespace Art;

/// <summary>11, the gun turret: small, loud, and everything she touches grows a barrel.</summary>
public sealed class Engineer : Figurine
{
    static readonly Color _green = Palette.Confirm.Mix(Palette.SeaBright, 0.18f), _yellow = Palette.Gold, _hair = Palette.Wood.Mix(Palette.WoodDark, 0.35f);

    public override Model Make()
    {
        var build = new Build
        {
            Fine = Fine, Skin = Complexions.Rose, Legs = 0.36f, Torso = 0.43f, Stance = 0.13f, ArmRadius = 0.048f, ArmLength = 0.18f, HandSize = 1.15f,
            Hips = new(0.185f, 0.16f), Waist = new(0.18f, 0.16f, 0.015f), Chest = new(0.175f, 0.15f, 0.01f), Shoulders = new(0.16f, 0.11f),
        };
        var head = new Head(build)
        {
            Jaw = 0, Chin = 0.045f, Nose = new(0.032f, 0.026f, 0.03f), Blush = 0.55f,
            Eyes = new() { Iris = Palette.SeaMiddle.Mix(Palette.Own, 0.35f), Wide = 0.088f, Tall = 0.106f, Apart = 0.125f, Height = 0.29f, Lid = 0, Cheer = 0.12f,
                Gaze = new(0.2f, 0.25f) },
            Brows = new() { Color = _hair, Thick = 0.017f, Height = 0.43f, Arch = 0.035f, Raised = 0.02f },
            Mouth = new() { Wide = 0.095f, Height = 0.135f, Smile = 0.4f, Open = 0.07f, Teeth = 0.4f, Gap = 0 },
            Hairline = Head.Rim(0.52f, 0.42f, 0.28f, 0.14f), Hair = _hair,
        };
        var striped = new Arm(build) { Sleeve = _yellow, Cuff = null, Loose = new(0.02f, 0.018f, 0), Glove = Palette.Wood.Mix(Palette.WoodLight, 0.4f),
            GloveCollar = 0.025f };
        return new CaptainFigure(build)
        {
            Legs = new Legs(build) { Trousers = _green, Loose = new(0.02f, 0.025f, 0.03f), Brim = _yellow, BootHeight = 0.15f, BootWidth = 1.12f }.Make(),
            Body = Shape.Join(Overalls(build), Backpack(build)),
            Head = head,
            OnHead = Shape.Join(Bunches(build), Helmet(build), Freckles(head)),
            Right = striped with { Upper = new(0.7f, -0.7f, 0.2f), Fore = new(0.5f, 0.3f, 0.7f), Grip = new(0.12f, 1, 0), Prop = Wrench(build),
                Facing = new(0.2f, 0, 1) },
            Left = striped with { Upper = new(0.95f, -0.3f, 0.2f), Fore = new(0.45f, 1, 0.2f), Palm = new(-0.3f, 0, 1), Curl = 0 },
            HeadTurn = new(5, 3, 6),
            BodyTurn = new(3, 0, 4),
        }.Stand("engineer");
    }

    static Shape Overalls(Build build)
    {
        var bib = build.Drape(0.2f, 0.76f, -50, 50, _ => 0.034f, 5, 6).Paint(_green);
        var strap = build.Strap(0.05f, 0.03f, (-36, 0.72f), (-42, 0.88f), (-95, 0.97f), (-150, 0.84f), (-170, 0.35f)).Paint(_green.Darker(0.12f));
        var buttons = Trim.Button(0.026f).On(build, 0.7f, 36, 0.045f).WithMirror();
        var pocket = Shape.Box(0.13f, 0.1f, 0.025f, 0.008f).Paint(_green.Darker(0.14f)).On(build, 0.48f, 0, 0.045f) + Gear(0.042f).On(build, 0.48f, 0, 0.062f);
        return Shape.Join(build.Stripes(0.2f, 1, 6, _yellow, Palette.Parchment), bib, strap, strap.Mirror(), buttons, pocket);
    }

    static Shape Gear(float radius) => Shape.Plate(Circle.Star(8, radius, radius * 0.7f), 0.022f, 0.006f).Gilded();

    /// <summary>The next turret, ready to be set up; until then it covers her back.</summary>
    static Shape Backpack(Build build)
    {
        var pack = Shape.Box(0.3f, 0.32f, 0.17f, 0.035f).Paint(Palette.Wood) + Shape.Box(0.32f, 0.06f, 0.19f, 0.015f).Paint(Palette.WoodDark);
        var drum = Shape.Lathe(build.Sides(12), new(0.1f, 0.15f), new(0.13f, 0.17f), new(0.125f, 0.25f), new(0.08f, 0.29f), new(0, 0.3f)).Paint(_green.Darker(0.1f))
            .Finish(Finish.Lacquer);
        var barrel = Shape.Lathe(build.Sides(9), new(0.045f, 0), new(0.045f, 0.24f), new(0.07f, 0.25f), new(0.07f, 0.31f), new(0.045f, 0.31f), new(0.04f, 0.26f),
            new(0, 0.26f)).Scale(1.25f).Turn(x: -62).Move(0, 0.23f, -0.06f).Paint(Palette.Iron.Lighter(0.12f)).Finish(Finish.Iron);
        return Shape.Join(pack, drum, barrel).Move(0, build.Legs + build.Torso * 0.56f, -build.Chest.Deep - 0.12f);
    }

    static Shape Bunches(Build build) => Shape.Join(
        Hair.Lock(build, _hair, _hair.Lighter(0.25f), 0.12f, new(0.27f, 0.28f, -0.08f), new(0.42f, 0.31f, -0.1f), new(0.5f, 0.2f, -0.1f), new(0.6f, 0.13f, -0.08f)),
        Shape.Lathe(build.Sides(8), new(0.06f, -0.02f), new(0.085f, 0), new(0.06f, 0.02f)).Turn(z: -80).Move(0.315f, 0.285f, -0.085f).Paint(_yellow),
        Hair.Lock(build, _hair, 0.05f, new(0.02f, 0.53f, 0.23f), new(0.1f, 0.49f, 0.275f), new(0.2f, 0.43f, 0.23f))).WithMirror();

    static Shape Helmet(Build build)
    {
        var dome = Shape.Lathe(build.Sides(16), new(0.3f, 0.01f), new(0.385f, -0.015f), new(0.39f, 0.015f), new(0.335f, 0.04f), new(0.315f, 0.15f), new(0.21f, 0.25f),
            new(0, 0.285f)).Paint(_yellow.Mix(Palette.Action, 0.25f)).Finish(Finish.Lacquer);
        var ridge = Shape.Tube(Enumerable.Range(0, 9).Select(i => MathF.SinCos((i - 4) * 0.32f))
            .Select(a => new Vector3(0, 0.02f + a.Cos * 0.27f, a.Sin * 0.31f)).ToArray(), 0.036f, build.Sides(6)).Paint(_yellow.Mix(Palette.Action, 0.45f))
            .Finish(Finish.Lacquer);
        var lamp = Shape.Lathe(build.Sides(10), new(0.05f, -0.05f), new(0.085f, 0.02f), new(0.085f, 0.05f), new(0.065f, 0.05f)).Gilded()
            + Shape.Lathe(build.Sides(10), new(0.07f, 0.045f), new(0, 0.06f)).Paint(Palette.Gold.Lighter(0.6f)).Finish(Finish.Lamp);
        return Shape.Join(dome, ridge, lamp.Turn(x: 90).Move(0, 0.13f, 0.32f)).Turn(x: -12, z: 5).Move(0, 0.47f, -0.01f);
    }

    static Shape Freckles(Head head)
    {
        var front = head.Front;
        return Shape.Join(((Vector2[])[new(0.14f, 0.195f), new(0.17f, 0.175f), new(0.2f, 0.195f)]).SelectMany(at => new[] { at, at with { X = -at.X } })
            .Select(at => front.Lay(Outline.Disc(0.0085f, 6).Select(p => at + p).ToArray(), head.Build.Skin.Mix(Palette.Wood, 0.6f), 0.003f)));
    }

    /// <summary>Taller than she is.</summary>
    static Shape Wrench(Build build)
    {
        const string open = "M-16,40 L16,40 L16,14 C30,10 34,-4 30,-18 C28,-28 20,-36 14,-38 L14,-14 L6,-8 L-6,-8 L-14,-14 L-14,-38 C-20,-36 -28,-28 -30,-18 C-34,-4 -30,10 -16,14 Z";
        var bar = Shape.Box(0.075f, 1.05f, 0.05f, 0.018f).Move(0, 0.12f, 0);
        var jaws = Shape.Plate(Outline.Of(open, 3).Select(p => p * 0.42f).ToArray(), 0.085f, 0.016f);
        var eye = Shape.Lathe(build.Sides(12), new(0.045f, -0.035f), new(0.09f, -0.035f), new(0.09f, 0.035f), new(0.045f, 0.035f), new(0.045f, -0.035f)).Turn(x: 90)
            .Move(0, -0.45f, 0);
        var wrap = Shape.Lathe(build.Sides(8), new(0.048f, -0.12f), new(0.056f, -0.11f), new(0.056f, 0.11f), new(0.048f, 0.12f)).Paint(Palette.Warn);
        return Shape.Join(bar, jaws.Move(0, 0.74f, 0), eye).Paint(Palette.Quality[0].Lighter(0.05f)).Finish(Finish.Iron) + wrap;
    }
}
