namespace Art;

/// <summary>The small gift of the day: a barrel with a painted belly and a cork lid.</summary>
public sealed class FreeBarrel : Chest
{
    public override Model Make()
    {
        float Bulge(float y) => 0.92f + 0.3f * MathF.Sin(y / 2.4f * MathF.PI);
        Shape Belt(float low, float high, float out_) => Shape.Lathe(16, new(Bulge(low), low), new(Bulge(low) + out_, low + 0.04f),
            new(Bulge((low + high) / 2) + out_, (low + high) / 2), new(Bulge(high) + out_, high - 0.04f), new(Bulge(high), high));
        var staves = Shape.Lathe(16, new(0, 0), new(Bulge(0), 0), new(Bulge(0.8f), 0.8f), new(Bulge(1.6f), 1.6f),
            new(Bulge(2.4f), 2.4f), new(0.8f, 2.4f), new(0.8f, 2.1f)).Paint(Palette.Wood, Palette.WoodLight.Lighter(0.1f));
        var belly = Belt(0.78f, 1.62f, 0.05f).Paint(Body);
        var hoops = Belt(0.2f, 0.5f, 0.09f) + Belt(1.9f, 2.2f, 0.09f);
        var model = new Model("free-barrel", Shape.Join([staves, belly, hoops.Paint(Trim)
            .Finish(Finish.Metal), Lock(0.36f + 0.05f * Quality).Move(0, 1.2f, -1.3f), .. Ears()]));
        var lid = Shape.Lathe(16, new(0, 0), new(0.98f, 0), new(1.02f, 0.24f), new(0.85f, 0.34f), new(0, 0.38f))
            .Paint(Palette.WoodLight) + Shape.Ball(0.26f, 8).Move(0, 0.44f, 0).Paint(Trim).Finish(Finish.Metal);
        return Opened(model, lid.Move(0, 0, -0.95f), new(0, 2.38f, 0.95f), 1.7f, 1.7f);
    }

    /// <summary>From the third quality on it has rope handles, so even its shadow is richer.</summary>
    IEnumerable<Shape> Ears() => Quality < 3 ? [] :
        [Shape.Tube(Curve.Smooth(8, new(1.1f, 2, 0), new(1.85f, 1.8f, 0), new(1.8f, 1, 0), new(1.2f, 0.8f, 0)), 0.14f, 6).Paint(Palette.Rope).WithMirror()];
}
