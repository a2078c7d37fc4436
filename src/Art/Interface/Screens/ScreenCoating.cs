using SkiaSharp;

namespace Art;

/// <summary>A ship lies on her side and gets a new bottom; what she can be coated with stands on the workbench in front.</summary>
public sealed partial class ScreenCoating : IPicture
{
    public Scene Compose() => DockScene.With(new(Coats.Coppered(new Otter(), -4.4f, 8.6f)) { Heel = -27 }, DockScene.Seen(aside: 14, height: 9.8f, distance: 112), Draw);

    static void Draw(SKCanvas canvas)
    {
        DockScene.Head(canvas, "Otter", 2);
        canvas.Glow(new(1650, 972), 290, Palette.Action, 0.5f);
        DrawBench(canvas, Areas.At(0, 870, 1380, 210));
        DrawRecipe(canvas, Areas.At(1416, 156, 468, 708));
        canvas.Button(Areas.At(1416, 900, 468, 144), ButtonLook.Action, "100", "gems", size: 64);
    }
}
