namespace Art;

static class GlowingShape
{
    /// <summary>Paints where the rule is above zero, with a clean edge, in a colour that shines.</summary>
    public static Shape Glowing(this Shape shape, Func<Vertex, float> rule, Color colour, float glow, float slide = 0.45f)
    {
        var (hot, rest) = shape.Divide(rule, slide);
        return rest + hot.Paint(colour).Finish(new Finish(Glow: glow));
    }
}
