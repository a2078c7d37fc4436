using Msg;
using static Engine.Place;

namespace Korvane;

/// <summary>Who has given how much to the clan today, counted on an abacus.</summary>
public sealed class ContributionRankMgr : BaseDialog
{
    const int TokensACoin = 10, MostCoins = 12;

    public List<Player4Clan> Members { get; } = [];

    public required ListView ListView { get; init; }
    public required Node EmptyText { get; init; }

    public void Init(IEnumerable<Player4Clan> members)
    {
        Members.Clear();
        Members.AddRange(members.OrderByDescending(member => member.Contribution));
        EmptyText.Active = Members.Count == 0;
        ListView.Show(Members.Count);
    }

    [Template("Scenes/ContributionRankPanel")]
    static Node Build()
    {
        ContributionRankMgr rank = null!;
        rank = new ContributionRankMgr
        {
            ListView = new ListView { Cell = () => Rod(rank), Spacing = 15 },
            EmptyText = Widgets.Words("EmptyText", Inset(60, 72, 60, 60), "[[clan_givers_none]]", Lettering.Body.At(34).In(Palette.ParchmentShade)),
        };
        return Widgets.Board(rank, Area(240, 138, 1440, 900, Middle), new Image("Skin/Abacus"),
            new LanguageLabel { Value = "[[clan_givers]]" }, () => rank.CloseAnim("ButtonOff"), contents:
            [new Node("List", Inset(60, 75, 60, 60)) { rank.ListView }, rank.EmptyText]);
    }

    static Node Rod(ContributionRankMgr rank)
    {
        Text score = new(Lettering.Number), given = new(Lettering.Number.At(42));
        var coins = Enumerable.Range(0, MostCoins).Select(i => Widgets.Picture($"Coin{i + 1}", Box(40, 60).On(Left).At(10 + i * 42, 0), "Skin/AbacusCoin")).ToArray();
        PlayerLine line = null!;
        var row = Widgets.PlayerLine(Row(81), out line, hasPlace: true, hasBelow: true, name: 200, Widgets.Score(Box(150, 45).On(Left).At(435, 0), score),
            new Node("Rod", new(Left, Right, Middle, new(234, 0), new(-732, 12))) { new Image("Skin/BannerRod"), coins },
            new Node("Given", Box(110, 66).On(Right).At(-12, 0)) { given });
        row.Add(new Cell(index =>
        {
            var member = rank.Members[index];
            line.Show(member.Id, member.Name, member.Region, member.Score, index + 1);
            line.SayJob(member.ClanJob);
            (score.Content, given.Content) = (LanguagesTool.Number(member.Score), LanguagesTool.Number(member.Contribution));
            for (int i = 0; i < coins.Length; i++) coins[i].Active = i < member.Contribution / TokensACoin;
        }));
        return row;
    }
}
