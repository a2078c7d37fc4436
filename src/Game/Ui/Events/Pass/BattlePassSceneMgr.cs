namespace Korvane;

/// <summary>The season as a line of levels: free rewards above it, those of the pass below.</summary>
public sealed partial class BattlePassSceneMgr : Component, IDraws, ISingle<BattlePassSceneMgr>
{
    public static BattlePassSceneMgr? Ins => ISingle<BattlePassSceneMgr>.Ins;

    public required LanguageLabel Season { get; init; }

    /// <summary>What is left of the season, or that it is over.</summary>
    public required Node RemainingText { get; init; }
    public required Countdown RemainingTime { get; init; }
    public required Node RemainingLabel { get; init; }

    /// <summary>The finest reward that is still ahead.</summary>
    public required PrizeCard Highlight { get; init; }

    public required LanguageLabel ProgressText { get; init; }
    public required Image Progress { get; init; }
    public required Text Score { get; init; }

    /// <summary>A check once the last level is reached.</summary>
    public required Node ScoreIcon { get; init; }

    /// <summary>The pass that he has.</summary>
    public required Node VipIcon { get; init; }
    public required LanguageLabel VipName { get; init; }

    /// <summary>What it would bring, and the way to it.</summary>
    public required Node GetVipPanel { get; init; }

    /// <summary>Level by level.</summary>
    public required ListView ListView { get; init; }

    static MenuMgr Menu => MenuMgr.Ins!;

    /// <summary>Fetches the new season first, when it has begun.</summary>
    public static void Open()
    {
        if (GameConfig.HideBattleUI) Menu.ChangeVisible();
        else if (Menu.IsOpenFrom(Config.unlock_sys.Row.BattlePass) && Menu.CanTouch) Menu.Play(Go());

        static async Routine Go()
        {
            bool hasNewSeason = GameData.BPEndTime < GameData.Now && GameData.BPNextBTime <= GameData.Now;
            if ((hasNewSeason || GameData.BPInfo == null) && MainClient.Ins is { Connected: true } client) await Menu.Busy(client.GetBattlePassInfo());
            if (PassLevel.Ladder.Count > 0) Menu.Open<BattlePassSceneMgr>();
        }
    }

    public void Draw()
    {
        var now = PassLevel.Current;
        bool isComplete = now.IsReached;
        Season.UpdateParams($"{GameData.BPInfo?.Season}");
        ProgressText.Value = $"[[lv]]\u00A0{now.Number}";
        Progress.Fill = now.Progress / (float)now.Step;
        ScoreIcon.Get<Image>().Sprite = isComplete ? "Icon/check" : "Icon/pass-energy";
        Score.Content = isComplete ? "" : $"{now.Progress} / {now.Step}";
        (VipIcon.Active, GetVipPanel.Active) = (PassLevel.HasVip, !PassLevel.HasVip);
        VipName.Value = PassLevel.HasPremium ? "[[bp_vip2]]" : "[[bp_vip1]]";
        Highlight.Prize = PassLevel.Finest;
        DrawTime();
        ListView.Show(PassLevel.Ladder.Count);
    }

    public void ShowVipDialog()
    {
        SoundMgr.Play("ButtonOn");
        Menu.Open<BattlePassVipMgr>();
    }

    public void ShowRules()
    {
        SoundMgr.Play("ButtonOn");
        var rules = Menu.Show<RulesMgr>();
        rules.Init("[[bp_rules]]");
        rules.SetAlign(Align.Left);
    }

    protected override void OnShown()
    {
        ListView.Count = PassLevel.Ladder.Count;
        ListView.Refill(Math.Max(0, FirstToTake() - 1));
    }

    protected override void OnFrame() => DrawTime();

    /// <summary>Its place on the ladder; the last one when everything is taken.</summary>
    internal static int FirstToTake() => PassLevel.Ladder.FirstOrDefault(level => !level.IsDone && (level.Taken == 0 || PassLevel.HasVip))?.Number - 1 ?? PassLevel.Ladder.Count - 1;

    void DrawTime()
    {
        bool isOver = GameData.BPEndTime <= GameData.Now;
        (RemainingText.Active, RemainingLabel.Active) = (!isOver, isOver);
        RemainingTime.End = GameData.BPEndTime;
    }
}
