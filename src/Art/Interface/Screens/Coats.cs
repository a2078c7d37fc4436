namespace Art;

/// <summary>The same toy in other paint.</summary>
static class Coats
{
    /// <summary>Snow on wood and sails; beak, brass and lamps keep their warmth.</summary>
    public static Color Snow(Vertex v)
    {
        var (r, g, b, _) = v.Color;
        float light = 0.3f * r + 0.55f * g + 0.15f * b;
        bool gold = r > 0.75f && b < 0.42f && g > 0.5f;
        return gold ? v.Color : Palette.SeaMiddle.Mix(Palette.Sky, Math.Min(1, light * 2.2f)).Mix(Palette.Foam, Math.Clamp(light * 1.7f - 0.25f, 0, 1));
    }

    public static Model Painted(Toy toy, Func<Vertex, Color> paint) => Changed(toy.Make(), shape => shape.Paint(paint));

    /// <summary>For the ship that is a cat: ginger where she was black, with dark stripes.</summary>
    public static Model Tabby(Toy cat)
    {
        bool Fur(Color c) => c.R < 0.2f && c.G < 0.22f && c.B < 0.4f;
        Color ginger = Palette.Action.Mix(Palette.Wood, 0.25f), stripe = Palette.WoodDark.Mix(Palette.Wood, 0.2f);
        return Changed(cat.Make(), shape =>
        {
            var (fur, rest) = shape.Divide(v => Fur(v.Color) ? 1 : -1);
            return rest + fur.Paint(v => ginger.Mix(Palette.Parchment, Math.Clamp(0.3f - v.Position.Y * 0.05f, 0, 0.5f)))
                .PaintWhere(v => Math.Min(v.Position.Y, MathF.Sin(v.Position.Z * 1.5f + MathF.Abs(v.Position.X) * 0.5f - v.Position.Y * 0.4f) - 0.35f), stripe);
        });
    }

    /// <summary>Sheets of copper on a hull, up to the water line and between two places along it.</summary>
    public static Model Coppered(Toy ship, float from, float to, float line = 1.4f)
    {
        const float length = 2.7f, height = 1.5f;
        var model = ship.Make();
        var (below, rest) = model.Shape.Divide(v => line - v.Position.Y);
        var (behind, bow) = below.Divide(v => to - v.Position.Z);
        var (hull, stern) = behind.Divide(v => v.Position.Z - from);
        List<Shape> sheets = [rest, bow, stern];
        for (int column = 0; from + column * length < to; column++)
        {
            (var slice, hull) = hull.Divide(v => from + (column + 1) * length - v.Position.Z);
            for (int row = 1; line - row * height > -8; row++)
            {
                (var sheet, slice) = slice.Divide(v => v.Position.Y - line + row * height);
                sheets.Add(sheet.Paint(CoatingPot.Copper.Mix(column % 2 == row % 2 ? Palette.Parchment : Palette.EnemySail, 0.08f + 0.2f * Noise.At(column, row, 4))).Finish(Finish.Metal));
            }
        }
        var coppered = new Model(model.Name, Shape.Join(sheets));
        foreach (var part in model.Parts) coppered.Add(part);
        return coppered;
    }

    static Model Changed(Model part, Func<Shape, Shape> change)
    {
        var changed = new Model(part.Name, change(part.Shape)) { At = part.At, Turn = part.Turn };
        foreach (var child in part.Parts) changed.Add(Changed(child, change));
        return changed;
    }
}
