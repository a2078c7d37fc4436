using SkiaSharp;

namespace Art;

public sealed partial class ScreenClanRooms
{
    static readonly View _outlook = new(new(0, 9, -90), new(0, 7.6f, 60), Angle: 13);
    static readonly Vignette _sea = new(new() { View = _outlook, Weather = Weather.Behind(_outlook) with { Clouds = 2 } });

    static void DrawRoom(SKCanvas canvas, SKRect area, Room room)
    {
        canvas.Plate(area);
        var water = new SKRect(area.Left + 24, area.Top + 24, area.Right - 312, area.Bottom - 24);
        _sea.Draw(canvas, water);
        DrawPier(canvas, water.FromBottom(60));
        var berths = water.Columns(5, 0);
        for (int i = 0; i < berths.Length; i++)
            if (i < room.Players.Length) DrawPlayer(canvas, berths[i], room.Players[i]);
            else DrawBerth(canvas, berths[i]);

        bool full = room.Players.Length == 5;
        canvas.Timer(Areas.At(area.Right - 279, area.Top + 42, 246, 54), room.Left);
        canvas.Button(Areas.At(area.Right - 279, area.Bottom - 129, 246, 96), full ? ButtonLook.Disabled : ButtonLook.Confirm, full ? "Full" : "Join", size: 44);
    }

    static void DrawPier(SKCanvas canvas, SKRect area)
    {
        canvas.Fill(Contour.Box(area), Palette.DeepInk, grown: 7);
        canvas.Fade(Contour.Box(area), Palette.WoodLight, Palette.Wood);
        for (float x = area.Left + 51; x < area.Right; x += 51) canvas.Fill(Contour.Box(Areas.At(x, area.Top, 4, area.Height)), Palette.WoodDark, 0.45f);
    }

    static void DrawPlayer(SKCanvas canvas, SKRect berth, (Mate Mate, string Power, bool Ready) player)
    {
        new Cutout(player.Mate.Ship(), 222).Draw(canvas, new(berth.Left + 24, berth.Top + 6, berth.Right - 24, berth.Bottom - 54));
        Icons.Draw(canvas, player.Ready ? "check" : "clock", Areas.At(berth.Right - 66, berth.Top + 9, 48, 48));
        canvas.Flag(Areas.At(berth.Left + 18, berth.Bottom - 44, 42, 28), player.Mate.Country);
        canvas.Write(player.Mate.Name, new(berth.Left + 72, berth.Bottom - 54, berth.Right - 105, berth.Bottom - 6), Lettering.Title.At(29));
        canvas.Write(player.Power, new(berth.Right - 102, berth.Bottom - 54, berth.Right - 12, berth.Bottom - 6), Lettering.Number.At(27).In(Palette.Gold.Lighter(0.3f)), 1);
    }

    /// <summary>Two bollards and a rope: nobody lies here yet.</summary>
    static void DrawBerth(SKCanvas canvas, SKRect berth)
    {
        float y = berth.Bottom - 66;
        canvas.Line(Contour.Built(b => { b.MoveTo(berth.Left + 75, y - 9); b.QuadTo(berth.MidX, y + 24, berth.Right - 75, y - 9); }), Palette.DeepInk, 14);
        canvas.Line(Contour.Built(b => { b.MoveTo(berth.Left + 75, y - 9); b.QuadTo(berth.MidX, y + 24, berth.Right - 75, y - 9); }), Palette.Rope, 7);
        foreach (float x in (float[])[berth.Left + 75, berth.Right - 75])
        {
            var bollard = Contour.Round(Areas.At(x - 13, y - 33, 26, 48), 8);
            canvas.Fill(bollard, Palette.DeepInk, grown: 8);
            canvas.Fade(bollard, Palette.Iron.Lighter(0.4f), Palette.Iron);
        }
        canvas.Write("Free", new(berth.Left, berth.Bottom - 54, berth.Right, berth.Bottom - 6), Lettering.Body.In(Palette.DeepInk), 0.5f);
    }
}
