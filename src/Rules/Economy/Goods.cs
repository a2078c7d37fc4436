namespace Korvane;

/// <summary>What is sold for money, by the kinds of the shop's table.</summary>
public static class Goods
{
    public const int
        Gems = 1,
        Offer = 2,
        Subscription = 5,
        HolidayOffer = 6,
        BattlePass = 10,
        ClanPack = 12,
        OwnChoice = 13;
}
