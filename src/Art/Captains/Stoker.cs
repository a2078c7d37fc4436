using System.Numerics;

namespace Art;

/// <summary>1, the burst of fire: she feeds the furnace, and her hair looks like it.</summary>
public sealed class Stoker : Figurine
{
    static readonly Color _flame = Palette.Warn.Mix(Palette.Action, 0.3f), _leather = Palette.WoodDark.Mix(Palette.Ink, 0.2f), _shirt = Palette.Parchment,
        _apron = Palette.EnemySail.Mix(Palette.WoodDark, 0.42f);

    static readonly Vector2[] _fire = Outline.Of("M0,40 C-26,36 -30,8 -14,-8 C-12,2 -5,2 -3,-6 C0,-20 -8,-28 4,-42 C4,-26 27,-14 25,10 C24,28 14,39 0,40 Z", 4)
        .Select(p => p * 0.2f).ToArray();

    public override Model Make()
    {
        var build = new Build { Fine = Fine, Skin = Complexions.Honey, Hips = new(0.215f, 0.17f), Waist = new(0.155f, 0.135f, 0.01f), Chest = new(0.21f, 0.175f, 0.025f),
            HandSize = 1.28f };
        var head = new Head(build)
        {
            Hair = _flame,
            Hairline = Head.Rim(0.555f, 0.42f, 0.3f, 0.16f),
            Eyes = new() { Iris = Palette.Confirm.Mix(Palette.SeaBright, 0.35f), Cheer = 0.14f, Wing = 0.03f, Lid = 0.07f },
            Brows = new() { Color = _flame.Darker(0.3f), Raised = 0.03f, Anger = 0.3f, Thick = 0.023f },
            Mouth = new() { Wide = 0.105f, Height = 0.135f, Smile = 0.32f, Open = 0.07f, Skew = 0.13f },
        };
        return new CaptainFigure(build)
        {
            Legs = new Legs(build) { Trousers = _leather, Loose = new(0.025f, 0.035f, 0.03f), Boots = Palette.WoodDark.Mix(Palette.Wood, 0.5f), Brim = _flame,
                BootWidth = 1.15f }.Make(),
            Body = Clothes(build),
            Head = head,
            OnHead = Shape.Join(Mane(build), Goggles(build, head), Soot(head)),
            Right = Gloved(build) with { Upper = new(0.6f, -0.8f, 0.15f), Fore = new(0.5f, 0.35f, 0.6f), Grip = new(0.16f, 1, 0), Prop = Shovel(build) },
            Left = Gloved(build) with { Upper = new(0.85f, -0.7f, -0.2f), Fore = new(-0.62f, -0.6f, 0.3f), Palm = new(-1, -0.2f, -0.3f) },
            HeadTurn = new(2, 4, 5),
            BodyTurn = new(2, 0, -2),
        }.Stand("stoker");
    }

    static Arm Gloved(Build build) => new(build) { Sleeve = _shirt, Loose = new(0.016f, 0.016f, 0), Glove = _leather.Mix(Palette.Wood, 0.55f), GloveCollar = 0.035f };

    static Shape Clothes(Build build)
    {
        var apron = build.Drape(-0.52f, 0.76f, -44, 44, t => 0.035f + 0.05f * MathF.Pow(1 - t, 3), 7, 6).Paint(_apron.Darker(0.35f), _apron);
        var badge = Shape.Plate(_fire, 0.022f, 0.006f).Paint(Palette.Action, Palette.Gold).On(build, -0.1f, 0, 0.055f);
        var straps = build.Strap(0.05f, 0.03f, (38, 0.72f), (42, 0.88f), (95, 0.97f), (150, 0.86f), (165, 0.4f)).WithMirror().Paint(_leather.Lighter(0.1f));
        var buttons = Trim.Button(0.026f).On(build, 0.7f, 38, 0.045f).WithMirror();
        var belt = Trim.Belt(build, 0.22f, 0.32f, 0.052f, Palette.Wood.Darker(0.3f), 0.09f);
        return Shape.Join(build.Wear(0.2f, 1, 0.012f, 7).Paint(_shirt), apron, badge, straps, buttons, belt, Scarf.Tied(build, _flame));
    }

    /// <summary>One great flame with small ones around it: red at the root, yellow at the tips.</summary>
    static Shape Mane(Build build)
    {
        Color root = _flame.Darker(0.06f), tip = Palette.Gold.Mix(Palette.Action, 0.2f);
        Shape Tongue(float radius, params Vector3[] way) => Hair.Lock(build, root, tip, radius, way);
        Shape Streak(float radius, params Vector3[] way) => Hair.Lock(build, Palette.Action, Palette.Gold.Lighter(0.2f), radius, way);
        return Shape.Join(
            Tongue(0.24f, new(0, 0.5f, -0.1f), new(0.05f, 0.74f, -0.14f), new(0.02f, 0.95f, -0.2f), new(-0.16f, 1.13f, -0.26f), new(-0.1f, 1.34f, -0.32f)),
            Streak(0.062f, new(0.1f, 0.62f, 0.09f), new(0.13f, 0.8f, 0.06f), new(0.06f, 0.98f, -0.02f), new(-0.05f, 1.12f, -0.1f)),
            Streak(0.045f, new(-0.04f, 0.66f, 0.12f), new(-0.03f, 0.8f, 0.1f), new(-0.09f, 0.93f, 0.02f)),
            Tongue(0.14f, new(0.15f, 0.5f, -0.08f), new(0.27f, 0.68f, -0.1f), new(0.27f, 0.84f, -0.14f), new(0.4f, 1.02f, -0.18f)),
            Tongue(0.15f, new(-0.15f, 0.5f, -0.1f), new(-0.28f, 0.64f, -0.12f), new(-0.34f, 0.78f, -0.16f), new(-0.5f, 0.86f, -0.2f)),
            Tongue(0.16f, new(0, 0.4f, -0.2f), new(0.06f, 0.5f, -0.38f), new(0, 0.64f, -0.48f), new(0.06f, 0.8f, -0.6f)),
            // a fringe that the strap could not hold, and locks before the ears
            Tongue(0.05f, new(0.08f, 0.56f, 0.2f), new(-0.05f, 0.525f, 0.27f), new(-0.17f, 0.485f, 0.235f), new(-0.26f, 0.41f, 0.2f)),
            Tongue(0.04f, new(0.04f, 0.56f, 0.2f), new(0.13f, 0.525f, 0.25f), new(0.21f, 0.475f, 0.21f), new(0.27f, 0.43f, 0.18f)),
            Tongue(0.055f, new(0.27f, 0.42f, 0.06f), new(0.31f, 0.3f, 0.09f), new(0.29f, 0.2f, 0.12f), new(0.33f, 0.12f, 0.13f)),
            Tongue(0.055f, new(-0.27f, 0.42f, 0.06f), new(-0.31f, 0.3f, 0.09f), new(-0.29f, 0.2f, 0.12f), new(-0.33f, 0.12f, 0.13f)));
    }

    static Shape Goggles(Build build, Head head)
    {
        var strap = head.Band(0.5f, 0.555f, 0.045f, 0.035f).Paint(_leather);
        var glass = Shape.Lathe(build.Sides(10), new(0.085f, 0.03f), new(0.06f, 0.045f), new(0, 0.052f)).Paint(Palette.SeaMiddle.Mix(Palette.SeaShallow, 0.4f))
            .Finish(new Finish(0.8f));
        var frame = Shape.Lathe(build.Sides(10), new(0.075f, -0.04f), new(0.1f, -0.03f), new(0.104f, 0.045f), new(0.09f, 0.055f), new(0.08f, 0.03f)).Gilded();
        return strap + (glass + frame).Turn(x: 90).Turn(x: -34, y: 20).Move(0.1f, 0.6f, 0.215f).WithMirror();
    }

    /// <summary>Wiped off with two fingers of a dirty glove.</summary>
    static Shape Soot(Head head)
    {
        var front = head.Front;
        Color soot = head.Build.Skin.Mix(Palette.WoodDark, 0.5f);
        Vector2[] streak = [new(-0.045f, -0.006f), new(-0.01f, -0.012f), new(0.045f, -0.004f), new(0.03f, 0.01f), new(-0.035f, 0.009f)];
        return Shape.Join(new Vector2[] { new(-0.165f, 0.165f), new(-0.175f, 0.195f) }.Select(at => front.Lay(streak.Select(p => at + p).ToArray(), soot, 0.003f)));
    }

    /// <summary>A shovel full of embers, carried like a torch.</summary>
    static Shape Shovel(Build build)
    {
        var shaft = Trim.Pole(build, 0.62f, 0.5f, 0.026f, Palette.WoodLight.Mix(Palette.Wood, 0.4f));
        var handle = Shape.Tube(Curve.Smooth(4, new(-0.09f, -0.62f, 0), new(0.09f, -0.62f, 0)), 0.03f).Paint(Palette.Wood);
        var blade = Shape.Plate(Outline.Mirrored(new(0, 0.42f), new(0.13f, 0.37f), new(0.19f, 0.24f), new(0.19f, 0), new(0.06f, -0.06f), new(0, -0.06f)), 0.035f, 0.02f)
            .Bend(p => p with { Z = p.Z - p.X * p.X * 3.2f }).Paint(Palette.Iron.Lighter(0.15f)).Finish(Finish.Iron).Turn(x: 52).Move(0, 0.5f, 0);
        var coals = Shape.Join(Enumerable.Range(0, 7).Select(i => Fire.Coal(0.06f + 0.012f * (i % 3), i)
            .Move((i % 3 - 1) * 0.09f, 0.62f + 0.02f * (i % 2), 0.1f + i / 3 * 0.09f)));
        return Shape.Join(shaft, handle, blade, coals, Fire.Blaze(build, 0.42f).Move(0, 0.66f, 0.18f));
    }
}
