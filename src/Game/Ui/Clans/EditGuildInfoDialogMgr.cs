using Msg;

namespace Korvane;

/// <summary>What a clan is to others: its banner on the left, and what one chooses for it on the right is at once sewn onto it. It founds a clan, or changes one.</summary>
public sealed partial class EditGuildInfoDialogMgr : BaseDialog, ISingle<EditGuildInfoDialogMgr>, IDraws
{
    const int FirstEmblem = 25, Conditions = 3;

    bool _isCreate;
    int _icon = FirstEmblem, _condition = 1, _score = 1;
    string _region = "";

    public static EditGuildInfoDialogMgr? Ins => ISingle<EditGuildInfoDialogMgr>.Ins;

    public required LanguageLabel Title { get; init; }
    public required Image Cloth { get; init; }
    public required Image GuildIcon { get; init; }

    /// <summary>Of a clan that is there already.</summary>
    public required Text GuildName { get; init; }
    public required Text GuildId { get; init; }
    public required IReadOnlyList<Node> EditParts { get; init; }

    /// <summary>Of one to be founded.</summary>
    public required TextField NameInput { get; init; }
    public required Text CreateCostText { get; init; }
    public required IReadOnlyList<Node> CreateParts { get; init; }

    public required TextField DesInput { get; init; }
    public required LanguageLabel ConditionText { get; init; }
    public required Text NeedCupText { get; init; }
    public required Image Flag { get; init; }

    public required PageView Pages { get; init; }
    public required IReadOnlyList<GuildIconUI> Icons { get; init; }
    public required IReadOnlyList<Image> PageIcons { get; init; }
    public required Button Back { get; init; }
    public required Button Next { get; init; }

    static MyPlayer Me => GameData.MyPlayerInfo!;
    static MenuMgr Menu => MenuMgr.Ins!;
    static MainClient Client => MainClient.Ins!;
    static int CreateCost => Config.clan.Row.CreatePrice;

    public static void Open(bool isCreate)
    {
        SoundMgr.Play("ButtonOn");
        Menu.Open<EditGuildInfoDialogMgr>(form => form.InitSate(isCreate));
    }

    public void InitSate(bool isCreate)
    {
        _isCreate = isCreate;
        if (!isCreate && GameData.MyClan is { } clan)
        {
            (_icon, _condition, _score, _region) = (Math.Max(1, clan.Icon), clan.Condition, clan.RequireScoreIdx, clan.Region);
            DesInput.Content = clan.Description.Heard();
        }
        else _region = Me.Region;
        Title.Value = isCreate ? "[[ranks_clans]]" : "[[clan_ours]]";
        foreach (var part in CreateParts) part.Active = isCreate;
        foreach (var part in EditParts) part.Active = !isCreate;
        CreateCostText.Content = LanguagesTool.Number(CreateCost);
    }

    /// <summary>From the list of regions.</summary>
    public void ChangeRegion(string region)
    {
        _region = region;
        Show();
    }

    public void ChangeCondition(bool toNext)
    {
        _condition = Wrap(_condition, toNext, Conditions);
        Show();
    }

    public void ChangeNeedCup(bool toNext)
    {
        _score = Wrap(_score, toNext, Config.arena.All.Count);
        Show();
    }

    /// <param name="index">From 1.</param>
    public void ChangeSelectIcon(int index)
    {
        _icon = index;
        Show();
    }

    /// <summary>The name may have changed meanwhile.</summary>
    public void Draw()
    {
        (GuildName.Content, GuildId.Content) = (Me.ClanName, $"#{Me.ClanTag}");
        if (_isCreate != (Me.ClanTag == "")) CloseAnim();       // a clan has taken him in, or let him go
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        Pages.SetItemNum(PageIcons.Count);
        Pages.OnPageChanged += ShowPage;
        Pages.PageTo((_icon - 1) / GuildIconUI.APage);
        ShowPage((_icon - 1) / GuildIconUI.APage);
        Show();
    }

    void ShowPage(int page)
    {
        for (int i = 0; i < PageIcons.Count; i++) PageIcons[i].Sprite = i == page ? "Skin/PageDotOn" : "Skin/PageDot";
        Stepper.Enable(Back, page > 0);
        Stepper.Enable(Next, page < PageIcons.Count - 1);
    }

    void Show()
    {
        Cloth.Sprite = $"GuildIcon/banner{_icon}";
        GuildIcon.Sprite = ShipResources.GuildIconIns(_icon);
        foreach (var icon in Icons) icon.SetSelected(icon.Index == _icon);
        ConditionText.Value = $"[[join_guild_condition{_condition}]]";
        NeedCupText.Content = $"{LanguagesTool.Number(ClanCharter.RequiredScore(_score))}+";
        Flag.Sprite = ShipResources.FlagSpr(GameData.GetFalgName(_region));
    }

    static int Wrap(int value, bool toNext, int most) => (value - 1 + (toNext ? 1 : most - 1)) % most + 1;

    void Create()
    {
        if (NameInput.Content.Trim() == "") Menu.Refuse("[[input_guild_name]]");
        else if (!Menu.CheckDiamondEnough(CreateCost)) SoundMgr.Play("ErrorSound");
        else
        {
            SoundMgr.Play("ButtonOn");
            Run(ICreate());
        }
    }

    async Routine ICreate()
    {
        switch (await Menu.Busy(Client.CreateClan(NameInput.Content.Trim(), _region, DesInput.Content.Trim(), _condition, _score, _icon)))
        {
            case CreateClanA.Types.Rlt.Success: break;
            case CreateClanA.Types.Rlt.ErrSensitive: Menu.Refuse("[[name_sensitive_prompt]]"); break;
            case CreateClanA.Types.Rlt.ErrInClanAlready: Menu.Refuse("[[in_clan_already]]"); break;
            case CreateClanA.Types.Rlt.ErrNotEnoughGold: Menu.Refuse("[[diamond_not_enough]]"); break;
            default: Menu.Refuse("[[refused]]"); break;
        }
    }

    void ModifyInfo()
    {
        SoundMgr.Play("ButtonOn");
        Run(IModifyInfo());
    }

    /// <summary>Whatever shows the clan hears of it as its other members do.</summary>
    async Routine IModifyInfo()
    {
        switch (await Menu.Busy(Client.EidtClan(Me.ClanName, _region, _condition, _score, DesInput.Content.Trim(), _icon)))
        {
            case EditClanA.Types.Rlt.Success: CloseAnim(); break;
            case EditClanA.Types.Rlt.ErrSensitive: Menu.Refuse("[[name_sensitive_prompt]]"); break;
            case EditClanA.Types.Rlt.ErrLimited: Menu.Refuse("[[job_not_match]]"); break;
            default: Menu.Refuse("[[refused]]"); break;
        }
    }

    void Close() => CloseAnim("ButtonOff");
}
