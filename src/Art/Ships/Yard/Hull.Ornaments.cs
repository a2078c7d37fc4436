namespace Art;

partial class Hull
{
    /// <summary>The timber that closes the bow, from the rail down to the keel.</summary>
    public Shape StemPost(float thickness, Color colour) =>
        Shape.Beam(Enumerable.Range(0, 9).Select(i => Side(1, 1.02f - i / 8f) with { X = 0 }).ToArray(), thickness, thickness * 1.5f, 0.2f).Paint(colour);

    /// <summary>Lit windows across the flat stern at a height.</summary>
    public Shape SternWindows(int count, float height, float width, float tall) => Shape.Join(Enumerable.Range(0, count).Select(i =>
    {
        float room = Side(0, Up(0, height)).X * 1.7f / count, lean = Transom[height + 1] - Transom[height];
        return Fittings.Window(width, tall).Turn(x: float.RadiansToDegrees(MathF.Atan(lean)))
            .Move((i - (count - 1) / 2f) * room, height, -Length / 2 - Transom[height] - 0.1f);
    }));

    /// <summary>Posts that cover the corners of the flat stern.</summary>
    public Shape SternPosts(float size) =>
        Shape.Tube(Enumerable.Range(0, 7).Select(i => Side(0, 0.42f + i * 0.1f, 0.05f)).ToArray(), size, 6).WithMirror();
}
