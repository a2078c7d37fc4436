using SkiaSharp;

namespace Art;

/// <summary>A window over the home bay: few things, each large enough to hit.</summary>
public sealed class ScreenSettings : IPicture
{
    public Scene Compose()
    {
        var home = new ScreenHome().Compose();
        return new() { View = home.View, Weather = home.Weather, Actors = home.Actors, Overlay = Draw };
    }

    static void Draw(SKCanvas canvas)
    {
        ScreenHead.Dim(canvas, 0.6f, 0.7f);
        var inside = canvas.Dialog(Areas.At(390, 144, 1140, 852), "Settings");
        var (left, right) = (inside.FromLeft(480), inside.FromRight(480));

        DrawHead(canvas, left, "sound", "Sound");
        DrawSlider(canvas, left, 1, "Music", 0.6f);
        DrawSlider(canvas, left, 2, "Effects", 0.85f);
        DrawSlider(canvas, left, 3, "Voices", 0.4f);
        DrawHead(canvas, right, "quality", "Picture");
        DrawSwitch(canvas, right, 1, "High quality", true);
        DrawSwitch(canvas, right, 2, "Full screen", true);
        DrawSwitch(canvas, right, 3, "Show damage", false);

        canvas.Fill(Contour.Round(Areas.At(inside.Left, inside.Top + 384, inside.Width, 3), 1), Palette.ParchmentShade.Mix(Palette.Wood, 0.3f));
        Icons.Draw(canvas, "language", Areas.At(inside.Left, inside.Top + 426, 60, 60));
        canvas.Write("Language", Areas.At(inside.Left + 78, inside.Top + 426, 300, 60), Lettering.Body.At(30));
        string[] languages = ["English", "Русский", "العربية", "ไทย", "日本語", "한국어"];
        var tongues = new SKRect(right.Left - 120, inside.Top + 414, right.Right, inside.Top + 552).Cells(3, 2, 14);
        for (int i = 0; i < tongues.Length; i++)
            canvas.Button(tongues[i], i == 0 ? ButtonLook.Confirm : ButtonLook.Plain, languages[i], size: 28);
        canvas.Button(Areas.At(inside.Left, inside.Bottom - 90, 300, 84), ButtonLook.Plain, "Account", size: 32);
        canvas.Button(Areas.At(inside.Right - 336, inside.Bottom - 96, 336, 96), ButtonLook.Action, "Done", size: 44);
    }

    static void DrawHead(SKCanvas canvas, SKRect column, string icon, string text)
    {
        Icons.Draw(canvas, icon, Areas.At(column.Left, column.Top, 60, 60));
        canvas.Write(text, Areas.At(column.Left + 78, column.Top, 400, 60), Lettering.Title.At(38));
    }

    static SKRect Line(SKRect column, int row) => Areas.At(column.Left, column.Top + row * 96 - 6, column.Width, 72);

    static void DrawSlider(SKCanvas canvas, SKRect column, int row, string text, float value)
    {
        var line = Line(column, row);
        canvas.Write(text, line.FromLeft(150), Lettering.Body);
        canvas.Slider(line.FromRight(330).Inset(0, 12), value);
    }

    static void DrawSwitch(SKCanvas canvas, SKRect column, int row, string text, bool on)
    {
        var line = Line(column, row);
        canvas.Write(text, line.FromLeft(340), Lettering.Body);
        canvas.Switch(line.FromRight(108).Inset(0, 11), on);
    }
}
