using static Engine.Place;

namespace Korvane;

public sealed partial class ClanLvUpMgr
{
    [Template("Scenes/ClanLvUpDialog")]
    static Node Build()
    {
        ClanLvUpMgr level = null!;
        string[] icons = ["advert", "gold-pile-2", "gems-pile-3"];
        var gifts = Config.contribution.All.Take(icons.Length).Select((row, i) => (Node: Card(row, icons[i], () => level.Contribute(row.Id), out var gift), Gift: gift)).ToArray();
        level = new ClanLvUpMgr
        {
            CurLvIcon = Still(), NextLvIcon = Still(), TopLvIcon = Still(),
            UnTopPanel = new Node("Next", Spot(24, 30, 1272, 252)), HasTopPanel = new Node("Top", Spot(24, 30, 1272, 252)),
            FundBar = new Image(), FundText = new Text(Lettering.Number), TokenBar = new Image(), TokenText = new Text(Lettering.Number),
            LvUpBtn = Widgets.On(() => level.LvUp()), LvUpCondition = Widgets.Words("Who", Spot(570, 180, 630, 60), "[[clan_level_who]]", Lettering.Body.In(Palette.Wood)),
            Tips = new LanguageLabel { Value = "[[clan_gives_left]]" }, Items = [.. gifts.Select(gift => gift.Gift)],
        };
        level.UnTopPanel.Add((Node[])
        [
            new Node("Now", Spot(24, 54, 126, 147)) { level.CurLvIcon }, Widgets.Icon("Arrow", Spot(165, 93, 66, 66), "arrow-right"),
            new Node("Then", Spot(246, 18, 180, 210)) { level.NextLvIcon },
            Widgets.Icon("Fund", Spot(480, 12, 72, 72), "clan-fund"), Widgets.Bar("FundBar", Spot(570, 24, 540, 48), level.FundBar, "Gold", figure: level.FundText),
            Widgets.Icon("Token", Spot(480, 96, 72, 72), "clan-token"), Widgets.Bar("TokenBar", Spot(570, 108, 540, 48), level.TokenBar, "Gold", figure: level.TokenText),
            Widgets.TextButton("LvUp", Spot(570, 174, 540, 78), "[[garage_upgrade]]", level.LvUpBtn, "Confirm", "upgrade", 36), level.LvUpCondition,
        ]);
        level.HasTopPanel.Add(new Node("Level", Box(204, 238).At(0, 18)) { level.TopLvIcon });
        level.HasTopPanel.Add(Widgets.Words("Text", Box(900, 48).On(Bottom).At(0, -12), "[[captain_skill_up_top]]", Lettering.Chapter.At(34)));
        return Widgets.WithPurses(Widgets.Window(level, Area(276, 150, 1368, 906, Middle), new LanguageLabel { Value = "[[clan_level]]" }, () => level.CloseAnim("ButtonOff"),
            level.UnTopPanel, level.HasTopPanel,
            Widgets.RoundButton("Rules", Spot(1224, 60, 66, 66), "information", Widgets.On(ShowRules)),
            Widgets.Words("Give", Spot(30, 306, 690, 60), "[[clan_give_title]]", Lettering.Chapter.At(38), Align.Left),
            Widgets.Label("Left", Spot(732, 306, 474, 60), level.Tips, Lettering.Body.At(28).In(Palette.Wood), Align.Right),
            Widgets.RoundButton("Rank", Spot(1224, 303, 66, 66), "ranking", Widgets.On(() => level.ShowRank())),
            new Node("Gifts", Spot(24, 390, 1272, 384)) { gifts.Select((gift, i) => { gift.Node.Place = Spot(i * 432, 0, 408, 384); return gift.Node; }).ToArray() }));
    }

    static void ShowRules()
    {
        SoundMgr.Play("ButtonOn");
        var rules = Menu.Show<RulesMgr>();
        rules.Init("[[clan_lvup_benefit_des]]");
        rules.SetAlign(Align.Left);
    }

    static Node Card(Config.contribution.Types.Record row, string icon, Action give, out Gift gift)
    {
        var price = row.Id == Contributions.Film ? Widgets.Words("Price", Inset(16, 8, 16, 2), "[[watch]]", Lettering.Button.At(38))
            : Widgets.Price("Price", Inset(12, 8, 12, 2), new Text(Lettering.Button) { Content = LanguagesTool.Number(row.Cost) }, row.Id == Contributions.Gold ? "gold" : "gems", 40);
        gift = new(Widgets.On(give), price, new Countdown { About = "[[open_remaining]]" });
        return Widgets.QualityCard($"Gift{row.Id}", Fill, new Image($"Skin/Quality{row.Id}"),
            Widgets.Icon("Icon", Spot(27, 51, 168, 168), icon),
            Gain("Fund", 54, "clan-fund", row.GetFund), Gain("Token", 138, "clan-token", row.GetClanToken),
            Widgets.Pressed("Btn", Spot(27, 267, 354, 90), row.Id > Contributions.Gold ? "Skin/ButtonAction" : "Skin/ButtonConfirm", gift.Btn, price,
                new Node("Time", Inset(12, 8, 12, 2)) { new Text(Lettering.Button.At(38)), gift.RemainingTime }));
    }

    static Node Gain(string name, float y, string icon, int gain) => new(name, Spot(207, y, 190, 66))
    {
        Widgets.Icon("Icon", Column(66), icon), new Node("Gain", Inset(75, 0, 0, 0)) { new Text(Lettering.Number.At(40)) { Content = $"+{gain}", Align = Align.Left } },
    };

    static Image Still() => new();
}
