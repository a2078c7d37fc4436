using SkiaSharp;

namespace Art;

/// <summary>What somebody says, in the world or in the clan.</summary>
/// <param name="To">Whom it answers.</param>
sealed record ChatLine(string Name, string Time, string Text, string To = "")
{
    public Mate Mate { get; } = Mate.Named(Name);

    /// <summary>What one says oneself stands on the other side and in the own colour.</summary>
    public void Draw(SKCanvas canvas, SKRect row)
    {
        bool own = Mate == Mate.Own;
        var to = To.Length > 0 ? $"@{To}  " : "";
        var text = Lettering.Body.At(29);
        float toWidth = TextLine.Of(to + ".", text.Face).Width * text.Size - TextLine.Of(".", text.Face).Width * text.Size;
        float width = toWidth + TextLine.Of(Text, text.Face).Width * text.Size + 60;
        var badge = Areas.At(own ? row.Right - 84 : row.Left, row.Top + 27, 84, 84);
        var bubble = Areas.At(own ? row.Right - 108 - width : row.Left + 108, row.Top + 42, width, 69);

        Icons.Draw(canvas, $"league-{Mate.League}", badge);
        DrawName(canvas, own ? bubble.Right : bubble.Left, row.Top + 2, own);

        float edge = own ? bubble.Right - 4 : bubble.Left + 4, tip = own ? bubble.Right + 20 : bubble.Left - 20;
        var whole = Contour.Round(bubble, 24).Op(Contour.Polygon(new(edge, bubble.MidY - 14), new(tip, bubble.MidY + 6), new(edge, bubble.MidY + 16)), SKPathOp.Union);
        canvas.Shadow(whole, 5, 8, 0.6f);
        canvas.Fill(whole, Palette.DeepInk, grown: 8);
        canvas.Fade(whole, own ? Palette.Own.Lighter(0.55f) : Palette.Foam, own ? Palette.Own.Lighter(0.2f) : Palette.Parchment);
        if (to.Length > 0) canvas.Write(to, Areas.At(bubble.Left + 30, bubble.Top, toWidth, bubble.Height), text.In(Palette.OwnSail.Darker(0.1f)));
        canvas.Write(Text, new(bubble.Left + 30 + toWidth, bubble.Top, bubble.Right - 28, bubble.Bottom), text);
    }

    void DrawName(SKCanvas canvas, float x, float y, bool own)
    {
        var title = Lettering.Title.At(27);
        float name = TextLine.Of(Name, title.Face).Width * title.Size, whole = 48 + name + 90;
        float left = own ? x - whole : x;
        canvas.Flag(Areas.At(left + 4, y + 6, 36, 24), Mate.Country);
        canvas.Write(Name, Areas.At(left + 51, y, name + 4, 36), title.In(own ? Palette.Own : Palette.Parchment));
        canvas.Write(Time, Areas.At(left + 51 + name + 15, y + 1, 72, 36), Lettering.Small);
    }

    /// <summary>What happened in the clan stands between the lines.</summary>
    public static void News(SKCanvas canvas, SKRect row, string text, string time)
    {
        float width = TextLine.Of(text, Typeface.Text).Width * 26 + 168;
        var whole = Areas.At(row.MidX - width / 2, row.MidY - 27, width, 54);
        canvas.Well(whole, 27, 0.8f);
        canvas.Write(text, new(whole.Left + 30, whole.Top, whole.Right - 105, whole.Bottom), Lettering.Body.In(Palette.Gold.Lighter(0.2f)));
        canvas.Write(time, new(whole.Right - 96, whole.Top, whole.Right - 30, whole.Bottom), Lettering.Small, 1);
    }
}
