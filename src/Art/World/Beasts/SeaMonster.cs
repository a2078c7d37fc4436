using System.Numerics;

namespace Art;

/// <summary>The great octopus of the open water. She collects cargo, and has nothing against the ship around it. Her arms "arm.1" to "arm.6" sway.</summary>
public sealed class SeaMonster : Toy
{
    static readonly Color
        _skin = Palette.Warn.Mix(Palette.Quality[2], 0.22f), _dark = _skin.Mix(Palette.Quality[2], 0.4f).Darker(0.2f),
        _inner = Palette.Horizon.Mix(Palette.Warn, 0.16f);

    public override Model Make()
    {
        var monster = new Model("sea-monster", Head());
        (float Side, float Tall)[] arms = [(58, 0.5f), (98, 0.98f), (146, 1.1f), (-60, 0.56f), (-100, 1.12f), (-148, 0.96f)];
        for (int i = 0; i < arms.Length; i++)
            monster.Add(new Model($"arm.{i + 1}", Arm(arms[i].Tall, loot: i == 4)).Placed(new(0, 0, 0), arms[i].Side));
        return monster.Shaded();
    }

    static Shape Head()
    {
        var clay = new Clay { Soft = 4 }
            .Add(Lump.Ellipsoid(16, 18, 16).Turn(x: -16).Move(0, 27, -7).Paint(_skin))
            .Add(Lump.Ellipsoid(14, 10, 12).Move(0, 8, 2).Paint(_skin))
            .AddPair(Lump.Ball(6.4f).Move(7.4f, 16, 8).Paint(_skin.Lighter(0.1f)), 2)
            .Add(Lump.Ellipsoid(6.5f, 3.4f, 4).Move(0, 6.4f, 12).Paint(_inner), 1.5f)
            .Stain(Lump.Ball(4.6f).Move(-8, 38, 4).Paint(_dark), 0.6f).Stain(Lump.Ball(3).Move(-1, 43, 2).Paint(_dark), 0.6f).Stain(Lump.Ball(3.6f).Move(10, 35, 5).Paint(_dark), 0.6f);
        var eye = Figurehead.Eye(5.6f, Palette.Gold).Turn(x: -8, y: 14).Move(7.6f, 17, 13.4f).WithMirror();
        var lid = Shape.Box(12, 3, 7, 1.4f).Turn(z: 17).Turn(y: 14).Move(7.8f, 22.4f, 13).Paint(_skin.Darker(0.3f)).WithMirror();
        return Shape.Join(clay.Mold(2.1f), eye, lid);
    }

    /// <summary>Out of the water, up, and over; the suckers sit where it would close around something.</summary>
    /// <param name="loot">It has already found something.</param>
    static Shape Arm(float tall, bool loot)
    {
        Vector2[] bends = [new(7, -6), new(19, 4), new(21, 20), new(25, 33), new(34, 39), new(42, 33), new(40, 25), new(34, 26)];
        var path = Curve.Smooth(21, [.. bends.Select(b => new Vector3(0, b.Y * tall, b.X))]);
        float Thick(float t) => 4.6f - 3.5f * t;
        var suckers = Enumerable.Range(3, path.Length - 5).Select(i =>
        {
            var ahead = Vector3.Normalize(path[i + 1] - path[i - 1]);
            var under = new Vector3(0, -ahead.Z, ahead.Y);
            float thick = Thick(i / (path.Length - 1f));
            return Shape.Lathe(7, new(0.5f, -0.3f), new(0.5f, 0.16f), new(0.3f, 0.24f), new(0, 0.02f)).Scale(thick)
                .Aim(under, ahead).Move(path[i] + under * thick * 0.86f);
        });
        var arm = Shape.Tube(path, Thick, 9).Paint(v => _skin.Mix(_dark, Math.Clamp(v.Position.Y / 60, 0, 0.5f))) + Shape.Join(suckers).Paint(_inner);
        return loot ? arm + Cargo.Barrel(Palette.OwnSail).Scale(4).Turn(x: 70).Move(0, 29 * tall, 32) : arm;
    }
}
