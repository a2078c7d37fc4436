namespace Korvane.Tests;

public sealed class RewardCardTests : MenuFixture
{
    /// <summary>Ship 1 at the first grade, with as many pieces of her hull as the next one asks for, less what is missing.</summary>
    [Theory]
    [InlineData(true, false, 0, true)]
    [InlineData(true, false, 1, false)]
    [InlineData(true, true, 0, false)]
    [InlineData(false, false, 0, false)]
    public void An_arrow_says_that_a_part_can_be_improved(bool isBuilt, bool isDone, int missing, bool hasArrow)
    {
        int need = Config.ship_cost.Of(1).LvPices[2];
        GameData.AllShips[1] = new() { CfgId = 1, Grade = 1, Builded = isBuilt, ArmorActived = isDone, ArmorPices = need - missing };
        Assert.Equal(hasArrow, Card(new() { Type = 1, Id = 1, Num = 5 }).UpIcon.Active);
    }

    [Fact]
    public void A_captain_who_is_not_hired_cannot_be_promoted()
    {
        GameData.AllCaptains[1] = new() { CfgId = 1, Pices = 9999 };
        Assert.False(Card(new() { Type = MyCard.CaptainPice, Id = 1, Num = 5 }).UpIcon.Active);
        GameData.AllCaptains[1].Owned = true;
        Assert.True(Card(new() { Type = MyCard.CaptainPice, Id = 1, Num = 5 }).UpIcon.Active);
    }

    static CardMgr Card(MyCard won)
    {
        CardResourceMgr.Ins!.Cards.Clear();
        CardResourceMgr.Ins.Cards.Add(won);
        CardResourceMgr.Ins.LoadCardObjs();
        var card = CardResourceMgr.CardIns(won)!.Get<CardMgr>();
        card.Init(won);
        return card;
    }
}
