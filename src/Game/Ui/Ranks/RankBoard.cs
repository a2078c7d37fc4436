using Msg;
using static Engine.Place;

namespace Korvane;

/// <summary>A ranking of players or of clans, with the own place always at its foot. A press on that one goes there.</summary>
public sealed class RankBoard : Component
{
    const float High = 86, Spacing = 9;

    IReadOnlyList<RankedPlayer> _players = [];
    IReadOnlyList<ClanData4Rank> _clans = [];
    int _ownRank;

    /// <summary>Beside what is scored.</summary>
    public string Icon { get; set; } = "trophy";

    public required ListView ListView { get; init; }
    public required ListView ListView4Clan { get; init; }
    public required RankRow SelfInfo { get; init; }
    public required RankRow SelfGuildInfo { get; init; }

    /// <summary>In place of the own row.</summary>
    public required LanguageLabel SelfNoHasText { get; init; }
    public required Node NoneText { get; init; }

    /// <param name="own">Null for who is not ranked.</param>
    /// <param name="first">The row at the top.</param>
    public void Show(IEnumerable<RankedPlayer> players, RankedPlayer? own, int first = 0)
    {
        _players = [.. players.OrderBy(player => player.Rank)];
        ShowLists(isClans: false, _players.Count);
        if (own != null) SelfInfo.Show(own, Icon, isOwnRow: true);
        ShowOwn(SelfInfo, own?.Rank ?? 0, own != null, "[[ranks_unranked]]");
        ListView.Count = _players.Count;
        ListView.Refill(Begin(ListView, first));
    }

    /// <param name="own">Without a tag for who has no clan.</param>
    public void Show(IEnumerable<ClanData4Rank> clans, ClanData4Rank? own, int first = 0)
    {
        _clans = [.. clans.OrderBy(clan => clan.Rank)];
        ShowLists(isClans: true, _clans.Count);
        bool hasClan = own is { Tag: not "" };
        if (hasClan) SelfGuildInfo.Show(own!, Icon, isOwnRow: true);
        ShowOwn(SelfGuildInfo, own?.Rank ?? 0, hasClan, "[[profile_no_clan]]");
        ListView4Clan.Count = _clans.Count;
        ListView4Clan.Refill(Begin(ListView4Clan, first));
    }

    public void Clear()
    {
        _players = [];
        _clans = [];
        ListView.Clear();
        ListView4Clan.Clear();
        NoneText.Active = false;
    }

    void ShowLists(bool isClans, int count)
    {
        (ListView.Node.Active, ListView4Clan.Node.Active) = (!isClans, isClans);
        NoneText.Active = count == 0;
    }

    void ShowOwn(RankRow row, int rank, bool isThere, string otherwise)
    {
        _ownRank = rank;
        SelfInfo.Node.Active = isThere && row == SelfInfo;
        SelfGuildInfo.Node.Active = isThere && row == SelfGuildInfo;
        SelfNoHasText.Node.Active = !isThere;
        SelfNoHasText.Value = otherwise;
    }

    /// <summary>A short list ends before that row is at the top: then it begins with a whole one above.</summary>
    static int Begin(ListView list, int first) => Math.Clamp(list.Count - (int)MathF.Ceiling(list.Node.Height / (High + Spacing)), 0, first);

    void GoToOwn()
    {
        var list = ListView.Node.Active ? ListView : ListView4Clan;
        if (_ownRank < 1 || list.Count < _ownRank) return;
        SoundMgr.Play("ButtonOn");
        list.Refill(RankRow.FirstFor(_ownRank, list.Count));
    }

    public static Node Build(string name, Place place, out RankBoard board)
    {
        RankBoard made = null!;
        var foot = new Place(BottomLeft, BottomRight, Bottom, default, new(0, High + 6));
        Node own = RankRow.OfPlayer(foot, out var self), ownClan = RankRow.OfClan(foot, out var selfClan);
        board = made = new RankBoard
        {
            ListView = new ListView { Cell = () => Player(made), Spacing = Spacing }, ListView4Clan = new ListView { Cell = () => Clan(made), Spacing = Spacing },
            SelfInfo = self, SelfGuildInfo = selfClan, SelfNoHasText = new LanguageLabel(),
            NoneText = Widgets.Words("NoneText", Inset(0, High, 0, 0), "[[ranks_none]]", Lettering.Title),
        };
        foreach (var row in (Node[])[own, ownClan])
        {
            row.Add(Widgets.Pressed("Find", Fill, null, Widgets.On(() => made.GoToOwn())));
            row.Active = false;
        }
        made.NoneText.Active = false;
        var none = new Node("NoOwn", foot)
        {
            new Image("Skin/Row"), Widgets.Label("Text", Inset(24, 9, 24, 9), made.SelfNoHasText, Lettering.Body.At(30).In(Palette.ParchmentShade)),
        };
        return new Node(name, place)
        {
            made, new Node("Players", Inset(0, High + 15, 0, 0)) { made.ListView },
            new Node("Clans", Inset(0, High + 15, 0, 0)) { made.ListView4Clan }, made.NoneText, none, own, ownClan,
        };
    }

    static Node Player(RankBoard board)
    {
        var node = RankRow.OfPlayer(Row(High), out var row);
        node.Add(new Cell(index => row.Show(board._players[index], board.Icon)));
        return node;
    }

    static Node Clan(RankBoard board)
    {
        var node = RankRow.OfClan(Row(High), out var row);
        node.Add(new Cell(index => row.Show(board._clans[index], board.Icon)));
        return node;
    }
}
