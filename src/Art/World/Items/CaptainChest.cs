namespace Art;

/// <summary>A sea chest: wider at its foot so that it stands in a storm, a flat lid, and a captain's hat on it from the third quality on.</summary>
public sealed class CaptainChest : Chest
{
    const float Width = 3.2f, Depth = 2.1f, Tall = 1.85f;

    public override Model Make()
    {
        float foot = Width / 2 + 0.28f, rim = Width / 2;
        Shape Side(float out_, float thick, float bevel) =>
            Shape.Plate([new(-foot - out_, 0), new(foot + out_, 0), new(rim + out_, Tall), new(-rim - out_, Tall)], thick, bevel);
        var box = Side(0, Depth, 0.08f).Paint(Body.Darker(0.2f), Body);
        var edges = Shape.Join(new[] { -1, 1 }.Select(z => Shape.Tube([new(foot, 0.1f, z * Depth / 2), new(rim, Tall, z * Depth / 2)], 0.17f, 5).WithMirror()));
        var bands = Shape.Box(Width + 0.75f, 0.26f, Depth + 0.16f, 0.06f).Move(0, 0.14f, 0)
            + Shape.Box(Width + 0.16f, 0.24f, Depth + 0.14f, 0.06f).Move(0, Tall - 0.1f, 0);
        var handle = Shape.Tube(Curve.Smooth(8, new(1.7f, 1.1f, -0.45f), new(2.25f, 0.75f, -0.4f), new(2.25f, 0.75f, 0.4f), new(1.7f, 1.1f, 0.45f)), 0.12f, 6)
            .WithMirror().Paint(Palette.Rope);
        var model = new Model("captain-chest", Shape.Join([box, (edges + bands).Paint(Trim)
            .Finish(Finish.Metal), handle, Lock(0.34f + 0.05f * Quality).Move(0, Tall - 0.35f, -Depth / 2 - 0.1f)]));

        var lid = Shape.Box(Width + 0.2f, 0.5f, Depth + 0.16f, 0.14f).Move(0, 0.27f, -Depth / 2).Paint(Body.Lighter(0.14f));
        var straps = Shape.Box(0.36f, 0.58f, Depth + 0.24f, 0.1f).Move(Width * 0.32f, 0.27f, -Depth / 2).WithMirror().Paint(Trim).Finish(Finish.Metal);
        return Opened(model, Shape.Join([lid, Lining(Width, Depth), straps, .. Quality > 2 ? [Hat().Move(0, 0.5f, -Depth / 2)] : Array.Empty<Shape>()]),
            new(0, Tall, Depth / 2), Width, Depth);
    }

    Shape Hat()
    {
        var figure = Outline.Of("M0 10 C2 4 5 6 7 2 C9 -2 15 -2 17 2 C19 6 22 4 24 10 C18 14 6 14 0 10 Z");
        var felt = Shape.Plate(figure, 0.5f, 0.05f).Scale(2.3f, 2.3f, 1).Paint(Palette.Ink.Lighter(0.06f));
        var braid = Shape.Plate(figure, 0.3f, 0.02f).Scale(2.56f, 2.56f, 1).Paint(Trim).Finish(Finish.Metal);
        return (felt + braid).Move(0, 0.55f, 0) + Shape.Plate(Star.Figure(0.3f), 0.62f, 0.05f).Move(0, 0.62f, 0).Paint(Trim).Finish(Finish.Metal);
    }
}
