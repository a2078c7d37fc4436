using Msg;
using static Engine.Place;

namespace Korvane;

/// <summary>The best players by their score, and the best clans of the season, with the season's shop and the cups of the past.</summary>
public sealed class TotalRankMgr : RankPage, ISingle<TotalRankMgr>
{
    public static TotalRankMgr? Ins => ISingle<TotalRankMgr>.Ins;

    public required Node HistoryBtn { get; init; }

    protected override DateTimeOffset End => Me.SeasonEndTime;

    protected override async Routine<(IEnumerable<RankedPlayer> Rows, RankedPlayer? Own)> AskPlayers()
    {
        var a = await Client.TotalRankMembers();
        return (a.Players.Select(player => RankedPlayer.Of(player, ofWeek: false)), a.SelfInfo == null ? null : RankedPlayer.Of(a.SelfInfo, ofWeek: false));
    }

    protected override Routine<WeeklyRankClansA> AskClans() => Client.WeeklyRankClans(isSeason: true);

    protected override async Routine Renew(MainClient client)
    {
        await Menu.Busy(client.GetSeasonChangeInfo());
        Menu.ShowNewSeasonDialog();
    }

    protected override void OnChanged() => HistoryBtn.Active = ShowsClans;

    static void ShowHistory()
    {
        SoundMgr.Play("ButtonOn");
        ClanRankHistoryMgr.Open();
    }

    static void ShowSeasonShop()
    {
        SoundMgr.Play("ButtonOn");
        Menu.Open<SeasonShopMgr>();
    }

    static void ShowSeasonDes()
    {
        SoundMgr.Play("ButtonOn");
        var rules = Menu.Show<RulesMgr>();
        rules.Init("[[season_des]]");
        rules.SetAlign(Align.Left);
    }

    public static Node Build()
    {
        var podium = WinnersSteps.Build(Area(36, 204, 852, 708, BottomLeft));
        var board = RankBoard.Build("Board", Inset(936, 192, 36, 226), out var ranks);
        var page = new TotalRankMgr
        {
            Btns = new Choice(), Board = ranks, Podium = podium.Get<WinnersSteps>(), RemainingTime = new Countdown(),
            HistoryBtn = Widgets.TextButton("History", Area(36, 948, 420, 96, BottomLeft), "[[ranks_past]]", Widgets.On(ShowHistory), icon: "trophy", size: 36),
        };
        var timer = Widgets.Timer("Timer", Area(936, 948, 264, 60, BottomRight), new Text(Lettering.Number));
        timer.Get("Text").Add(page.RemainingTime);
        return new Node("Total", Fill)
        {
            page, podium, Widgets.Choice("Btns", Area(936, 144, 948, 66, TopRight), page.Btns, "[[ranks_players]]", "[[ranks_clans]]"), board, page.HistoryBtn,
            timer, Widgets.RoundButton("Rules", Area(1212, 942, 72, 72, BottomRight), "information", Widgets.On(ShowSeasonDes)),
            Widgets.TextButton("Shop", Area(1308, 912, 576, 132, BottomRight), "[[season_shop]]", Widgets.On(ShowSeasonShop), "Action", "ticket", 54),
        };
    }
}
