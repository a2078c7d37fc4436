using SkiaSharp;

namespace Art;

enum ChestState { Empty, Locked, Opening, Ready, Queued, Queueable }

/// <summary>A place for a chest that was won.</summary>
/// <param name="Quality">1 to 4.</param>
/// <param name="Best">Won as the best player.</param>
/// <param name="Film">Its time can be shortened by a film.</param>
sealed record ChestSlot(ChestState State, int Quality = 0, bool Best = false, bool Film = false, string Time = "", string Gems = "");

static class HomeChests
{
    public static void Chest(this SKCanvas canvas, SKRect area, ChestSlot slot)
    {
        if (slot.State == ChestState.Empty)
        {
            canvas.Well(area, 16, 0.4f);
            return;
        }
        bool ready = slot.State == ChestState.Ready, opening = slot.State == ChestState.Opening;
        if (ready) canvas.Glow(area.Middle(), 150, Palette.Gold, 0.9f);
        canvas.QualityCard(area, slot.Quality, ready);
        new Cutout(new TreasureChest { Quality = slot.Quality }, heading: 22, pitch: 14)
            .Draw(canvas, new(area.Left + 14, area.Top + 16, area.Right - 14, area.Bottom - (opening ? 94 : 62)));
        var foot = area.Inset(10, 12).FromBottom(42);
        if (ready) canvas.Button(foot.Inset(-2, -4), ButtonLook.Confirm, "Open", size: 28);
        else if (opening)
        {
            canvas.Write(slot.Time, foot.Move(0, -37), Lettering.Number.At(26), 0.5f);
            canvas.Button(foot.Inset(-2, -2), ButtonLook.Plain, slot.Film ? null : slot.Gems, slot.Film ? "advert" : "gems", size: 25);
        }
        else if (slot.State == ChestState.Queued) canvas.Write("In the queue", foot.Inset(4, 0), Lettering.Title.At(26).In(Palette.Gold), 0.5f);
        else if (slot.State == ChestState.Locked) canvas.Write("Locked", foot, Lettering.Title.At(26), 0.5f);
        else canvas.ChestTip(area, "Can be queued");
        if (slot.Best) Best(canvas, new(area.Left + 24, area.Top + 6));
        if (slot.Film && !ready && !opening) Icons.Draw(canvas, "advert", Areas.Around(new(area.Right - 22, area.Top + 20), 23));
    }

    /// <summary>Says what can be done with it.</summary>
    public static void ChestTip(this SKCanvas canvas, SKRect chest, string text) =>
        canvas.Speech(Areas.At(chest.MidX - 108, chest.Top - 84, 216, 60), new(chest.MidX, chest.Top - 6), text);

    /// <summary>A pennant with the crown of the best player.</summary>
    static void Best(SKCanvas canvas, SKPoint top)
    {
        var cloth = Contour.Polygon(new(top.X - 21, top.Y - 12), new(top.X + 21, top.Y - 12), new(top.X + 21, top.Y + 44), new(top.X, top.Y + 32), new(top.X - 21, top.Y + 44));
        canvas.Shadow(cloth, 3, 4);
        canvas.Fill(cloth, Palette.DeepInk, grown: 7);
        canvas.Fade(cloth, Palette.EnemySail.Lighter(0.12f), Palette.EnemySail.Darker(0.15f));
        Icons.Draw(canvas, "crown", Areas.Around(new(top.X, top.Y + 9), 18));
    }
}
