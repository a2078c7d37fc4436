using SkiaSharp;

namespace Art;

public sealed partial class ScreenFriends
{
    static void DrawFriend(SKCanvas canvas, SKRect area, Friend friend)
    {
        canvas.Plate(area);
        bool here = friend.Being != Being.Away;
        Icons.Draw(canvas, $"league-{friend.Mate.League}", Areas.At(area.Left + 20, area.Top + 36, 90, 90));
        canvas.Flag(Areas.At(area.Left + 126, area.Top + 39, 54, 36), friend.Mate.Country);
        canvas.Write(friend.Name, Areas.At(area.Left + 194, area.Top + 30, 210, 54), Lettering.Title);
        canvas.Fill(Contour.Disc(new(area.Left + 136, area.Top + 107), 8), ColourOf(friend.Being));
        canvas.Write(friend.About, Areas.At(area.Left + 156, area.Top + 86, 240, 42), Lettering.Body.In(here ? ColourOf(friend.Being) : Palette.ParchmentShade.Darker(0.15f)));

        var middle = new SKPoint(area.Right - 66, area.MidY);
        canvas.RoundButton(middle, 38, ButtonLook.Plain, "chat");
        if (friend.Writes) canvas.Badge(new(middle.X + 28, middle.Y - 30));
        if (friend.Gold) canvas.RoundButton(new(middle.X - 90, middle.Y), 38, ButtonLook.Confirm, "gold");
        canvas.RoundButton(new(middle.X - (friend.Gold ? 171 : 90), middle.Y), 27, ButtonLook.Plain, "bin");
    }

    static Color ColourOf(Being being) => being switch
    {
        Being.InBattle => Palette.Warn.Lighter(0.25f), Being.InTeam => Palette.Own, Being.Online => Palette.Confirm.Lighter(0.35f), _ => Palette.Iron.Lighter(0.3f),
    };

    static void DrawFoot(SKCanvas canvas, SKRect area)
    {
        canvas.Purse(Areas.At(area.Left, area.Top + 36, 204, 72), "friends", "8 / 50", more: false);
        canvas.TextField(Areas.At(area.Left + 240, area.Top + 36, 384, 72), "", "Name");
        canvas.RoundButton(new(area.Left + 678, area.Top + 72), 39, ButtonLook.Plain, "search");
        canvas.Button(Areas.At(area.Left + 756, area.Top + 24, 420, 96), ButtonLook.Plain, "Friend requests", "mail", size: 34);
        canvas.Badge(new(area.Left + 1164, area.Top + 34));
        canvas.Button(Areas.At(area.Right - 624, area.Top, 624, 132), ButtonLook.Action, "Gold for everyone", "gold", size: 50);
    }
}
