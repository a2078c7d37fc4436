using System.Numerics;

namespace Art;

/// <summary>A head of stone as high as a house tower, older than the harbour. Water runs from his mouth, and he seems to enjoy it. Looks to -z.</summary>
public static class StoneKing
{
    /// <summary>The corner of the mouth, from which the water falls.</summary>
    public static readonly Vector3 Lip = new(0, 13, -13);

    public static Shape Build()
    {
        Color stone = Palette.ParchmentShade.Mix(Palette.Iron, 0.18f), hollow = stone.Darker(0.55f), moss = Soil.Jungle.Turf.Lighter(0.1f);
        var eye = Lump.Ellipsoid(4.6f, 2.8f, 6).Turn(z: 8).Move(8.4f, 27.6f, -12).Paint(hollow);
        var head = new Clay { Soft = 2 }
            .Add(Lump.Box(34, 52, 26, 8).Move(0, 20, 2).Paint(stone))
            .Add(Lump.Box(32, 6, 9, 2.4f).Turn(x: -10).Move(0, 33, -11).Paint(stone))
            .Add(Lump.Limb(new(0, 32, -12), new(0, 21, -17), 3, 5).Paint(stone))
            .AddPair(Lump.Ellipsoid(6.5f, 5.5f, 4).Move(10.5f, 20, -10).Paint(stone))
            .AddPair(Lump.Box(5, 17, 10, 2).Move(19, 25, 0).Paint(stone))
            .Cut(eye, 0.8f).Cut(eye.Mirror(), 0.8f)
            .Add(Lump.Ellipsoid(12, 4, 6).Move(0, 8.5f, -10).Paint(stone))
            .Cut(Lump.Ellipsoid(9.4f, 4.4f, 9).Move(0, 13.6f, -13).Paint(hollow), 0.8f);
        var crown = Enumerable.Range(-2, 5).Select(i => Lump.Box(5.6f, i % 2 == 0 ? 15 : 9, 8, 1).Move(i * 7, 46, -6).Paint(stone));
        foreach (var point in crown) head.Add(point, 0.6f);
        // Somebody climbs up each evening and lights them.
        var eyes = Shape.Ball(2.1f, 8).Move(8.2f, 27.2f, -8.6f).WithMirror().Paint(Palette.Gold.Lighter(0.3f)).Finish(Finish.Lamp);
        return eyes + head.Mold(1.9f).PaintWhere(v => v.Normal.Y - 0.95f + 0.6f * Noise.Soft(v.Position.X / 4, v.Position.Z / 4), moss, 0.4f).Shade(-2, 16, 0.3f);
    }
}
