using static Engine.Place;

namespace Korvane;

public sealed partial class ClanSignMgr
{
    [Template("Scenes/ClanSignDialog")]
    static Node Build()
    {
        var rules = Config.clan.Row;
        ClanSignMgr log = null!;
        log = new ClanSignMgr
        {
            HasSignText = new LanguageLabel { Value = "[[clan_signed]]" },
            Signatures = [.. Enumerable.Range(0, 3).Select(i => Widgets.Picture($"Name{i + 1}", Spot(114 + i * 18, 204 + i * 72, 240, 60), $"Skin/Signature{i + 1}"))],
            SignBtn = Widgets.On(() => log.Press(log.ISign)), SignRemainigTime = new Countdown { About = "[[open_remaining]]" },
            SignBtnText = Widgets.Caption("Text", Inset(24, 12, 24, 6), new LanguageLabel { Value = "[[clan_sign_in]]" }, Lettering.Button.At(60), "anchor"),
            PrestigeBar = new Image(), ProgressText = new Text(Lettering.Number), SendBtn = Widgets.On(() => log.SendWage()),
            ConditionBg = Widgets.Words("Who", Spot(834, 222, 612, 84), "[[clan_wages_who]]", Lettering.Body.At(28).In(Palette.Wood)),
            RemainingTimes = new LanguageLabel { Value = "[[clan_wages_left]]" },
            WageIcon = new Image("Icon/gold-pile-3"), WageNum = new Text(Lettering.Number.At(76)), ReceiveWageBtn = Widgets.On(() => log.Press(log.IReceive)),
        };
        return Widgets.WithPurses(Widgets.Board(log, Area(192, 174, 1536, 846, Middle),
            new Image("Skin/LogBook"), new LanguageLabel { Value = "[[clan_sign_in]]" }, () => log.CloseAnim("ButtonOff"), contents:
        [
            Widgets.Label("Signed", Spot(90, 108, 522, 66), log.HasSignText, Lettering.Chapter.At(38), Align.Left),
            Widgets.RoundButton("List", Spot(630, 105, 72, 72), "friends", Widgets.On(() => log.Press(log.IGetSignList))),
            .. Enumerable.Range(0, 4).Select(i => new Node($"Line{i + 1}", Spot(90, 258 + i * 72, 612, 3)) { new Image { Color = Palette.Wood with { A = 0.45f } } }),
            .. log.Signatures,
            Widgets.Picture("Quill", Spot(381, 228, 320, 240), "Skin/Quill"),
            Gain("Prestige", 90, "prestige", rules.SignRewardPrestige), Gain("Token", 408, "clan-token", rules.SignRewardToken),
            Widgets.Pressed("Sign", Spot(90, 636, 612, 138), "Skin/ButtonAction", log.SignBtn, log.SignBtnText,
                new Node("Time", Inset(24, 12, 24, 6)) { new Text(Lettering.Button.At(60)), log.SignRemainigTime }),

            Widgets.Icon("Prestige", Spot(834, 102, 84, 84), "prestige"), Widgets.Bar("Needed", Spot(936, 117, 510, 54), log.PrestigeBar, "Gold", figure: log.ProgressText),
            Widgets.TextButton("Pay", Spot(834, 210, 612, 105), "[[clan_pay_wages]]", log.SendBtn, "Confirm", "clan-fund", 44), log.ConditionBg,
            Widgets.Label("Times", Spot(834, 324, 612, 42), log.RemainingTimes, Lettering.Body.At(28).In(Palette.Wood)),
            new Node("Wages", Spot(834, 396, 612, 378))
            {
                new Image("Skin/Plate"), new Node("Icon", Spot(54, 27, 198, 198)) { log.WageIcon }, new Node("Num", Spot(264, 27, 318, 198)) { log.WageNum },
                Widgets.TextButton("Take", Spot(24, 252, 564, 102), "[[receive]]", log.ReceiveWageBtn, "Confirm", size: 46),
            },
        ]));
    }

    static Node Gain(string name, float x, string icon, int gain) => new("Gain" + name, Spot(x, 516, 294, 96))
    {
        Widgets.Icon("Icon", Spot(42, 0, 93, 93), icon), new Node("Gain", Spot(150, 0, 132, 93)) { new Text(Lettering.Number.At(52)) { Content = $"+{gain}", Align = Align.Left } },
    };
}
