namespace Korvane;

/// <summary>The rewards that the chest view turns over next, and which models show them. Who asks for a chest empties it first.</summary>
public sealed class CardResourceMgr : Component, ISingle<CardResourceMgr>
{
    const int FreeBox = 2, CaptainBox = 1, HolidayChest = -1;

    string _box = "";

    public static CardResourceMgr? Ins => ISingle<CardResourceMgr>.Ins;

    public List<MyCard> Cards { get; } = [];

    /// <summary>-1 holiday, 1 captains, 2 free, all others treasure.</summary>
    public int BoxType { get; private set; }

    public void ClearCards() => Cards.Clear();

    /// <summary>Chooses the chest to open.</summary>
    public void LoadBoxObjs(int type, int quality)
    {
        BoxType = type;
        _box = type switch
        {
            HolidayChest => "HolidayChest",
            FreeBox => $"FreeBox{quality}",
            CaptainBox => $"CaptainBox{quality}",
            _ => $"TreasureBox{quality}",
        };
    }

    /// <summary>Makes all ready for a chest that was won.</summary>
    public void LoadChest(MyChest chest)
    {
        LoadBoxObjs(chest.IsForCaptains ? CaptainBox : 0, chest.Quality);
        LoadCardObjs();
    }

    /// <summary>Chooses the model of each card: ships by their quality, captains above them.</summary>
    public void LoadCardObjs()
    {
        foreach (var card in Cards) card.Index = IndexOf(card);
    }

    /// <summary>The chest, new.</summary>
    public Node? BoxIns() => Resources.Load("RewardItem/" + _box);

    /// <summary>A card's model, new.</summary>
    public static Node? CardIns(MyCard card) => Resources.Load("RewardItem/" + card.Type switch
    {
        MyCard.Gem => "Diamond",
        MyCard.Gold => "Coin",
        _ => $"Card{card.Index}",
    });

    static int IndexOf(MyCard card) => card.Type switch
    {
        MyCard.Gem or MyCard.Gold => 0,
        MyCard.CaptainPice => (Config.captains.Find(card.Id)?.Quality ?? 1) + 4,
        _ => Config.ships.Find(card.Id)?.Quality ?? 1,
    };
}
