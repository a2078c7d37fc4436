using System.Numerics;

namespace Art;

/// <summary>A winner's cup that is turned over: gems and gold run out of it onto a heap.</summary>
public sealed class PouredCup : Toy
{
    static readonly Vector3 _lip = new(1.5f, 19.4f, 0), _heap = new(9.5f, 1, 0);

    public override Model Make() => new Model("poured-cup", Shape.Join([Cup().Turn(z: -112).Turn(y: 32).Move(-5, 23.5f, 0), .. Stream(), .. Heap(), Board()])).Shaded();

    static Shape Cup()
    {
        var bowl = Shape.Lathe(36, new(0, -9), new(4.6f, -9), new(4.7f, -7.6f), new(3.2f, -7), new(1.3f, -5.6f), new(1.1f, -3.4f), new(1.9f, -2.6f),
            new(4.3f, -0.6f), new(5.7f, 2.4f), new(6.2f, 6), new(6.7f, 6.3f), new(6.7f, 7.1f), new(5.9f, 7.1f), new(5.3f, 3), new(3.6f, 0.4f), new(0, -0.8f));
        var handle = Shape.Tube(Curve.Smooth(20, new(5.8f, 5, 0), new(9.6f, 5.8f, 0), new(10, 2, 0), new(4.4f, -0.6f, 0)), 0.75f, 12).Turn(y: 50);
        return Shape.Join(bowl, handle, handle.Turn(y: 180)).Paint(Palette.Gold.Mix(Palette.Action, 0.25f)).Finish(Finish.Metal);
    }

    /// <summary>Dense at the lip, and farther apart the faster it falls.</summary>
    static IEnumerable<Shape> Stream()
    {
        const int count = 54;
        for (int i = 0; i < count; i++)
        {
            float part = i / (float)count, aside = (Noise.At(i, 1) - 0.5f) * 5 - 2 * (1 - part);
            var at = new Vector3(_lip.X + (_heap.X - _lip.X) * part + (Noise.At(i, 3) - 0.5f) * 5.4f, _lip.Y - (_lip.Y - _heap.Y - 6) * part * part, aside);
            yield return Piece(i, 0.95f).Move(at);
        }
    }

    static IEnumerable<Shape> Heap()
    {
        const int count = 130;
        for (int i = 0; i < count; i++)
        {
            // From the foot to the top, each ring narrower.
            float part = i / (float)count, radius = 10.2f * MathF.Pow(1 - part, 0.75f) * (0.8f + 0.2f * Noise.At(i, 4));
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            yield return Piece(i, 1.25f).Move(new Vector3(_heap.X + sin * radius, 1.1f + 6.4f * part, cos * radius * 0.8f));
        }
        yield return Shape.Lathe(24, new(9.4f, 0), new(6.6f, 3), new(2.4f, 6), new(0, 6.8f)).Scale(1, 1, 0.8f).Move(_heap.X, 0.4f, 0).Paint(Palette.Gold.Darker(0.2f));
    }

    static Shape Piece(int i, float size)
    {
        var piece = i % 3 == 0 ? Gem.Cut(size * 1.15f, Palette.Gem) : Coin.Struck(size);
        return piece.Turn(x: 360 * Noise.At(i, 5), y: 360 * Noise.At(i, 6), z: 60 * Noise.At(i, 7));
    }

    /// <summary>Its lamps shine on the heap.</summary>
    static Shape Board() => new Turntable().Make().Shape.Scale(0.41f).Move(_heap.X, -1.4f, 0);
}
