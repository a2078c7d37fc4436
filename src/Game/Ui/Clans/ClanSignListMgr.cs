using Msg;
using static Engine.Place;

namespace Korvane;

/// <summary>The page of the clan's log with all who have signed in today, each in his own hand.</summary>
public sealed class ClanSignListMgr : BaseDialog
{
    const int Lines = 9, Hands = 6;

    int _page;

    public List<Player4Clan> Members { get; } = [];

    /// <summary>Writes the places of the two pages.</summary>
    public required IReadOnlyList<Cell> Cells { get; init; }
    public required Node EmptyText { get; init; }
    public required LanguageLabel Title { get; init; }
    public required Button Back { get; init; }
    public required Button Next { get; init; }

    public void Init(IEnumerable<Player4Clan> members)
    {
        Members.Clear();
        Members.AddRange(members.OrderByDescending(member => member.Score).ThenByDescending(member => member.ClanJob).ThenBy(member => member.State));
        EmptyText.Active = Members.Count == 0;
        Title.UpdateParams($"{Members.Count}");
        Show(0);
    }

    void Turn(int by)
    {
        SoundMgr.Play("ButtonOn");
        Show(_page + by);
    }

    void Show(int page)
    {
        _page = page;
        for (int i = 0; i < Cells.Count; i++)
        {
            int place = page * Cells.Count + i;
            Cells[i].Node.Active = place < Members.Count;
            if (place < Members.Count) Cells[i].ScrollCellIndex(place);
        }
        (Back.Node.Active, Next.Node.Active) = (page > 0, (page + 1) * Cells.Count < Members.Count);
    }

    [Template("Scenes/ClanSignListPanel")]
    static Node Build()
    {
        ClanSignListMgr log = null!;
        log = new ClanSignListMgr
        {
            Cells = [.. Enumerable.Range(0, 2 * Lines).Select(i => Signed(i, () => log))], Title = new LanguageLabel { Value = "[[clan_signed]]" },
            EmptyText = Widgets.Words("EmptyText", Spot(96, 108, 672, 660), "[[clan_signed_none]]", Lettering.Body.At(34).In(Palette.Wood)),
            Back = Widgets.On(() => log.Turn(-1)), Next = Widgets.On(() => log.Turn(1)),
        };
        return Widgets.Board(log, Area(120, 138, 1680, 894, Middle), new Image("Skin/LogBook"), log.Title, () => log.CloseAnim("ButtonOff"), contents:
        [
            .. log.Cells.Select(cell => cell.Node), log.EmptyText,
            Widgets.RoundButton("Back", Box(66, 66).On(BottomLeft).Around(Middle).At(90, 18), "arrow-left", log.Back),
            Widgets.RoundButton("Next", Box(66, 66).On(BottomRight).Around(Middle).At(-90, 18), "arrow-right", log.Next),
        ]);
    }

    static Cell Signed(int place, Func<ClanSignListMgr> log)
    {
        var score = new Text(Lettering.Body);
        var hand = new Image();
        PlayerLine line = null!;
        var row = Widgets.PlayerLine(Spot(place < Lines ? 72 : 876, 96 + place % Lines * 79, 732, 75), out line, hasPlace: true, hasBelow: true, name: 220,
            Widgets.Score(Box(130, 40).On(Right).At(-196, 0), score), new Node("Hand", Box(180, 48).On(Right).At(-9, 0)) { hand });
        line.IsOnPaper = true;
        var cell = new Cell(index =>
        {
            var member = log().Members[index];
            line.Show(member.Id, member.Name, member.Region, member.Score, index + 1);
            line.SayJob(member.ClanJob);
            score.Content = LanguagesTool.Number(member.Score);
            hand.Sprite = $"Skin/Signature{member.Id % Hands + 1}";
        });
        row.Add(cell);
        return cell;
    }
}
