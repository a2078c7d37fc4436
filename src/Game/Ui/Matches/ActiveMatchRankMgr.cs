using Msg;
using static Engine.Place;

namespace Korvane;

/// <summary>How an event match stands: a board in its gate, with the own line always at the foot.</summary>
public sealed class ActiveMatchRankMgr : BaseDialog
{
    public required LanguageLabel Title { get; init; }
    public required RankBoard Board { get; init; }

    static MenuMgr Menu => MenuMgr.Ins!;

    public static void Show(long match)
    {
        SoundMgr.Play("ButtonOn");
        if (EventMatch.Find(match) is { } info) Menu.Play(IGetRankInfo(info));
    }

    public void Init(MyActiveMatchInfo match, ActiveMatchRankA ranks)
    {
        match.WriteName(Title);
        Board.Show(ranks.Players.Select(player => RankedPlayer.Of(player, ofWeek: true)), ranks.SelfInfo == null ? null : RankedPlayer.Of(ranks.SelfInfo, ofWeek: true));
    }

    public void Init(MyActiveMatchInfo match, ActiveMatchRankClansA ranks)
    {
        match.WriteName(Title);
        Board.Show(ranks.Clans, ranks.SelfInfo);
    }

    static async Routine IGetRankInfo(MyActiveMatchInfo match)
    {
        if (match.IsOfClans())
        {
            var clans = await Menu.Busy(MainClient.Ins!.GetActiveMatchRankClans(match.MatchId));
            Menu.Open<ActiveMatchRankMgr>(dialog => dialog.Init(match, clans));
        }
        else
        {
            var players = await Menu.Busy(MainClient.Ins!.GetActiveMatchRank(match.MatchId));
            Menu.Open<ActiveMatchRankMgr>(dialog => dialog.Init(match, players));
        }
    }

    [Template("Scenes/ActiveMatchRankPanel")]
    static Node Build()
    {
        var board = RankBoard.Build("Board", Inset(36, 26, 36, 69), out var ranks);
        var dialog = new ActiveMatchRankMgr { Title = new LanguageLabel(), Board = ranks };
        return Widgets.Dialog(dialog, Area(312, 60, 1296, 960, Middle), new Image("Skin/FinishGate"),
            new Node("Plate", Spot(60, 108, 1176, 852)) { new Image("Skin/DialogPlate"), board }, Widgets.Ribbon("Title", Spot(252, 42, 792, 111), dialog.Title),
            Widgets.Cross(() => dialog.CloseAnim("ButtonOff"), Spot(1179, 87, 78, 78)));
    }
}
