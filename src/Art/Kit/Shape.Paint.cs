namespace Art;

partial class Shape
{
    /// <summary>One colour; worn edges come out lighter by themselves.</summary>
    public Shape Paint(Color colour) => Paint(_ => colour);

    /// <summary>From the lowest to the highest point.</summary>
    public Shape Paint(Color low, Color high)
    {
        var (bottom, top) = Bounds();
        return PaintBetween(bottom.Y, low, top.Y, high);
    }

    public Shape PaintBetween(float bottom, Color low, float top, Color high) =>
        Paint(v => low.Mix(high, Math.Clamp((v.Position.Y - bottom) / (top - bottom), 0, 1)));

    /// <summary>Any rule: by place, by normal (for example snow on what faces up), by the colour so far.</summary>
    public Shape Paint(Func<Vertex, Color> brush) => Change((ref Vertex v) => v.Color = brush(v).Lighter(v.Edge * 0.4f));

    public Shape Finish(Finish finish) => Change((ref Vertex v) => v.Finish = finish);

    public Shape Finish(Func<Vertex, Finish> finish) => Change((ref Vertex v) => v.Finish = finish(v));

    /// <summary>Darker towards the ground or the water line, where light and brush come less.</summary>
    public Shape Shade(float bottom, float top, float share = 0.35f) => Change((ref Vertex v) =>
        v.Color = v.Color.Darker(share * Math.Clamp((top - v.Position.Y) / (top - bottom), 0, 1)));
}
