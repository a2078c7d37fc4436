using SkiaSharp;

namespace Art;

public sealed partial class ScreenTasks
{
    /// <param name="Taken">Its points are already counted.</param>
    sealed record DailyTask(string Icon, string Name, string Text, int Have, int Need, int Points, bool Taken = false);

    static readonly DailyTask[] _tasks =
    [
        new("battle", "Victories", "Win battles", 3, 3, 20), new("sunk", "Clear water", "Sink ships", 7, 10, 20),
        new("chest", "Treasure", "Open chests", 2, 3, 15), new("crossbow", "First order", "Sink ships with the crossbow", 1, 2, 15),
        new("crew", "New faces", "Recruit sailors", 0, 1, 10), new("torpedo", "Second order", "Win battles with a torpedo ship", 1, 3, 15),
        new("repair", "Shipwright", "Upgrade ships or their parts", 2, 2, 15, Taken: true), new("anchor", "Cargo", "Unload the supply ship", 1, 1, 10, Taken: true),
    ];

    static void DrawDay(SKCanvas canvas, SKRect area)
    {
        canvas.Plate(area);
        Icons.Draw(canvas, "tasks", Areas.At(area.Left + 30, area.Top + 42, 120, 120));
        canvas.Write("55", Areas.At(area.Left + 36, area.Top + 168, 108, 72), Lettering.Heading.At(66), 0.5f);
        (int Points, string Icon, string Amount, int Quality)[] rewards = [(20, "gold", "140", 1), (40, "gems", "6", 1), (60, "gold", "280", 1), (80, "gems", "8", 2), (100, "chest-2", "1", 3)];
        var track = new SKRect(area.Left + 186, area.Bottom - 72, area.Right - 60, area.Bottom - 42);
        canvas.Bar(track, 0.55f, Palette.Gold);
        foreach (var (points, icon, amount, quality) in rewards)
        {
            float x = track.Left + track.Width * points / 100;
            canvas.Prize(Areas.At(x - 66, area.Top + 30, 132, 156), quality, icon, amount, taken: points <= 55);
            canvas.Pin(new(x, track.MidY), 24, points <= 55 ? Palette.Gold : Palette.Iron.Mix(Palette.OwnSail, 0.3f));
            canvas.Write($"{points}", Areas.Around(new(x, track.MidY), 20), Lettering.Number.At(22), 0.5f);
        }
    }

    static void DrawWeek(SKCanvas canvas, SKRect area)
    {
        canvas.Plate(area);
        canvas.Write("This week", Areas.At(area.Left + 30, area.Top + 24, 340, 48), Lettering.Title.At(38), 0.5f);
        canvas.Write("Points: 230", Areas.At(area.Left + 30, area.Top + 72, 340, 36), Lettering.Small.At(24), 0.5f);
        (int Quality, int Need)[] chests = [(2, 300), (4, 600)];
        for (int i = 0; i < 2; i++)
        {
            var card = Areas.At(area.Left + 48, area.Top + 132 + i * 378, area.Width - 96, 288);
            canvas.QualityCard(card, chests[i].Quality);
            new Cutout(new TreasureChest { Quality = chests[i].Quality }, heading: 22, pitch: 14).Draw(canvas, card.Inset(30, 24));
            canvas.Count(Areas.At(card.Left, card.Bottom + 15, card.Width, 42), 230, chests[i].Need, Palette.Gold);
        }
    }

    static void DrawTask(SKCanvas canvas, SKRect area, DailyTask task)
    {
        bool done = task.Have >= task.Need && !task.Taken;
        canvas.Plate(area, 12);
        Icons.Draw(canvas, task.Icon, Areas.At(area.Left + 24, area.MidY - 42, 84, 84));
        canvas.Write(task.Name, Areas.At(area.Left + 126, area.Top + 18, 360, 44), Lettering.Title.At(32));
        canvas.Write(task.Text, Areas.At(area.Left + 127, area.Top + 58, 360, 30), Lettering.Small);
        canvas.Count(Areas.At(area.Left + 128, area.Bottom - 42, 354, 24), task.Have, task.Need);
        var end = new SKRect(area.Right - 186, area.Top + 24, area.Right - 24, area.Bottom - 24);
        if (done) canvas.Button(end, ButtonLook.Action, $"+{task.Points}", size: 44);
        else if (!task.Taken) canvas.Write($"+{task.Points}", end, Lettering.Number.At(44).In(Palette.Gold), 0.5f);
        if (!task.Taken) return;
        canvas.Fill(Contour.Notched(area.Inset(3), 12), Palette.DeepInk, 0.5f);
        Icons.Draw(canvas, "check", end.Inset(0, 12));
    }
}
