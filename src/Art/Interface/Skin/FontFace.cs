using HarfBuzzSharp;
using SkiaSharp;

namespace Art;

/// <summary>One face of a font, to draw with and to shape with.</summary>
public sealed class FontFace
{
    static readonly string _folder = Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.CommonApplicationData), "fonts");

    FontFace(string file, int index)
    {
        Drawn = SKTypeface.FromFile(file, index).ToFont(1);
        Drawn.Hinting = SKFontHinting.None;
        using var blob = Blob.FromFile(file);
        var face = new Face(blob, index);
        Shaped = new HarfBuzzSharp.Font(face);
        Shaped.SetScale(Unit, Unit);
        Shaped.SetFunctionsOpenType();
    }

    /// <summary>The shaper counts in whole numbers: so many to the height of the letters.</summary>
    public const int Unit = 4096;

    public SKFont Drawn { get; }
    public HarfBuzzSharp.Font Shaped { get; }

    /// <summary>Looks among the system's fonts; null where the package is not installed.</summary>
    public static FontFace? Find(string file, int index = 0) =>
        Directory.EnumerateFiles(_folder, file, SearchOption.AllDirectories).FirstOrDefault() is { } path ? new(path, index) : null;

    public bool Has(int letter) => Drawn.ContainsGlyph(letter);
}
