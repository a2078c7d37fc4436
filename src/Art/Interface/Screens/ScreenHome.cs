using System.Numerics;
using SkiaSharp;

namespace Art;

/// <summary>Where one comes home. The harbour is the picture; one button leads out to sea, four lead into the houses, and the rest keeps to the edges.</summary>
public sealed class ScreenHome : IPicture
{
    static readonly Vector3 _supplies = new(47, 0, -34);

    public static View View { get; } = new(new(0, 25, -196), new(0, 15, 0), Angle: 34);

    public Scene Compose() => new()
    {
        View = View,
        Weather = HarbourLight.Day,
        ShadowReach = 150,
        Actors =
        [
            Cast.At(new Harbour(), 0, 0, 0, 0), Cast.Ship(new Falcon(), -2, -62, 146, speed: 0), Cast.Ship(new Otter(), -58, -14, 150, speed: 0),
            Cast.Ship(new SupplyShip(), _supplies.X, _supplies.Z, 236, speed: 0),
            Cast.At(new Gull(), -27, 44, -70, 70), Cast.At(new Gull(), -46, 36, -60, 130), Cast.At(new Gull(), 21, 47, -50, 200),
        ],
        Overlay = Draw,
    };

    static void Draw(SKCanvas canvas)
    {
        canvas.Fade(Contour.Box(new(0, 780, 1920, 1080)), Palette.DeepInk, Palette.DeepInk, 0, 0.6f);
        canvas.Player(Mate.Own, "2");
        ScreenHead.Purses(canvas, 1680);
        canvas.Company(news: false, shop: true, goods: true);
        DrawOffers(canvas);
        DrawCargo(canvas, View.OnScreen(_supplies + new Vector3(-3, 15, 0)));

        var left = Areas.At(36, 150, 120, 600).Rows(5, 0);
        canvas.Entry(left[0], "tasks", "Tasks", waits: true);
        canvas.Entry(left[1], "battle-pass", "Pass");
        canvas.Entry(left[2], "events", "Events");
        canvas.Entry(left[3], "trophy", "League");
        canvas.Entry(left[4], "sunk", "Clan Boss", time: "05:12:40");
        var right = Areas.At(1764, 318, 120, 360).Rows(3, 0);
        canvas.Entry(right[0], "range", "Adventure");
        canvas.Entry(right[1], "chat", "Chat", waits: true);
        canvas.Entry(right[2], "advert", "Film");

        var houses = Areas.At(36, 888, 600, 156).Columns(4);
        canvas.House(houses[0], "Garage", place => Icons.Draw(canvas, "garage", place));
        canvas.House(houses[1], "Captains", place => Icons.Draw(canvas, "captains", place));
        canvas.House(houses[2], "Crew", place => Icons.Draw(canvas, "crew", place));
        canvas.House(houses[3], "Clan", place => ClanEmblems.Draw(canvas, 12, place));
        Icons.Draw(canvas, "upgrade", Areas.Around(new(houses[0].Right - 14, houses[0].Top + 12), 24));
        canvas.NewTag(new(houses[1].Right - 34, houses[1].Top + 4));
        canvas.Badge(new(houses[3].Right - 10, houses[3].Top + 8));

        var chests = Areas.At(684, 852, 636, 192).Columns(4, 20);
        canvas.Chest(chests[0], new(ChestState.Ready, 3, Best: true));
        canvas.Chest(chests[1], new(ChestState.Opening, 2, Time: "02:14:00", Gems: "14"));
        canvas.Chest(chests[2], new(ChestState.Locked, 1, Film: true));
        canvas.Chest(chests[3], new(ChestState.Empty));

        var battle = Areas.At(1368, 852, 516, 192);
        canvas.Battle(battle);
        canvas.NewTag(new(battle.Left + 60, battle.Top + 2), 42);
        canvas.Badge(new(battle.Right - 12, battle.Top + 10));
    }

    /// <summary>Below the purses, as it is about them.</summary>
    static void DrawOffers(SKCanvas canvas)
    {
        canvas.Offer(Areas.At(1596, 144, 288, 126), 2, "Ship pack", "14:32:09", place => new Cutout(new Ember(), 222).Draw(canvas, place));
        canvas.Entry(Areas.At(1464, 150, 120, 120), "calendar", "VIP");
        canvas.FilmsForGems(Areas.At(1344, 150, 120, 120), "3", "5");
    }

    /// <summary>The supply ship has more on board than she can carry.</summary>
    /// <param name="cargo">What the bubble points to.</param>
    static void DrawCargo(SKCanvas canvas, SKPoint cargo)
    {
        var middle = new SKPoint(cargo.X - 66, cargo.Y - 84);
        var whole = Contour.Disc(middle, 44).Op(Contour.Polygon(new(middle.X + 4, middle.Y + 40), cargo, new(middle.X + 40, middle.Y + 12)), SKPathOp.Union);
        canvas.Shadow(whole, 4, 6, 0.35f);
        canvas.Fill(whole, Palette.DeepInk, grown: 8);
        canvas.Fade(whole, Palette.Foam, Palette.Parchment);
        Icons.Draw(canvas, "gold-pile-2", Areas.Around(middle, 33));
    }
}
