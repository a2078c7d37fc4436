using static Engine.Place;

namespace Korvane;

public sealed partial class GuildMainMgr
{
    public static Node Build()
    {
        GuildMainMgr hall = null!;
        hall = new GuildMainMgr
        {
            Banner = new Image(), Icon = new Image(), NameText = new Text(Lettering.Heading.At(52)) { HasMarkup = false },
            IdText = new Text(Lettering.Body.At(28).In(Palette.Parchment)), Flag = new Image(),
            Des = new Text(Lettering.Body) { Align = Align.TopLeft, HasMarkup = false }, Condition = new LanguageLabel { Value = "[[clan_condition]]" },
            FundValue = new Amount(), TokenValue = new Amount(), PrestigeValue = new Amount(), ContributionValue = new Amount(), WeeklyActive = new Amount(), SeasonActive = new Amount(),
            MemberNum = new Text(Small) { Align = Align.Left }, GivesLeft = new LanguageLabel { Value = "[[clan_gives_left]]" },
            PacksWaiting = new LanguageLabel { Value = "[[clan_gifts_waiting]]" }, ShopTime = new Countdown { About = "[[refresh_time]]" },
            SignDot = Widgets.Dot(), ContributionDot = Widgets.Dot(), GiftDot = Widgets.Dot(),
            InviteBtn = Widgets.On(Open<InviteMgr>), QuiteText = new LanguageLabel(),
            EditBtn = Widgets.RoundButton("EditBtn", Spot(432, 330, 66, 66), "pencil", Widgets.On(() => EditGuildInfoDialogMgr.Open(isCreate: false))),
        };
        var sign = Widgets.TextButton("Sign", Area(672, 900, 576, 144, Bottom), "[[clan_sign_in]]", Widgets.On(Open<ClanSignMgr>), "Action", "anchor", 68);
        sign.Add(hall.SignDot);
        return new("Hall", Fill) { hall, new Follows(hall.Draw) { Interval = 1 }, Cloth(hall), Treasury(hall), Doors(hall), sign };
    }

    static Lettering Small => Lettering.Small.At(24).In(Palette.Parchment);

    /// <summary>The emblem on its cloth, the name on a ribbon across it.</summary>
    static Node Cloth(GuildMainMgr hall) => new("Banner", Area(720, 144, 480, 474, Top))
    {
        new Node("Cloth", Inset(30, 0, 30, 0)) { hall.Banner }, Widgets.Picture("Rod", new(TopLeft, TopRight, Middle, default, new(12, 24)), "Skin/BannerRod"),
        new Node("Icon", Box(258, 258).On(Top).At(0, -12)) { hall.Icon },
        new Node("Name", Box(600, 108).On(Top).At(0, -270)) { Widgets.Picture("Ribbon", Fill, "Skin/Ribbon"), new Node("Text", Inset(100, 26, 100, 6)) { hall.NameText } },
        new Node("Id", Box(300, 36).On(Top).At(0, -381)) { hall.IdText },
        hall.EditBtn,
    };

    static Node Treasury(GuildMainMgr hall) => new("Treasury", Area(36, 144, 468, 900, TopLeft))
    {
        new Image("Skin/DialogPlate"),
        Widgets.Words("Owns", Spot(36, 36, 330, 42), "[[clan_owns]]", Lettering.Title, Align.Left),
        Widgets.RoundButton("TokenRules", Spot(378, 30, 54, 54), "information", Widgets.On(Open<ClanTokenRulesMgr>)),
        Good(0, "clan-fund", "[[clan_fund]]", hall.FundValue),
        Good(1, "clan-token", "[[clan_tokens]]", hall.TokenValue, Open<ExchangeClanTokenMgr>),
        Good(2, "prestige", "[[clan_prestige]]", hall.PrestigeValue, ExchangePrestige),
        Good(3, "clan-token", "[[clan_tokens_own]]", hall.ContributionValue, isOwn: true),
        Widgets.Words("Activity", Spot(36, 498, 330, 42), "[[clan_active_p]]", Lettering.Title, Align.Left),
        Widgets.RoundButton("ActivityRules", Spot(378, 492, 54, 54), "information", Widgets.On(() => Tell("[[clan_active_p_des]]"))),
        Fact(546, "[[this_week]]", hall.WeeklyActive), Fact(586, "[[this_season]]", hall.SeasonActive),
        new Node("Paper", Spot(36, 648, 396, 216))
        {
            new Image("Skin/Card"),
            new Node("Des", Inset(24, 78, 18, 18)) { hall.Des },
            new Node("Flag", Box(57, 38).On(BottomLeft).At(26, 25)) { hall.Flag },
            Widgets.Label("Condition", new(BottomLeft, BottomRight, Bottom, new(42, 22), new(-120, 44)), hall.Condition, Lettering.Body.At(24).In(Palette.Wood), Align.Left),
        },
    };

    static Node Good(int place, string icon, string about, Amount value, Action? more = null, bool isOwn = false)
    {
        var row = new Node(icon + place, Spot(36, 90 + place * 99, 396, 90))
        {
            new Image(isOwn ? "Skin/RowChosen" : "Skin/Row"), Widgets.Icon("Icon", Box(72, 72).On(Left).At(12, 0), icon),
            new Node("Value", Spot(105, 7, 200, 46)) { new Text(Lettering.Number.At(40)) { Align = Align.Left }, value },
            Widgets.Words("About", Spot(107, 52, isOwn ? 270 : 200, 32), about, Lettering.Small, Align.Left),
        };
        if (more != null) row.Add(Widgets.RoundButton("More", Box(58, 58).On(Right).At(-16, 0), "plus", Widgets.On(more), "Confirm"));
        return row;
    }

    static Node Fact(float y, string about, Amount value) => new(about, Spot(36, y, 396, 40))
    {
        Widgets.Words("About", Inset(0, 0, 150, 0), about, Lettering.Body.In(Palette.ParchmentShade), Align.Left),
        new Node("Value", Inset(240, 0, 0, 0)) { new Text(Lettering.Number.At(30)) { Align = Align.Right }, value },
    };

    static Node Doors(GuildMainMgr hall) => new("Doors", Area(1416, 144, 468, 900, TopRight))
    {
        Door(0, "friends", "[[clan_members]]", hall.ShowGuildInfo, null, new Node("About", About) { hall.MemberNum }),
        Door(1, "upgrade", "[[clan_level]]", Open<ClanLvUpMgr>, hall.ContributionDot, Widgets.Label("About", About, hall.GivesLeft, Small, Align.Left)),
        Door(2, "shop", "[[clan_shop]]", Open<ClanShopMgr>, null, new Node("About", About) { new Text(Small) { Align = Align.Left }, hall.ShopTime }),
        Door(3, "gift", "[[clan_gifts]]", Open<ClanGiftMgr>, hall.GiftDot, Widgets.Label("About", About, hall.PacksWaiting, Small, Align.Left)),
        new Node("Last", new(BottomLeft, BottomRight, Bottom, default, new(0, 90)))
        {
            new Stack { Sideways = true, Spacing = 18, Grows = false },
            Widgets.TextButton("Invite", Box(225, 90), "[[invite]]", hall.InviteBtn, icon: "plus", size: 32),
            Widgets.TextButton("Quite", Box(225, 90), hall.QuiteText, Widgets.On(Quite), size: 32),
        },
    };

    static Place About => Spot(163, 88, 288, 36);

    static Node Door(int place, string icon, string name, Action open, Node? dot, Node about)
    {
        var door = Widgets.Pressed(icon, Spot(0, place * 201, 468, 183), "Skin/ButtonPlain", Widgets.On(open),
            Widgets.Icon("Icon", Box(114, 114).On(Left).At(24, 3), icon), Widgets.Words("Name", Spot(162, 34, 288, 54), name, Lettering.Title.At(42), Align.Left), about);
        if (dot != null) door.Add(dot);
        return door;
    }
}
