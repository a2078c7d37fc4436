using SkiaSharp;

namespace Art;

/// <summary>The clan's store: what the quartermaster has stands on his barrels, and each thing tells how many are left.</summary>
public sealed partial class ScreenClanShop : IPicture
{
    const float Bench = 4.6f, Counter = Bench + 4.8f, Step = 7.9f;

    sealed record Good(Shape Thing, string Name, int Cost, int Left, string Today);

    static readonly Good[] _goods =
    [
        new(Gold(), "500 gold", 20, 64, "1 / 3"), new(Tokens(), "15 crew tokens", 25, 41, "0 / 2"), new(Gems(), "10 gems", 50, 12, "0 / 1"),
        new(Box(new TreasureChest { Quality = 2 }), "Ship chest", 60, 23, "0 / 2"), new(Box(new CaptainChest { Quality = 2 }), "Captain chest", 60, 27, "0 / 2"), new(Box(new TreasureChest { Quality = 4 }), "Great ship chest", 180, 3, "0 / 1"),
    ];

    public Scene Compose() => ScreenClan.Hall(Draw, new() { Inside = Store() },
        [.. _goods.Select((good, i) => Standing(good.Thing, (i - 2.5f) * Step, -6)), Standing(Keeper(new Jailer(), 164), -12, 3), Standing(Keeper(new Drummer(), 196), 12, 3)]);

    static Actor Standing(Shape thing, float x, float z) => new(new Model("thing", thing).Shaded()) { At = new(x, ScreenClan.Floor + Counter, z), Floats = false };

    static Shape Keeper(Figurine captain, float heading) => captain.Make().Whole().Scale(4.4f).Turn(y: heading).Move(0, -1.2f, 0);

    static void Draw(SKCanvas canvas)
    {
        canvas.Fade(Contour.Box(new(0, 620, 1920, 1080)), Palette.DeepInk, Palette.DeepInk, 0, 0.7f);
        var banner = Areas.At(822, 126, 276, 306);
        ClanCloth.Draw(canvas, banner, KnownClan.Own.Emblem, 3);
        ClanEmblems.Draw(canvas, KnownClan.Own.Emblem, Areas.Around(new(banner.MidX, banner.MidY - 12), 102));
        ScreenHead.Title(canvas, "Clan shop");
        canvas.Purse(Areas.At(1620, 42, 264, 60), "clan-token", "212", more: false);
        canvas.Timer(Areas.At(1236, 45, 348, 54), "6:12:40", "New goods");
        var places = Areas.At(36, 726, 1848, 318).Columns(_goods.Length);
        for (int i = 0; i < places.Length; i++) DrawTag(canvas, places[i], _goods[i], best: i == 5);
    }

    static void DrawTag(SKCanvas canvas, SKRect area, Good good, bool best)
    {
        if (best) canvas.Glow(area.Middle(), 260, Palette.Action, 0.5f);
        canvas.Plate(area);
        canvas.Write(good.Name, Areas.At(area.Left + 21, area.Top + 24, area.Width - 42, 54), Lettering.Title, 0.5f);
        (string Name, string Value)[] facts = [("Left", $"{good.Left}"), ("Today", good.Today)];
        for (int i = 0; i < facts.Length; i++)
        {
            var line = Areas.At(area.Left + 33, area.Top + 93 + i * 42, area.Width - 66, 39);
            canvas.Write(facts[i].Name, line, Lettering.Body.In(Palette.ParchmentShade));
            canvas.Write(facts[i].Value, line, Lettering.Number.At(28), 1);
        }
        canvas.Button(new(area.Left + 24, area.Bottom - 114, area.Right - 24, area.Bottom - 24), best ? ButtonLook.Action : ButtonLook.Plain, $"{good.Cost}", "clan-token", size: 42);
    }
}
