using SkiaSharp;

namespace Art;

/// <summary>What opens below the two talk buttons in a fight: eight things to say, eleven faces to show.</summary>
static class QuickChat
{
    static readonly (string Icon, string Text)[] _phrases =
    [
        ("attack", "Attack"), ("defend", "Hold this place"), ("follow", "Follow me"), ("help", "Help me"),
        ("retreat", "Fall back"), ("thanks", "Thank you"), ("well-done", "Well done"), ("danger", "Watch out"),
    ];

    public static void Phrases(SKCanvas canvas, SKRect area)
    {
        canvas.Plate(area);
        var cells = area.Inset(24).Cells(2, 4);
        for (int i = 0; i < _phrases.Length; i++)
        {
            canvas.Row(cells[i]);
            Icons.Draw(canvas, $"message-{_phrases[i].Icon}", cells[i].FromLeft(72).Inset(8));
            canvas.Write(_phrases[i].Text, new(cells[i].Left + 78, cells[i].Top, cells[i].Right - 12, cells[i].Bottom), Lettering.Body.In(Palette.Parchment));
        }
    }

    /// <summary>The last button turns faces off, those of the others too.</summary>
    public static void Faces(SKCanvas canvas, SKRect area)
    {
        canvas.Plate(area);
        var cells = area.Inset(24).Cells(3, 4);
        for (int i = 0; i < cells.Length; i++)
        {
            canvas.Row(cells[i]);
            Icons.Draw(canvas, i < 11 ? $"face-{i + 1}" : "eye", cells[i].Inset(8));
        }
    }
}
