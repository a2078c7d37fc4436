using Msg;
using static Engine.Place;

namespace Korvane;

/// <summary>Takes sailors on. The server draws them; here they come up the signal lines.</summary>
public sealed class CrewGetPanelUI : Component
{
    /// <summary>Steps of the guide through the first crew.</summary>
    const int TouchGetCrewBtn = 1003, TouchGetCrewGoldBtn = 1004, GetCrewGoldReturn = 1005, TouchGetCrewGemBtn = 1006, GetCrewGemReturn = 1007, TouchManageCrewBtn = 1009;

    Job? _drawing;

    public required RecruitTable Gold { get; init; }
    public required RecruitTable Gems { get; init; }
    public required CrewReveal GetPanel { get; init; }

    /// <summary>The tables, which make way for the new sailors.</summary>
    public required Node BtnPanel { get; init; }

    /// <summary>Told whether the new sailors are being shown.</summary>
    public required Action<bool> Revealing { get; init; }

    /// <summary>Where the guided player finds whom he lacks: a gunner for gold, then somebody for the special weapon. Null if he can have nobody.</summary>
    public RecruitTable? Guided => CrewSceneMgr.Step == 0 && Gold.IsWithinReach ? Gold : CrewSceneMgr.Step < 2 && Gems.IsWithinReach ? Gems : null;

    static MenuMgr Menu => MenuMgr.Ins!;

    public void GetCrewByType(RecruitKind kind)
    {
        if (_drawing is { IsRunning: true }) return;
        var rules = Config.sailor_config.Row;
        bool canPay = kind switch
        {
            RecruitKind.GoldOne => GameData.IsGuide || Menu.CheckGoldEnough(rules.GoldOnce),
            RecruitKind.GoldFive => Menu.CheckGoldEnough(rules.GoldQuintic),
            RecruitKind.GemOne => GameData.IsGuide || Menu.CheckDiamondEnough(rules.GemOnce),
            RecruitKind.GemFive => Menu.CheckDiamondEnough(rules.GemQuintic),
            _ => true,
        };
        SoundMgr.Play(canPay ? "ButtonOn" : "ErrorSound");
        if (canPay) _drawing = Run(IRecruit(kind));
    }

    /// <summary>The player has greeted them.</summary>
    public void OkBtnOnclick()
    {
        SoundMgr.Play("ButtonOn");
        ClearGetCards();
        Guide4MainMgr.StepOn(GetCrewGemReturn, null);
        if (Guide4MainMgr.At(GetCrewGoldReturn) is { } guide) Lead(guide, Gems.IsWithinReach ? Gems : null);
    }

    /// <summary>Shows who has signed on.</summary>
    public void Reveal(IReadOnlyList<int> ids)
    {
        Show(isReveal: true);
        GetPanel.Show(ids);
    }

    protected override void OnShown()
    {
        ClearGetCards();
        if (Guide4MainMgr.At(TouchGetCrewBtn) is { } guide) Lead(guide, Guided);
    }

    /// <summary>To a table, or else on to the places of the crew.</summary>
    void Lead(Guide4MainMgr guide, RecruitTable? table)
    {
        int step = table == null ? TouchManageCrewBtn : table.IsGold ? TouchGetCrewGoldBtn : TouchGetCrewGemBtn;
        guide.NextStep(table?.One.Node, step - guide.GetStep());
    }

    void ClearGetCards() => Show(isReveal: false);

    void Show(bool isReveal)
    {
        (GetPanel.Node.Active, BtnPanel.Active) = (isReveal, !isReveal);
        Revealing(isReveal);
    }

    async Routine IRecruit(RecruitKind kind)
    {
        var a = await Menu.Busy(MainClient.Ins!.RecruitCrew(kind));
        if (a.Rlt != RecruitCrewA.Types.Rlt.Success)
        {
            Menu.ShowTips("[[refused]]");
            return;
        }
        Reveal([.. a.Crews.Select(card => card.Id)]);
        if ((Guide4MainMgr.At(TouchGetCrewGoldBtn) ?? Guide4MainMgr.At(TouchGetCrewGemBtn)) is { } guide) guide.NextStep(GetPanel.Button, 1);
    }

    public static CrewGetPanelUI Build(Action<bool> revealing)
    {
        CrewGetPanelUI panel = null!;
        panel = new CrewGetPanelUI
        {
            Gold = RecruitTable.Build(isGold: true, Area(36, 300, 900, 744, Bottom), kind => panel.GetCrewByType(kind)),
            Gems = RecruitTable.Build(isGold: false, Area(984, 300, 900, 744, Bottom), kind => panel.GetCrewByType(kind)),
            GetPanel = CrewReveal.Build(() => panel.OkBtnOnclick()), BtnPanel = new Node("Tables", Fill), Revealing = revealing,
        };
        panel.BtnPanel.Add(panel.Gold.Node);
        panel.BtnPanel.Add(panel.Gems.Node);
        _ = new Node("Recruiting", Fill) { panel, panel.BtnPanel, panel.GetPanel.Node };
        return panel;
    }
}
