using SkiaSharp;

namespace Art;

public sealed partial class ScreenClan
{
    /// <summary>The emblem on its cloth, the name on a ribbon across it.</summary>
    static void DrawBanner(SKCanvas canvas, SKRect area)
    {
        ClanCloth.Draw(canvas, area.Inset(30, 0), KnownClan.Own.Emblem, 4);
        ClanCloth.Rod(canvas, Areas.At(area.Left - 6, area.Top - 12, area.Width + 12, 24));

        canvas.Glow(new(area.MidX, area.Top + 156), 210, Palette.Own, 0.5f);
        ClanEmblems.Draw(canvas, KnownClan.Own.Emblem, Areas.Around(new(area.MidX, area.Top + 156), 138));
        canvas.LevelShield(Areas.At(area.MidX + 84, area.Top + 198, 78, 90), 5, Palette.EnemySail);
        canvas.Ribbon(Areas.At(area.Left - 60, area.Top + 297, area.Width + 120, 108), "Lantern Watch", size: 52);
    }

    static void DrawTreasury(SKCanvas canvas, SKRect area)
    {
        canvas.Plate(area, 18);
        var inside = area.Inset(36, 36);
        canvas.Write("What we own", inside.FromTop(42), Lettering.Title);
        (string Icon, string Name, string Value, bool More)[] goods =
            [("clan-fund", "Clan fund", "31,400", false), ("clan-token", "Clan tokens", "64", true), ("prestige", "Prestige", "820", true), ("clan-token", "Your own clan tokens", "212", false)];
        for (int i = 0; i < goods.Length; i++)
        {
            var row = Areas.At(inside.Left, inside.Top + 54 + i * 99, inside.Width, 90);
            canvas.Row(row, chosen: i == 3);
            Icons.Draw(canvas, goods[i].Icon, row.FromLeft(96).Inset(12, 9));
            canvas.Write(goods[i].Value, Areas.At(row.Left + 105, row.Top + 7, 200, 46), Lettering.Number.At(40));
            canvas.Write(goods[i].Name, Areas.At(row.Left + 107, row.Top + 52, 270, 32), Lettering.Small.In(i == 3 ? Palette.Wood : Palette.ParchmentShade));
            if (goods[i].More) canvas.RoundButton(new(row.Right - 45, row.MidY), 27, ButtonLook.Confirm, "plus");
        }
        canvas.Write("Activity", Areas.At(inside.Left, inside.Top + 462, inside.Width, 42), Lettering.Title);
        DrawFact(canvas, Areas.At(inside.Left, inside.Top + 510, inside.Width, 40), "This week", "1,240");
        DrawFact(canvas, Areas.At(inside.Left, inside.Top + 550, inside.Width, 40), "This season", "6,905");

        var paper = new SKRect(inside.Left, inside.Top + 612, inside.Right, inside.Bottom);
        canvas.Card(paper, 10);
        canvas.WriteLines("We keep the light on. Bring stories, biscuits and dry powder.", paper.Inset(24, 18), Lettering.Body);
        var flag = Areas.At(paper.Left + 26, paper.Bottom - 63, 57, 38);
        canvas.Flag(flag, KnownClan.Own.Country);
        canvas.Write("On request, from 450", new(paper.Left + 102, flag.Top, paper.Right - 18, flag.Bottom), Lettering.Body.At(24).In(Palette.Wood));
    }

    static void DrawFact(SKCanvas canvas, SKRect row, string name, string value)
    {
        canvas.Write(name, row, Lettering.Body.In(Palette.ParchmentShade));
        canvas.Write(value, row, Lettering.Number.At(30), 1);
    }

    static void DrawDoors(SKCanvas canvas, SKRect area)
    {
        (string Icon, string Name, string About, bool Waits)[] doors =
            [("friends", "Members", "28 / 40", false), ("upgrade", "Clan level", "Contributions left: 2", true), ("shop", "Clan shop", "New goods in 6:12:40", false), ("gift", "Gift packs", "One is waiting", true)];
        var rows = new SKRect(area.Left, area.Top, area.Right, area.Bottom - 114).Rows(doors.Length, 18);
        for (int i = 0; i < doors.Length; i++)
        {
            var (icon, name, about, waits) = doors[i];
            canvas.Button(rows[i], ButtonLook.Plain);
            Icons.Draw(canvas, icon, Areas.At(rows[i].Left + 24, rows[i].MidY - 60, 114, 114));
            canvas.Write(name, Areas.At(rows[i].Left + 162, rows[i].MidY - 51, 288, 54), Lettering.Title.At(42));
            canvas.Write(about, Areas.At(rows[i].Left + 163, rows[i].MidY + 6, 288, 36), Lettering.Small.At(24).In(Palette.Parchment));
            if (waits) canvas.Badge(new(rows[i].Right - 12, rows[i].Top + 12));
        }
        var last = area.FromBottom(90).Columns(2, 18);
        canvas.Button(last[0], ButtonLook.Plain, "Invite", "plus", size: 32);
        canvas.Button(last[1], ButtonLook.Plain, "Leave", size: 32);
    }
}
