using Msg;

namespace Korvane;

/// <summary>
/// Credits what an answer brings, and queues it for the chest view: gems, gold, then the pieces. Pieces of a ship or captain
/// that the player's lists do not hold are left out.
/// </summary>
static class Rewards
{
    /// <summary>Pieces go to their ships and captains; gems and gold are only shown.</summary>
    public static void Reveal(IEnumerable<Pice> pices, long gold = 0, long gem = 0)
    {
        if (gem > 0) Queue(new MyCard { Type = MyCard.Gem, Num = gem });
        if (gold > 0) Queue(new MyCard { Type = MyCard.Gold, Num = gold });
        foreach (var pice in pices)
        {
            Credit(pice);
            var card = new MyCard();
            card.MergeMsg(pice);
            Queue(card);
        }
    }

    public static void Credit(IEnumerable<Pice> pices)
    {
        foreach (var pice in pices) Credit(pice);
    }

    public static void Credit(Pice pice)
    {
        if (pice.ShipCfgId != 0) CreditShip(pice.ShipCfgId, pice.PiceType, pice.PiceCnt);
        else CreditCaptain(pice.CapCfgId, pice.PiceCnt);
    }

    public static void Credit(SignItem item)
    {
        var player = GameData.MyPlayerInfo!;
        switch (item.ItemType)
        {
            case SignItem.Types.SignItemType.Pice: if (item.Pices != null) Credit(item.Pices); break;
            case SignItem.Types.SignItemType.Gold: player.Gold += item.Num; break;
            case SignItem.Types.SignItemType.Gem: player.Gem += item.Num; break;
            case SignItem.Types.SignItemType.CrewToken: player.CrewToken += item.Num; break;
        }
    }

    public static void Credit(IEnumerable<MailReward> rewards)
    {
        foreach (var reward in rewards) Credit(Prize.Of(reward));
    }

    /// <summary>What the answer does not bring along, since a table says what it is. Cards of chests and packs come with the answer.</summary>
    public static void Credit(Prize prize)
    {
        var player = GameData.MyPlayerInfo!;
        prize = prize.ForMe;
        int num = (int)prize.Num;
        switch (prize.Kind)
        {
            case PrizeKind.Gold: player.Gold += num; break;
            case PrizeKind.Gem: player.Gem += num; break;
            case PrizeKind.CrewToken: player.CrewToken += num; break;
            case PrizeKind.SkinToken: player.SkinToken += num; break;
            case PrizeKind.ShipPieces when prize.Module == ModuleType.MtErr:
                for (var module = ModuleType.MtArmor; module <= ModuleType.MtHorns; module++) CreditShip(prize.Id, module, num);
                break;
            case PrizeKind.ShipPieces: CreditShip(prize.Id, prize.Module, num); break;
            case PrizeKind.CaptainPieces: CreditCaptain(prize.Id, num); break;
            case PrizeKind.Experience when prize.Id > 0 && prize.Id <= GameData.ExpPackageNums.Count: GameData.ExpPackageNums[prize.Id - 1] += num; break;
            case PrizeKind.Skin when GameData.AllShipSkins.TryGetValue(prize.Id, out var skin): skin.Own = skin.IsNew = true; break;
            case PrizeKind.Sailor: CreditSailor(prize.Id, num); break;
        }
    }

    /// <param name="pices">What the answer has brought out of a chest or a pack, to be shown as cards.</param>
    public static void Credit(Prize prize, IEnumerable<Pice> pices, long gold = 0)
    {
        Credit(prize);
        Reveal(pices, gold);
        GameData.MyPlayerInfo!.Gold += gold;
    }

    static void CreditSailor(int id, int num)
    {
        if (!GameData.CrewList.TryAdd(id, new Crew { Id = id, OwnNum = num })) GameData.CrewList[id].OwnNum += num;
    }

    static void CreditShip(int ship, ModuleType module, int num)
    {
        if (GameData.AllShips.TryGetValue(ship, out var mine)) mine.AddPices(module, num);
    }

    static void CreditCaptain(int captain, int num)
    {
        if (GameData.AllCaptains.TryGetValue(captain, out var mine)) mine.Pices += num;
    }

    static void Queue(MyCard card) => CardResourceMgr.Ins?.Cards.Add(card);
}
