using Msg;
using static Engine.Place;

namespace Korvane;

/// <summary>An event match is over, and its cup is turned over: whatever it brought runs out.</summary>
public sealed class ActiveMatchRewardMgr : Component
{
    const float Savoured = 2;

    long _id;
    bool _isTaking;

    public required LanguageLabel Name { get; init; }
    public required Text SelfRank { get; init; }
    public required Text SelfPoint { get; init; }

    /// <summary>Battles won, in the clans' cup.</summary>
    public required LanguageLabel RateText { get; init; }

    /// <summary>Between which places the own one is paid.</summary>
    public required LanguageLabel RankText { get; init; }
    public required Image Icon { get; init; }
    public required Node NoRankRewardTips { get; init; }
    public required Node Gems { get; init; }
    public required Node Gold { get; init; }
    public required IReadOnlyList<MatchTaskUI> TaskList { get; init; }

    static MenuMgr Menu => MenuMgr.Ins!;

    public static void Show(long match) => Menu.Play(IShow(match));

    static async Routine IShow(long match)
    {
        var info = await Menu.Busy(MainClient.Ins!.ActiveMatchRewardInfo(match));
        Menu.Open<ActiveMatchRewardMgr>(screen => screen.Init(match, info));
    }

    public void Init(long id, ActiveMatchRewardInfoA reward)
    {
        _id = id;
        if (EventMatch.Find(id) is not { } match) return;
        match.SelfRank = reward.SelfRank;
        match.WriteName(Name);
        (SelfRank.Content, SelfPoint.Content) = (RankRow.PlaceOf(reward.SelfRank), LanguagesTool.Number(match.SelfPoint));
        RateText.Node.Active = match.Kind() == ActiveMatchKind.Clans;
        RateText.UpdateParams($"{reward.SelfRate}");
        var band = MatchBand.Of(match.IsOfClans()).FirstOrDefault(band => reward.SelfRank >= 1 && reward.SelfRank <= band.Last);
        RankText.Node.Active = band.Last > 0;
        RankText.Value = $"[[rank]] {band.Places}";
        Icon.Sprite = match.IsOfClans() ? ShipResources.GuildIconIns(GameData.MyPlayerInfo!.ClanIcon) : "Icon/ranking";
        (Gems.Active, NoRankRewardTips.Active) = (reward.RankReward > 0, reward.RankReward == 0);
        Write(Gems, reward.RankReward);
        int gold = match.TaskList.Where(task => task.Progress >= task.Condition).Sum(task => task.RewardGold);
        Gold.Active = gold > 0;
        Write(Gold, gold);
        MatchTaskUI.Show(TaskList, match.TaskList);
    }

    static void Write(Node gain, int amount) => gain.Get("Num").Get<Text>().Content = LanguagesTool.Number(amount);

    void Receive()
    {
        if (_isTaking) return;
        SoundMgr.Play("ButtonOn");
        Run(IReceive());
    }

    async Routine IReceive()
    {
        _isTaking = true;
        try
        {
            var rlt = await Menu.Busy(MainClient.Ins!.ReceiveActiveMatchReward(_id));
            switch (rlt)
            {
                case ReceiveActiveMatchRewardA.Types.Rlt.Success:
                    if (Gold.Active) Menu.AnimationGetGold(Gold, toC: false);
                    if (Gems.Active) Menu.AnimationGetDiamond(Gems, 0, toC: false);
                    Menu.ShowTips("[[receive_success]]");
                    await Wait.Seconds(Savoured);
                    break;
                case ReceiveActiveMatchRewardA.Types.Rlt.ErrOverTime: Menu.ShowTips("[[active_match_reward_over_time]]"); break;
                default: Menu.ShowTips("[[refused]]"); return;
            }
        }
        finally
        {
            _isTaking = false;
        }
        Leave();
    }

    /// <summary>What is taken, or too late, is gone from the list.</summary>
    void Leave()
    {
        GameData.ActiveMatchList.RemoveAll(match => match.MatchId == _id);
        _id = 0;
        GameData.HasChanged();
        Menu.Close(this);
    }

    void BackMain()
    {
        if (!_isTaking) Menu.Close(this);
    }

    [Template("Scenes/ActiveMatchRewardPanel")]
    static Node Build()
    {
        ActiveMatchRewardMgr reward = null!;
        reward = new ActiveMatchRewardMgr
        {
            Name = new LanguageLabel(), SelfRank = new Text(Lettering.Number.At(96).In(Palette.Gold)),
            SelfPoint = new Text(Lettering.Number.At(42)) { Align = Align.Left }, RateText = new LanguageLabel { Value = "[[active_match_rate]]" }, RankText = new LanguageLabel(),
            Icon = new Image(), NoRankRewardTips = Widgets.Words("NoRankReward", Area(72, 594, 480, 96, BottomLeft), "[[ranks_unranked]]", Lettering.Title.At(44), Align.Left),
            Gems = Gain("Gems", 594, "gems"), Gold = Gain("Gold", 708, "gold"),
            TaskList = [.. Enumerable.Range(0, MatchTaskUI.Slots).Select(i => MatchTaskUI.Make(Area(1224, 402 + i * 163, 660, 148, Right)))],
        };
        return Widgets.Screen(reward, reward.Name, () => reward.BackMain(), new ScreenFrame { Scenery = _ => OpenSea.Sky(3), HasVeil = false },
            Widgets.Picture("Rays", Box(2100, 2100).At(-348, -20), "Skin/Rays"),
            Widgets.Picture("Cup", Area(36, 132, 1140, 912, Middle), "poured_cup"), reward.Gems, reward.Gold, reward.NoRankRewardTips,
            new Node("Place", Area(1224, 144, 660, 234, Right))
            {
                new Image("Skin/Plate"), new Node("Icon", Spot(33, 24, 117, 117)) { reward.Icon }, new Node("SelfRank", Spot(162, 24, 216, 117)) { reward.SelfRank },
                Widgets.Label("RankText", Spot(390, 30, 246, 54), reward.RankText, Lettering.Title.At(40), Align.Left),
                Widgets.Label("Rate", Spot(391, 87, 246, 42), reward.RateText, Lettering.Body.In(Palette.ParchmentShade), Align.Left),
                new Node("Points", Spot(30, 147, 600, 63))
                {
                    new Image("Skin/Well"), Widgets.Icon("Icon", Box(62, 62).At(-90, 0), "score-cup"), new Node("SelfPoint", Box(200, 60).At(60, 0)) { reward.SelfPoint },
                },
            },
            new Node("Tasks", Fill) { reward.TaskList.Select(task => task.Node).ToArray() },
            Widgets.TextButton("Take", Area(1224, 900, 660, 144, BottomRight), "[[receive]]", Widgets.On(() => reward.Receive()), "Action", "gift", 70));
    }

    static Node Gain(string name, float y, string icon) => new(name, Area(72, y, 360, 96, BottomLeft))
    {
        Widgets.Icon("Icon", Box(96, 96).On(Left), icon), new Node("Num", Inset(108, 0, 0, 0)) { new Text(Lettering.Number.At(76)) { Align = Align.Left } },
    };
}
