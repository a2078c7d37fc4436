using Msg;
using static Engine.Place;

namespace Korvane;

/// <summary>The best players and clans of this week, what their places are worth, and the way to the league's chest.</summary>
public sealed class WeeklyRankMgr : RankPage, ISingle<WeeklyRankMgr>, IDraws
{
    const int Bands = 3;

    Job? _shaking;

    public static WeeklyRankMgr? Ins => ISingle<WeeklyRankMgr>.Ins;

    public required IReadOnlyList<(Text Rank, Text Reward)> RewardItems { get; init; }
    public required Node ChestBtn { get; init; }
    public required Node ChestDot { get; init; }

    protected override DateTimeOffset End => GameData.WeeklyRankRefreshTime;

    /// <summary>Follows the chest, which opens once a league is over.</summary>
    public void Draw()
    {
        ChestBtn.Active = GameData.GetArenaLvByScore(Me.BestScore) >= Config.unlock_sys.Row.League;
        bool isReady = Me.LeagueState == LeagueStates.Chest;
        ChestDot.Active = isReady;
        var icon = ChestBtn.Get("Text").Get<Caption>().Icon;
        if (isReady && _shaking is not { IsRunning: true }) _shaking = Run(Shake(icon));
        else if (!isReady)
        {
            _shaking?.Stop();
            icon.StopTweens();
            icon.Roll = 0;
        }
        if (GameData.WeeklyRankRewards.Count > 0) Menu.ShowWeekRankReward();
    }

    protected override async Routine<(IEnumerable<RankedPlayer> Rows, RankedPlayer? Own)> AskPlayers()
    {
        var a = await Client.WeeklyRankMembers();
        return (a.Players.Select(player => RankedPlayer.Of(player, ofWeek: true)), a.SelfInfo == null ? null : RankedPlayer.Of(a.SelfInfo, ofWeek: true));
    }

    protected override Routine<WeeklyRankClansA> AskClans() => Client.WeeklyRankClans(isSeason: false);

    protected override async Routine Renew(MainClient client)
    {
        await Menu.Busy(client.GetWeekRankReward());
        Me.LeagueState = LeagueStates.Chest;
        GameData.HasChanged();
    }

    /// <summary>Three bands for players and three for clans, in the table's order.</summary>
    protected override void OnChanged()
    {
        var rows = Config.league_level.All;
        for (int i = 0; i < Bands; i++)
        {
            int row = ShowsClans ? Bands + i : i, first = i == 0 ? 1 : rows[row - 1].RewardsRanking + 1;
            (RewardItems[i].Rank.Content, RewardItems[i].Reward.Content) = ($"{first}~{rows[row].RewardsRanking}", $"×{rows[row].RewardsGem}");
        }
    }

    static async Routine Shake(Node icon)
    {
        while (true)
        {
            foreach (float degrees in (float[])[-12, 24, -24, 24, -12]) await icon.RollBy(degrees, 0.08f);
            await Wait.Seconds(1.6f);
        }
    }

    void ShowRules()
    {
        SoundMgr.Play("ButtonOn");
        var rules = Menu.Show<RulesMgr>();
        rules.Init(ShowsClans ? "[[weekly_rank_g_rules]]" : "[[weekly_rank_p_rules]]");
        rules.SetAlign(Align.Left);
    }

    static void ShowLeagueChestDialog()
    {
        SoundMgr.Play("ButtonOn");
        Menu.Show<LeagueChestMgr>();
    }

    public static Node Build()
    {
        WeeklyRankMgr page = null!;
        var podium = WinnersSteps.Build(Area(36, 144, 852, 708, BottomLeft));
        var board = RankBoard.Build("Board", Inset(936, 192, 36, 226), out var ranks);
        var dot = Widgets.Dot();
        var chest = Widgets.TextButton("Chest", Area(1308, 912, 576, 132, BottomRight), "[[league_chest]]", Widgets.On(ShowLeagueChestDialog), "Action", "chest-3", 54);
        chest.Add(dot);
        page = new WeeklyRankMgr
        {
            Btns = new Choice(), Board = ranks, Podium = podium.Get<WinnersSteps>(), RemainingTime = new Countdown(), ChestBtn = chest, ChestDot = dot,
            RewardItems = [.. Enumerable.Range(0, Bands).Select(_ => (new Text(Lettering.Body.In(Palette.Parchment)), new Text(Lettering.Number)))],
        };
        var timer = Widgets.Timer("Timer", Area(936, 948, 264, 60, BottomRight), new Text(Lettering.Number));
        timer.Get("Text").Add(page.RemainingTime);
        return new Node("Weekly", Fill)
        {
            page, new Follows(page.Draw), podium,
            new Node("Rewards", Area(36, 876, 852, 168, BottomLeft)) { new Image("Skin/Plate"), page.RewardItems.Select((item, i) => Band(i, item.Rank, item.Reward)).ToArray() },
            Widgets.Choice("Btns", Area(936, 144, 948, 66, TopRight), page.Btns, "[[ranks_players]]", "[[ranks_clans]]"), board,
            timer, Widgets.RoundButton("Rules", Area(1212, 942, 72, 72, BottomRight), "information", Widgets.On(() => page.ShowRules())), chest,
        };
    }

    static Node Band(int i, Text rank, Text reward) => Widgets.Row($"Band{i + 1}", Spot(24 + i * 272, 24, 260, 120),
        new Node("RankText", Spot(12, 9, 236, 36)) { rank }, Widgets.Price("Reward", Spot(12, 45, 236, 66), reward, "gems", 44));
}
