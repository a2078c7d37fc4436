using SkiaSharp;

namespace Art;

public sealed partial class ScreenRoom
{
    static void DrawSeat(SKCanvas canvas, SKRect area, Seat? seat)
    {
        if (seat is null)
        {
            canvas.Well(area, 16, 0.55f);
            canvas.RoundButton(new(area.MidX, area.MidY - 18), 39, ButtonLook.Confirm, "plus");
            canvas.Write("Free", area.FromBottom(54), Lettering.Body.In(Palette.Parchment), 0.5f);
            return;
        }
        bool own = seat.Mate == Mate.Own;
        canvas.Row(area, own);
        var face = Areas.At(area.Left + 12, area.Top + 60, 96, 96);
        canvas.QualityCard(face, 2);
        new Cutout(seat.Captain, 188, 4, 0.5f).Draw(canvas, face.Inset(8));
        canvas.Flag(Areas.At(area.Left + 15, area.Top + 18, 45, 30), seat.Mate.Country);
        canvas.Write(seat.Mate.Name, new(area.Left + 72, area.Top + 9, area.Right - 12, area.Top + 57), Lettering.Title.At(32));
        Icons.Draw(canvas, $"league-{seat.Mate.League}", Areas.At(area.Left + 120, area.Top + 63, 54, 54));
        canvas.Write(seat.Power, new(area.Left + 120, area.Top + 117, area.Right - 12, area.Bottom - 9), Lettering.Number.At(34));
        Icons.Draw(canvas, seat.Ready ? "check" : "clock", Areas.At(area.Right - 78, area.Top + 60, 60, 60));
    }

    static void DrawTalk(SKCanvas canvas, SKRect area)
    {
        canvas.Plate(area);
        (string Name, string Text, string Time)[] lines = [("Mira", "Who takes the left side?", "18:02"), ("Old Tom", "I do. My gun only points there.", "18:02")];
        for (int i = 0; i < lines.Length; i++)
        {
            var row = Areas.At(area.Left + 36, area.Top + 24 + i * 42, area.Width - 72, 42);
            float name = canvas.Write(lines[i].Name, row, Lettering.Title.At(27).In(Palette.Own));
            canvas.Write(lines[i].Text, new(row.Left + name + 18, row.Top, row.Right - 120, row.Bottom), Lettering.Body.At(28).In(Palette.Parchment));
            canvas.Write(lines[i].Time, row, Lettering.Small, 1);
        }
        canvas.TextField(new(area.Left + 30, area.Bottom - 84, area.Right - 216, area.Bottom - 24), "", "Say something to the team");
        canvas.Button(new(area.Right - 198, area.Bottom - 87, area.Right - 27, area.Bottom - 21), ButtonLook.Plain, "Send", size: 30);
    }

    static void DrawFriends(SKCanvas canvas, SKRect area)
    {
        canvas.Plate(area, 18);
        canvas.Choice(new(area.Left + 24, area.Top + 24, area.Right - 24, area.Top + 84), ["Friends", "Clan"], 0);
        (Mate Mate, string Being, string Invite)[] friends =
            [(Mate.Team[4], "Online", "Invite"), (Mate.Others[6], "Online", "7 s"), (Mate.Others[7], "Online", "Invite"), (Mate.Others[9], "In battle", ""), (Mate.Others[5], "Here today", ""), (Mate.Others[8], "Days away: 3", "")];
        canvas.List(new(area.Left + 24, area.Top + 108, area.Right - 24, area.Bottom - 24), friends.Length, 96, (row, i) =>
        {
            var (mate, being, invite) = friends[i];
            canvas.Row(row);
            Icons.Draw(canvas, $"league-{mate.League}", Areas.At(row.Left + 12, row.MidY - 33, 66, 66));
            canvas.Write(mate.Name, Areas.At(row.Left + 90, row.Top + 12, 150, 40), Lettering.Body.At(28).In(Palette.Parchment));
            canvas.Write(being, Areas.At(row.Left + 90, row.Top + 50, 150, 34), Lettering.Small.In(being == "Online" ? Palette.Confirm.Lighter(0.35f) : Palette.ParchmentShade));
            if (invite.Length > 0) canvas.Button(Areas.At(row.Right - 135, row.MidY - 30, 123, 60), invite == "Invite" ? ButtonLook.Confirm : ButtonLook.Disabled, invite, size: 27);
        });
    }
}
