using System.Numerics;

namespace Art;

/// <summary>12, the nova: he has counted the stars and keeps a spare one.</summary>
public sealed class Astronomer : Figurine
{
    static readonly Color _night = Palette.OwnSail.Mix(Palette.Quality[2], 0.22f).Darker(0.5f), _gold = Palette.Gold,
        _beard = Palette.Parchment.Mix(Palette.Quality[0], 0.15f);

    public override Model Make()
    {
        var build = new Build
        {
            Fine = Fine, Skin = Complexions.Sand, Legs = 0.54f, Torso = 0.62f, Stance = 0.11f, ArmRadius = 0.048f, HandSize = 1.15f,
            Hips = new(0.185f, 0.16f), Waist = new(0.175f, 0.15f, 0.01f), Chest = new(0.185f, 0.15f), Shoulders = new(0.175f, 0.11f),
        };
        var head = new Head(build)
        {
            Jaw = -0.012f, Nose = new(0.042f, 0.045f, 0.075f), Blush = 0.35f,
            Eyes = new() { Iris = Palette.Quality[2].Mix(Palette.OwnSail, 0.6f), Lid = 0.2f, Cheer = 0.15f, Anger = -0.12f, Gaze = new(0.7f, 0.35f) },
            Brows = new() { Color = _beard, Thick = 0.032f, Arch = 0.045f, Anger = -0.2f, Wide = 0.16f, Height = 0.43f },
            Mouth = new() { Wide = 0.07f, Height = 0.105f, Smile = 0.45f },
            Hairline = Head.Rim(0.54f, 0.4f, 0.26f, 0.1f), Hair = _beard,
        };
        var wide = new Arm(build) { Sleeve = _night, Cuff = _night, Loose = new(0.025f, 0.03f, 0.075f) };
        return new CaptainFigure(build)
        {
            Legs = new Legs(build) { Boots = _gold.Darker(0.15f), BootHeight = 0.16f, BootWidth = 0.95f }.Make(),
            Body = Robe(build),
            Head = head,
            OnHead = Shape.Join(Beard.Full(build, _beard, 0.62f, 0.42f), Beard.Moustache(build, _beard, 0.24f, 0.042f, -0.12f), Hat(build)),
            Right = wide with { Upper = new(0.75f, -0.6f, 0.35f), Fore = new(0.6f, 0.5f, 0.5f), Palm = new(0, 1, 0), Fingers = new(0.5f, 0.1f, 0.5f), Curl = 0.2f,
                Prop = Globe(build) },
            Left = wide with { Upper = new(0.45f, -0.85f, 0.25f), Fore = new(-0.35f, 0.25f, 0.8f), Palm = new(-1, 0, -0.3f), Curl = 0.6f },
            HeadTurn = new(4, 12, 3),
        }.Stand("astronomer");
    }

    static Shape Robe(Build build)
    {
        var robe = build.Wear(-0.8f, 0.98f, t => 0.03f + 0.13f * (1 - t) * (1 - t), 10, 16).Paint(_night.Darker(0.1f), _night.Lighter(0.04f));
        var hem = build.Wear(-0.83f, -0.73f, t => 0.172f - 0.02f * t, 1, 16).Paint(_gold).Finish(Finish.Metal);
        var sash = build.Wear(0.22f, 0.32f, 0.075f, 1).Paint(_gold).Finish(Finish.Metal);
        (float Up, float Angle, float Size)[] sky = [(-0.5f, 30, 0.06f), (-0.3f, -36, 0.045f), (-0.05f, 22, 0.035f), (-0.55f, -75, 0.05f), (-0.25f, 88, 0.055f),
            (-0.5f, 150, 0.06f), (-0.2f, 190, 0.05f), (-0.55f, 230, 0.05f)];
        var stars = Shape.Join(sky.Select(s => Star(s.Size).On(build, s.Up, s.Angle, 0.035f + 0.13f * MathF.Pow((0.98f - s.Up) / 1.78f, 2))));
        var collar = Shape.Lathe(build.Sides(12), new(0.17f, -0.07f), new(0.25f, -0.075f), new(0.13f, 0.03f), new(0.1f, 0.03f)).Move(build.Neck).Paint(_gold)
            .Finish(Finish.Metal);
        return Shape.Join(robe, hem, sash, stars, collar);
    }

    static Shape Star(float size) => Shape.Plate(Circle.Star(4, size, size * 0.36f), 0.02f, 0.004f).Paint(_gold.Lighter(0.2f)).Finish(new Finish(0, 0.35f));

    /// <summary>Bent by long nights under low beams.</summary>
    static Shape Hat(Build build)
    {
        static Vector3 Crooked(Vector3 p) => new(p.X - 0.55f * MathF.Pow(Math.Max(0, p.Y - 0.25f), 2), p.Y, p.Z - 0.25f * MathF.Pow(Math.Max(0, p.Y - 0.1f), 2));
        var cone = Shape.Lathe(build.Sides(16), new(0.28f, 0.01f), new(0.44f, -0.02f), new(0.445f, 0.01f), new(0.3f, 0.04f), new(0.25f, 0.2f), new(0.17f, 0.42f),
            new(0.1f, 0.62f), new(0.045f, 0.8f), new(0, 0.86f)).Bend(Crooked).Paint(_night.Darker(0.05f), _night.Lighter(0.1f));
        var band = Shape.Lathe(build.Sides(16), new(0.27f, 0.035f), new(0.315f, 0.04f), new(0.298f, 0.1f), new(0.26f, 0.105f)).Paint(_gold).Finish(Finish.Metal);
        Shape Pinned(float y, float angle, float size) => Star(size).Turn(x: 16).Move(0, y, -(0.3f - (y - 0.04f) * 0.34f)).Turn(y: 180 + angle).Bend(Crooked);
        return Shape.Join(cone, band, Pinned(0.24f, 8, 0.085f), Pinned(0.4f, -38, 0.05f), Pinned(0.48f, 40, 0.045f), Pinned(0.3f, 70, 0.05f), Pinned(0.3f, 180, 0.08f),
            Star(0.09f).Turn(y: 180).Move(Crooked(new(0, 0.88f, 0)))).Turn(x: -8, z: 4).Move(0, 0.48f, -0.01f);
    }

    /// <summary>The whole sky, and in it one star that is really hot.</summary>
    static Shape Globe(Build build)
    {
        var sky = Shape.Ball(0.12f, build.Sides(14)).Paint(_night.Darker(0.2f), Palette.OwnSail.Mix(Palette.Quality[2], 0.4f)).Finish(new Finish(0.6f, 0.3f));
        Shape Ring(float radius) => Shape.Lathe(build.Sides(18), new(radius, -0.012f), new(radius + 0.018f, -0.012f), new(radius + 0.018f, 0.012f), new(radius, 0.012f),
            new(radius, -0.012f)).Paint(_gold).Finish(Finish.Metal);
        var nova = Shape.Join(((Vector3[])[new(0, 1, 0), new(1, 0.3f, 0), new(-1, 0.3f, 0), new(0.7f, -0.8f, 0), new(-0.7f, -0.8f, 0)])
            .Select(way => Shape.Lathe(4, new(0.022f, 0), new(0, 0.1f)).Aim(way, new(0.1f, 0.2f, -1)))).Paint(_gold.Lighter(0.6f)).Finish(Finish.Lamp)
            .Move(0.03f, 0.05f, -0.13f);
        return Shape.Join(sky, nova, Ring(0.17f).Turn(z: 24), Ring(0.195f).Turn(x: 80, z: 12)).Move(0, 0.25f, 0);
    }
}
