using SkiaSharp;

namespace Art;

/// <summary>One ship in the work dock. Each of her four parts has a tag, and a line shows where it sits on her.</summary>
public sealed partial class ScreenShipDetail : IPicture
{
    static readonly View _view = DockScene.Seen(aside: 19);

    public Scene Compose() => DockScene.With(new(new Falcon().Make()), _view, Draw);

    static void Draw(SKCanvas canvas)
    {
        DockScene.Head(canvas, "Falcon", 0, 1);
        canvas.Purse(Areas.At(144, 126, 186, 54), "battle", "271", more: false);
        canvas.RoundButton(new(90, 480), 42, ButtonLook.Plain, "arrow-left");
        canvas.RoundButton(new(1326, 480), 42, ButtonLook.Plain, "arrow-right");
        DrawParts(canvas, Areas.At(36, 822, 1344, 222));
        DrawFigures(canvas, Areas.At(1416, 144, 468, 900));
    }
}
