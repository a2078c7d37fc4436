namespace Art;

/// <summary>16, the blessing: keeper of the great light. Her calm is worth two frigates.</summary>
public sealed class Priestess : Figurine
{
    static readonly Color _white = Palette.Parchment, _stole = Palette.SeaBright, _hair = Palette.Quality[0].Lighter(0.4f),
        _red = Palette.Warn.Mix(Palette.EnemySail, 0.5f);

    public override Model Make()
    {
        var build = new Build
        {
            Fine = Fine, Skin = Complexions.Umber.Mix(Complexions.Copper, 0.35f), Legs = 0.54f, Torso = 0.6f, ArmRadius = 0.05f, HandSize = 1.12f, Stance = 0.1f,
            Hips = new(0.2f, 0.17f), Waist = new(0.17f, 0.145f, 0.01f), Chest = new(0.195f, 0.165f, 0.02f), Shoulders = new(0.185f, 0.115f),
        };
        var head = new Head(build)
        {
            Jaw = -0.008f, Nose = new(0.042f, 0.034f, 0.042f), Blush = 0.35f,
            Eyes = new() { Iris = Palette.Gold.Mix(Palette.Action, 0.3f), Lid = 0.34f, Cheer = 0.2f, Wing = 0.024f, Anger = -0.12f },
            Brows = new() { Color = _hair, Thick = 0.018f, Arch = 0.045f, Anger = -0.1f, Height = 0.43f },
            Mouth = new() { Wide = 0.08f, Height = 0.125f, Smile = 0.42f, Lips = build.Skin.Mix(Palette.Warn, 0.4f) },
            Hairline = Head.Rim(0.53f, 0.4f, 0.28f, 0.08f), Hair = _hair, HairThick = 0.04f,
        };
        var wide = new Arm(build) { Sleeve = _white, Cuff = _white, Loose = new(0.025f, 0.03f, 0.08f) };
        return new CaptainFigure(build)
        {
            Legs = new Legs(build) { Boots = Palette.Brass, BootHeight = 0.12f, BootWidth = 0.9f }.Make(),
            Body = Robe(build),
            Head = head,
            OnHead = Shape.Join(Locks(build), Beacon(build)),
            Right = wide with { Upper = new(0.75f, -0.6f, 0.25f), Fore = new(0.5f, 0.35f, 0.7f), Grip = new(0.05f, 1, 0), Prop = Staff(build) },
            Left = wide with { Upper = new(0.8f, -0.6f, 0.4f), Fore = new(0.5f, 0.35f, 0.75f), Palm = new(0, 1, 0.25f), Fingers = new(0.5f, 0.1f, 0.7f), Curl = 0.15f },
            HeadTurn = new(0, 3, 4),
        }.Stand("priestess");
    }

    static Shape Robe(Build build)
    {
        static float Fall(float t) => 0.028f + 0.14f * (1 - t) * (1 - t);
        var robe = build.Wear(-0.84f, 0.98f, Fall, 10, 16).Paint(_white).Shade(0.05f, 0.7f, 0.14f);
        var hem = build.Wear(-0.86f, -0.76f, t => 0.176f - 0.018f * t, 1, 16).Gilded();
        // The stole falls in two broad bands, like light over water.
        var stole = Shape.Join(build.Strap(0.11f, 0.05f, (100, 0.97f), (48, 0.9f), (27, 0.7f), (21, 0.4f)),
            build.Drape(-0.66f, 0.44f, 9, 31, t => 0.045f + 0.14f * MathF.Pow((0.98f + 0.66f - t * 1.1f) / 1.82f, 2), 6, 3)).Paint(_stole);
        var ends = build.Drape(-0.68f, -0.58f, 8, 32, t => 0.168f - 0.01f * t, 1, 3).Gilded();
        var sun = Shape.Plate(Circle.Star(8, 0.085f, 0.052f), 0.025f, 0.006f).Paint(Palette.Gold).Finish(Finish.Metal).On(build, 0.68f, 0, 0.055f);
        var sash = build.Wear(0.26f, 0.34f, 0.06f, 1).Gilded();
        return Shape.Join(robe, hem, stole, stole.Mirror(), ends, ends.Mirror(), sash, sun);
    }

    static Shape Locks(Build build) => Hair.Lock(build, _hair, 0.085f, new(0.26f, 0.3f, -0.02f), new(0.29f, 0.12f, 0.02f), new(0.24f, -0.06f, 0.1f),
        new(0.26f, -0.24f, 0.16f)).WithMirror();

    /// <summary>Her hat is the lighthouse itself, and it is lit.</summary>
    static Shape Beacon(Build build)
    {
        int sides = build.Sides(14);
        var storeys = Shape.Join(Enumerable.Range(0, 4).Select(i =>
        {
            float low = 0.285f - i * 0.026f, y = i * 0.105f;
            return Shape.Lathe(sides, new(low, y), new(low - 0.026f, y + 0.105f)).Paint(i % 2 == 0 ? _white : _red);
        }));
        var rim = Shape.Lathe(sides, new(0.27f, -0.03f), new(0.325f, -0.02f), new(0.32f, 0.04f), new(0.27f, 0.045f)).Gilded();
        var gallery = Shape.Lathe(sides, new(0.17f, 0.41f), new(0.24f, 0.43f), new(0.24f, 0.465f), new(0, 0.47f)).Gilded();
        var lamp = Shape.Lathe(8, new(0.115f, 0.46f), new(0.115f, 0.62f)).Paint(Palette.Gold.Lighter(0.45f)).Finish(Finish.Lamp);
        var posts = Shape.Join(Circle.Ways(6).Select(way => way * 0.13f).Select(at => Shape.Tube([new(at.X, 0.46f, at.Y), new(at.X, 0.62f, at.Y)], 0.013f, 4)))
            .Paint(_red);
        var roof = Shape.Lathe(sides, new(0.12f, 0.61f), new(0.185f, 0.615f), new(0.08f, 0.74f), new(0.03f, 0.78f), new(0.035f, 0.81f), new(0, 0.85f)).Paint(_red);
        return Shape.Join(storeys, rim, gallery, lamp, posts, roof).Turn(x: -7).Move(0, 0.5f, -0.02f);
    }

    static Shape Staff(Build build)
    {
        var shaft = Trim.Pole(build, 0.72f, 0.78f, 0.028f, Palette.WoodLight);
        var crook = Shape.Tube(Curve.Smooth(build.Sides(8), new(0, 0.74f, 0), new(-0.02f, 0.9f, 0), new(-0.14f, 0.98f, 0), new(-0.25f, 0.9f, 0), new(-0.24f, 0.8f, 0)),
            0.026f, build.Sides(6)).Gilded();
        var glass = Shape.Lathe(6, new(0.085f, 0), new(0.115f, 0.1f), new(0.085f, 0.2f)).Flat().Paint(Palette.Gold.Lighter(0.5f), Palette.Gold).Finish(Finish.Lamp);
        var metal = Shape.Lathe(6, new(0, -0.07f), new(0.05f, -0.05f), new(0.11f, -0.01f), new(0.11f, 0.015f), new(0.07f, 0.02f))
            + Shape.Lathe(6, new(0.07f, 0.19f), new(0.135f, 0.195f), new(0.05f, 0.28f), new(0.02f, 0.32f), new(0, 0.33f))
            + Shape.Join(Circle.Ways(6).Select(way => Shape.Tube([new(way.X * 0.09f, 0, way.Y * 0.09f), new(way.X * 0.122f, 0.1f, way.Y * 0.122f),
                new(way.X * 0.09f, 0.2f, way.Y * 0.09f)], 0.012f, 4)));
        return Shape.Join(shaft, crook, (glass + metal.Gilded()).Move(-0.24f, 0.5f, 0));
    }
}
