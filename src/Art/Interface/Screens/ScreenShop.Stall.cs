using SkiaSharp;

namespace Art;

public sealed partial class ScreenShop
{
    sealed record Goods(int Quality, Action<SKCanvas, SKRect> Show, string Amount, string Icon, string Price);

    static Action<SKCanvas, SKRect> Toy(Toy toy, float heading = 222, float pitch = 8) => (canvas, place) => new Cutout(toy, heading, pitch).Draw(canvas, place);
    static Action<SKCanvas, SKRect> Icon(string name) => (canvas, place) => Icons.Draw(canvas, name, place);

    static readonly Goods[]
        Pieces = [new(4, Icon("gift"), "Gift chest", "", "Free"), new(1, Toy(new Otter()), "× 40", "gems", "25"), new(2, Toy(new Falcon()), "× 30", "gems", "40"), new(2, Toy(new Lynx()), "× 30", "gems", "40"), new(3, Toy(new Bastion()), "× 18", "gems", "60")],
        Chests = [new(2, Toy(new TreasureChest { Quality = 2 }, 22, 14), "Ship chest", "gems", "38"), new(2, Toy(new CaptainChest { Quality = 2 }, 22, 14), "Captain chest", "gems", "38"),
            new(3, Toy(new TreasureChest { Quality = 3 }, 22, 14), "Great ship chest", "gems", "89"), new(3, Toy(new CaptainChest { Quality = 3 }, 22, 14), "Great captain chest", "gems", "101")],
        Gems = [new(1, Icon("gems-pile-1"), "60", "", "$0.99"), new(1, Icon("gems-pile-2"), "320", "", "$4.99"), new(2, Icon("gems-pile-3"), "680", "", "$9.99"), new(2, Icon("gems-pile-4"), "1,400", "", "$19.99"), new(3, Icon("gems-pile-5"), "3,700", "", "$49.99")];

    static void DrawShelf(SKCanvas canvas, SKRect area, string name, string about, Goods[] goods)
    {
        canvas.Write(name, area.FromTop(42), Lettering.Title.At(32));
        if (about.Length > 0) canvas.Write(about, area.FromTop(42), Lettering.Small, 1);
        var places = new SKRect(area.Left, area.Top + 54, area.Right, area.Bottom - 78).Columns(goods.Length, 18);
        var board = Contour.Round(Areas.At(area.Left - 24, area.Bottom - 84, area.Width + 48, 24), 6);
        canvas.Shadow(board, 10, 8);
        canvas.Fill(board, Palette.DeepInk, grown: 7);
        canvas.Fade(board, Palette.WoodLight, Palette.Wood);
        for (int i = 0; i < goods.Length; i++)
        {
            var (quality, show, amount, icon, price) = goods[i];
            canvas.Prize(places[i], quality, place => show(canvas, place), amount);
            var tag = Areas.At(places[i].MidX - 84, area.Bottom - 68, 168, 60);
            canvas.Button(tag, icon.Length > 0 ? ButtonLook.Plain : ButtonLook.Confirm, price, icon.Length > 0 ? icon : null, size: 28);
        }
    }

    static void DrawOffer(SKCanvas canvas, SKRect area)
    {
        canvas.QualityCard(area, 3);
        canvas.Within(Contour.Round(area.Inset(8), 10), () => ScreenHead.Rays(canvas, new(area.MidX, area.Top + 330), 520));
        canvas.Ribbon(Areas.At(area.Left - 12, area.Top - 24, area.Width + 24, 102), "Harbour Festival", size: 44);
        new Cutout(new TreasureChest { Quality = 4 }, heading: 22, pitch: 14).Draw(canvas, Areas.At(area.Left + 48, area.Top + 102, area.Width - 96, 390));
        var parts = Areas.At(area.Left + 36, area.Top + 522, area.Width - 72, 156).Columns(3, 18);
        canvas.Prize(parts[0], 2, "gold", "3,000");
        canvas.Prize(parts[1], 3, "ship-pieces", "× 120");
        canvas.Prize(parts[2], 1, "gems", "200");
        canvas.Timer(Areas.At(area.Left + 126, area.Top + 696, 300, 48), "1 d 08:20");
        canvas.Button(Areas.At(area.Left + 36, area.Bottom - 120, area.Width - 72, 96), ButtonLook.Action, "$4.99", size: 52);
    }

    static void DrawAwning(SKCanvas canvas, SKRect area)
    {
        const int stripes = 18;
        float width = area.Width / stripes;
        canvas.Shadow(Contour.Box(area), 10, 12);
        for (int pass = 0; pass < 2; pass++)
            for (int i = 0; i < stripes; i++)
            {
                var stripe = Contour.Round(Areas.At(area.Left + i * width, area.Top - 40, width, area.Height + 40), width / 2);
                var cloth = i % 2 == 0 ? Palette.EnemySail : Palette.Parchment;
                canvas.Within(Contour.Box(new(area.Left - 12, area.Top, area.Right + 12, area.Bottom + 12)), () =>
                {
                    if (pass == 0) canvas.Fill(stripe, Palette.DeepInk, grown: 9);
                    else canvas.Fade(stripe, cloth.Lighter(0.1f), cloth.Darker(0.16f));
                });
            }
        var rod = Contour.Round(Areas.At(area.Left - 12, area.Top - 8, area.Width + 24, 18), 9);
        canvas.Fill(rod, Palette.DeepInk, grown: 7);
        canvas.Fade(rod, Palette.Brass.Lighter(0.3f), Palette.Brass.Darker(0.1f));
    }
}
