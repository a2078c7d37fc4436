using static Engine.Place;

namespace Korvane;

/// <summary>One of the two tickets.</summary>
public sealed class PassTicket : Component
{
    public required Text Cost { get; init; }
    public required Button Btn { get; init; }
    public required Image BtnBg { get; init; }
    public required string Look { get; init; }

    /// <summary>Levels that the better one reaches at once.</summary>
    public required LanguageLabel[] Gains { get; init; }
    public required Image Picture { get; init; }

    /// <summary>Without a price it cannot be bought yet.</summary>
    public void Show(string price)
    {
        Cost.Content = price;
        Btn.Interactable = price != "";
        BtnBg.Sprite = "Skin/Button" + (price != "" ? Look : "Disabled");
        foreach (var gain in Gains) gain.UpdateParams($"{Config.battle_pass_config.Row.VipQuickOpenNum}");
        if (PassLevel.Ladder.Count > 0) Picture.Sprite = PassLevel.Finest.Sprite;
    }

    public static Node Build(Place place, string look, string name, string[] gains, string button, Action buy, out PassTicket ticket, params Node[] more)
    {
        var cost = new Text(Lettering.Button.At(62));
        var foot = Widgets.Pressed("Btn", Spot(60, 672, 528, 120), "Skin/Button" + button, Widgets.On(buy), new Node("Price", Inset(24, 12, 24, 6)) { cost });
        LanguageLabel[] lines = [.. gains.Select(gain => new LanguageLabel { Value = gain })];
        ticket = new PassTicket { Cost = cost, Btn = foot.Get<Button>(), BtnBg = foot.Get<Image>(), Look = button, Gains = lines, Picture = new Image() };
        return new Node(look, place)
        {
            ticket, new Image("Skin/" + look),
            new Node("Light", Spot(36, 36, 576, 312)) { new Clip(), new Node("Rays", Box(900, 900)) { new Image("Skin/Rays"), new Turning() } },
            new Node("Picture", Spot(more.Length == 0 ? 114 : 30, -24, 420, 366)) { ticket.Picture },
            Widgets.Words("Name", Spot(48, 360, 552, 78), name, Lettering.Chapter.At(62)),
            lines.SelectMany((line, i) => (Node[])
            [
                Widgets.Icon($"Check{i + 1}", Spot(66, 450 + i * 60, 48, 48), "check"),
                Widgets.Label($"Gain{i + 1}", Spot(132, 450 + i * 60, 462, 54), line, Lettering.Body.At(31), Align.Left),
            ]).ToArray(),
            foot, more,
        };
    }
}
