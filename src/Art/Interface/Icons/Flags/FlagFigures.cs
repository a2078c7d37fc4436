namespace Art;

/// <summary>What several flags bear, around its own middle and about 20 wide: arms are simplified to what can be read on a small flag.</summary>
static class FlagFigures
{
    /// <summary>Both lines from corner to corner, in their place on the cloth.</summary>
    public static Form Diagonals(float width) => Form.Line("M-15 -10 L75 50 M-15 50 L75 -10", width);

    /// <summary>What the diagonals leave at the mast and opposite.</summary>
    public static Form Sides => Form.Of("M0 0 L30 20 L0 40 Z M60 0 L30 20 L60 40 Z");

    /// <summary>A band from each corner at the mast; they meet and run on as one.</summary>
    public static Form Fork(float width) => Form.Line("M-15 -10 L30 20 L80 20 M-15 50 L30 20", width);

    public static Form Sun(int rays, float radius, float core) => Form.Star(rays, radius, core * 0.95f) + Form.Disc(core);

    /// <summary>A disc that its rays don't touch.</summary>
    public static Form LooseSun(int rays, float radius, float core) => Form.Star(rays, radius, core * 1.1f) - Form.Ring(core * 1.22f, core * 0.22f);

    /// <summary>Two bent twigs, open at the top. Small ones need thick leaves.</summary>
    public static Form Wreath(float radius, float thick = 1) => Enumerable.Range(0, 5)
        .Select(i => (Leaf.Turn(38) + Leaf.Turn(-38)).Scale(thick).Move(radius, 0).Turn(66 - i * 24))
        .Aggregate(Form.Arc(radius, -40, 125, 0.8f * thick), (twig, leaves) => twig + leaves).WithMirror();

    public static Form Plus(float length, float width) => Form.Box(length, width, 0) + Form.Box(width, length, 0);

    /// <summary>10 wide.</summary>
    public static Form Shield => Form.Half("M0 -6 L5 -6 L5 0.5 Q4.6 4.6 0 6.6 Z");

    /// <summary>The second and third field of a shield.</summary>
    public static Form Quarters => Shield & (Form.Box(5, 6, 0).Move(2.5f, -3) + Form.Box(5, 8, 0).Move(-2.5f, 4));

    /// <summary>10 wide.</summary>
    public static Form Diadem => Form.Of("M-4.4 3 L-5.6 -2 L-2.8 0.2 L0 -3.4 L2.8 0.2 L5.6 -2 L4.4 3 Z")
        + Form.Disc(0.9f).Move(0, -3.6f) + Form.Disc(0.8f).Move(5.6f, -2.2f).WithMirror();

    public static Form Eagle => Wings + Form.Of("M-2.6 -5 L-2 -9.5 L-5.4 -9.6 L-2.6 -12 Q1 -13.4 2.4 -10 L2.6 -5 Z");

    public static Form DoubleEagle => Wings + Form.Half("M0 -8.6 L1.6 -9.4 L2.4 -12.4 Q4 -14.4 6.2 -13 L9 -11.4 L6 -11 Q5 -9.4 5.2 -5 L0 -5 Z");

    /// <summary>Seen from below, the wings spread.</summary>
    public static Form Soaring => Form.Half("M0 -3 Q1.4 -3 1.6 -1 Q6 -5 13 -4.4 L10.4 -2.6 L11 -1 L8 -0.6 L8 1 L5 1.2 L2 3 L3 6 L0 5 Z");

    /// <summary>Sits and looks to the mast.</summary>
    public static Form Perched => Form.Of("M-7.4 -5 L-4.4 -7.6 Q-1.6 -9 0.4 -6.4 Q6 -3 6.4 2 L8.4 9 L4.4 6.4 L1.6 5.4 L1.6 8.4 L-0.6 8.4 L-0.8 4.6 Q-4.6 1.6 -4.2 -4 Z");

    public static Form Spear => Form.Box(0.8f, 24, 0) + Form.Star(2, 3.4f, 1.2f).Move(0, -11);

    /// <summary>Copies in a line, each so far from the one before.</summary>
    public static Form Times(this Form figure, int count, float x, float y) => Enumerable.Range(1, count - 1).Aggregate(figure, (all, i) => all + figure.Move(i * x, i * y));

    /// <summary>A line of writing as wide as asked. Holy words are set as they are spelt, never scribbled.</summary>
    public static Form Script(string words, float width)
    {
        var figure = TextLine.Of(words, Typeface.Text).Figure;
        var bounds = figure.TightBounds;
        return new Form(figure).Move(-bounds.MidX, -bounds.MidY).Scale(width / bounds.Width);
    }

    static Form Leaf => Form.Of("M0 0.4 Q1.9 -1.6 0 -4.2 Q-1.9 -1.6 0 0.4 Z");

    static Form Wings => Form.Half("M0 -6 L5 -5.4 L9 -9.4 L14.4 -11 L12 -8.4 L15 -7.2 L12 -5.6 L14.6 -3.6 L11.4 -2.8 L13.4 -0.2 L10.2 -0.4 L11.2 2.6 L8.2 1.6 L8.4 4.4 L5.6 3 "
        + "L4.8 4.6 L8 6.2 L10.6 5.4 L9.6 7.2 L11 8.8 L8.6 8.4 L7.4 10.4 L6.4 8 L3.4 7 L4.8 11 L2.8 10.4 L2.2 13.4 L0 12 Z");
}
