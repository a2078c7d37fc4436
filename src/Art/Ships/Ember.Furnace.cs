using System.Numerics;

namespace Art;

partial class Ember
{
    const float WheelHeight = 3.6f, WheelPlace = -3, WheelRadius = 6;

    /// <summary>The oven amidships; the mortar on its roof draws from it.</summary>
    static Shape Furnace()
    {
        var walls = Shape.Box(8.4f, 7.4f, 9.6f, 0.6f).Move(0, 8.4f, -1.4f).Paint(_brick.Darker(0.2f), _brick.Lighter(0.08f));
        var door = Shape.Box(0.4f, 3.8f, 6, 0).Move(4.2f, 8.9f, -1.4f).Paint(Palette.Warn, _glow).Finish(Finish.Lamp);
        var bars = Enumerable.Range(0, 3).Select(i => Shape.Box(0.5f, 4.2f, 0.5f, 0.1f).Move(4.4f, 8.9f, -3.2f + i * 1.8f)).Append(Shape.Box(0.8f, 0.8f, 7, 0.15f).Move(4.4f, 11, -1.4f));
        return walls + (door + Shape.Join(bars).Paint(_iron).Finish(Finish.Iron)).WithMirror();
    }

    /// <summary>Crooked, because it was put on in a hurry.</summary>
    static Shape Chimney()
    {
        var pipe = Shape.Tube(Curve.Smooth(7, new(0, 8, -7.6f), new(0, 15, -7.6f), new(0.9f, 20, -7.2f), new(-0.9f, 27.4f, -7.4f)), t => 2.4f - 0.5f * t, 10)
            .Paint(v => v.Position.Y is > 20 and < 23.5f ? Palette.Warn : _iron).Finish(Finish.Iron);
        var crown = Shape.Lathe(10, new(1.6f, -1.2f), new(2.2f, -1), new(2.9f, 0.4f), new(2.9f, 1.2f), new(2.2f, 1.2f), new(1.9f, 0.2f)).Paint(Palette.Brass).Finish(Finish.Metal)
            + Shape.Lathe(8, new(2, 0.5f), new(0, 0.7f)).Paint(_glow).Finish(Finish.Lamp);
        return pipe + crown.Turn(z: 12).Move(-0.9f, 27.4f, -7.4f);
    }

    /// <summary>Fat puffs that lean aft; a part of its own, so that it can swell with her speed.</summary>
    static Shape Smoke() => new Clay { Soft = 0.6f }
        .Add(Lump.Ball(1.7f).Move(0, 1.3f, 0)).Add(Lump.Ball(2.1f).Move(-1, 3.6f, -0.6f)).Add(Lump.Ball(1.9f).Move(1.3f, 4.6f, -1.2f))
        .Add(Lump.Ball(2.6f).Move(0.4f, 7.6f, -2.4f)).Add(Lump.Ball(2.2f).Move(-2.2f, 7, -2.8f)).Add(Lump.Ball(2).Move(-0.6f, 10.6f, -4)).Add(Lump.Ball(1.2f).Move(2.6f, 10.9f, -4.4f))
        .Mold(0.95f).Paint(v => Palette.Quality[0].Mix(Palette.Parchment, 0.55f + 0.3f * v.Normal.Y).Mix(_glow, Math.Clamp(0.8f - v.Position.Y * 0.4f, 0, 0.8f)))
        .Finish(new Finish(Sheer: 0.5f));

    /// <summary>The figurehead: a stove that grins.</summary>
    static Shape Face()
    {
        var plate = Shape.Lathe(12, new(4.4f, -2.4f), new(4.4f, 0), new(4, 0.7f), new(2.4f, 1.4f), new(0, 1.7f)).Turn(x: 90).Scale(1.08f, 0.95f, 1).Paint(_iron.Lighter(0.05f)).Finish(Finish.Iron);
        var rim = Shape.Lathe(12, new(4.2f, -0.4f), new(4.75f, -0.3f), new(4.75f, 0.4f), new(4.2f, 0.6f)).Turn(x: 90).Scale(1.08f, 0.95f, 1).Paint(Palette.Brass).Finish(Finish.Metal);
        var mouth = Shape.Plate([new(-3.2f, 1.2f), new(-2, -1.3f), new(2, -1.3f), new(3.2f, 1.2f), new(1.6f, 0.3f), new(-1.6f, 0.3f)], 0.9f, 0.05f)
            .Turn(y: 180).Move(0, -1.6f, 1.2f).Paint(Palette.Warn, _glow.Lighter(0.25f)).Finish(Finish.Lamp);
        var teeth = Shape.Join(Enumerable.Range(-1, 3).Select(i => Shape.Box(0.42f, 2, 0.5f, 0.1f).Move(i * 1.3f, -2.1f, 1.65f))).Paint(_iron);
        var eye = Shape.Plate([new(-1.2f, -0.4f), new(0.9f, -0.8f), new(1.1f, 0.1f), new(-1.1f, 1.2f)], 0.9f, 0.05f).Turn(y: 180).Move(1.9f, 1.1f, 1.1f)
            .Paint(_glow.Lighter(0.25f)).Finish(Finish.Lamp);
        // Two exhausts for horns.
        var horn = Shape.Tube(Curve.Smooth(5, new(3.4f, 2.4f, -0.6f), new(6, 3.4f, 0.2f), new(6.6f, 6.6f, 1.4f)), t => 0.95f - 0.3f * t, 7)
            .Paint(v => v.Position.Y > 5.6f ? Palette.Brass : _iron).Finish(Finish.Iron);
        return Shape.Join(plate, rim, mouth, teeth, (eye + horn).WithMirror()).Scale(1.14f).Turn(x: 4).Move(0, 6.4f, 18.6f);
    }

    Shape Stern()
    {
        var ledge = Shape.Box(12.4f, 0.8f, 1.2f, 0.2f).Move(0, 8.2f, -18.7f);
        var flame = Shape.Plate(Emblems.Ember[0].Select(p => p * 3.6f).ToArray(), 0.5f, 0.12f).Move(0, 10.4f, -19.5f);
        return Shape.Join((ledge + flame + _hull.SternPosts(0.6f)).Paint(Palette.Brass).Finish(Finish.Metal), _hull.SternWindows(3, 5.9f, 2.2f, 2.2f),
            Lantern.Big(1.1f).Move(4.6f, 12, -19.8f).WithMirror());
    }

    /// <summary>Half suns over the wheels, in her team's colour.</summary>
    Shape PaddleBoxes()
    {
        var half = Enumerable.Range(0, 11).Select(i => MathF.SinCos(i * MathF.PI / 10)).Select(a => new Vector2(a.Cos, a.Sin)).ToArray();
        var drum = Shape.Plate(half.Select(p => p * (WheelRadius + 0.7f)).ToArray(), 4, 0.35f).Paint(_iron);
        var rays = Enumerable.Range(0, 5).Select(i => Shape.Plate([half[i * 2] * 1.6f, half[i * 2] * WheelRadius, half[i * 2 + 1] * WheelRadius, half[i * 2 + 2] * WheelRadius, half[i * 2 + 2] * 1.6f], 0.5f, 0.1f)
            .Paint(i % 2 == 0 ? Palette.Sail(Team) : Palette.Parchment).Move(0, 0, -2.1f));
        var sun = Shape.Plate(half.Select(p => p * 1.9f).ToArray(), 0.9f, 0.2f).Paint(_glow).Finish(Finish.Lamp).Move(0, 0, -2.2f);
        var rim = Shape.Tube(half.Select(p => new Vector3(p * (WheelRadius + 0.5f), -2)).ToArray(), 0.45f, 5).Paint(Palette.Brass).Finish(Finish.Metal);
        return Shape.Join([drum, sun, rim, .. rays]).Turn(y: -90).Move(9.2f, WheelHeight, WheelPlace).WithMirror();
    }

    /// <summary>Turns by its pitch.</summary>
    static Model Wheel(string name, int side)
    {
        var blades = Enumerable.Range(0, 8).Select(i => Shape.Box(3.2f, 2.2f, 0.5f, 0.08f).Move(0, WheelRadius - 0.9f, 0).Turn(x: i * 45));
        var ring = Shape.Lathe(12, new(WheelRadius - 1.5f, -0.3f), new(WheelRadius - 0.6f, -0.3f), new(WheelRadius - 0.6f, 0.3f), new(WheelRadius - 1.5f, 0.3f)).Turn(z: 90).Move(1.2f, 0, 0).WithMirror();
        return new Model(name, Shape.Join(blades).Paint(Palette.Warn.Mix(Palette.Wood, 0.4f)) + ring.Paint(_iron)) { At = new(side * 9.2f, WheelHeight, WheelPlace) };
    }
}
