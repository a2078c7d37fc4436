using System.Numerics;

namespace Art;

/// <summary>15, the counter shield: she returns every shot, with a compliment.</summary>
public sealed class Duchess : Figurine
{
    static readonly Color _rose = Palette.Quality[2].Mix(Palette.EnemySail, 0.55f), _pale = Palette.Quality[2].Mix(Palette.Parchment, 0.74f),
        _powder = Palette.Foam.Mix(Palette.Quality[2], 0.14f);

    public override Model Make()
    {
        var build = new Build
        {
            Fine = Fine, Skin = Complexions.Ebony.Mix(Complexions.Umber, 0.3f), Legs = 0.56f, Torso = 0.58f, ArmRadius = 0.044f, HandSize = 1.1f, Stance = 0.1f,
            Hips = new(0.2f, 0.17f), Waist = new(0.125f, 0.11f), Chest = new(0.185f, 0.16f, 0.02f), Shoulders = new(0.165f, 0.1f),
        };
        var head = new Head(build)
        {
            Jaw = -0.02f, Nose = new(0.032f, 0.03f, 0.04f), Blush = 0.3f,
            Eyes = new() { Iris = Palette.Gold.Mix(Palette.Action, 0.35f), Lid = 0.3f, Cheer = 0.08f, Wing = 0.04f, Lash = 0.014f, Gaze = new(0.5f, -0.1f) },
            Brows = new() { Color = _powder.Darker(0.2f), Thick = 0.015f, Arch = 0.05f, Raised = 0.03f, Height = 0.435f },
            Mouth = new() { Wide = 0.065f, Height = 0.12f, Smile = 0.35f, Skew = 0.25f, Lips = _rose, Open = 0.018f, Teeth = 0.9f },
            Hairline = Head.Rim(0.54f, 0.42f, 0.3f, 0.12f), Hair = _powder, HairThick = 0.045f,
        };
        var puffed = new Arm(build)
        {
            Loose = new(0.03f, 0.03f, 0), Glove = Palette.Parchment, GloveCollar = 0.008f,
            Shoulder = Shape.Ball(0.12f, build.Sides(10)).Scale(1, 0.92f, 1).Move(0.03f, 0, 0).Paint(_pale, _rose),
        };
        return new CaptainFigure(build)
        {
            Legs = new Legs(build) { Boots = _rose, Sole = Palette.Brass, BootHeight = 0.14f, BootWidth = 0.85f }.Make(),
            Body = Gown(build),
            Head = head,
            OnHead = Shape.Join(Tower(build), Mole(head)),
            Right = puffed with { Upper = new(0.9f, -0.25f, 0.15f), Fore = new(0.5f, 0.75f, 0.45f), Grip = new(0.35f, 1, 0.1f), Prop = Rapier(build) },
            Left = puffed with { Upper = new(0.7f, -0.7f, 0.45f), Fore = new(0.3f, 0.3f, 0.9f), Grip = new(0.15f, 1, 0), Prop = Mirror(build) },
            HeadTurn = new(6, -5, 4),
            BodyTurn = new(3, 0, 0),
        }.Stand("duchess");
    }

    static Shape Gown(Build build)
    {
        static float Bell(float t) => 0.02f + 0.2f * MathF.Pow(1 - t, 0.8f) * MathF.Min(1, (1 - t) * 2.4f);
        var under = build.Wear(-0.84f, 0.3f, t => Bell(t) - 0.02f, 6, 14).Paint(_pale);
        var over = build.Drape(-0.8f, 0.3f, 24, 336, Bell, 6, 14).Paint(_rose.Darker(0.06f), _rose);
        var frills = Shape.Join(Enumerable.Range(0, 3).Select(i => build.Drape(-0.78f + i * 0.2f, -0.7f + i * 0.2f, -27, 27,
            t => Bell(0.06f + i * 0.175f + 0.07f * t) + 0.006f, 1, 7))).Paint(_pale.Lighter(0.5f));
        var hem = build.Wear(-0.84f, -0.78f, t => Bell(0.03f) + 0.024f - 0.008f * t, 1, 14).Gilded();
        var bodice = build.Wear(0.24f, 0.84f, 0.016f, 5).Paint(_rose);
        var bust = build.Drape(0.3f, 0.82f, -20, 20, _ => 0.03f, 5, 4).Paint(_pale);
        var bows = Shape.Join(Enumerable.Range(0, 3).Select(i => (Hair.Lock(build, Palette.Gold, 0.022f, default, new(0.03f, 0.012f, -0.01f),
            new(0.065f - i * 0.006f, 0, 0)).WithMirror() + Shape.Ball(0.015f, 6).Paint(Palette.Gold)).On(build, 0.42f + i * 0.15f, 0, 0.045f)));
        var breast = build.Wear(0.8f, 1, 0, 3).Paint(build.Skin).Finish(Build.Flesh);
        var lace = build.Wear(0.79f, 0.86f, 0.034f, 1).Paint(_pale.Lighter(0.5f));
        var choker = Shape.Lathe(build.Sides(12), new(0.085f, 0), new(0.102f, 0.005f), new(0.1f, 0.045f), new(0.085f, 0.05f)).Move(build.Neck).Paint(_rose)
            + Shape.Ball(0.026f, build.Sides(8)).Move(0, build.Neck.Y + 0.01f, 0.11f).Paint(Palette.Gem).Finish(new Finish(0.8f, 0.3f));
        return Shape.Join(under, over, frills, hem, bodice, bust, bows, breast, lace, choker);
    }

    /// <summary>The fashion of the season: one's own fleet, on a high sea of curls.</summary>
    static Shape Tower(Build build)
    {
        var clay = new Clay { Soft = 0.05f };
        (float Y, float Wide, int Count)[] storeys = [(0.57f, 0.24f, 9), (0.71f, 0.19f, 7)];
        foreach (var (y, wide, count) in storeys)
        {
            clay.Add(Lump.Ellipsoid(wide, 0.1f, wide * 0.92f).Move(0, y, -0.05f).Paint(_powder));
            for (int i = 0; i < count; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / count + y * 9);
                clay.Add(Lump.Ellipsoid(0.095f, 0.08f, 0.095f).Move(sin * wide, y, cos * wide * 0.92f - 0.05f).Paint(_powder.Mix(_pale, i % 2 * 0.5f)), 0.012f);
            }
        }
        var curls = Shape.Join(Enumerable.Range(0, 3).Select(i => Shape.Ball(0.062f - i * 0.006f, build.Sides(7)).Scale(0.85f, 1.15f, 0.85f)
            .Move(0.29f - i * 0.012f, 0.16f - i * 0.09f, -0.06f + i * 0.025f))).Paint(_powder).WithMirror();
        return Shape.Join(clay.Mold(build.Cell(0.07f)), curls, Ship(build).Turn(y: 12, z: 7).Move(0, 0.84f, -0.04f));
    }

    static Shape Ship(Build build)
    {
        var hull = Shape.Ball(1, build.Sides(10)).Scale(0.2f, 0.12f, 0.09f).Bend(p => p with { Y = Math.Min(0.02f + p.X * p.X * 1.9f, p.Y) })
            .Paint(Palette.Wood, Palette.WoodLight);
        var rail = Shape.Tube(Enumerable.Range(0, 5).Select(i => (i - 2) * 0.098f).Select(x => new Vector3(x, 0.03f + x * x * 1.9f, 0)).ToArray(), 0.022f, 5).Gilded();
        var mast = Shape.Lathe(5, new(0.016f, 0), new(0.012f, 0.44f), new(0, 0.45f)).Paint(Palette.WoodDark);
        var main = Shape.Plate([new(0.02f, 0.07f), new(0.21f, 0.1f), new(0.14f, 0.25f), new(0.02f, 0.42f)], 0.035f, 0.01f).Paint(_pale.Lighter(0.6f));
        var jib = Shape.Plate([new(-0.19f, 0.12f), new(-0.02f, 0.07f), new(-0.02f, 0.34f)], 0.035f, 0.01f).Paint(_rose);
        var flag = Shape.Plate([new(0, 0.41f), new(0.1f, 0.43f), new(0, 0.47f)], 0.02f, 0.004f).Paint(Palette.Gold);
        return Shape.Join(hull, rail, mast, main, jib, flag);
    }

    static Shape Mole(Head head) => head.Front.Lay(Outline.Disc(0.0105f, 7).Select(p => new Vector2(-0.13f, 0.15f) + p).ToArray(), Palette.DeepInk, 0.004f);

    static Shape Rapier(Build build)
    {
        var blade = Shape.Lathe(4, new(0.026f, 0.06f), new(0.02f, 0.7f), new(0, 0.82f)).Paint(Palette.Quality[0].Lighter(0.35f)).Finish(Finish.Metal);
        var guard = Shape.Lathe(build.Sides(12), new(0.03f, 0.09f), new(0.11f, 0.035f), new(0.115f, 0.05f), new(0.06f, 0.1f), new(0, 0.11f))
            + Shape.Ball(0.036f, build.Sides(8)).Move(0, -0.13f, 0) + Shape.Tube([new(-0.15f, 0.06f, 0), new(0.15f, 0.06f, 0)], 0.014f, 5);
        return Shape.Join(blade, guard.Gilded(), Shape.Lathe(build.Sides(7), new(0.022f, -0.12f), new(0.022f, 0.05f)).Paint(_rose));
    }

    /// <summary>Large enough for her, and for a broadside.</summary>
    static Shape Mirror(Build build)
    {
        var glass = Shape.Plate(Outline.Disc(1, build.Sides(18)).Select(p => p * new Vector2(0.16f, 0.2f)).ToArray(), 0.03f, 0.004f)
            .Paint(Palette.Own.Mix(Palette.Foam, 0.4f), Palette.Foam).Finish(new Finish(0.9f, 0.25f));
        var frame = Circle.Hoop(build, 0.17f, 0.21f, 0.03f, 18);
        var pearls = Shape.Join(Circle.Ways(8).Select(way => Shape.Ball(0.032f, 6).Move(way.X * 0.205f, way.Y * 0.245f, 0))).Paint(_pale).Finish(Finish.Lacquer);
        var shaft = Shape.Lathe(build.Sides(7), new(0, -0.13f), new(0.03f, -0.12f), new(0.022f, 0), new(0.03f, 0.1f));
        return Shape.Join((glass + frame.Gilded() + pearls).Move(0, 0.32f, 0), shaft.Gilded());
    }
}
