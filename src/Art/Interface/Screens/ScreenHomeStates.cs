using SkiaSharp;

namespace Art;

/// <summary>What the places of the home screen show at other times: a sheet for those who build it.</summary>
public sealed class ScreenHomeStates : IPicture
{
    public Scene Compose() => Backdrops.Home(Draw);

    static void Draw(SKCanvas canvas)
    {
        DrawBattle(canvas, Areas.At(36, 36, 588, 1008));
        DrawOffers(canvas, Areas.At(660, 36, 696, 558));
        DrawMarks(canvas, Areas.At(1392, 36, 492, 558));
        DrawChests(canvas, Areas.At(660, 630, 1224, 414));
    }

    static void DrawBattle(SKCanvas canvas, SKRect area)
    {
        var rows = Group(canvas, area, "Battle").Rows(3, 30);
        SKRect Place(int i) => Areas.At(rows[i].Left, rows[i].Top + 54, rows[i].Width, 192);
        Say(canvas, Place(0), "A new kind of battle; a result is ready");
        canvas.Battle(Place(0));
        canvas.NewTag(new(Place(0).Left + 60, Place(0).Top + 2), 42);
        canvas.Badge(new(Place(0).Right - 12, Place(0).Top + 10));
        Say(canvas, Place(1), "No chest waits, and no crew yet: it calls");
        canvas.Battle(Place(1));
        canvas.Calling(new(Place(1).Right - 24, Place(1).Top + 12));
        Say(canvas, Place(2), "The harbour is closed for repairs");
        canvas.Battle(Place(2), closed: "00:42:10");
    }

    static void DrawOffers(SKCanvas canvas, SKRect area)
    {
        var cells = Group(canvas, area, "Offer").Cells(2, 3, 24);
        SKRect Place(int i) => Areas.At(cells[i].Left, cells[i].Top, cells[i].Width, 126);
        canvas.Offer(Place(0), 2, "Ship pack", "14:32:09", place => new Cutout(new Ember(), 222).Draw(canvas, place));
        canvas.Offer(Place(1), 3, "Captain pack", "1d 06:20:00", place => new Cutout(new Whaler(), 188, 4, 0.58f).Draw(canvas, place));
        canvas.Offer(Place(2), 2, "Chest pack", "09:15:30", place => new Cutout(new TreasureChest { Quality = 2 }, 22, 14).Draw(canvas, place.Inset(9)));
        canvas.Offer(Place(3), 2, "Pieces", "20:04:51", place => new Cutout(new Marlin(), 222).Draw(canvas, place));
        canvas.Offer(Place(4), 4, "Harbour Festival", "", place => Icons.Draw(canvas, "chest-4", place));
        canvas.Offer(Place(5), 1, "VIP", "", place => Icons.Draw(canvas, "calendar", place));
    }

    static void DrawMarks(SKCanvas canvas, SKRect area)
    {
        var cells = Group(canvas, area, "Marks").Cells(3, 3, 12);
        SKRect Place(int i) => Areas.At(cells[i].MidX - 60, cells[i].Top - 9, 120, 120);
        canvas.Entry(Place(0), "tasks", "Tasks", waits: true);
        canvas.Entry(Place(1), "tasks", "Tasks");
        Icons.Draw(canvas, "check", Areas.Around(new(Place(1).MidX + 32, Place(1).Top + 18), 22));
        canvas.Entry(Place(2), "tasks", "Tasks", locked: true);
        canvas.FilmsForGems(Place(3), "3", "5");
        canvas.FilmsForGems(Place(4), "0", "5");
        canvas.Entry(Place(5), "sunk", "Clan Boss", time: "05:12:40");
        string[] marks = ["upgrade", "repair", "battle"];
        for (int i = 0; i < marks.Length; i++)
        {
            var place = Areas.At(cells[i + 6].MidX - 60, cells[i + 6].Bottom - 126, 120, 126);
            string mark = marks[i];
            canvas.House(place, i < 2 ? "Garage" : "Clan", at => { if (mark == "battle") ClanEmblems.Draw(canvas, 12, at); else Icons.Draw(canvas, "garage", at); });
            Icons.Draw(canvas, mark, Areas.Around(new(place.Right - 14, place.Top + 12), 24));
        }
    }

    static void DrawChests(SKCanvas canvas, SKRect area)
    {
        ChestSlot[] slots =
        [
            new(ChestState.Ready, 3, Best: true), new(ChestState.Opening, 2, Time: "02:14:00", Gems: "14"), new(ChestState.Opening, 2, Time: "02:14:00", Film: true),
            new(ChestState.Locked, 1, Film: true), new(ChestState.Queueable, 1), new(ChestState.Queued, 2, Best: true), new(ChestState.Empty),
        ];
        var places = Group(canvas, area, "Chest places").Columns(slots.Length, 24);
        for (int i = 0; i < slots.Length; i++) canvas.Chest(Areas.At(places[i].Left, places[i].Top + 66, places[i].Width, 192), slots[i]);
    }

    /// <summary>Answers the place below its name.</summary>
    static SKRect Group(SKCanvas canvas, SKRect area, string name)
    {
        canvas.Plate(area);
        canvas.Write(name, Areas.At(area.Left + 36, area.Top + 24, area.Width - 72, 42), Lettering.Title);
        return new(area.Left + 36, area.Top + 90, area.Right - 36, area.Bottom - 24);
    }

    static void Say(SKCanvas canvas, SKRect place, string text) =>
        canvas.Write(text, Areas.At(place.Left, place.Top - 57, place.Width, 36), Lettering.Small.At(24));
}
