using System.Numerics;

namespace Art;

partial class Thunderhead
{
    /// <summary>Flat and dark below, where it glows of what it holds; piled up into the sun above.</summary>
    static Shape Storm()
    {
        (float X, float Y, float Z, float Size)[] puffs =
        [
            (-13, 1.5f, -3, 5.2f), (13, 1.8f, -5, 5.4f), (-9.4f, 2.4f, 6, 5), (9, 1.6f, 6.5f, 5.6f), (0, 2, 10.5f, 5.4f), (-6, 2, -11, 5.6f), (6, 2.4f, -12, 5),
            (-7.4f, 7.6f, -4, 6), (7.6f, 7, -1, 6.2f), (-1, 8, 4.6f, 5.6f), (1, 12, -4.4f, 6.8f), (-4.6f, 13.6f, -1.6f, 3.6f), (7, 12.6f, -6, 3.8f),
        ];
        var cloud = new Clay { Soft = 0.9f }.Add(Lump.Ellipsoid(13, 5, 11).Move(0, 1, -1));
        foreach (var puff in puffs) cloud.Add(Lump.Ball(puff.Size).Move(puff.X, puff.Y, puff.Z));
        cloud.Cut(Lump.Box(60, 10, 60, 1).Move(0, -6.8f, 0), 1.5f);
        // Low enough that her captain sees it from behind, and no wider than a sail, so that he sees past it.
        return cloud.Mold(2.3f).Scale(0.88f, 0.8f, 0.95f).Finish(v => new Finish(Glow: Heat(v) * 0.9f, Sheer: 0.25f)).Paint(v =>
        {
            float light = Math.Clamp(v.Position.Y / 26 + 0.5f * v.Normal.Y - 0.02f, 0, 1);
            var colour = light < 0.5f ? _storm.Mix(Palette.Quality[0], light * 1.6f) : Palette.Quality[0].Mix(Palette.Foam, light * 1.8f - 0.8f);
            return colour.Mix(_flash, Heat(v));
        });

        // Warm where the bolts leave it.
        static float Heat(Vertex v) => Math.Clamp(1.3f - Vector3.Distance(v.Position with { X = MathF.Abs(v.Position.X) }, new(10, -2.4f, -9)) / 7, 0, 1);
    }

    static Shape Bolt(Vector3 from, Vector3 to)
    {
        float[] aside = [0, 1.7f, -1.5f, 1.2f, -1, 0];
        var corners = aside.Select((x, i) => Vector3.Lerp(from, to, (i + (i % 2 == 1 ? 0.35f : 0)) / 5f) + new Vector3(x, 0, 0)).ToArray();
        return Shape.Tube(corners, t => 1.25f - 0.9f * t, 4).Paint(_flash).Finish(Finish.Lamp);
    }

    /// <summary>The figurehead: the wind himself, cheeks full, hair and beard of cloud blown back along the bow.</summary>
    Shape Head()
    {
        Color skin = Palette.Quality[0].Mix(Palette.Sky, 0.25f).Darker(0.16f), cloud = Palette.Foam.Mix(Palette.Quality[0], 0.12f);
        var face = new Clay { Soft = 0.7f }
            .Add(Lump.Ellipsoid(4.2f, 5, 4).Move(0, 10, 23).Paint(skin))
            .AddPair(Lump.Ball(2.5f).Move(2.5f, 8.6f, 25.8f).Paint(skin.Mix(Palette.Warn, 0.22f).Lighter(0.15f)), 0.8f)
            .Add(Lump.Ellipsoid(2.2f, 2.2f, 1.8f).Move(0, 8.8f, 25.6f).Paint(skin))
            .Add(Lump.Limb(new(0, 12, 26), new(0, 10.2f, 28), 0.8f, 1.1f).Paint(skin.Lighter(0.1f)), 0.5f)
            .Add(Lump.Limb(new(0, 7.4f, 26), new(0, 7.3f, 28.2f), 1.7f, 1.2f).Paint(skin), 0.5f)
            .AddPair(Lump.Limb(new(0.7f, 12.2f, 27.3f), new(4, 14.4f, 25), 0.7f, 1.2f).Paint(cloud), 0.1f)
            .Add(Lump.Ball(3).Move(0, 15, 22.4f).Paint(cloud), 0.2f);
        for (int i = 0; i < 5; i++)
        {
            float size = 2.9f - i * 0.4f, wave = i % 2 * 0.9f;
            face.AddPair(Lump.Ball(size).Move(3.6f + i * 1.1f + wave * 0.5f, 13 - i * 0.65f - wave, 21.4f - i * 2.9f).Paint(cloud), 0.2f);
            if (i < 4) face.AddPair(Lump.Ball(size * 0.9f).Move(0.9f + i * 1.5f, 4 + i * 0.3f, 24.2f - i * 2.6f).Paint(cloud), 0.2f);
        }
        var lips = Shape.Lathe(10, new(0.5f, -0.6f), new(1.25f, -0.2f), new(1.3f, 0.35f), new(0.85f, 0.6f), new(0.6f, 0.1f)).Paint(Palette.Warn.Mix(skin, 0.35f))
            + Shape.Lathe(8, new(0.75f, 0.1f), new(0, 0.1f)).Paint(Palette.DeepInk);
        var eye = Shape.Lathe(9, new(1.15f, -0.4f), new(1, 0.3f), new(0, 0.6f)).Paint(_flash).Finish(Finish.Lamp)
            + Shape.Ball(0.42f, 6).Move(0, 0.5f, 0).Paint(Palette.DeepInk);
        return face.Mold(1.2f) + lips.Turn(x: 90).Move(0, 7.3f, 29.2f) + eye.Turn(x: 90).Turn(y: 22).Move(1.9f, 11.5f, 26.4f).WithMirror();
    }

    Shape Stern() => Shape.Join(
        _hull.SternWindows(3, 7.4f, 2.8f, 2.6f), _hull.SternWindows(2, 12, 3.4f, 2.4f),
        _hull.SternPosts(0.6f).Paint(_copper).Finish(Finish.Metal),
        Lantern.Big(1.3f).Move(0, 16.4f, -25));
}
