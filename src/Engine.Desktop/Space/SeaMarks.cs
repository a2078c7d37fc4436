namespace Desktop;

/// <summary>
/// What a model marks on the sea around it: foam where it cuts the water (red), the shallows of an island (green), the soft shade
/// under a ship (blue). It is painted once, seen from above, and then printed wherever such a model lies.
/// </summary>
sealed class SeaMarks : IDisposable
{
    const float Shallows = 46;

    /// <summary>So long and broad is what the bottom rises to; a torpedo with its foam is only long.</summary>
    const float Land = 25;

    /// <summary>Metres to a pixel, as far as that is possible.</summary>
    const float Pixel = 0.5f;
    const int Largest = 512;

    readonly Vector4[] _line;
    readonly float _foam, _shallow, _shade;
    readonly Vector2 _middle;
    readonly float _width;
    Target? _print;

    public SeaMarks(Skeleton skeleton)
    {
        _line = skeleton.Waterline;
        if (_line.Length == 0) return;
        (Half, Bow, Stern) = (_line.Max(l => l.X), _line.Max(l => l.Y), _line.Min(l => l.Y));
        float length = Bow - Stern;
        _foam = Math.Clamp(length * 0.1f, 0.5f, 5);
        if (skeleton.Afloat >= 0) _shade = length * 0.22f;
        else if (Math.Min(length, 2 * Half) > Land) _shallow = Shallows;
        Vector2 low = new(_line.Min(l => Math.Min(l.X, l.Z)), _line.Min(l => Math.Min(l.Y, l.W))), high = new(_line.Max(l => Math.Max(l.X, l.Z)), _line.Max(l => Math.Max(l.Y, l.W)));
        _middle = (low + high) / 2;
        _width = Math.Max(high.X - low.X, high.Y - low.Y) + 2.1f * Math.Max(_foam, Math.Max(_shallow, _shade));      // an empty rim
    }

    public bool IsEmpty => _line.Length == 0;

    /// <summary>Half the breadth at the water, and where stem and stern cut it.</summary>
    public float Half { get; }
    public float Bow { get; }
    public float Stern { get; }

    /// <summary>No mark is farther from the model's origin.</summary>
    public float Reach => _middle.Length() + _width * 0.71f;

    public uint Print => _print!.Color;

    /// <summary>From the print, -1 to 1, to the model's own space.</summary>
    public Matrix4x4 Place => Matrix4x4.CreateScale(_width / 2) * Matrix4x4.CreateTranslation(_middle.X, 0, _middle.Y);

    /// <summary>Before the first use. All marks are mixed as <see cref="SeaChart"/> mixes them.</summary>
    /// <param name="stamp">The program that draws stamps.</param>
    public void Prepare(GpuProgram stamp)
    {
        if (_print != null) return;
        int side = Math.Clamp((int)BitOperations.RoundUpToPowerOf2((uint)(_width / Pixel)), 32, Largest);
        _print = new(side, side);
        _print.Begin();
        Gl.ClearColor(0, 0, 0, 0);
        Gl.ClearScreenBuffers();
        stamp.Use();
        stamp.Set("model", Matrix4x4.Identity);
        stamp.Set("chartArea", new Vector3(_middle, 1 / _width));
        Press(stamp, _foam, Vector3.UnitX);
        Press(stamp, _shallow, Vector3.UnitY);
        Press(stamp, _shade, Vector3.UnitZ);
    }

    public void Dispose() => _print?.Dispose();

    void Press(GpuProgram program, float reach, Vector3 ink)
    {
        if (reach == 0) return;
        program.Set("ink", ink);
        using var stamp = Stamp.Along(_line, reach);
        stamp.Draw();
    }
}
