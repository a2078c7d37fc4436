using Msg;
using static Engine.Place;

namespace Korvane;

/// <summary>The clan among itself: its talk over the long table, the board of requests, and what its battle rooms do. Beside it what one can do from here.</summary>
public sealed class GuildChatMgr : Component, ISingle<GuildChatMgr>, IDraws
{
    const int Talk = 0, Requests = 1, Rooms = 2;

    static readonly string[] _pages = ["[[clan_talk]]", "[[clan_requests]]", "[[clan_battles]]"], _icons = ["chat", "ship-pieces", "battle"];

    int _open;

    public static GuildChatMgr? Ins => ISingle<GuildChatMgr>.Ins;

    public required Image GuildIcon { get; init; }
    public required Text GuildName { get; init; }

    /// <summary>How many members there are, of how many.</summary>
    public required Text OnlineValue { get; init; }
    public required Image Flag { get; init; }

    /// <summary>Each with a dot while something new waits there.</summary>
    public required IReadOnlyList<PageRow> Btns { get; init; }
    public required PageRow Applications { get; init; }

    /// <summary>Talk with its input, requests, rooms.</summary>
    public required IReadOnlyList<Node> Lists { get; init; }

    public required Button BossBtn { get; init; }
    public required Countdown BossRemainingTime { get; init; }

    public required Button CardBtn { get; init; }
    public required Node CardBtnText { get; init; }
    public required Countdown RemainingTime { get; init; }

    static MyPlayer Me => GameData.MyPlayerInfo!;
    static MenuMgr Menu => MenuMgr.Ins!;

    public void Draw()
    {
        ShipResources.SetGuildIcon(GuildIcon, Me.ClanIcon, Me.ClanLv);
        GuildName.Content = Me.ClanName;
        OnlineValue.Content = $"{GameData.MyClan?.MemberNum ?? 0} / {Config.clan.Row.MaxMember}";
        Flag.Sprite = ShipResources.FlagSpr(GameData.GetFalgName(GameData.MyClan?.Region ?? Me.Region));
        for (int i = 0; i < Btns.Count; i++) Btns[i].Show(i == _open, GameData.NewGuidMessageTypes[i] && i != _open);
        Applications.Node.Active = Me.ClanJob >= ClanJob.DeputyLeader;
        Applications.Show(isOpen: false, GameData.ApplyJoinPlayers.Count > 0);
        ShowBoss();
        ShowRequest();
    }

    void ShowBoss()
    {
        bool isIn = Me.ClanActiveTime <= GameData.Now;
        BossBtn.Enable(isIn);
        BossRemainingTime.End = isIn ? Me.ClanBossRemainingTime : Me.ClanActiveTime;
        BossRemainingTime.About = isIn ? "[[boss_leaves]]" : "[[open_remaining]]";
        BossRemainingTime.Node.Active = BossRemainingTime.End > GameData.Now;
    }

    void ShowRequest()
    {
        bool mayAsk = GameData.GetAskForRemaining() < 1;
        CardBtn.Enable(mayAsk);
        (CardBtnText.Active, RemainingTime.Node.Active) = (mayAsk, !mayAsk);
        RemainingTime.End = GameData.TimeIn(GameData.GetAskForRemaining());
    }

    void Open(int page)
    {
        SoundMgr.Play("ButtonOn");
        ShowPage(page);
    }

    internal void ShowPage(int page)
    {
        _open = page;
        for (int i = 0; i < Lists.Count; i++) Lists[i].Active = i == page;
        Draw();
    }

    protected override void OnShown() => ShowPage(Talk);

    void AstFor()
    {
        Open(Requests);
        Menu.Open<AskForMgr>();
    }

    void ToBossBattle()
    {
        SoundMgr.Play("ButtonOn");
        Menu.Play(MeetBoss());
    }

    static async Routine MeetBoss()
    {
        var a = await Menu.Busy(MainClient.Ins!.GetClanBossInfo());
        if (a.Rlt == GetClanBossInfoA.Types.Rlt.Success) Menu.FromGuildToBossBattle(a);
        else Menu.ShowTips("[[refused]]");
    }

    /// <summary>One of the pages, chosen or not.</summary>
    public sealed class PageRow : Component
    {
        public required Image Row { get; init; }
        public required Text Name { get; init; }
        public required Node Dot { get; init; }

        public void Show(bool isOpen, bool isWaiting)
        {
            Row.Mark(isOpen);
            Dot.Active = isWaiting;
        }

        public static PageRow Make(string icon, string name, Action pressed)
        {
            var row = new PageRow { Row = new Image("Skin/Row"), Name = new Text(Lettering.Body.At(32).In(Palette.Parchment)) { Align = Align.Left }, Dot = Widgets.Dot() };
            _ = new Node("Page", Box(384, 84))
            {
                row, row.Row, Widgets.On(pressed), Widgets.Icon("Icon", Box(66, 66).On(Left).At(15, 0), icon),
                new Node("Name", Inset(105, 6, 24, 6)) { row.Name, new LanguageLabel { Value = name } }, row.Dot,
            };
            return row;
        }
    }

    public static Node Build()
    {
        GuildChatMgr chat = null!;
        var list = Inset(60, 36, 516, 138);
        chat = new GuildChatMgr
        {
            GuildIcon = new Image(), GuildName = new Text(Lettering.Title) { Align = Align.Left, HasMarkup = false },
            OnlineValue = new Text(Lettering.Body.At(28).In(Palette.ParchmentShade)) { Align = Align.Left },
            Flag = new Image(),
            Btns = [.. _pages.Select((page, i) => PageRow.Make(_icons[i], page, () => chat.Open(i)))],
            Applications = PageRow.Make("friends", "[[clan_applications]]", () => { SoundMgr.Play("ButtonOn"); Menu.Open<ApplyJoinGuildMgr>(); }),
            Lists =
            [
                new Node("Talk", Fill)
                {
                    ClanChatPages.Talk("Lines", Inset(60, 168, 516, 138)),
                    ClanChatPages.Say(new(BottomLeft, BottomRight, Bottom, new(-228, 36), new(-576, 114))),
                },
                ClanChatPages.Requests("Requests", Inset(36, 36, 516, 144)), ClanChatPages.Rooms("Rooms", list),
            ],
            BossBtn = Widgets.On(() => chat.ToBossBattle()), BossRemainingTime = new Countdown(),
            CardBtn = Widgets.On(() => chat.AstFor()), RemainingTime = new Countdown { About = "[[open_remaining]]" },
            CardBtnText = Widgets.Words("Text", Inset(90, 12, 18, 6), "[[clan_ask]]", Lettering.Button.At(44)),
        };
        return new Node("Chat", Fill) { chat, new Follows(chat.Draw) { Interval = 1 }, new Node("Lists", Fill) { chat.Lists }, Side(chat) };
    }

    static Node Side(GuildChatMgr chat) => new("Side", Area(1440, 144, 444, 900, TopRight))
    {
        new Image("Skin/DialogPlate"),
        new Node("Emblem", Spot(30, 30, 120, 120)) { chat.GuildIcon },
        new Node("Name", Spot(165, 36, 252, 54)) { chat.GuildName },
        new Node("Flag", Spot(166, 99, 42, 28)) { chat.Flag },
        new Node("Members", Spot(220, 92, 130, 42)) { chat.OnlineValue },
        Widgets.RoundButton("Info", Spot(354, 90, 60, 60), "information", Widgets.On(() => GuildInfoMgr.Show(Me.ClanTag))),
        new Node("Pages", Spot(30, 174, 384, 390)) { new Stack { Spacing = 9, Grows = false }, chat.Btns.Select(row => row.Node).ToArray(), chat.Applications.Node },
        Widgets.Pressed("Boss", Spot(30, 576, 384, 132), "Skin/ButtonPlain", chat.BossBtn,
            Widgets.Icon("Image", Spot(24, 18, 90, 90), "sunk"),
            Widgets.Words("Name", Spot(132, 18, 240, 54), "[[battle_mode_boss_name]]", Lettering.Title.At(38), Align.Left),
            new Node("Time", Spot(133, 72, 240, 36)) { new Text(Lettering.Small.At(24).In(Palette.Parchment)) { Align = Align.Left }, chat.BossRemainingTime }),
        Widgets.Pressed("Ask", Spot(30, 726, 384, 144), "Skin/ButtonPlain", chat.CardBtn,
            Widgets.Icon("Image", Box(78, 78).On(Left).At(12, 3), "pencil"), chat.CardBtnText,
            new Node("Left", Inset(90, 12, 18, 6)) { new Text(Lettering.Button.At(44)), chat.RemainingTime }),
    };
}
