using static Engine.Place;

namespace Korvane;

/// <summary>The last page: what was won hangs from a boom, the chest first and largest, and the ship has learned something herself.</summary>
static class RewardsPage
{
    [Template("Scenes/GameOverStep3")]
    static Node Build()
    {
        Button passHelp = new(), gemHelp = new(), film = new();
        var extra = new LanguageLabel();
        Image gems = new();
        Text gemFigure = new(Lettering.Number);
        Image pass = new("Icon/pass-energy"), card = new("Skin/Quality1"), chest = new("RewardItem/TreasureBox1");
        var name = new LanguageLabel();
        Text score = new(Lettering.Number), points = new(Lettering.Number), exp = new(Lettering.Number), amount = new(Lettering.Number);
        Text clanTokens = new(Lettering.Number.At(42)), clanGems = new(Lettering.Number.At(42));
        var page = new GameOverPanel1
        {
            Items =
            [
                Hanging("Chest", Area(816, 174, 396, 456, TopRight), card, top: true),
                Prize(0, 2, new Image("Icon/score-cup"), score), Prize(1, 2, pass, points), Prize(2, 1, new Image("Skin/LevelShield"), exp), Prize(3, 2, new Image("Icon/gold"), amount),
                Hung(4, 2, Gain("Tokens", 15, "clan-token", clanTokens), Gain("Gems", 105, "gems", clanGems)),
            ],
            ScoreText = score, BpScoreText = points, BpIcon = pass, ExpText = exp, PlayerLv = new Text(Lettering.Number.At(52)),
            GoldText = amount, ClanTokenText = clanTokens, ClanBattleGemText = clanGems, BoxCard = card, BoxIcon = chest, BoxName = name,
            BpHelp = Help(Spot(228, 18, 48, 48), passHelp),
            MVPTag = new Node("MVPTag", Box(88, 88).On(TopLeft).Around(Middle).At(6, -18)) { new Image("Skin/BestSeal") },
            TipsText = new Node("TipsText", Spot(-12, 366, 420, 84))
            {
                new Image("Skin/Notice"), Widgets.Words("Text", Inset(36, 6, 36, 6), "[[result_chests_full]]", Lettering.Title.At(28)),
            },
            Ship = Ship(),
            DiamonItem = new Node("DiamonItem", Area(924, 912, 384, 132, Bottom)) { new Image("Skin/Plate"), Widgets.Icon("Icon", Spot(24, 21, 90, 90), "gems") },
            AddDiamondNum = new Text(Lettering.Heading.At(48)) { Align = Align.Left }, GemBar = gems, GemProgress = gemFigure,
            GemsToday = Widgets.Bar("Progress", Spot(129, 78, 225, 30), gems, "Own", figure: gemFigure),
            MaxTips = Widgets.Words("MaxTips", Spot(129, 66, 236, 56), "[[today_max_num]]", Lettering.Small.At(24).In(Palette.Parchment), Align.Left),
            ExtraGold = extra, AdBtn = Widgets.TextButton("AdBtn", Area(1590, 654, 294, 84, TopRight), extra, film, "Confirm", "advert", 42),
        };
        page.Items[0].Add([
            new Node("BoxIcon", Inset(36, 102, 36, 54)) { chest },
            Widgets.Label("BoxName", Inset(16, 20, 16, 364), name, Lettering.Title.At(52)), page.TipsText, page.MVPTag,
        ]);
        page.Items[2].Add(page.BpHelp);
        page.Items[3].Get("Image").Add(new Node("Lv", Inset(12, 18, 12, 6)) { page.PlayerLv });
        page.DiamonItem.Add([new Node("AddDiamondNum", Spot(126, 12, 150, 60)) { page.AddDiamondNum }, page.GemsToday, page.MaxTips, Help(Spot(306, 18, 48, 48), gemHelp)]);
        passHelp.Clicked += page.ShowBpScoreDes;
        gemHelp.Clicked += page.ShowDiamondItemDes;
        film.Clicked += page.ReceiveExtraReward;

        // What hangs below comes first, so that its ropes end behind what hangs above.
        return ResultPages.Page("GameOverStep3", page,
            new Node("Bg", Row(480).On(Bottom)) { new Image("Skin/Depth") },
            new Node("Boom", Area(756, 48, 1284, 34, TopRight)) { new Image("Skin/Boom") },
            page.Items[5], page.Items[3], page.Items[4], page.Items[0], page.Items[1], page.Items[2], page.Ship.Node, page.DiamonItem, page.AdBtn);
    }

    static Node Prize(int place, int quality, Image icon, Text amount)
    {
        amount.FontSize = 42;
        return Hung(place, quality, new Node("Image", Spot(84, 18, 126, 126)) { icon }, new Node("Text", Spot(20, 144, 254, 54)) { amount });
    }

    /// <summary>A card in the two columns on the right.</summary>
    static Node Hung(int place, int quality, params Node[] contents)
    {
        var card = Hanging("Prize", Area(place % 2 == 0 ? 1260 : 1590, 174 + place / 2 * 246, 294, 210, TopRight), new Image($"Skin/Quality{quality}"), top: place < 2);
        card.Add(contents);
        return card;
    }

    static Node Gain(string name, float y, string icon, Text amount) => new(name, Spot(27, y, 240, 90))
    {
        Widgets.Icon("Icon", Column(90), icon), new Node("Text", Inset(102, 0, 0, 0)) { amount },
    };

    static Node Hanging(string name, Place place, Image card, bool top) => new(name, place)
    {
        new Group(),
        new Node("Sling", new Place(new(0, 1), new(1, 1), new(0.5f, 0), new(0, -8), new(-120, top ? 118 : 90))) { new Image("Skin/Sling") },
        new Node("Card", Fill) { card },
    };

    static Node Help(Place place, Button button) => Widgets.Pressed("HelpIcon", place, "Icon/help", button);

    static ShipProgress Ship()
    {
        var ship = new ShipProgress
        {
            Name = new Text(Lettering.Heading.At(48)) { Align = Align.Left }, ShipLvText = new Text(Lettering.Number.At(76)), ShipExpProgress = new Image(),
            ShipAddExp = new Text(Lettering.Title.At(40).In(Palette.Own.Lighter(0.35f))) { Align = Align.Right },
            ExpPackageNum = new Text(Lettering.Number), ExpPackageIcon = new Image("Skin/Quality1"),
            Risen = Widgets.Icon("Risen", Spot(148, -24, 64, 64), "upgrade"),
            MaxLvText = Widgets.Words("MaxLvText", Spot(228, 100, 396, 64), "", Lettering.Body.In(Palette.Parchment), Align.Left),
            Bar = new Node("Bar", Spot(231, 108, 390, 42)),
        };
        ship.Bar.Add(Widgets.Bar("Progress", Fill, ship.ShipExpProgress));
        _ = new Node("ShipBg", Area(36, 840, 852, 204, BottomLeft))
        {
            ship, new Group(), new Image("Skin/Plate"),
            new Node("Name", Spot(228, 24, 280, 66)) { ship.Name }, new Node("AddExp", Spot(500, 24, 124, 66)) { ship.ShipAddExp },
            ship.Bar, ship.MaxLvText,
            new Node("Package", Spot(660, 30, 156, 144))
            {
                ship.ExpPackageIcon, Widgets.Icon("Icon", Spot(38, 14, 80, 80), "experience"), new Node("Num", Spot(10, 94, 136, 42)) { ship.ExpPackageNum },
            },
            Widgets.LevelShield("Level", Spot(36, -12, 156, 180), ship.ShipLvText), ship.Risen,
        };
        ship.Risen.Active = false;
        return ship;
    }
}
