using SkiaSharp;

namespace Art;

/// <summary>A short question or message.</summary>
public static class Prompts
{
    /// <param name="answers">One or two; the one that leads on stands right.</param>
    public static void Prompt(this SKCanvas canvas, SKRect area, string icon, string text, params (ButtonLook Look, string Text)[] answers)
    {
        canvas.Plate(area, 22);
        var paper = area.Inset(24);
        canvas.Card(new(paper.Left, paper.Top, paper.Right, paper.Bottom - 120), 10);
        Icons.Draw(canvas, icon, Areas.At(paper.Left + 30, paper.Top + 36, 120, 120));
        canvas.WriteLines(text, new(paper.Left + 180, paper.Top + 36, paper.Right - 36, paper.Bottom), Lettering.Body.At(30));
        var buttons = paper.FromBottom(96).Columns(2, 24);
        for (int i = 0; i < answers.Length; i++)
            canvas.Button(answers.Length == 1 ? buttons[0].Move((paper.Width - buttons[0].Width) / 2, 0) : buttons[i], answers[i].Look, answers[i].Text, size: 38);
    }
}
