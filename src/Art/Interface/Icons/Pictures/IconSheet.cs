using SkiaSharp;

namespace Art;

/// <summary>Icons at 96 pixels, and beneath at 32 as the busiest screens show them, on dark and on light ground.</summary>
/// <param name="large">Names that the free row at the bottom shows once more, large.</param>
public abstract class IconSheet(int page, params string[] large) : IPicture
{
    const int Columns = 16, Rows = 6, Large = 96, Small = 32;
    const float Width = 1920f / Columns, Height = 1080f / Rows;

    public Scene Compose() => Scene.Flat(canvas =>
    {
        using var light = new SKPaint { Color = Palette.Parchment.ToSkia() };
        foreach (var (i, name) in Icons.Names.Skip(page * Columns * Rows).Take(Columns * Rows).Index())
        {
            float x = i % Columns * Width + Width / 2, y = i / Columns * Height + 10;
            Icons.Draw(canvas, name, SKRect.Create(x - Large / 2, y, Large, Large));
            canvas.DrawRect(SKRect.Create(x, y + Large + 14, Width / 2, Small + 8), light);
            foreach (int side in (int[])[-1, 1])
                Icons.Draw(canvas, name, SKRect.Create(x + side * Width / 4 - Small / 2, y + Large + 18, Small, Small));
        }
        foreach (var (i, name) in large.Index())
            Icons.Draw(canvas, name, SKRect.Create(14 + i * 190, 1080 - 186, 180, 180));
    });
}
