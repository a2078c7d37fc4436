using SkiaSharp;

namespace Art;

public sealed partial class ScreenSkins
{
    sealed record Skin(int Id, string Name, int Quality, bool Own);

    static readonly Skin[] _rams = [new(73, "Barber’s Stripes", 2, true), new(74, "Old Gold", 3, false), new(75, "Narwhal", 3, false), new(76, "Anvil", 4, false), new(0, "As built", 1, true)];

    /// <summary>Four things on a ship can be changed.</summary>
    static void DrawSlots(SKCanvas canvas, SKRect area)
    {
        string[] icons = ["armour", "main-gun", "boost", "ram"];
        var slots = area.Rows(4, 18);
        for (int i = 0; i < 4; i++)
        {
            if (i == 3) canvas.Row(slots[i], true);
            else canvas.Button(slots[i], ButtonLook.Plain);
            Icons.Draw(canvas, icons[i], slots[i].Inset(18, 18));
        }
        canvas.Badge(new(slots[1].Right - 8, slots[1].Top + 8));
    }

    static void DrawLine(SKCanvas canvas, SKRect area)
    {
        var rope = Contour.Built(b => { b.MoveTo(area.Left - 60, area.Top - 6); b.QuadTo(area.MidX, area.Top + 66, area.Right + 30, area.Top - 6); });
        canvas.Line(rope, Palette.DeepInk, 14);
        canvas.Line(rope, Palette.Rope, 7);
        var places = new SKRect(area.Left + 12, area.Top + 48, area.Right - 12, area.Bottom).Columns(_rams.Length, 30);
        float[] swing = [2.2f, 0, -1.6f, 1.4f, -2.4f], hang = [-12, 2, 6, 2, -12];
        for (int i = 0; i < places.Length; i++)
        {
            var place = places[i].Move(0, hang[i]);
            canvas.Save();
            canvas.RotateDegrees(swing[i], place.MidX, place.Top - 20);
            DrawPiece(canvas, new(place.Left, place.Top, place.Right, place.Bottom - 12), _rams[i], i == 1);
            canvas.Restore();
        }
    }

    static void DrawPiece(SKCanvas canvas, SKRect area, Skin skin, bool chosen)
    {
        if (chosen) canvas.Glow(area.Middle(), 230, Palette.Gold, 0.7f);
        canvas.QualityCard(area, skin.Quality, chosen);
        new Cutout(new BowRam { Skin = skin.Id }, heading: 140, pitch: 16).Draw(canvas, new(area.Left + 26, area.Top + 34, area.Right - 26, area.Bottom - 62));
        canvas.Write(skin.Name, new(area.Left + 16, area.Bottom - 58, area.Right - 16, area.Bottom - 14), Lettering.Title.At(28), 0.5f);
        if (!skin.Own) Icons.Draw(canvas, "lock", Areas.At(area.Right - 54, area.Top + 14, 40, 40));
        foreach (float x in (float[])[area.Left + 44, area.Right - 44]) DrawPeg(canvas, new(x, area.Top));
    }

    static void DrawPeg(SKCanvas canvas, SKPoint at)
    {
        var peg = Contour.Round(Areas.At(at.X - 9, at.Y - 40, 18, 62), 6);
        canvas.Fill(peg, Palette.DeepInk, grown: 7);
        canvas.Fade(peg, Palette.WoodLight.Lighter(0.3f), Palette.Wood);
        canvas.Fill(Contour.Box(Areas.At(at.X - 9, at.Y - 14, 18, 6)), Palette.Iron);
    }

    static void DrawSkin(SKCanvas canvas, SKRect area)
    {
        canvas.Plate(area);
        var card = Areas.At(area.Left + 36, area.Top + 48, area.Width - 72, 342);
        canvas.QualityCard(card, 3);
        canvas.Within(Contour.Round(card.Inset(8), 10), () => ScreenHead.Rays(canvas, card.Middle(), 320));
        new Cutout(new BowRam { Skin = 74 }, heading: 150, pitch: 14).Draw(canvas, card.Inset(42, 36));
        canvas.Write("Old Gold", Areas.At(card.Left, card.Bottom + 18, card.Width, 66), Lettering.Heading.At(54), 0.5f);
        canvas.Write("Ram damage +4.0%", Areas.At(card.Left, card.Bottom + 90, card.Width, 42), Lettering.Title.At(32).In(Palette.Confirm.Lighter(0.35f)), 0.5f);
        canvas.Write("Gems or skin tokens", Areas.At(card.Left, card.Bottom + 138, card.Width, 36), Lettering.Small.At(24), 0.5f);
        canvas.Purse(Areas.At(area.MidX - 108, area.Bottom - 96, 216, 60), "skin-token", "52", more: false);
    }
}
