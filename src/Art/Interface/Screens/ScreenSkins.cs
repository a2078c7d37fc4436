using SkiaSharp;

namespace Art;

/// <summary>A ship's wardrobe: what she may wear hangs on a washing line before her, and she tries on what is chosen.</summary>
public sealed partial class ScreenSkins : IPicture
{
    public Scene Compose()
    {
        var ship = Coats.Tabby(new Lynx());
        ship.Add(new Model("ram", new BowRam { Skin = 74 }.Make().Whole().Scale(1.7f)) { At = new(0, 0.6f, 25.5f) });
        return DockScene.With(new(ship), DockScene.Seen(aside: 16, height: 14, distance: 126), Draw);
    }

    static void Draw(SKCanvas canvas)
    {
        DockScene.Head(canvas, "Lynx", 1);
        DrawSlots(canvas, Areas.At(36, 168, 108, 480));
        DrawLine(canvas, Areas.At(36, 714, 1344, 330));
        canvas.Glow(new(1650, 972), 290, Palette.Action, 0.5f);
        DrawSkin(canvas, Areas.At(1416, 144, 468, 732));
        canvas.Button(Areas.At(1416, 900, 468, 144), ButtonLook.Action, "40", "skin-token", size: 64);
    }
}
