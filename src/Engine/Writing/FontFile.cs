using HarfBuzzSharp;

namespace Engine;

/// <summary>One file of letters. All of them come with the program.</summary>
public sealed class FontFile
{
    /// <summary>The shaper counts in whole numbers: so many to the height of the letters.</summary>
    internal const int Unit = 4096;

    public static readonly FontFile
        Display = new("display.otf"), Text = new("text.otf"), Latin = new("latin.ttf"),
        Arabic = new("arabic.ttf"), Thai = new("thai.ttf"), East = new("east.otf");

    readonly Lazy<HarfBuzzSharp.Font> _font;
    readonly byte[] _has = new byte[char.MaxValue + 1];

    FontFile(string name)
    {
        Path = System.IO.Path.Combine(AppContext.BaseDirectory, "fonts", name);
        _font = new(Open);
    }

    public string Path { get; }

    internal void Shape(HarfBuzzSharp.Buffer letters) => _font.Value.Shape(letters);

    internal bool Has(char letter)
    {
        ref byte has = ref _has[letter];
        if (has == 0) has = _font.Value.TryGetNominalGlyph(letter, out _) ? (byte)1 : (byte)2;
        return has == 1;
    }

    HarfBuzzSharp.Font Open()
    {
        if (!File.Exists(Path)) throw new FileNotFoundException($"The font {Path} is missing.");
        using var blob = Blob.FromFile(Path);
        using var face = new Face(blob, 0);
        var font = new HarfBuzzSharp.Font(face);
        font.SetScale(Unit, Unit);
        font.SetFunctionsOpenType();
        return font;
    }
}
