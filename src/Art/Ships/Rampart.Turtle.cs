using System.Numerics;

namespace Art;

partial class Rampart
{
    /// <summary>Six-sided plates, each a little raised, bent over a dome.</summary>
    Shape Shell()
    {
        const float size = 0.28f;
        var plates = new List<Shape>();
        for (int row = -2; row <= 2; row++)
            for (int i = 0; i < 5 - Math.Abs(row); i++)
            {
                var middle = new Vector3((i - (4 - Math.Abs(row)) / 2f) * size * 1.732f, 0, row * size * 1.5f);
                var colour = (row + i) % 2 == 0 ? _bronze : _bronze.Mix(_skin, 0.35f);
                plates.Add(Shape.Lathe(6, new(size * 0.97f, -0.6f), new(size * 0.94f, 0.1f), new(size * 0.74f, 0.8f), new(size * 0.3f, 0.9f), new(0, 0.9f)).Flat()
                    .Move(middle).Bend(OverDome).Paint(v => v.Normal.Y < 0.3f ? colour.Darker(0.2f) : colour).Finish(Finish.Lacquer));
            }
        var below = Shape.Lathe(16, new(1.06f, -1.4f), new(1.06f, 0), new(0.7f, 0), new(0, 0)).Bend(OverDome).Paint(Palette.WoodDark);
        return below + Shape.Join(plates);

        static Vector3 OverDome(Vector3 p)
        {
            float away = MathF.Sqrt(p.X * p.X + p.Z * p.Z), bend = Math.Min(1.08f, away) * MathF.PI / 2;
            var (sin, cos) = MathF.SinCos(bend);
            var flat = away > 0 ? new Vector3(p.X, 0, p.Z) / away * sin : Vector3.Zero;
            return new((9.4f + p.Y * 0.6f) * flat.X, 6.6f + (8 + p.Y) * cos, -0.8f + (12 + p.Y * 0.6f) * flat.Z);
        }
    }

    Shape Shields()
    {
        Color own = Palette.Sail(Team), cream = Palette.Parchment;
        return Shape.Join(new[] { 0.1f, 0.22f, 0.34f, 0.62f, 0.74f, 0.85f }.Select((along, i) =>
        {
            var board = Shape.Lathe(10, new(2.3f, 0), new(2.3f, 0.35f), new(1.9f, 0.6f), new(0.9f, 0.85f)).Paint(v => v.Position.Y < 0.5f ? Palette.Brass : i % 2 == 0 ? own : cream)
                + Shape.Lathe(6, new(1, 0.7f), new(0.8f, 1.3f), new(0, 1.6f)).Paint(Palette.Brass).Finish(Finish.Metal);
            Vector3 at = _hull.Side(along, 0.9f, 0.3f), ahead = _hull.Side(along + 0.02f, 0.9f) - _hull.Side(along - 0.02f, 0.9f);
            return board.Aim(along: new(ahead.Z, 0.1f, -ahead.X), face: Vector3.UnitY).Move(at);
        })).WithMirror();
    }

    /// <summary>Old, stubborn and right.</summary>
    Shape Head()
    {
        var clay = new Clay { Soft = 0.9f }
            .Add(Lump.Limb(new(0, 3.6f, 15), new(0, 6.6f, 22), 3.2f, 2.7f).Paint(_skin.Darker(0.15f)))
            .Add(Lump.Ellipsoid(3.7f, 3.3f, 4.2f).Move(0, 8.4f, 25).Paint(_skin))
            .Add(Lump.Ellipsoid(2.7f, 1.9f, 2.6f).Move(0, 7.2f, 28).Paint(_skin), 0.8f)
            .AddPair(Lump.Limb(new(4, 10.2f, 25), new(1.1f, 10.2f, 28.2f), 0.9f, 0.7f).Paint(_skin.Darker(0.35f)), 0.1f);
        var beak = Shape.Lathe(7, new(0, -1.6f), new(1, -0.9f), new(1.5f, 0.5f), new(1, 1.3f), new(0, 1.5f)).Scale(1.2f, 1, 0.9f).Turn(x: -12).Move(0, 6.9f, 30).Paint(_bronze);
        var mouth = Shape.Tube(Curve.Smooth(3, new(0, 5.7f, 30.4f), new(2.2f, 5.8f, 29.4f), new(3.3f, 6.4f, 26)), 0.28f, 4).Paint(Palette.WoodDark);
        var eye = Figurehead.Eye(1.15f, Palette.Action).Turn(y: 50).Move(2.9f, 8.9f, 27.3f);
        return clay.Mold(1.05f) + beak + (mouth + eye).WithMirror();
    }

    /// <summary>Oars that she has grown herself.</summary>
    Shape Flippers() => new Clay { Soft = 1 }
        .Add(Lump.Ellipsoid(6, 1, 2.8f).Turn(y: 28, z: -16).Move(13.2f, 1.6f, 8).Paint(_skin))
        .Add(Lump.Ellipsoid(3.4f, 0.8f, 2).Turn(y: 48, z: -22).Move(17.6f, -0.4f, 4).Paint(_skin.Darker(0.15f)))
        .Add(Lump.Ellipsoid(4.2f, 0.9f, 2.2f).Turn(y: 36, z: -14).Move(9.4f, 1.2f, -15).Paint(_skin))
        .Mold(1.5f).WithMirror();

    Shape Stern() => Shape.Join(
        _hull.SternWindows(3, 5, 2.4f, 2.2f), _hull.SternPosts(0.6f).Paint(Palette.WoodLight), Lantern.Big(1.2f).Move(5.8f, 8.6f, -19.6f).WithMirror());
}
