namespace Art;

/// <summary>Logs and barrels that carry a hut, a market stall, or whatever is put on them. The deck lies 1.6 m over the water.</summary>
public static class Raft
{
    public const float Deck = 1.6f;

    public static Shape Logs(float width, float length)
    {
        int count = (int)(width / 2.1f);
        var logs = Enumerable.Range(0, count).Select(i => Shape.Tube([new(0, 0, -length / 2 - Noise.At(i, 1)), new(0, 0, length / 2 + Noise.At(i, 2))],
            width / count * 0.52f, 7)
            .Move((i + 0.5f) * width / count - width / 2, 0.5f, 0).Paint(Palette.Wood.Lighter(0.25f * Noise.At(i, 3))));
        var cross = Shape.Box(width + 1.4f, 0.5f, 1.3f, 0.15f).Move(0, Deck - 0.1f, length * 0.34f).Paint(Palette.WoodDark);
        return Shape.Join([.. logs, cross, cross.Turn(y: 180)]);
    }

    /// <summary>A trader's hut with a striped awning over the counter, which looks to -z.</summary>
    public static Shape Stall(Color colour, bool snow = false)
    {
        var hut = new House(7, 6, 4.6f) { Roof = colour, Rise = 4.4f, Wall = Palette.WoodLight.Lighter(0.25f) }.Build();
        if (snow) hut = Snow.Lie(hut);
        var awning = new Cloth
        {
            UpperLeft = new(-4, 5.2f, -3.2f), UpperRight = new(4, 5.2f, -3.2f), LowerLeft = new(-4.4f, 3.7f, -7.6f), LowerRight = new(4.4f, 3.7f, -7.6f),
            Belly = new(0, 0.5f, 0), Panels = 3, Rows = 2,
        }.Sew(p => (int)(p.X * 9) % 2 == 0 ? colour : Palette.Parchment);
        var posts = Shape.Tube([new(4, 0, -7.3f), new(4.2f, 3.9f, -7.4f)], 0.28f, 5).WithMirror().Paint(Palette.WoodDark);
        var counter = Shape.Box(6.4f, 2.2f, 1.5f, 0.2f).Move(0, 1.1f, -5.8f).Paint(Palette.Wood, Palette.WoodLight);
        Color[] wares = [Palette.Action, Palette.Confirm, Palette.Warn];
        var goods = wares.Select((c, i) => Shape.Ball(0.75f, 7).Scale(1, 0.7f, 1).Move((i - 1) * 2, 2.6f, -5.8f).Paint(c));
        return Shape.Join([Logs(14, 18), hut.Move(0, Deck, 2), awning.Move(0, Deck, 1), posts.Move(0, Deck, 1),
            counter.Move(0, Deck, 1), .. goods.Select(g => g.Move(0, Deck, 1)), Lamp.Post(6.5f).Move(-5.6f, Deck, -6)]);
    }
}
