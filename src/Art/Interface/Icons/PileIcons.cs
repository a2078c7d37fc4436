namespace Art;

/// <summary>Gold and gems as the shop sells them: from a handful to a boat full.</summary>
static class PileIcons
{
    static readonly Action<Pen, Action<Pen>>[] _sizes = [Handful, Heap, Sack, Bucket, Chest, (pen, item) => pen.Place(p => Boat(p, item), 0, 3, 0.9f)];

    public static readonly Dictionary<string, Action<Pen>> All =
        Icons.Numbered("gold-pile", Of(GoodsIcons.Coin)).Concat(Icons.Numbered("gems-pile", Of(GoodsIcons.Gem))).ToDictionary();

    static IEnumerable<Action<Pen>> Of(Action<Pen> item) => _sizes.Select(size => (Action<Pen>)(pen => size(pen, item)));

    static void Handful(Pen pen, Action<Pen> item) => pen
        .Place(item, -20, 13, 0.54f, -14).Place(item, 21, 15, 0.54f, 14).Place(item, 1, -15, 0.6f);

    static void Heap(Pen pen, Action<Pen> item)
    {
        Row(pen, item, -24, 1);
        Row(pen, item, -3, 2);
        Row(pen, item, 20, 3);
    }

    static void Sack(Pen pen, Action<Pen> item) => pen
        .Place(p => Row(p, item, -28, 1)).Place(p => Row(p, item, -14, 2))
        .Solid(Form.Half("M0 0 L24 -2 C24 8 40 18 37 36 C36 43 31 45 24 45 L0 45 Z"), Tints.Wood)
        .Solid(Form.Box(58, 12, 6).Move(0, -1), Tints.Sand)
        .Place(item, 0, 25, 0.3f);

    static void Bucket(Pen pen, Action<Pen> item)
    {
        var staves = Form.Half("M0 2 L38 2 L31 45 L0 45 Z").Soft(3);
        pen.Place(p => Row(p, item, -27, 2)).Place(p => Row(p, item, -10, 3))
            .Solid(staves, Tints.Wood)
            .Flat(staves & (Form.Box(100, 7, 0).Move(0, 11) + Form.Box(100, 7, 0).Move(0, 35)), Tints.Steel);
    }

    static void Chest(Pen pen, Action<Pen> item) => pen
        .Solid(Form.Of("M-40 -6 C-46 -52 46 -52 40 -6 Z").Soft(4), Tints.Wood)
        .Flat(Form.Of("M-32 -6 C-36 -42 36 -42 32 -6 Z"), Palette.WoodDark)
        .Place(p => Row(p, item, -17, 2)).Place(p => Row(p, item, -3, 3))
        .Solid(Form.Box(84, 36, 4).Move(0, 26), Tints.Wood)
        .Flat(Form.Box(9, 36, 0).Move(29, 26).WithMirror(), Tints.Brass)
        .Solid(Form.Box(19, 20, 4).Move(0, 16), Tints.Yellow);

    static void Boat(Pen pen, Action<Pen> item)
    {
        var hull = Form.Of("M-47 -2 C-36 6 36 6 47 -2 C44 24 32 42 16 42 L-16 42 C-32 42 -44 24 -47 -2 Z").Soft(3);
        pen.Place(p => Row(p, item, -33, 1)).Place(p => Row(p, item, -19, 3)).Place(p => Row(p, item, -3, 4))
            .Solid(hull, Tints.Wood)
            .Flat(hull & Form.Line("M-50 14 C-30 21 30 21 50 14", 6), Tints.Cream)
            .Solid(Form.Of("M-46 30 C-36 22 -30 32 -20 32 C-10 32 -8 24 2 26 C12 28 12 34 22 32 C32 30 36 24 46 30 L42 44 L-42 44 Z").Soft(3), Tints.Sea);
    }

    /// <summary>Things side by side, each leaning its own way, as if thrown there.</summary>
    static void Row(Pen pen, Action<Pen> item, float y, int count)
    {
        for (int i = 0; i < count; i++)
            pen.Place(item, (i - (count - 1) / 2f) * 24, y + (i % 2 == 0 ? 0 : 3), 0.4f, 17 * MathF.Sin(i * 2.3f + count));
    }
}
