using SkiaSharp;

namespace Art;

/// <summary>What the pages after a battle have in common: the way on stands in the same place on each, so a hurried hand need not look for it.</summary>
static class ResultFoot
{
    /// <param name="report">Somebody may have played foul.</param>
    public static void Draw(SKCanvas canvas, bool report = false, bool share = true)
    {
        canvas.Glow(new(1704, 990), 250, Palette.Action, 0.4f);
        canvas.Button(Areas.At(1524, 924, 360, 120), ButtonLook.Action, "Onward", size: 58);
        if (share) canvas.Button(Areas.At(36, 960, 216, 84), ButtonLook.Plain, "Share", "share", size: 34);
        if (report) canvas.Button(Areas.At(276, 960, 84, 84), ButtonLook.Plain, icon: "report");
    }
}
