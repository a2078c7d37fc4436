using static Engine.Place;

namespace Korvane;

/// <summary>One of the last chapter's best: how far he came, and when.</summary>
public sealed class PveFmRankItemUI : Component, ICell
{
    Func<int, Msg.Player4PveRank>? _find;

    public required PlayerLine Line { get; init; }
    public required Text ScoreText { get; init; }
    public required Text TimeText { get; init; }

    /// <param name="find">The player of a row, in a list.</param>
    public static Node Build(Place place, Func<int, Msg.Player4PveRank>? find)
    {
        var (score, time) = (new Text(Lettering.Number.At(46)) { Align = Align.Right }, new Text(Lettering.Body.At(26).In(Palette.Parchment)) { Align = Align.Left });
        var node = Widgets.PlayerLine(place, out var line, hasPlace: true, hasBelow: false, name: 260,
            Widgets.Icon("Clock", Box(40, 40).On(Right).At(-360, 0), "clock"), new Node("Time", Box(150, 50).On(Right).At(-204, 0)) { time },
            Widgets.Icon("Flag", Box(54, 54).On(Right).At(-138, 0), "flag"), new Node("Score", Box(110, 70).On(Right).At(-24, 0)) { score });
        node.Add(new PveFmRankItemUI { Line = line, ScoreText = score, TimeText = time, _find = find });
        return node;
    }

    public void ScrollCellIndex(int index) => Show(_find!(index));

    public void Show(Msg.Player4PveRank player)
    {
        Line.Show(player.Id, player.Name, player.Region, player.Score, Math.Max(1, player.Rank));
        if (player.Rank is < 1 or > 1000) (Line.Rank.Content, Line.Medal.Node.Active) = (PveRanks.Of(player.Rank), false);
        ScoreText.Content = $"{player.Level}";
        TimeText.Content = player.RecordTime;
    }
}
