using SkiaSharp;

namespace Art;

/// <summary>A new league: its badge in the light, and the ships and captains that one may now sail with.</summary>
public sealed class ScreenLevelUp : IPicture
{
    public Scene Compose() => Backdrops.Sea(2, Draw, 0.5f, 0.8f);

    static void Draw(SKCanvas canvas)
    {
        SKPoint middle = new(960, 306);
        ScreenHead.Rays(canvas, middle, 1150);
        Icons.Draw(canvas, "league-3", Areas.Around(middle, 246));
        canvas.Ribbon(Areas.At(582, 474, 756, 144), "Lagoon", Palette.OwnSail, 78);
        canvas.Write("A new league, and new company", Areas.At(560, 624, 800, 48), Lettering.Title.At(36), 0.5f);

        var cards = Areas.At(216, 744, 1056, 300).Columns(4, 24);
        Cards.Ship(canvas, cards[0], new Marlin(), 2, 0);
        Cards.Ship(canvas, cards[1], new Salamander(), 2, 0);
        Cards.Captain(canvas, cards[2], new Mason(), "Osei", 2, 0);
        Cards.Captain(canvas, cards[3], new PowderMonkey(), "Old Jory", 1, 0);
        canvas.Glow(new(1602, 930), 330, Palette.Action, 0.5f);
        canvas.Button(Areas.At(1320, 852, 564, 192), ButtonLook.Action, "Onward", size: 76);
    }
}
