namespace Art;

/// <summary>2, the round shield: armed from the galley, and prouder than any king's guard.</summary>
public sealed class Knight : Figurine
{
    static readonly Color _blue = Palette.OwnSail.Darker(0.1f), _steel = Palette.Quality[0].Mix(Palette.Iron, 0.12f),
        _hair = Palette.ActionLip.Mix(Palette.Wood, 0.35f);

    public override Model Make()
    {
        var build = new Build
        {
            Fine = Fine, Skin = Complexions.Rose, Legs = 0.42f, Torso = 0.62f, Stance = 0.17f, ArmRadius = 0.068f, HandSize = 1.25f,
            Hips = new(0.28f, 0.26f, 0.02f), Waist = new(0.34f, 0.335f, 0.05f), Chest = new(0.3f, 0.27f, 0.03f), Shoulders = new(0.235f, 0.16f),
        };
        var head = new Head(build)
        {
            Jaw = 0.045f, Blush = 0.5f, Nose = new(0.062f, 0.052f, 0.06f),
            Eyes = new() { Iris = Palette.OwnSail, Lid = 0.2f, Cheer = 0.1f, Gaze = new(0, 0.15f), Wide = 0.07f, Tall = 0.082f },
            Brows = new() { Color = _hair, Thick = 0.028f, Arch = 0.04f, Height = 0.41f, Wide = 0.13f },
            Mouth = new() { Height = 0.095f, Wide = 0.06f, Smile = 0.4f },
            Hairline = Head.Rim(0.56f, 0.45f, 0.3f, 0.14f), Hair = _hair,
        };
        return new CaptainFigure(build)
        {
            Legs = new Legs(build) { Trousers = Palette.Parchment, Loose = new(0.02f, 0.02f, 0), Waist = 0.1f, Boots = _steel, Sole = Palette.Iron,
                Brim = Palette.Brass, Polish = Finish.Iron, BootHeight = 0.24f, BootWidth = 1.15f }.Make(),
            Body = Armour(build),
            Head = head,
            OnHead = Shape.Join(Beard.Moustache(build, _hair, 0.3f, 0.062f, 0.11f), Saucepan(build)),
            Right = Sleeved(build) with { Upper = new(0.9f, -0.35f, 0.2f), Fore = new(0.35f, 0.9f, 0.25f), Grip = new(0.35f, 0.6f, 0.9f), Prop = Ladle(build) },
            Left = Sleeved(build) with { Upper = new(0.75f, -0.6f, 0.5f), Fore = new(-0.1f, 0.1f, 1), Grip = new(0, 1, 0), Prop = PotLid(build) },
            HeadTurn = new(6, 0, 0),
            BodyTurn = new(4, 0, 0),
        }.Stand("knight");
    }

    static Arm Sleeved(Build build) => new(build)
    {
        Sleeve = _blue, Cuff = _blue, Loose = new(0.03f, 0.02f, 0), Glove = _steel, GloveCollar = 0.03f,
        Shoulder = Shape.Ball(0.125f, build.Sides(10)).Scale(1, 0.85f, 1).Move(0.02f, 0.02f, 0).Paint(_steel).Finish(Finish.Iron),
    };

    static Shape Armour(Build build)
    {
        var plate = build.Wear(0.1f, 0.93f, t => 0.03f - 0.012f * t, 7).Paint(_steel).Finish(new Finish(0.75f));
        var trim = (build.Wear(0.86f, 0.93f, 0.026f, 1) + build.Wear(0.21f, 0.26f, 0.044f, 1)).Gilded();
        var skirt = build.Wear(-0.24f, 0.2f, t => 0.07f - 0.045f * t, 3, 16).Paint(_blue);
        var rim = build.Wear(-0.28f, -0.2f, 0.078f, 1, 16).Paint(Palette.Parchment);
        var belt = Trim.Belt(build, 0.1f, 0.21f, 0.052f, Palette.Wood.Darker(0.3f), 0.13f);
        var rivets = Shape.Join(new[] { -32f, 32 }.SelectMany(angle => new[] { 0.34f, 0.56f, 0.78f }.Select(up => Trim.Button(0.022f).On(build, up, angle, 0.02f))));
        return Shape.Join(plate, trim, skirt, rim, belt, rivets, Scarf.Tied(build, _blue, 0.042f));
    }

    /// <summary>Worn upside down, its handle to the side, with a feather from the ship's cock.</summary>
    static Shape Saucepan(Build build)
    {
        var pan = Shape.Lathe(build.Sides(16), new(0.3f, 0.03f), new(0.345f, 0), new(0.345f, 0.035f), new(0.32f, 0.05f), new(0.305f, 0.24f), new(0.27f, 0.275f),
            new(0, 0.285f)).Paint(_steel.Darker(0.1f)).Finish(Finish.Iron);
        var band = Shape.Lathe(build.Sides(16), new(0.3f, 0.07f), new(0.33f, 0.075f), new(0.328f, 0.11f), new(0.3f, 0.115f)).Gilded();
        var handle = Shape.Tube(Curve.Smooth(5, new(-0.3f, 0.1f, 0), new(-0.45f, 0.13f, 0), new(-0.68f, 0.1f, 0)), t => 0.026f + 0.014f * t, build.Sides(6))
            .Paint(Palette.Wood.Darker(0.1f));
        var feather = Hair.Lock(build, _blue, Palette.Own.Lighter(0.3f), 0.085f, new(0.2f, 0.2f, -0.1f), new(0.3f, 0.45f, -0.16f), new(0.24f, 0.62f, -0.3f),
            new(0.1f, 0.6f, -0.48f));
        return Shape.Join(pan, band, handle, feather).Turn(x: -7, z: 5).Move(0, 0.47f, -0.02f);
    }

    /// <summary>The lid of the largest pot, its knob to the enemy.</summary>
    static Shape PotLid(Build build)
    {
        var dome = Shape.Lathe(build.Sides(20), new(0, 0.02f), new(0.36f, 0), new(0.4f, 0.005f), new(0.4f, 0.035f), new(0.36f, 0.045f), new(0.27f, 0.09f),
            new(0.13f, 0.125f), new(0, 0.13f)).Paint(v => v.Position.Y > 0.042f ? _steel : Palette.Brass).Finish(Finish.Iron);
        var ring = Shape.Lathe(build.Sides(20), new(0.255f, 0.085f), new(0.26f, 0.108f), new(0.19f, 0.13f), new(0.18f, 0.105f)).Paint(_blue).Finish(Finish.Lacquer);
        var knob = Shape.Lathe(build.Sides(8), new(0.035f, 0.12f), new(0.035f, 0.155f), new(0.07f, 0.175f), new(0.06f, 0.215f), new(0, 0.225f)).Gilded();
        return Shape.Join(dome, ring, knob).Turn(x: -90).Move(0, 0, -0.07f);
    }

    static Shape Ladle(Build build)
    {
        var shaft = Shape.Lathe(build.Sides(7), new(0.024f, -0.12f), new(0.03f, 0), new(0.02f, 0.5f)).Paint(Palette.WoodLight.Mix(Palette.Wood, 0.4f));
        var bowl = Shape.Lathe(build.Sides(12), new(0.0f, -0.09f), new(0.08f, -0.06f), new(0.115f, 0.01f), new(0.095f, 0.012f), new(0.06f, -0.04f), new(0, -0.06f))
            .Paint(Palette.WoodLight).Turn(x: -60).Move(0, 0.58f, -0.05f);
        return shaft + bowl;
    }
}
