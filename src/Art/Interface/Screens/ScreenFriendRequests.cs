using SkiaSharp;

namespace Art;

/// <summary>Those who would like to be friends: a yes and a no for each.</summary>
public sealed class ScreenFriendRequests : IPicture
{
    static readonly Mate[] _asking = [new("Saltbeard", "NO", 5, 1014, () => new Thunderhead()), new("Marguerite", "FR", 4, 731, () => new Pike()), new("Hobbs", "US", 4, 452, () => new Pike())];

    public Scene Compose() => Backdrops.Over(new ScreenFriends(), Draw);

    static void Draw(SKCanvas canvas)
    {
        ScreenHead.Dim(canvas, 0.5f, 0.7f);
        var paper = canvas.Dialog(Areas.At(384, 216, 1152, 672), "Friend requests");
        var rows = paper.Inset(0, 12).Rows(_asking.Length, 24);
        for (int i = 0; i < rows.Length; i++)
        {
            var row = rows[i];
            MateLine.Draw(canvas, row, _asking[i], name: 300);
            Icons.Draw(canvas, "score-cup", Areas.At(row.Left + 456, row.MidY - 30, 60, 60));
            canvas.Write($"{_asking[i].Score:N0}", Areas.At(row.Left + 528, row.Top, 132, row.Height), Lettering.Number.At(40));
            canvas.Button(new(row.Right - 366, row.MidY - 42, row.Right - 246, row.MidY + 42), ButtonLook.Plain, icon: "close");
            canvas.Button(new(row.Right - 222, row.MidY - 48, row.Right - 24, row.MidY + 48), ButtonLook.Confirm, "Yes", size: 42);
        }
    }
}
