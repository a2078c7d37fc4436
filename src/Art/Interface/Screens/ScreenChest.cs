using SkiaSharp;

namespace Art;

/// <summary>The moment after the lid springs open: light, and the best card in front.</summary>
public sealed class ScreenChest : IPicture
{
    static readonly SKPoint _mouth = new(960, 730);

    public Scene Compose()
    {
        var view = new View(new(0, 16, -100), new(0, 20, 60), Angle: 42);
        return new() { View = view, Weather = Weather.Behind(view) with { Clouds = 2 }, Overlay = Draw };
    }

    static void Draw(SKCanvas canvas)
    {
        ScreenHead.Dim(canvas, 0.7f, 0.85f);
        ScreenHead.Rays(canvas, _mouth, 1150);
        var chest = new Actor(new CaptainChest { Quality = 3 }.Make()) { Floats = false };
        new Cutout(chest.Pose("lid", 0, 105).Pose("treasure", 0, 180), heading: 14, pitch: 20).Draw(canvas, Areas.At(560, 520, 800, 548));

        Sprinkle(canvas);

        Throw(canvas, -46, 590, 0.85f, 1, "Gold", "+450", area => Icons.Draw(canvas, "gold", area));
        Throw(canvas, 46, 590, 0.85f, 2, "Falcon", "× 20", area => new Cutout(new Falcon()).Draw(canvas, area));
        Throw(canvas, -24, 540, 1, 1, "Gunner", "× 4", area => Icons.Draw(canvas, "crew-card", area));
        Throw(canvas, 24, 540, 1, 3, "Gems", "+12", area => Icons.Draw(canvas, "gems", area));
        Throw(canvas, 0, 425, 1.3f, 4, "Nova", "× 10", area => new Cutout(new Astronomer(), heading: 188, pitch: 4, upper: 0.62f).Draw(canvas, area));
        canvas.Ribbon(Areas.At(732, 24, 456, 96), "New captain", size: 40);
        canvas.Button(Areas.At(1440, 888, 444, 156), ButtonLook.Action, "Take all", size: 60);
        canvas.Write("2 more inside", Areas.At(36, 996, 400, 48), Lettering.Title);
    }

    /// <summary>Coins and gems that the lid has thrown up.</summary>
    static void Sprinkle(SKCanvas canvas)
    {
        for (int i = 0; i < 18; i++)
        {
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(-86 + i * 10.1f));
            float way = 300 + 260 * Noise.At(i, 1), size = 24 + 22 * Noise.At(i, 2);
            canvas.Save();
            canvas.Translate(_mouth.X + sin * way * 1.35f, _mouth.Y - cos * way * 0.75f);
            canvas.RotateDegrees(i * 47);
            Icons.Draw(canvas, i % 4 == 1 ? "gems" : "gold", Areas.Around(default, size));
            canvas.Restore();
        }
    }

    /// <summary>A card on its way out.</summary>
    /// <param name="angle">From the chest's mouth, in degrees from upright; the card leans with it.</param>
    /// <param name="show">Draws what was won.</param>
    static void Throw(SKCanvas canvas, float angle, float way, float size, int quality, string name, string amount, Action<SKRect> show)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(angle));
        canvas.Save();
        canvas.Translate(_mouth.X + sin * way * 1.25f, _mouth.Y - cos * way * 0.9f);
        canvas.RotateDegrees(angle * 0.55f);
        canvas.Scale(size);
        var card = Areas.At(-120, -160, 240, 320);
        canvas.QualityCard(card, quality);
        show(new(card.Left + 24, card.Top + 28, card.Right - 24, card.Bottom - 108));
        canvas.Write(name, Areas.At(-108, 56, 216, 44), Lettering.Title.At(34), 0.5f);
        canvas.Write(amount, Areas.At(-108, 98, 216, 50), Lettering.Number.At(42).In(Palette.Gold), 0.5f);
        canvas.Restore();
    }
}
