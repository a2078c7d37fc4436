namespace Desktop;

/// <summary>Tells the shader what a body wears.</summary>
sealed class Wardrobe
{
    static readonly Material _own = new();

    readonly Vector4[] _skins = new Vector4[9], _coat = new Vector4[3];

    public void Dress(GpuProgram program, Body body)
    {
        for (int zone = 0; zone < body.Skins.Length; zone++) Write(body.Covering == null ? body.Skins[zone] ?? _own : _own, _skins.AsSpan(zone * 3));
        var whole = body.Covering ?? body.Coating ?? _own;
        Write(whole, _coat);
        Show(program, whole, 1);
    }

    /// <summary>Paints an effect anew, if it has a colour.</summary>
    /// <param name="left">How much there is of it.</param>
    public void Tint(GpuProgram program, Color? paint, float left)
    {
        _skins.AsSpan().Clear();
        _coat.AsSpan().Clear();
        if (paint is { } color) (_coat[0], _coat[1], _coat[2]) = (Tone(color.Darker(0.3f), color.A), Tone(color, 0), Tone(color.Lighter(0.6f), 0));
        Show(program, _own, left);
    }

    void Show(GpuProgram program, Material whole, float left)
    {
        program.Set("skins", _skins);
        program.Set("coat", _coat);
        program.Set("coatTop", whole.Top);
        program.Set("opacity", whole.Opacity * left);
        program.Set("rim", whole.Rim);
    }

    static void Write(Material material, Span<Vector4> to)
    {
        to[0] = Tone(material.Dark, material.Cover);
        to[1] = Tone(material.Middle, material.Gloss);
        to[2] = Tone(material.Light, material.KeepsGold ? 1 : 0);
    }

    static Vector4 Tone(Color color, float last) => new(color.R, color.G, color.B, last);
}
