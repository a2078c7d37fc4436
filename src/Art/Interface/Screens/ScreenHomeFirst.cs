using SkiaSharp;

namespace Art;

/// <summary>The same bay on the first day: one small ship, one chest, a teacher's offer, and doors that open later.</summary>
public sealed class ScreenHomeFirst : IPicture
{
    public Scene Compose() => new()
    {
        View = ScreenHome.View,
        Weather = HarbourLight.Day,
        ShadowReach = 150,
        Actors =
        [
            Cast.At(new Harbour(), 0, 0, 0, 0), Cast.Ship(new Pike(), 4, -64, 142, speed: 0), Cast.Ship(new SupplyShip { Load = 0 }, 47, -34, 236, speed: 0),
            Cast.At(new Gull(), -27, 44, -70, 70), Cast.At(new Gull(), -46, 36, -60, 130), Cast.At(new Gull(), 21, 47, -50, 200),
        ],
        Overlay = Draw,
    };

    static void Draw(SKCanvas canvas)
    {
        canvas.Fade(Contour.Box(new(0, 780, 1920, 1080)), Palette.DeepInk, Palette.DeepInk, 0, 0.6f);
        canvas.Player(Mate.Own with { League = 1, Score = 24 }, "");
        ScreenHead.Purses(canvas, 1680, "160", "50");
        canvas.Company(news: false, shop: false, goods: false);
        canvas.Training(Areas.At(1596, 144, 288, 312), 1);

        var left = Areas.At(36, 150, 120, 480).Rows(4, 0);
        canvas.Entry(left[0], "tasks", "Tasks", locked: true);
        canvas.Entry(left[1], "battle-pass", "Pass", locked: true);
        canvas.Entry(left[2], "events", "Events", waits: true);
        canvas.Entry(left[3], "trophy", "League");
        canvas.Entry(Areas.At(1764, 486, 120, 120), "chat", "Chat");

        var houses = Areas.At(36, 888, 600, 156).Columns(4);
        canvas.House(houses[0], "Garage", place => Icons.Draw(canvas, "garage", place));
        canvas.House(houses[1], "Captains", place => Icons.Draw(canvas, "captains", place));
        canvas.House(houses[2], "Crew", place => Icons.Draw(canvas, "crew", place), locked: true);
        canvas.House(houses[3], "Clan", place => ClanEmblems.Draw(canvas, 0, place), locked: true);

        var chests = Areas.At(684, 852, 636, 192).Columns(4, 20);
        canvas.Chest(chests[0], new(ChestState.Locked, 1));
        for (int i = 1; i < 4; i++) canvas.Chest(chests[i], new(ChestState.Empty));
        canvas.ChestTip(chests[0], "Press to unlock");

        canvas.Battle(Areas.At(1368, 852, 516, 192));
    }
}
