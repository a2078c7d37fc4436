using SkiaSharp;

namespace Art;

/// <summary>All pieces of the skin on one sheet.</summary>
public sealed class SkinSheet : IPicture
{
    public Scene Compose() => Scene.Flat(canvas =>
    {
        canvas.Fade(Contour.Box(Areas.Screen), Palette.SeaBright, Palette.SeaMiddle);
        Letters(canvas, Areas.At(36, 36, 600, 492));
        Presses(canvas, Areas.At(672, 36, 600, 492));
        Readings(canvas, Areas.At(1308, 36, 576, 492));
        Worth(canvas, Areas.At(36, 588, 600, 456));
        Window(canvas, Areas.At(696, 624, 552, 420));
        Words(canvas, Areas.At(1308, 564, 576, 480));
    });

    static void Letters(SKCanvas canvas, SKRect area)
    {
        canvas.Plate(area);
        var rows = area.Inset(36, 24).Rows(8, 0);
        canvas.Write("Heading Флагман", rows[0], Lettering.Heading);
        canvas.Write("Title: Stern Lantern", rows[1], Lettering.Title);
        canvas.Write("Button", rows[2], Lettering.Button);
        canvas.Write("12,480", rows[2], Lettering.Number, 0.55f);
        canvas.Write("−742", rows[2], Lettering.Damage, 1);
        canvas.Write("Body: the quick crew mends the sail.", rows[3], Lettering.Body.In(Palette.Parchment));
        canvas.Write("Small: range 240 m · reload 3.2 s", rows[4], Lettering.Small);
        canvas.Write("معركة بحرية 5 ضد 5", rows[5], Lettering.Title, 1);
        canvas.Write("ยุทธนาวี", rows[5], Lettering.Title);
        canvas.Write("海戦をはじめる", rows[6], Lettering.Title);
        canvas.Write("해전 시작", rows[6], Lettering.Title, 1);
        canvas.Write("开始海战", rows[7], Lettering.Title);
        canvas.Write("Морской бой", rows[7], Lettering.Title, 1);
    }

    static void Presses(SKCanvas canvas, SKRect area)
    {
        canvas.Button(Areas.At(area.Left, area.Top, 336, 120), ButtonLook.Action, "Battle", "battle", size: 52);
        canvas.Button(Areas.At(area.Left + 360, area.Top, 240, 120), ButtonLook.Action, "Pressed", pressed: true);
        var cells = Areas.At(area.Left, area.Top + 156, 600, 84).Columns(3, 24);
        canvas.Button(cells[0], ButtonLook.Confirm, "Accept");
        canvas.Button(cells[1], ButtonLook.Plain, "Back");
        canvas.Button(cells[2], ButtonLook.Disabled, "Locked");
        string[] icons = ["settings", "mail", "friends", "plus", "close"];
        ButtonLook[] looks = [ButtonLook.Plain, ButtonLook.Plain, ButtonLook.Action, ButtonLook.Confirm, ButtonLook.Warn];
        for (int i = 0; i < 5; i++) canvas.RoundButton(new(area.Left + 48 + i * 126, area.Top + 324), 44, looks[i], icons[i]);
        canvas.Badge(new(area.Left + 204, area.Top + 288), "3");
        var tabs = Areas.At(area.Left, area.Top + 402, 600, 60).Columns(3, 8);
        canvas.Card(Areas.At(area.Left, area.Top + 462, 600, 36), 6);
        canvas.Tab(tabs[0], "Hull", true);
        canvas.Tab(tabs[1], "Guns", false);
        canvas.Tab(tabs[2], "Sails", false);
    }

    static void Readings(SKCanvas canvas, SKRect area)
    {
        canvas.Plate(area);
        var rows = area.Inset(36, 36).Rows(6, 24);
        canvas.Bar(rows[0].Inset(0, 6), 0.62f, Palette.Own, 6, 0.78f);
        canvas.Bar(rows[1].Inset(0, 10), 0.4f, Palette.Enemy, 5);
        canvas.Bar(rows[2].Inset(0, 16), 0.75f, Palette.Gold);
        canvas.Slider(rows[3].FromLeft(300).Inset(0, 4), 0.6f);
        canvas.Switch(Areas.At(area.Right - 180, rows[3].Top + 6, 96, 44), true);
        canvas.Switch(Areas.At(area.Right - 180, rows[4].Top + 6, 96, 44), false);
        canvas.Ring(new(area.Left + 96, rows[5].Top + 4), 52, 12, 0.7f, Palette.Gold, 3);
        canvas.RoundButton(new(area.Left + 250, rows[5].Top + 4), 58, ButtonLook.Plain, "torpedo");
        canvas.Cooldown(new(area.Left + 250, rows[5].Top + 1), 55, 0.65f, "4");
        canvas.Badge(new(area.Right - 96, rows[5].Bottom - 16), "12");
        canvas.Badge(new(area.Right - 150, rows[5].Bottom - 16));
    }

    static void Worth(SKCanvas canvas, SKRect area)
    {
        canvas.Ribbon(Areas.At(area.Left, area.Top - 12, 600, 96), "Victory");
        var cards = Areas.At(area.Left + 12, area.Top + 132, 576, 192).Columns(4, 24);
        for (int i = 0; i < 4; i++)
        {
            canvas.QualityCard(cards[i], i + 1, chosen: i == 1);
            Icons.Draw(canvas, new[] { "boost", "torpedo", "crossbow", "main-gun" }[i], cards[i].Inset(12, 36));
            canvas.LevelShield(Areas.At(cards[i].Left - 8, cards[i].Bottom - 54, 48, 58), i * 4 + 3);
        }
        canvas.Purse(Areas.At(area.Left, area.Bottom - 84, 288, 60), "gold", "12,480");
        canvas.Purse(Areas.At(area.Left + 312, area.Bottom - 84, 276, 60), "gems", "345");
    }

    static void Window(SKCanvas canvas, SKRect area)
    {
        var inside = canvas.Dialog(area, "Ship's log");
        canvas.WriteLines("Two captains wait at the pier. One of them brings his own cannon.", inside.Move(0, 12), Lettering.Body);
        canvas.Button(inside.FromBottom(72).FromRight(210), ButtonLook.Confirm, "Hire");
    }

    static void Words(SKCanvas canvas, SKRect area)
    {
        canvas.Speech(Areas.At(area.Left + 24, area.Top, 252, 72), new(area.Left + 60, area.Top + 104), "Follow me!");
        canvas.Tip(Areas.At(area.Left + 324, area.Top + 12, 240, 54), new(area.Left + 430, area.Top + 92), "Faster reload");
        canvas.TextField(Areas.At(area.Left, area.Top + 126, 276, 60), "Juniper", typing: true);
        canvas.TextField(Areas.At(area.Left + 300, area.Top + 126, 276, 60), "", "Your name");
        var list = new SKRect(area.Left, area.Top + 216, area.Right, area.Bottom);
        canvas.Plate(list);
        var rows = new SKRect(list.Left + 24, list.Top + 20, list.Right - 24, list.Bottom + 40).Rows(4, 12);
        canvas.Within(Contour.Round(list.Inset(12), 4), () =>
        {
            for (int i = 0; i < 4; i++)
            {
                canvas.Row(rows[i], i == 0);
                canvas.Write(new[] { "Mira", "Old Tom", "Saltbeard", "Juniper" }[i], rows[i].Inset(24, 4), Lettering.Body.In(i == 0 ? Palette.Ink : Palette.Parchment));
                canvas.Write($"{2140 - i * 310:N0}", rows[i].Inset(24, 4), Lettering.Body.In(i == 0 ? Palette.Ink : Palette.Parchment), 1);
            }
            canvas.ScrollEdges(list.Inset(12), false, true);
        });
    }
}
