using SkiaSharp;

namespace Art;

public sealed partial class ScreenPerks
{
    sealed record Offer(string Icon, string Name, string About, Color Cloth);

    static readonly Offer[] _offers =
    [
        new("ship-skill-7", "Full repair", "Your hull is whole again", Palette.Confirm.Mix(Palette.SeaMiddle, 0.3f)), new("perk-1", "Dry Powder", "Gun damage +12%", Palette.EnemySail),
        new("perk-18", "Thorny Hull", "Whoever hits you takes 10% of the damage back", Palette.OwnSail),
    ];

    static void DrawYard(SKCanvas canvas, SKRect area)
    {
        var yard = Contour.Built(b => b.AddPoly([new(area.Left, area.MidY - 9), new(area.MidX, area.Top), new(area.Right, area.MidY - 9), new(area.Right, area.MidY + 9), new(area.MidX, area.Bottom), new(area.Left, area.MidY + 9)], true));
        canvas.Shadow(yard, 10, 10);
        canvas.Fill(yard, Palette.DeepInk, grown: 12);
        canvas.Fade(yard, Palette.WoodLight.Lighter(0.15f), Palette.Wood.Darker(0.1f));
        foreach (float x in (float[])[area.Left, area.Right]) canvas.Pin(new(x, area.MidY), 18, Palette.Brass);
    }

    static void DrawFlag(SKCanvas canvas, SKRect area, Offer offer, bool chosen)
    {
        foreach (float x in (float[])[area.Left + 42, area.Right - 42])
        {
            var rope = Contour.Round(Areas.At(x - 7, 146, 14, area.Top - 126), 6);
            canvas.Fill(rope, Palette.DeepInk, grown: 8);
            canvas.Fill(rope, Palette.Rope);
        }
        var cloth = Cloth(area);
        canvas.Shadow(cloth, 14, 16);
        canvas.Fill(cloth, chosen ? Palette.Parchment : Palette.DeepInk, grown: chosen ? 24 : 12);
        canvas.Fill(cloth, Palette.DeepInk, grown: 10);
        canvas.Fade(cloth, offer.Cloth.Lighter(0.12f), offer.Cloth.Darker(0.2f));
        canvas.Within(cloth, () =>
        {
            // Folds, a hem, and the field for the sign.
            for (int i = 0; i < 3; i++) canvas.Fill(Contour.Box(Areas.At(area.Left + 54 + i * 138, area.Top, 42, area.Height)), i % 2 == 0 ? Palette.Foam : Palette.DeepInk, 0.08f);
            canvas.Line(cloth, Palette.Parchment, 30);
            canvas.Line(cloth, offer.Cloth.Darker(0.3f), 8);
        });
        SKPoint sign = new(area.MidX, area.Top + 192);
        canvas.Fill(Contour.Disc(sign, 141), Palette.DeepInk, 0.35f);
        canvas.Fade(Contour.Disc(sign, 132), Palette.Foam, Palette.Parchment);
        Icons.Draw(canvas, offer.Icon, Areas.Around(sign, 96));
        canvas.Write(offer.Name, Areas.At(area.Left + 36, area.Top + 340, area.Width - 72, 64), Lettering.Heading.At(48), 0.5f);
        canvas.WriteLines(offer.About, new(area.Left + 42, area.Top + 408, area.Right - 42, area.Bottom), Lettering.Title.At(27), 0.5f);
        if (chosen) canvas.Button(Areas.At(area.MidX - 150, area.Bottom - 126, 300, 108), ButtonLook.Action, "Take", size: 52);
    }

    /// <summary>A banner with a tail, its edges moved a little by the wind.</summary>
    static SKPath Cloth(SKRect area) => Contour.Built(b =>
    {
        b.MoveTo(area.Left, area.Top);
        b.QuadTo(area.MidX, area.Top + 20, area.Right, area.Top);
        b.CubicTo(area.Right + 14, area.Top + 180, area.Right - 14, area.Top + 330, area.Right, area.Bottom);
        b.LineTo(area.MidX, area.Bottom - 66);
        b.LineTo(area.Left, area.Bottom);
        b.CubicTo(area.Left - 14, area.Top + 330, area.Left + 14, area.Top + 180, area.Left, area.Top);
        b.Close();
    });

    /// <summary>How the run stands: it helps to choose.</summary>
    static void DrawRun(SKCanvas canvas, SKRect area)
    {
        canvas.Plate(area);
        Icons.Draw(canvas, "flag", Areas.At(area.Left + 30, area.Top + 30, 60, 60));
        canvas.Write("6 / 10", Areas.At(area.Left + 102, area.Top + 24, 150, 72), Lettering.Number.At(44));
        Icons.Draw(canvas, "armour", Areas.At(area.Left + 288, area.Top + 30, 60, 60));
        canvas.Bar(Areas.At(area.Left + 366, area.Top + 42, 330, 36), 0.38f, Palette.Own, 5);
        canvas.Timer(Areas.At(area.Left + 732, area.Top + 33, 198, 54), "8:46");
        (string Icon, string Stacks)[] held = [("perk-4", "2"), ("perk-7", "1"), ("perk-11", "1"), ("perk-5", "2")];
        for (int i = 0; i < held.Length; i++)
        {
            var place = Areas.At(area.Right - 390 + i * 93, area.Top + 21, 78, 78);
            canvas.Well(place, 14, 0.7f);
            Icons.Draw(canvas, held[i].Icon, place.Inset(9));
            canvas.Write(held[i].Stacks, Areas.At(place.Right - 28, place.Bottom - 32, 36, 36), Lettering.Number.At(28), 0.5f);
        }
    }
}
