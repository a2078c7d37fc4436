namespace Desktop;

/// <summary>Tells the shader what a body wears.</summary>
sealed class Wardrobe
{
    static readonly Material _own = new();

    readonly Vector4[] _skins = new Vector4[9], _coat = new Vector4[3];
    Material _last = _own;
    bool _isDressed;

    /// <summary>Once before the first body.</summary>
    public void Open(GpuProgram program)
    {
        (_isDressed, _last) = (false, _own);
        program.Set("dressed", 0f);
        program.Set("opacity", 1f);
        program.Set("rim", 0f);
    }

    public void Dress(GpuProgram program, Body body)
    {
        var whole = body.Covering ?? body.Coating ?? _own;
        bool isDressed = body.Covering != null || body.Coating != null;
        foreach (var skin in body.Skins) isDressed |= skin is { Cover: > 0 };
        for (int zone = 0; zone < 3; zone++) Write(body.Covering == null ? body.Skins[zone] ?? _own : _own, _skins.AsSpan(zone * 3));
        Write(whole, _coat);
        Show(program, whole, isDressed);
    }

    /// <summary>Paints an effect anew.</summary>
    public void Tint(GpuProgram program, Color? color)
    {
        _skins.AsSpan().Clear();
        if (color is { } tint) (_coat[0], _coat[1], _coat[2]) = (Tone(tint.Darker(0.3f), tint.A), Tone(tint, 0), Tone(tint.Lighter(0.6f), 0));
        Show(program, _own, color != null);
    }

    void Show(GpuProgram program, Material whole, bool isDressed)
    {
        if (whole.Opacity != _last.Opacity) program.Set("opacity", whole.Opacity);
        if (whole.Rim != _last.Rim) program.Set("rim", whole.Rim);
        _last = whole;
        if (isDressed != _isDressed) program.Set("dressed", isDressed ? 1 : 0f);
        _isDressed = isDressed;
        if (!isDressed) return;

        program.Set("skins", _skins);
        program.Set("coat", _coat);
        program.Set("coatTop", whole.Top);
    }

    static void Write(Material material, Span<Vector4> to)
    {
        to[0] = Tone(material.Dark, material.Cover);
        to[1] = Tone(material.Middle, material.Gloss);
        to[2] = Tone(material.Light, material.KeepsGold ? 1 : 0);
    }

    static Vector4 Tone(Color color, float last) => new(color.R, color.G, color.B, last);
}
