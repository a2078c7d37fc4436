namespace Korvane;

/// <summary>The expedition's chart, unrolled as far as the ship has come: chapter after chapter along her course.</summary>
public sealed partial class PveMgr : Component, IDraws, ISingle<PveMgr>
{
    const int Cells = 11;

    public static PveMgr? Ins => ISingle<PveMgr>.Ins;

    public required ListView ListView { get; init; }

    /// <summary>Goes on with the run that was left.</summary>
    public required Node Btn1 { get; init; }

    public required Text Btn1Stage { get; init; }

    /// <summary>Begins a new one.</summary>
    public required Node Btn2 { get; init; }

    public required LanguageLabel Btn2Text { get; init; }
    public required Text Btn2Stage { get; init; }

    /// <summary>Until the last chapter opens again.</summary>
    public required Countdown Btn2Time { get; init; }

    static MenuMgr Menu => MenuMgr.Ins!;
    static Msg.GetPveInfoA Pve => GameData.PveInfo!;
    static bool IsEndless => Pve.PveIndex >= Campaign.EndlessChapter;

    /// <summary>A run can be gone on with from its second stage.</summary>
    static bool HasRun => !IsEndless && Pve.PveSubIndex > 1;

    public void Draw()
    {
        ListView.Show(Cells);
        Btn1.Active = HasRun;
        Btn1Stage.Content = $"{Pve.PveSubIndex} / {PveStage.Count(Pve.PveIndex)}";
        Btn2Stage.Content = IsEndless ? "" : $"1 / {PveStage.Count(Pve.PveIndex)}";
        CheckBtnEnable();
    }

    protected override void OnShown() => Run(IToIndex());

    protected override void OnFrame()
    {
        if (!IsEndless || Pve.IsCanPlayFinal || Btn2Time.Seconds > 0) return;
        Pve.IsCanPlayFinal = true;
        CheckBtnEnable();
    }

    /// <summary>The last chapter is open only so often a day.</summary>
    void CheckBtnEnable()
    {
        bool isOpen = !IsEndless || Pve.IsCanPlayFinal;
        Btn2.Get<Button>().Interactable = isOpen;
        Btn2.Get<Image>().Sprite = !isOpen ? "Skin/ButtonDisabled" : HasRun ? "Skin/ButtonPlain" : "Skin/ButtonAction";
        (Btn2.Width, Btn2.AnchoredX) = HasRun ? (408, -732) : (660, -36);
        Btn2Text.Node.AnchoredY = IsEndless && isOpen ? 0 : 27;
        Btn2Time.End = GameData.PveNextCanPlayFinalTime;
        Btn2Time.Node.Active = !isOpen;
        Btn2Stage.Node.Active = isOpen && !IsEndless;
    }

    /// <summary>To the first chapter with a reward to take, or else to the current one.</summary>
    async Routine IToIndex()
    {
        await Wait.Frame;
        int current = Pve.PveIndex, due = Enumerable.Range(1, current).FirstOrDefault(PveReward.IsDue, current);
        ListView.Refill(Math.Clamp(due - 1 - PveItemUI.Before, 0, Cells - 1));
        await Wait.Frame;
        ListView.StopMovement();
    }

    void Battle()
    {
        SoundMgr.Play("ButtonOn");
        if (!HasRun)
        {
            Menu.ChangeToBattleReady4Pve();
            return;
        }
        var prompt = Menu.ShowPromptDialog("[[pve_restart_tips]]", 2);
        prompt.SetParams($"{Pve.PveSubIndex}");
        prompt.SetBtn1ClickedEvent(Menu.ChangeToBattleReady4Pve);
    }

    void Continue()
    {
        SoundMgr.Play("ButtonOn");
        GameData.SetBattleKind(BattleMode.Pve);
        GameData.UseShipId = 0;
        World.Scenes.Load("loading");
    }

    static void ShowRules()
    {
        SoundMgr.Play("ButtonOn");
        var rules = Menu.Show<RulesMgr>();
        rules.Init("[[pve_rules]]");
        rules.SetAlign(Align.Left);
    }
}
