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
        foreach (var reward in rewards) Credit(reward);
    }

    static void Credit(MailReward reward)
    {
        var player = GameData.MyPlayerInfo!;
        int num = reward.Num;
        switch (reward.RewardType)
        {
            case MailRewardType.Gold: player.Gold += num; break;
            case MailRewardType.Gem: player.Gem += num; break;
            case MailRewardType.CrewToken: player.CrewToken += num; break;
            case MailRewardType.ShipSkinToken: player.SkinToken += num; break;
            case MailRewardType.ShipModulePice: CreditShip(reward.ConfigId, reward.PiceType, num); break;
            case MailRewardType.CaptainPice: CreditCaptain(reward.ConfigId, num); break;
            case MailRewardType.ShipExpPackage:
                int kind = reward.ConfigId - 1;
                if (kind >= 0 && kind < GameData.ExpPackageNums.Count) GameData.ExpPackageNums[kind] += num;
                break;
            case MailRewardType.ShipSkin:
                if (GameData.AllShipSkins.TryGetValue(reward.ConfigId, out var skin)) skin.Own = skin.IsNew = true;
                break;
        }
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
