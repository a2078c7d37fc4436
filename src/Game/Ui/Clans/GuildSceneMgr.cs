namespace Korvane;

/// <summary>
/// The clan: its chat, its hall, other clans and its battle rooms. Who has none sees only how to get one. Whoever sits in a battle room stays
/// there: nothing else can be opened meanwhile.
/// </summary>
public sealed partial class GuildSceneMgr : Component, ISingle<GuildSceneMgr>, IDraws
{
    const int ChatPage = 0, OwnPage = 1, SearchPage = 2, BattlePage = 3, Pages = 4, TapGuildBtn = 802;

    bool? _hadClan;
    bool _isLoading;

    public static GuildSceneMgr? Ins => ISingle<GuildSceneMgr>.Ins;

    public required LanguageLabel Title { get; init; }

    /// <summary>The pages of a member, and of somebody without a clan.</summary>
    public required Choice Tabs { get; init; }
    public required Choice ClanlessTabs { get; init; }

    /// <summary>Chat, own clan, search, battle rooms.</summary>
    public required IReadOnlyList<Node> Panels { get; init; }

    public required Node ChatDot { get; init; }
    public required Node BattleDot { get; init; }

    /// <summary>Darkens the stage behind pages that are read.</summary>
    public required Image Dusk { get; init; }

    static bool HasClan => GameData.MyPlayerInfo!.ClanTag != "";

    public static void Open() => MenuMgr.Ins!.Open<GuildSceneMgr>(clan => MenuMgr.Ins.CloseScreens(but: clan));

    /// <summary>Straight to the battle rooms, whatever is open.</summary>
    /// <param name="room">The one to join, or 0.</param>
    public static void OpenRoom(long room)
    {
        var menu = MenuMgr.Ins!;
        menu.Opened<ChatMgr>()?.CloseAnim();
        if (Ins == null) menu.CloseScreens();
        menu.ForceOpen<GuildSceneMgr>(screen => screen.ShowBattleRoomFromChat(room));
    }

    public void ShowBattleRoomFromChat(long room)
    {
        Draw();
        if (!HasClan) return;
        Show(BattlePage);
        if (room != 0) Panels[BattlePage].Get<GuildBattleMgr>().JoinRoomByChat(room);
    }

    public void Draw()
    {
        GameData.ClanMatchRoomId = GuildBattleMgr.FindOwnRoom()?.Id ?? 0;
        if (HasClan != _hadClan) Enter(HasClan);
        if (HasClan && GameData.MyClan == null && !_isLoading) Run(Load());
        ChatDot.Active = Tabs.Open != ChatPage && (GameData.NewGuidMessageTypes.Contains(true) || GameData.ApplyJoinPlayers.Count > 0);
        BattleDot.Active = Tabs.Open != BattlePage && Due.ClanBattle;
        Lock(GameData.ClanMatchRoomId != 0);
    }

    protected override void OnCreated()
    {
        Tabs.Changed += Show;
        ClanlessTabs.Changed += _ =>
        {
            ClanlessTabs.Open = 0;      // the form has the same choice at its head
            EditGuildInfoDialogMgr.Open(isCreate: true);
        };
    }

    protected override void OnStarted() => Guide4MainMgr.StepOn(TapGuildBtn, null);

    protected override void OnDestroyed()
    {
        GameData.ClanMatchRoomId = 0;
        GameData.SaveGuildMessageLooked();
    }

    /// <summary>After he has joined a clan, founded one, or left it, for whatever reason.</summary>
    void Enter(bool hasClan)
    {
        bool isFirst = _hadClan == null;
        _hadClan = hasClan;
        (Tabs.Node.Active, ClanlessTabs.Node.Active) = (hasClan, !hasClan);
        Title.Value = hasClan ? "[[home_clan]]" : "[[ranks_clans]]";
        if (!isFirst) Get<ScreenFrame>().Show(Scenery());
        if (!isFirst && !hasClan && MenuMgr.Ins!.OtherLayer.Children[^1] == Node) CloseDialogs();
        Show(!hasClan ? SearchPage : GameData.ClanMatchRoomId != 0 ? BattlePage : ChatPage);
    }

    /// <summary>They were about his clan, unless another screen lies over this one.</summary>
    static void CloseDialogs()
    {
        foreach (var dialog in MenuMgr.Ins!.DialogPanel.All<BaseDialog>())
            if (dialog is not PromptDialogMgr) dialog.CloseAnim();
    }

    internal void Show(int page)
    {
        Tabs.Open = page;
        for (int i = 0; i < Pages; i++) Panels[i].Active = i == page;
        Dusk.Alpha = page switch { OwnPage => 0, ChatPage => 0.3f, _ => 0.45f };
        GameData.HasChanged();      // what he looks at needs no dot
    }

    void Lock(bool isInRoom)
    {
        for (int page = 0; page < BattlePage; page++)
        {
            var tab = Tabs.Node.Get($"Page{page + 1}");
            tab.Get<Button>().Interactable = !isInRoom;
            tab.Get("Text").Get<Text>().Alpha = isInRoom ? 0.35f : 1;
        }
        // The way back, and those to the shop.
        foreach (string way in (string[])["Head/Back", "Gold/More", "Gems/More"]) Node.Get(way).Get<Button>().Enable(!isInRoom);
    }

    async Routine Load()
    {
        _isLoading = true;
        try
        {
            await MenuMgr.Ins!.Busy(MainClient.Ins!.ClanData(GameData.MyPlayerInfo!.ClanTag));
        }
        finally
        {
            _isLoading = false;
        }
    }

    static Node Scenery() => HasClan ? ClanHall.Build() : HarbourView.Bay(HomeIsland.IsNight);
}
