namespace Korvane;

/// <summary>In the evening everybody sits in the tavern, and what is said there drifts over the water: to the world, in the clan, and what clans offer to who has none.</summary>
public sealed partial class ChatMgr : BaseDialog, ISingle<ChatMgr>, IDraws
{
    const int Everybody = 0, Clan = 1, Pages = 4;

    bool? _hadClan;
    bool _hasLeftInput;

    public static ChatMgr? Ins => ISingle<ChatMgr>.Ins;

    /// <summary>Everybody, clan, requests, battles; and world and invitations for who has no clan.</summary>
    public required Choice Tabs { get; init; }
    public required Choice ClanlessTabs { get; init; }

    /// <summary>One for each tab, of both choices.</summary>
    public required IReadOnlyList<Node> Dots { get; init; }
    public required IReadOnlyList<Node> ClanlessDots { get; init; }

    /// <summary>Of the four tabs, and the invitations in place of the clan's talk.</summary>
    public required IReadOnlyList<Node> Panels { get; init; }
    public required Node Invitations { get; init; }

    public required ChatList Lines { get; init; }
    public required ChatInput MessageInput { get; init; }
    public required ChatPopMgr PopMgr { get; init; }

    /// <summary>Whom the next line to the world answers.</summary>
    public string ReplyName { get; private set; } = "";

    static bool HasClan => GameData.MyPlayerInfo!.ClanTag != "";
    static MenuMgr Menu => MenuMgr.Ins!;

    int Open => HasClan ? Tabs.Open : ClanlessTabs.Open;

    public void Draw()
    {
        if (HasClan != _hadClan) Enter(HasClan);
        if (Open == Everybody && GameData.HasNewWorldMessage) GameData.SaveWorldMessageLooked();
        Lines.Show(WorldTalk.Read().Select(line => new ChatEntry(line.Chat.Id, () =>
            ChatTextItemUI.Make(line.Said, line.Chat.SendAt, line.Chat.SenderId, line.Chat.ReplyName, PopMgr.ShowPop), line.Chat.SenderId)));

        Dots[Everybody].Active = ClanlessDots[Everybody].Active = GameData.HasNewWorldMessage;
        for (int i = 0; i < GameData.NewGuidMessageTypes.Length; i++) Dots[i + 1].Active = GameData.NewGuidMessageTypes[i] && Open != i + 1;
        ClanlessDots[Clan].Active = GameData.InviteList.Count > 0 && Open != Clan;
    }

    /// <summary>The next line to the world answers him, unless the player turns to something else first.</summary>
    public void Reply(string name)
    {
        MessageInput.Field.Focus();
        (ReplyName, _hasLeftInput) = (name, false);
        ShowHint();
    }

    protected override void OnCreated()
    {
        Tabs.Changed += ShowPage;
        ClanlessTabs.Changed += ShowPage;
        MessageInput.Field.Ended += _ => EndEditing();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        ShowPause();
    }

    protected override void OnDestroyed()
    {
        GameData.SaveWorldMessageLooked();
        GameData.SaveGuildMessageLooked();
    }

    /// <summary>After he has joined a clan, or left it, for whatever reason.</summary>
    void Enter(bool hasClan)
    {
        bool isFirst = _hadClan == null;
        _hadClan = hasClan;
        (Tabs.Node.Active, ClanlessTabs.Node.Active) = (hasClan, !hasClan);
        Show(isFirst ? Everybody : Clan);
    }

    void ShowPage(int page)
    {
        SoundMgr.Play("ButtonOn");
        Show(page);
    }

    internal void Show(int page)
    {
        if (HasClan) Tabs.Open = page;
        else ClanlessTabs.Open = Math.Min(page, Clan);
        for (int i = 0; i < Pages; i++) Panels[i].Active = i == page && (HasClan || i == Everybody);
        Invitations.Active = page != Everybody && !HasClan;
        GameData.HasChanged();
    }

    async Routine Say(string words)
    {
        GameData.LastWorldChatTime = (float)Time.Real;
        await MainClient.Ins!.WorldTalk(WorldTalk.Tame(words), ReplyName);
        ReplyName = "";
        ShowHint();
    }

    /// <summary>A press on the button ends the editing too, so a reply outlives that once.</summary>
    void EndEditing()
    {
        if (_hasLeftInput) ReplyName = "";
        _hasLeftInput = ReplyName != "";
        ShowHint();
    }

    void ShowHint() => MessageInput.Field.Hint!.Get<LanguageLabel>().Value = ReplyName == "" ? "[[chat_say]]" : $"@{ReplyName.Plain()}";

    /// <summary>Nobody talks to the world without a pause.</summary>
    void ShowPause()
    {
        double left = GameData.LastWorldChatTime == 0 ? 0 : GameData.LastWorldChatTime + Config.game_config.Row.WorldChatCd - Time.Real;
        string text = left > 0 ? $"[[sent_message]] ({Math.Ceiling(left)})" : "[[sent_message]]";
        var label = MessageInput.SendBtn.Node.All<LanguageLabel>().First();
        if (label.Value != text) label.Value = text;
        MessageInput.MaySpeak = left <= 0;
    }
}
