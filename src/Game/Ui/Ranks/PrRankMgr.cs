using Msg;
using static Engine.Place;

namespace Korvane;

/// <summary>The strongest players, measured as at the fair: whoever rings the bell is first. Ships of each quality have a ranking of their own.</summary>
public sealed class PrRankMgr : Component, ISingle<PrRankMgr>
{
    const int Qualities = 5, AllShips = 5;

    readonly Dictionary<int, PrRankMembersA> _ranks = [];

    public static PrRankMgr? Ins => ISingle<PrRankMgr>.Ins;

    /// <summary>The quality shown; 5 is all of them together.</summary>
    public int CurIndex { get; private set; }

    public required IReadOnlyList<Image> Btns { get; init; }
    public required RankBoard Board { get; init; }
    public required Striker Striker { get; init; }

    static MenuMgr Menu => MenuMgr.Ins!;

    protected override void OnShown() => Select(AllShips);

    void Press(int quality)
    {
        SoundMgr.Play("ButtonOn");
        if (quality != CurIndex) Select(quality);
    }

    void Select(int quality)
    {
        CurIndex = quality;
        for (int i = 0; i < Btns.Count; i++) Btns[i].Sprite = i + 1 == quality ? "Skin/ButtonConfirm" : "Skin/ButtonPlain";
        if (_ranks.TryGetValue(quality, out var known) && known.Players.Count > 0) Show(known);
        else
        {
            Board.Clear();
            Run(Load(quality));
        }
    }

    async Routine Load(int quality) => Know(quality, await Menu.Busy(MainClient.Ins!.PrRankMembers(quality)));

    internal void Know(int quality, PrRankMembersA ranks)
    {
        _ranks[quality] = ranks;
        if (quality == CurIndex) Show(ranks);
    }

    void Show(PrRankMembersA ranks)
    {
        var players = ranks.Players.Select(RankedPlayer.Of).OrderBy(player => player.Rank).ToArray();
        var own = ranks.SelfInfo is { Pr: > 0 } self ? RankedPlayer.Of(self) : null;
        Board.Show(players, own);
        Striker.Show(players, own);
    }

    public static Node Build()
    {
        PrRankMgr page = null!;
        var striker = Striker.Build(Area(36, 168, 852, 876, BottomLeft));
        var board = RankBoard.Build("Board", Inset(936, 36, 36, 287), out var ranks);
        ranks.Icon = "battle";
        page = new PrRankMgr { Btns = [.. Enumerable.Range(0, Qualities).Select(_ => new Image("Skin/ButtonPlain"))], Board = ranks, Striker = striker.Get<Striker>() };
        return new Node("Power", Fill) { page, striker, board, page.Btns.Select((image, i) => Quality(page, image, i + 1)).ToArray() };
    }

    static Node Quality(PrRankMgr page, Image image, int quality)
    {
        var button = new Node($"Quality{quality}", Area(936 + (quality - 1) * 192, 144, 180, 108, TopRight))
        {
            image, Widgets.On(() => page.Press(quality)),
            Widgets.Words("Text", Inset(9, 12, 9, 60), quality == AllShips ? "[[ranks_all]]" : $"[[ranks_quality{quality}]]", Lettering.Title.At(28)),
        };
        int cards = quality == AllShips ? Qualities - 1 : 1;
        for (int i = 0; i < cards; i++)
            button.Add(Widgets.Picture($"Card{i + 1}", Box(30, 40).On(Top).At((i - (cards - 1) / 2f) * 33, -15), $"Skin/QualityMark{(cards == 1 ? quality : i + 1)}"));
        return button;
    }
}
