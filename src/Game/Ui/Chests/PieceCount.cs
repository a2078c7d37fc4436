namespace Korvane;

/// <summary>All pieces that the player has at one moment, to see later what has come.</summary>
sealed class PieceCount
{
    readonly Dictionary<(int Type, int Id), long> _before = All().ToDictionary(card => (card.Type, card.Id), card => card.Num);

    /// <summary>A card for each kind.</summary>
    public IReadOnlyList<MyCard> Gained()
    {
        var cards = All().ToList();
        foreach (var card in cards) card.Num -= _before.GetValueOrDefault((card.Type, card.Id));
        cards.RemoveAll(card => card.Num <= 0);
        return cards;
    }

    static IEnumerable<MyCard> All() =>
    [
        .. GameData.AllShips.Values.SelectMany(ship => ship.Modules.Select((module, i) => new MyCard { Type = i + 1, Id = ship.CfgId, Num = module.Pices })),
        .. GameData.AllCaptains.Values.Select(captain => new MyCard { Type = MyCard.CaptainPice, Id = captain.CfgId, Num = captain.Pices }),
    ];
}
