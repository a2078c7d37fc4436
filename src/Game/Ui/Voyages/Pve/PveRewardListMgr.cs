namespace Korvane;

/// <summary>All that a chapter pays, step by step. The last chapter pays every few stages without end, and its best players besides.</summary>
public sealed partial class PveRewardListMgr : BaseDialog, IDraws
{
    readonly List<PveRewardItemUI> _steps = [];

    /// <summary>Holds the steps of a chapter.</summary>
    public required Node Steps { get; init; }

    /// <summary>The stages of the last one, and below them its feats.</summary>
    public required Node EndlessPage { get; init; }

    public required ListView ListView2 { get; init; }
    public required PveFeat Item4Rank { get; init; }
    public required PveFeat Item4Bester { get; init; }
    public required LanguageLabel Title { get; init; }

    public int Chapter { get; private set; }

    static MenuMgr Menu => MenuMgr.Ins!;
    static MainClient Client => MainClient.Ins!;
    static Msg.GetPveInfoA Pve => GameData.PveInfo!;

    /// <summary>The server knows how it stands with the feats.</summary>
    public static void Open(int chapter)
    {
        if (chapter < Campaign.EndlessChapter) Menu.Open<PveRewardListMgr>(list => list.Init(chapter, null));
        else Menu.Play(Ask());

        async Routine Ask()
        {
            var feats = await Menu.Busy(Client.GetPveFMRewardInfo());
            Menu.Open<PveRewardListMgr>(list => list.Init(chapter, feats));
        }
    }

    public void Init(int chapter, Msg.GetPveFMRewardInfoA? feats)
    {
        Chapter = chapter;
        Title.Value = PveTitleUI.NameOf(chapter);
        (Steps.Active, EndlessPage.Active) = (feats == null, feats != null);
        if (feats != null) ShowFeats(feats);
        else
            for (int i = 0, count = Config.pve_reward.Of(chapter).Level.Count; i < count; i++)
            {
                var step = PveRewardItemUI.Step(i, count);
                Steps.Add(step);
                _steps.Add(step.Get<PveRewardItemUI>());
            }
    }

    public void Draw()
    {
        if (Chapter == 0) return;
        for (int i = 0; i < _steps.Count; i++) _steps[i].Show(Chapter, i);
        if (!EndlessPage.Active) return;
        bool isNew = ListView2.Count == 0;
        ListView2.Show(PveReward.Reached(Chapter) / Config.pve_config.Row.FModeRewardLevel + 1);
        if (isNew) ListView2.Refill(Math.Max(0, PveReward.Taken(Chapter) - 1));
    }

    void ShowFeats(Msg.GetPveFMRewardInfoA feats)
    {
        Pve.HasFmRankReward = feats.FinalModeRankRewardState == EndlessFeats.PlaceDue;
        Pve.HasFmBesterReward = feats.FinalModeBesterRewardState == EndlessFeats.BestDue;
        int band = PveRanks.BandOf(feats.FinalModeSelfRank);
        Item4Rank.Show(PveRanks.Band(band), Config.pve_f_mode_rank.All[band].RewardGem, Pve.HasFmRankReward, feats.FinalModeRankRewardState == EndlessFeats.PlaceEarned);
        Item4Bester.Show("1", Config.pve_config.Row.FModeBesterReward, Pve.HasFmBesterReward, feats.FinalModeBesterRewardState == EndlessFeats.BestEarned);
        GameData.HasChanged();
    }

    void ReceiveReward(int type)
    {
        SoundMgr.Play("ButtonOn");
        Menu.Play(Receive());

        async Routine Receive()
        {
            var result = await Menu.Busy(Client.ReceivePveFMReward(type));
            if (result != Msg.ReceivePveFMRewardA.Types.Rlt.Success)
            {
                Menu.ShowTips($"{result}");
                return;
            }
            Menu.AnimationGetDiamond((type == EndlessFeats.Place ? Item4Rank : Item4Bester).Num.Node, 0, toC: false);
            ShowFeats(await Menu.Busy(Client.GetPveFMRewardInfo()));
        }
    }
}
