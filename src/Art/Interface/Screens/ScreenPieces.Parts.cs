using SkiaSharp;

namespace Art;

public sealed partial class ScreenPieces
{
    /// <summary>The part that she lacks; it stands third, and so lies below on the left.</summary>
    const int Missing = 2;

    static readonly (string Icon, string Count)[] _parts = [("main-gun", "4 / 3"), ("ram", "× 2"), ("torpedo", "1 / 3"), ("armour", "× 5")];

    static readonly Vignette _picture = new(new()
    {
        View = View.Around(new(0, 21, 0), heading: 236, pitch: 7, distance: 84, angle: 34), Weather = Weather.Behind(View.Around(new(0, 21, 0), 236, 7, 84)) with { Clouds = 5 },
        Actors = [Cast.Ship(new Falcon(), 0, 0, 0, speed: 13, turning: 0)],
    });

    static void DrawShips(SKCanvas canvas, SKRect area)
    {
        (Toy Ship, int Quality)[] ships = [(new Falcon(), 2), (new Kestrel(), 3), (new Pike(), 1), (new Otter(), 1)];
        canvas.Plate(area);
        canvas.List(area.Inset(24, 27), ships.Length, 138, (row, i) =>
        {
            canvas.QualityCard(row, ships[i].Quality, i == 0);
            new Cutout(ships[i].Ship, heading: 222).Draw(canvas, row.Inset(18, 16).FromLeft(row.Width - 36).FromTop(86));
            canvas.Write(ships[i].Ship.GetType().Name, row.Inset(12, 10).FromBottom(38), Lettering.Title.At(28), 0.5f);
        }, gap: 21);
    }

    static void DrawPuzzle(SKCanvas canvas, SKRect area)
    {
        var puzzle = new Jigsaw(area);
        canvas.Shadow(Contour.Round(area.Inset(-12), 12), 8, 16, 0.6f);
        canvas.Fill(Contour.Round(area.Inset(-15), 14), Palette.WoodDark.Mix(Palette.DeepInk, 0.4f));
        for (int i = 0; i < 4; i++)
        {
            var piece = puzzle.Piece(i);
            if (i != Missing) DrawPiece(canvas, piece, area);
            else
            {
                canvas.Fill(piece, Palette.WoodDark, 0.7f);
                canvas.Line(piece, Palette.Gold, 7);
            }
            var middle = new SKPoint(area.Left + area.Width * (i % 2 == 0 ? 0.25f : 0.75f), area.Top + area.Height * (i < 2 ? 0.25f : 0.75f));
            var label = Areas.At(i % 2 == 0 ? area.Left + 18 : area.Right - 186, i < 2 ? area.Top + 18 : area.Bottom - 78, 168, 60);
            canvas.Purse(i == Missing ? Areas.At(middle.X - 84, middle.Y - 30, 168, 60) : label, _parts[i].Icon, _parts[i].Count, more: false);
        }
    }

    static void DrawPiece(SKCanvas canvas, SKPath piece, SKRect picture)
    {
        canvas.Shadow(piece, 5, 5);
        canvas.Within(piece, () =>
        {
            _picture.Draw(canvas, picture, 0);
            canvas.Line(piece, Palette.DeepInk, 8, 0.85f);
            canvas.Save();
            canvas.Translate(4, 5);
            canvas.Line(piece, Palette.Foam, 3, 0.5f);
            canvas.Restore();
        });
    }

    static void DrawExchange(SKCanvas canvas, SKRect area)
    {
        canvas.Glow(new(area.MidX, area.Bottom - 90), 380, Palette.Action, 0.6f);
        canvas.Plate(area);
        canvas.Write("Torpedo", Areas.At(area.Right - 306, area.Top + 84, 270, 60), Lettering.Heading.At(50));
        canvas.Write("1 / 3", Areas.At(area.Right - 306, area.Top + 156, 110, 48), Lettering.Number.At(40).In(Palette.Warn.Lighter(0.2f)));
        Icons.Draw(canvas, "arrow-right", Areas.At(area.Right - 198, area.Top + 160, 40, 40));
        canvas.Write("3 / 3", Areas.At(area.Right - 144, area.Top + 156, 110, 48), Lettering.Number.At(40).In(Palette.Confirm.Lighter(0.3f)));

        // The piece itself has been taken out of the puzzle.
        var place = Areas.At(0, 0, 780, 528);
        canvas.Save();
        canvas.Translate(area.Left + 54, area.Top + 84);
        canvas.RotateDegrees(-7, 130, 110);
        canvas.Scale(0.68f);
        canvas.Translate(0, -264);
        DrawPiece(canvas, new Jigsaw(place).Piece(Missing), place);
        canvas.Restore();

        var line = Areas.At(area.Left + 36, area.Top + 306, area.Width - 72, 96);
        canvas.RoundButton(new(line.Left + 42, line.MidY), 40, ButtonLook.Plain, "minus");
        canvas.RoundButton(new(line.Right - 42, line.MidY), 40, ButtonLook.Plain, "plus");
        canvas.Slider(Areas.At(line.Left + 108, line.MidY - 24, line.Width - 336, 48), 1 / 22f);
        canvas.Well(Areas.At(line.Right - 204, line.MidY - 36, 96, 72), 14, 1);
        canvas.Write("2", Areas.At(line.Right - 204, line.MidY - 36, 96, 72), Lettering.Number.At(48), 0.5f);
        canvas.Button(Areas.At(area.Left + 36, area.Bottom - 144, area.Width - 72, 108), ButtonLook.Action, "4", "parts-token", size: 58);
    }

    static void DrawMarket(SKCanvas canvas, SKRect area)
    {
        (Toy Ship, int Quality, string Part, string Have, string Amount, string Price)[] goods =
        [
            (new Otter(), 1, "main-gun", "2 / 4", "× 8", "240"), (new Falcon(), 2, "armour", "5", "× 4", "280"), (new Lynx(), 2, "torpedo", "3 / 3", "× 4", "280"),
            (new Kestrel(), 3, "ram", "1 / 4", "× 2", "380"), (new Heron(), 1, "crossbow", "0 / 2", "× 8", "240"),
        ];
        canvas.Plate(area);
        canvas.Timer(Areas.At(area.Right - 366, area.Top - 24, 330, 48), "6:12:40", "New goods in");
        var places = area.Inset(30, 36).Columns(goods.Length + 1, 18);
        canvas.Prize(places[0].FromTop(144), 4, "gift", "First gift");
        canvas.Button(places[0].FromBottom(60), ButtonLook.Confirm, "Free", size: 30);
        for (int i = 0; i < goods.Length; i++)
        {
            var (ship, quality, part, have, amount, price) = goods[i];
            var card = places[i + 1].FromTop(144);
            canvas.QualityCard(card, quality);
            new Cutout(ship, heading: 222).Draw(canvas, Areas.At(card.Left + 14, card.Top + 14, 132, 112));
            Icons.Draw(canvas, part, Areas.At(card.Right - 108, card.Top + 10, 72, 72));
            canvas.Write(amount, Areas.At(card.Right - 126, card.Top + 76, 108, 36), Lettering.Number.At(34), 0.5f);
            canvas.Write(have, Areas.At(card.Right - 126, card.Top + 108, 108, 26), Lettering.Title.At(22).In(Palette.Own.Lighter(0.6f)), 0.5f);
            canvas.Button(places[i + 1].FromBottom(60), ButtonLook.Plain, price, "gold", size: 30);
        }
    }
}
