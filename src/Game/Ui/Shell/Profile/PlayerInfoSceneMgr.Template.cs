using static Engine.Place;

namespace Korvane;

public sealed partial class PlayerInfoSceneMgr
{
    [Template("Scenes/PlayerInfoPanel")]
    static Node Build()
    {
        PlayerInfoSceneMgr profile = null!;
        profile = new PlayerInfoSceneMgr
        {
            PlayAnimation = false,
            Name = new Text(Lettering.Heading) { Align = Align.Left, HasMarkup = false },
            Flag = new Image(),
            IdText = new LanguageLabel { Value = "[[profile_number]]" },
            LeagueIcon = new Image(),
            CupLvName = new LanguageLabel(),
            ScoreText = new Amount(),
            BestValue = new Amount(),
            WinValue = new Amount(),
            HeighestScoreValue = new Amount(),
            LvText = new Text(Lettering.Number),
            ExpPorgressBg = new Node("Experience", Spot(90, 684, 522, 36)),
            ExpProgress = new Image(),
            ExpText = new Text(Lettering.Number),
            VipPanel = new Node("VipPanel", Spot(624, 0, 312, 156)),
            VipText = new LanguageLabel(),
            OwnButtons = new Node("OwnButtons", Area(948, 888, 936, 156, BottomRight)),
            ShipLvValue = new Text(Lettering.Number),
            ShipName = new LanguageLabel(),
            PRText = new LanguageLabel { Value = "[[profile_ship]]" },
            GradeIcon = new Image(),
            GradeStars = new StarRow(5),
            CaptainLvValue = new Text(Lettering.Number),
            CaptainName = new LanguageLabel(),
            CaptainSkill = new LanguageLabel(),
            GuildName = new Text(Lettering.Chapter.At(38)) { Align = Align.Left, HasMarkup = false },
            GuildJob = new LanguageLabel(),
            GuildIcon = new Image(),
            Guild = new Node("Guild", Spot(0, 528, 852, 108)),
            NoOwnGuildText = new Node("NoGuild", Spot(0, 528, 852, 108)),
            GuildBtn1 = Widgets.On(() => profile.ModifyJob(1)),
            GuildBtn2 = Widgets.On(() => profile.ModifyJob(-1)),
            GuildBtn3 = Widgets.On(() => profile.Run(profile.IFire())),
            EditNameBtn = Widgets.On(() => profile.ShowRename()),
            MakeFriendsBtn = Widgets.On(() => profile.Run(profile.IMakeFriend())),
            InviteJoinGuildBtn = Widgets.On(() => profile.Run(profile.IInvite())),
        };
        profile.OwnButtons.Add((Node[])
        [
            Widgets.TextButton("SettingBtn", Spot(0, 0, 300, 156), "[[profile_settings]]", Widgets.On(() => profile.Leave(menu => menu.ShowSetting())), icon: "settings", size: 34),
            Widgets.TextButton("UnlockBtn", Spot(312, 0, 300, 156), "[[profile_leagues]]",
                Widgets.On(() => profile.Leave(menu => menu.ShowUnlockItem())), icon: "score-cup", size: 30),
            profile.VipPanel,
        ]);
        profile.VipPanel.Add(Widgets.TextButton("VipBtn", Fill, profile.VipText, Widgets.On(() => profile.Leave(menu => menu.ToVipShop())), "Action", "crown", size: 38));
        return new Node("PlayerInfoPanel", Fill)
        {
            profile, new Follows(profile.ShowName), new ScreenFrame { HasVeil = false }, new Group(), new Image { Alpha = 0, TakesTouches = true },
            new Node("Bg", Fill) { Head(profile), Fleet(profile), Deeds(profile), profile.OwnButtons, Choices(profile) },
        };
    }

    static Node Head(PlayerInfoSceneMgr profile) => new("Head", Area(36, 32, 880, 84, TopLeft))
    {
        new Stack { Sideways = true, Spacing = 30, Grows = false },
        Widgets.RoundButton("Back", Box(84, 84), "back", Widgets.On(profile.Close)),
        new Node("Name", Box(0, 84)) { profile.Name, new SnugText { Widest = 480 } },
        new Node("Flag", Box(66, 44)) { profile.Flag },
        Widgets.RoundButton("EditNameBtn", Box(66, 66), "pencil", profile.EditNameBtn),
    };

    static Node Fleet(PlayerInfoSceneMgr profile) => new("Fleet", Area(36, 864, 864, 180, BottomLeft))
    {
        new Image("Skin/Plate"),
        Widgets.LevelShield("ShipLv", Spot(30, 34, 96, 110), profile.ShipLvValue),
        Widgets.Label("ShipName", Spot(150, 24, 270, 60), profile.ShipName, Lettering.Heading.At(46), Align.Left),
        Widgets.Label("PR", Spot(151, 84, 280, 36), profile.PRText, Lettering.Small.At(24), Align.Left),
        new Node("Grade", Spot(150, 122, 28, 28)) { profile.GradeIcon },
        new Node("Stars", Spot(184, 122, 140, 28)) { profile.GradeStars, profile.GradeStars.Row(28, 27) },
        Widgets.LevelShield("CaptainLv", Spot(444, 34, 96, 110), profile.CaptainLvValue),
        Widgets.Label("CaptainName", Spot(564, 24, 270, 60), profile.CaptainName, Lettering.Heading.At(46), Align.Left),
        Widgets.Label("Skill", Spot(565, 84, 280, 36), profile.CaptainSkill, Lettering.Small.At(24), Align.Left),
    };

    static Node Deeds(PlayerInfoSceneMgr profile) => new("Deeds", Area(948, 36, 936, 816, TopRight))
    {
        new Image("Skin/DialogPlate"),
        new Node("Inside", Inset(42, 36, 42, 36))
        {
            new Node("League", Spot(-6, 0, 216, 216)) { profile.LeagueIcon },
            Widgets.Label("LeagueName", Spot(234, 24, 600, 84), profile.CupLvName, Lettering.Heading.At(60), Align.Left),
            Widgets.Icon("Cup", Spot(234, 120, 60, 60), "trophy"),
            new Node("Score", Spot(306, 120, 400, 60)) { new Text(Lettering.Number.At(48)) { Align = Align.Left }, profile.ScoreText },
            Deed(0, "battle", "[[profile_wins]]", profile.WinValue),
            Deed(290, "crown", "[[profile_best_player]]", profile.BestValue),
            Deed(580, "score-cup", "[[profile_best_score]]", profile.HeighestScoreValue),
            Clan(profile), profile.NoOwnGuildText,
            Widgets.LevelShield("Lv", Spot(0, 660, 72, 84), profile.LvText),
            Experience(profile),
            Widgets.Label("Id", Spot(624, 684, 228, 36), profile.IdText, Lettering.Small, Align.Right),
        },
    };

    static Node Deed(float x, string icon, string about, Amount value) => new(icon, Spot(x, 252, 272, 252))
    {
        new Image("Skin/Row"),
        Widgets.Icon("Icon", Box(102, 102).On(Top).At(0, -24), icon),
        new Node("Value", Spot(18, 132, 236, 60)) { new Text(Lettering.Number.At(50)), value },
        Widgets.Words("About", Spot(12, 192, 248, 42), about, Lettering.Small.At(24)),
    };

    static Node Clan(PlayerInfoSceneMgr profile)
    {
        profile.NoOwnGuildText.Add(new Image("Skin/Row"));
        profile.NoOwnGuildText.Add(Widgets.Words("Text", Inset(24, 12, 24, 12), "[[profile_no_clan]]", Lettering.Small.At(28)));
        profile.Guild.Add(new Image("Skin/Card"));
        profile.Guild.Add(new Node("Icon", Spot(24, 6, 78, 78)) { profile.GuildIcon });
        profile.Guild.Add(new Node("Name", Spot(156, 10, 670, 50)) { profile.GuildName });
        profile.Guild.Add(Widgets.Label("Job", Spot(157, 60, 670, 36), profile.GuildJob, Lettering.Body.At(26), Align.Left));
        return profile.Guild;
    }

    static Node Experience(PlayerInfoSceneMgr profile)
    {
        profile.ExpPorgressBg.Add(Widgets.Bar("Bar", Spot(0, 0, 522, 36), profile.ExpProgress, "Gold", figure: profile.ExpText));
        return profile.ExpPorgressBg;
    }

    /// <summary>What one can do about another player.</summary>
    static Node Choices(PlayerInfoSceneMgr profile) => new("Choices", Area(948, 888, 936, 156, BottomRight))
    {
        new Stack { Lanes = 2, Spacing = 12, Grows = false },
        Widgets.TextButton("MakeFriendsBtn", Box(462, 72), "[[friends_add]]", profile.MakeFriendsBtn, "Confirm", "friends", size: 32),
        Widgets.TextButton("InviteBtn", Box(462, 72), "[[invite]]", profile.InviteJoinGuildBtn, icon: "clan", size: 32),
        Widgets.TextButton("Up", Box(462, 72), "[[profile_promote]]", profile.GuildBtn1, icon: "arrow-up", size: 32),
        Widgets.TextButton("Down", Box(462, 72), "[[profile_demote]]", profile.GuildBtn2, icon: "arrow-down", size: 32),
        Widgets.TextButton("Fire", Box(462, 72), "[[profile_expel]]", profile.GuildBtn3, "Warn", "close", size: 32),
    };
}
