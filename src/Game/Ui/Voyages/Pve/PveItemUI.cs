namespace Korvane;

/// <summary>A chapter on the chart: how far one has come there, and the next gems that it pays. The last one has ranks besides.</summary>
public sealed partial class PveItemUI : Component, ICell
{
    enum State { Passed, Current, Locked }

    int _chapter;

    /// <summary>One of <see cref="EndlessFeats"/> that can be taken, or 0.</summary>
    int _feat;

    public required LanguageLabel Name { get; init; }
    public required LanguageLabel ProgressText { get; init; }
    public required Image Icon { get; init; }
    public required Image Rim { get; init; }
    public required Text LevelText { get; init; }
    public required Node CompletedIcon { get; init; }
    public required Node LockIcon { get; init; }

    /// <summary>Stands by the current chapter.</summary>
    public required Image OwnShip { get; init; }

    public required Node Medallion { get; init; }

    /// <summary>All below the picture.</summary>
    public required Node Words { get; init; }

    public required Image CourseIn { get; init; }
    public required Image CourseOut { get; init; }

    /// <summary>The next gems with the stage that pays them.</summary>
    public required Node UnReachPanel { get; init; }

    public required Text Gems { get; init; }
    public required Text Condition { get; init; }

    /// <summary>The same when they can be taken.</summary>
    public required Node CanReceivePanel { get; init; }

    public required LanguageLabel GemsDue { get; init; }

    /// <summary>Of the last chapter alone: rules, the own place, and who came furthest.</summary>
    public required Node Endless { get; init; }

    public required Text RankText { get; init; }
    public required LanguageLabel BestName { get; init; }
    public required Text BestLevel { get; init; }

    static MenuMgr Menu => MenuMgr.Ins!;
    static MainClient Client => MainClient.Ins!;
    static Msg.GetPveInfoA Pve => GameData.PveInfo!;

    bool IsEndless => _chapter == Campaign.EndlessChapter;

    public void ScrollCellIndex(int index)
    {
        _chapter = index + 1;
        var state = _chapter < Pve.PveIndex ? State.Passed : _chapter == Pve.PveIndex ? State.Current : State.Locked;
        Place(index, state);
        Name.Value = PveTitleUI.NameOf(_chapter);
        LevelText.Content = $"{_chapter}";
        LevelText.Node.Parent!.Active = !IsEndless;
        Icon.Sprite = $"CommonUI/chapter{_chapter}";
        Icon.Color = state == State.Locked ? Color.White.Darker(0.55f) : Color.White;
        Rim.Sprite = state == State.Locked ? "Skin/ChapterRimLocked" : "Skin/ChapterRim";
        (LockIcon.Active, CompletedIcon.Active) = (state == State.Locked, state == State.Passed);
        ShowProgress(state);
        ShowReward();
        ShowEndless(state);
    }

    void ShowProgress(State state)
    {
        ProgressText.Value = state == State.Current && IsEndless ? "[[pve_state4]]" : $"[[pve_state{(int)state + 1}]]";
        ProgressText.UpdateParams($"{Pve.BestSubIndex}", $"{PveStage.Count(_chapter)}");
        ProgressText.Get<Text>().Color = state == State.Current ? Palette.EnemySail.Darker(0.2f) : Palette.Wood;
    }

    void ShowReward()
    {
        _feat = !IsEndless ? 0 : Pve.HasFmBesterReward ? EndlessFeats.Best : Pve.HasFmRankReward ? EndlessFeats.Place : 0;
        var next = PveReward.Next(_chapter);
        bool isDue = _feat != 0 || PveReward.IsDue(_chapter);
        (UnReachPanel.Active, CanReceivePanel.Active) = (next != null && !isDue, isDue);
        int gems = _feat switch { EndlessFeats.Best => Config.pve_config.Row.FModeBesterReward, EndlessFeats.Place => PveReward.ForRank(Pve.FmRewardSelfRank), _ => next?.Gems ?? 0 };
        Gems.Content = LanguagesTool.Number(gems);
        GemsDue.Value = LanguagesTool.Number(gems);
        Condition.Content = $"{next?.Stage}";
    }

    void ShowEndless(State state)
    {
        Endless.Active = IsEndless;
        if (!IsEndless) return;
        RankText.Content = PveRanks.Of(Pve.PveSelfRank);
        BestName.Node.Parent!.Active = state != State.Locked && Pve.Bester is { PlayerId: > 0 };
        if (Pve.Bester is not { } best) return;
        BestName.UpdateParams(best.Name.Plain());
        BestName.Get<Text>().Color = best.PlayerId == GameData.MyPlayerInfo!.Id ? Palette.EnemySail.Darker(0.2f) : Palette.Ink;
        BestLevel.Content = $"{best.BestLevel}";
    }

    void OnClick()
    {
        SoundMgr.Play("ButtonOn");
        PveRewardListMgr.Open(_chapter);
    }

    void ReceiveReward()
    {
        SoundMgr.Play("ButtonOn");
        Menu.Play(IReceiveReward());
    }

    async Routine IReceiveReward()
    {
        string result = _feat == 0
            ? $"{await Menu.Busy(Client.ReceivePveReward(_chapter, PveReward.Next(_chapter)!.Value.Stage))}"
            : $"{await Menu.Busy(Client.ReceivePveFMReward(_feat))}";
        if (result == "Success") Menu.AnimationGetDiamond(CanReceivePanel, 0, toC: false);
        else Menu.ShowTips(result);
    }

    static void ShowRules()
    {
        SoundMgr.Play("ButtonOn");
        Menu.Show<PveRulesMgr>();
    }

    static void ShowRank()
    {
        SoundMgr.Play("ButtonOn");
        PveFMRankMgr.Open();
    }

    static void ShowPlayerInfo() => PlayerInfoSceneMgr.Show(Pve.Bester.PlayerId);
}
