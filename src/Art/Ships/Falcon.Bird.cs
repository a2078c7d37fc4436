namespace Art;

partial class Falcon
{
    /// <summary>The figurehead: a falcon that looks down on what she will strike. Her breast is the stem.</summary>
    Shape Head()
    {
        var skull = new Clay { Soft = 0.5f }
            .Add(Lump.Ellipsoid(2.3f, 2, 2.9f).Turn(x: 10).Move(0, 11, 21.9f).Paint(Plumage))
            .AddPair(Lump.Limb(new(1.2f, 12, 20.5f), new(1.5f, 12.9f, 17.6f), 0.75f, 0.1f).Paint(Plumage))
            // cheeks, each with the dark tear of her kind
            .AddPair(Lump.Ellipsoid(1, 1.1f, 1.3f).Move(1.35f, 9.7f, 22.9f).Paint(_cream), 0.3f)
            .AddPair(Lump.Limb(new(1.5f, 10.2f, 23.7f), new(1.45f, 8.7f, 23), 0.42f, 0.2f).Paint(Plumage), 0.12f)
            // the beak
            .Add(Lump.Limb(new(0, 10.7f, 23.6f), new(0, 10.8f, 25.4f), 1.05f, 0.9f).Paint(Palette.Gold, Finish.Lacquer), 0.05f)
            .Add(Lump.Limb(new(0, 10.8f, 25.4f), new(0, 10, 26.6f), 0.9f, 0.6f).Paint(Palette.Gold, Finish.Lacquer), 0.4f)
            .Add(Lump.Limb(new(0, 10, 26.6f), new(0, 8.5f, 26.8f), 0.6f, 0.08f).Paint(Palette.Action, Finish.Lacquer), 0.3f)
            // brows that frown: without them she looks silly
            .AddPair(Lump.Limb(new(2.1f, 12, 22.3f), new(0.75f, 11.45f, 24.9f), 0.4f, 0.32f).Paint(Plumage.Darker(0.25f)), 0.12f);
        var eye = Shape.Lathe(9, new(0.78f, -0.3f), new(0.7f, 0.12f), new(0.5f, 0.3f)).Paint(Palette.Gold)
            + Shape.Lathe(9, new(0.5f, 0.3f), new(0.25f, 0.44f), new(0, 0.47f)).Paint(Palette.DeepInk);
        var breast = Shape.Tube(Curve.Smooth(5, new(0, 1.2f, 16.6f), new(0, 5.2f, 19), new(0, 10, 21.2f)), t => 0.5f + 1.75f * t, 8).Paint(Palette.Wood, _cream);
        return skull.Mold(0.68f) + breast + eye.Finish(Finish.Lacquer).Turn(x: 90).Turn(y: 50).Move(1.62f, 10.9f, 23.75f).WithMirror();
    }

    /// <summary>Half-spread wings that rise over the rail: they make her shape from every side.</summary>
    Shape Wings()
    {
        var flight = Fan(5, 12.6f, 2.9f, v => v.Position.Y > 8.4f ? Plumage.Lighter(0.1f) : _cream);
        var cover = Fan(4, 5.8f, 3.4f, v => v.Position.Y > 4 ? Palette.Gold : Plumage);
        return (flight + cover).WithMirror();

        Shape Fan(int count, float length, float aside, Func<Vertex, Color> brush) => Shape.Join(Enumerable.Range(0, count).Select(i =>
        {
            float rise = float.DegreesToRadians(36 - i * 48f / count);
            return Feather.Sawn(length * (1 - 0.09f * i), 1.42f).Paint(brush)
                .Aim(along: new(0.62f, MathF.Sin(rise), -MathF.Cos(rise)), face: new(1, 0.1f, 0.5f))
                .Move(aside + 0.14f * i, 9.4f - i * 3.4f / count, 18.8f - 0.12f * i);
        }));
    }

    Shape Stern()
    {
        const float back = -18 - 2.9f;
        var feathers = Enumerable.Range(-3, 7).Select(i =>
        {
            var feather = Feather.Sawn(7.6f - MathF.Abs(i) * 0.5f, 1.2f);
            return feather.Turn(z: -i * 17).Move(i * 0.9f, 12.4f, back - (i % 2 == 0 ? 0.3f : 0)).Paint(i % 2 == 0 ? Plumage : _cream);
        });
        var lanterns = Lantern.Big(0.95f).Move(6.2f, 15, back).WithMirror() + Lantern.Big(1.2f).Move(0, 12.6f, back - 1.6f);
        var ledges = Shape.Box(14, 0.8f, 1.2f, 0.2f).Move(0, 8.4f, -19.6f) + Shape.Box(13.2f, 0.7f, 1, 0.2f).Move(0, 12.5f, -20.4f);
        var gilding = (ledges + _hull.SternPosts(0.55f)).Paint(Palette.Brass).Finish(Finish.Metal);
        return Shape.Join([.. feathers, lanterns, gilding, _hull.SternWindows(3, 6, 2.5f, 2.5f), _hull.SternWindows(3, 10.3f, 2.2f, 1.8f)]);
    }
}
