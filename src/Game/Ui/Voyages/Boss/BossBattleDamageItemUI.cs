using static Engine.Place;

namespace Korvane;

/// <summary>What a member has done to the clan's boss.</summary>
public sealed class BossBattleDamageItemUI : Component, ICell
{
    Func<int, Msg.Player4BossRank>? _find;

    public required PlayerLine Line { get; init; }
    public required Text Damage { get; init; }

    /// <summary>Compared with the best.</summary>
    public Image? Share { get; init; }

    /// <param name="isWide">With a bar that compares it with the best.</param>
    /// <param name="find">The member of a row, in a list.</param>
    public static Node Build(Place place, bool isWide, Func<int, Msg.Player4BossRank>? find = null)
    {
        var (damage, share) = (new Text(Lettering.Number.At(isWide ? 40 : 30)) { Align = Align.Right }, new Image());
        Node[] more = isWide
            ? [new Node("Damage", Spot(500, 8, 130, 80)) { damage }, Widgets.Bar("Share", Spot(660, 33, 560, 30), share, "Enemy")]
            : [new Node("Damage", Box(84, 60).On(Right).At(-12, 0)) { damage }];
        var node = Widgets.PlayerLine(place, out var line, hasPlace: true, hasBelow: false, name: isWide ? 270 : 112, more);
        node.Add(new BossBattleDamageItemUI { Line = line, Damage = damage, Share = isWide ? share : null, _find = find });
        return node;
    }

    public void ScrollCellIndex(int index)
    {
        Show(_find!(index), index + 1);
        Share!.Fill = (float)_find(index).Damage / Math.Max(1, _find(0).Damage);
    }

    /// <param name="place">0 for who hasn't attacked her yet.</param>
    public void Show(Msg.Player4BossRank member, int place)
    {
        Line.Show(member.Id, member.Name, member.Region, member.Score, Math.Max(1, place));
        Damage.Content = Thousands.Short(member.Damage);
        if (place == 0) (Line.Rank.Content, Line.Medal.Node.Active, Damage.Content) = ("-", false, "");
    }
}
