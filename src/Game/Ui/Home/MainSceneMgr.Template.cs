using static Engine.Place;

namespace Korvane;

/// <summary>
/// The harbour is the picture: one button leads out to sea, four lead into the houses, and the rest keeps to the edges. The
/// groups cover the whole screen, so that everything in them stands where it belongs.
/// </summary>
partial class MainSceneMgr
{
    [Template("Scenes/MainPanel")]
    static Node Build()
    {
        var theatre = OtherGameTrailer.Build(Box(460, 280).On(TopRight).At(-36, -684), out var trailer);
        theatre.Scale = 0.58f;      // beside the third ship
        var home = new MainSceneMgr
        {
            Trailer = trailer,
            BoxList = [.. Enumerable.Range(1, 4).Select(Slot)],
            GuildIcon = new Image(),
            FightLockRemainingTime = new Countdown(),
            BossBattleRemaining = new Countdown(),
            BossBattleBtn = Entry("BossBattleBtn", Left(4), "sunk", "[[battle_mode_boss_name]]", home => home.ToBossBattle(), "MedallionWarm"),
            OnHookTips = Widgets.Hidden(Widgets.Pressed("OnHookTips", Box(96, 88).Around(BottomRight), "Skin/SpeechRight", On(home => home.ShowOnHookReward()),
                Widgets.Icon("Icon", Inset(12, 10, 12, 10), "gold-pile-2"))),
            OctopusPos = new Node("OctopusPos", Box(0, 0)),
            ShipStateIcon = new Image("Icon/upgrade"),
            CaptainStateIcon = new Image("Icon/upgrade"),
            ShipBtnNewTag = NewTag("NewTag"),
            CaptainBtnNewTag = NewTag("NewTag"),
            TaskIcon = MedallionIcon("Image", "tasks"),
            QuestCRVTag = MedallionDot(),
            QuestCompletedIcon = Widgets.Hidden(Widgets.Icon("CompletedIcon", Box(44, 44).On(Top).Around(Middle).At(32, -18), "check")),
            CrewCRVTag = Widgets.Dot(),
            BpCRVTag = MedallionDot(),
            AdventureCRVTag = MedallionDot(),
            ChatCRVTag = MedallionDot(),
            AdPromotionCRVTag = MedallionDot(),
            GuildMessageDot = Widgets.Dot(),
            BattleIcon = Widgets.Hidden(Widgets.Icon("BattleIcon", Box(52, 52).On(TopRight).Around(Middle).At(-12, -10), "battle")),
            FightBtn = Fight(),
            NewBattleModeTag = NewTag("NewBattleModeTag", 42),
            AdGem = new Text(Lettering.Title.At(25)),
            TopRow = new Node("TopPanel", Fill),
            PromotionBtn = Offer("PromotionBtn", On(home => home.ToShowPromotion())),
            PromotionFrame = new Image(),
            PromotionPicture = new Image(),
            PromotionName = new LanguageLabel(),
            PromotionRemainingTime = new Countdown(),
            HolidayPromotionBtn = Offer("HolidayPromotionBtn", On(home => home.ToShowHolidayPromotion())),
            HolidayIcon = new Image(),
            HolidayValue = new Image(),
            HolidayName = new LanguageLabel(),
            VipBtn = Entry("VipBtn", Area(1764, 144, 120, 120, TopRight), "calendar", "[[home_vip]]", home => home.ToVipShop()),
        };
        home.BossBattleBtn.Add(new Node("Time", Box(130, 28).On(Bottom).At(0, -26)) { new Text(Lettering.Number.At(22).In(Palette.Gold)), home.BossBattleRemaining });
        FillOffers(home);
        Node[] ways =
        [
            With(Entry("AdventureBtn", Right(0), "range", "[[home_adventure]]", home => home.ToAdventure()), home.AdventureCRVTag),
            With(Entry("ChatBtn", Right(1), "chat", "[[home_chat]]", home => home.ShowChat()), home.ChatCRVTag),
            With(Entry("AdPormotionBtn", Right(2), "advert", "[[home_video]]", home => home.ShowAdPromotion()), home.AdPromotionCRVTag),
        ];
        return new Node("MainPanel", Fill)
        {
            home, new Renews(() => GameData.ShopRefreshTime, client => client.RefreshShop()), new Renews(() => GameData.WeeklyRankRefreshTime, EndWeek),
            new Node("RotateImg", Fill) { new Menu1Rotate() },
            new Node("Depth", new(BottomLeft, BottomRight, Bottom, default, new(0, 300))) { new Image("Skin/Depth") { Alpha = 0.8f } },
            new Node("Left", Fill) { Entry("LeagueBtn", Left(3), "trophy", "[[home_league]]", home => home.ToLeague()), home.BossBattleBtn },
            new Node("Right", Fill) { ways, home.TopRow, theatre, Training(ways) },
            Houses(home),
            home.OctopusPos,
            home.OnHookTips,
        };
    }

    static Node Houses(MainSceneMgr home)
    {
        var fight = With(home.FightBtn, home.NewBattleModeTag);
        fight.Get("Repairs/Text").Add(home.FightLockRemainingTime);
        return new Node("Bottom", Fill)
        {
            With(Locked(QuestBtn(home)), home.QuestCRVTag, home.QuestCompletedIcon),
            With(Locked(Entry("BattlePassBtn", Left(1), "battle-pass", "[[bp_season_name]]", home => home.ChangeBattlePass())), home.BpCRVTag),
            With(Entry("NoticeBtn", Left(2), "events", "[[home_events]]", home => home.ShowNotifyDialog()), MedallionDot()),
            With(House("DockBtn", 0, new Image("Icon/garage"), "[[home_garage]]", home => home.ChangeShip()), home.ShipBtnNewTag, StateIcon(home.ShipStateIcon)),
            With(House("TavernBtn", 1, new Image("Icon/captains"), "[[home_captains]]", home => home.ChangeCaptain()), home.CaptainBtnNewTag, StateIcon(home.CaptainStateIcon)),
            With(Locked(House("CrewBtn", 2, new Image("Icon/crew"), "[[home_crew]]", home => home.ToCrew()), 36, 78), home.CrewCRVTag),
            With(Locked(House("GuildBtn", 3, home.GuildIcon, "[[home_clan]]", home => home.ToGuild()), 36, 78), home.GuildMessageDot, home.BattleIcon),
            home.BoxList.Select(slot => slot.Node).ToArray(),
            new Node("Light", Box(760, 460).On(BottomRight).Around(Middle).At(-294, 132)) { new Image("Skin/Glow") { Alpha = 0.45f } },
            fight,
        };
    }

    static Node Fight()
    {
        var button = Widgets.TextButton("FightBtn", Area(1368, 852, 516, 192, BottomRight), "[[home_battle]]", On(home => home.Match()), "Action", "battle", size: 84);
        With(button,
            Widgets.Hidden(Widgets.Timer("Repairs", Box(264, 54).On(Bottom).At(0, 20), new Text(Lettering.Number))),
            Widgets.Hidden(new Node("TipsIcon", Box(72, 68).On(TopRight).Around(BottomLeft).At(-64, 14))
            {
                new Group(), new Image("Skin/Speech"),
                new Node("Text", Inset(8, 4, 8, 4)) { new Text(Lettering.Chapter.At(50).In(Palette.Enemy)) { Content = "!" } },
            }),
            Widgets.Dot());
        return button;
    }

    static Node QuestBtn(MainSceneMgr home) => Widgets.Pressed("QuestBtn", Left(0), null, On(one => one.Quest()),
        Medallion("Medallion"), home.TaskIcon, MedallionName("[[home_tasks]]"));

    /// <summary>A quiet way to the side: only its dot calls.</summary>
    static Node Entry(string name, Place place, string icon, string text, Action<MainSceneMgr> go, string look = "Medallion") =>
        Widgets.Pressed(name, place, null, On(go), Medallion(look), MedallionIcon("Icon", icon), MedallionName(text));

    static Node Medallion(string look) => Widgets.Picture("Medallion", Box(90, 90).On(Top), "Skin/" + look);

    static Node MedallionIcon(string name, string icon) => Widgets.Icon(name, Box(74, 74).On(Top).Around(Middle).At(0, -45), icon);

    static Node MedallionName(string text) => Widgets.Words("Name", Box(146, 34).On(Top).At(0, -80), text, Lettering.Title.At(25));

    static Node MedallionDot()
    {
        var dot = Widgets.Dot();
        (dot.Name, dot.Place) = ("CanReceiveIcon", Box(22, 22).On(Top).Around(Middle).At(35, -12));
        return dot;
    }

    static Node House(string name, int place, Image picture, string text, Action<MainSceneMgr> go)
    {
        return Widgets.Pressed(name, Area(36 + place * 153, 888, 141, 156, BottomLeft), "Skin/ButtonPlain", On(go),
            new Node("Icon", Inset(24, 52, 24, 14)) { picture },
            Widgets.Words("Name", Inset(8, 12, 8, 104), text, Lettering.Title.At(27)));
    }

    static Node StateIcon(Image icon) => Widgets.Hidden(new Node("StateIcon", Box(96, 96)) { icon });

    /// <summary>On a house's right corner, or the left one of the battle button.</summary>
    static Node NewTag(string name, float height = 34)
    {
        var corner = Box(height * 2, height).On(height > 34 ? TopLeft : TopRight).Around(Middle);
        return Widgets.Hidden(new Node(name, corner.At(height > 34 ? 60 : -34, -3))
        {
            new Image("Skin/BadgeNew"),
            Widgets.Words("Text", Inset(6, 2, 6, 2), "[[home_new]]", Lettering.Title.At(height * 0.66f) with { Outline = 0.07f }),
        });
    }

    /// <summary>A door that opens later has a padlock.</summary>
    static Node Locked(Node button, float x = 31, float y = 63) =>
        Widgets.WithPadlock(button, Box(42, 42).On(Top).Around(Middle).At(x, -y));

    static Place Left(int place) => Area(36, 150 + place * 120, 120, 120, TopLeft);

    static Place Right(int place) => Area(1764, 318 + place * 120, 120, 120, TopRight);

    static Button On(Action<MainSceneMgr> go) => Widgets.On(() => go(MainSceneMgr.Ins!));

    static Node With(Node button, params Node[] marks)
    {
        button.Add(marks);
        return button;
    }
}
