using Msg;

namespace Korvane.Tests;

/// <summary>Pieces for tokens, tokens for pieces.</summary>
public sealed class PieceTests : MenuFixture
{
    public PieceTests() => GarageStages.SetOut();

    /// <summary>Steps that take 1, 2, 4 and 8 pieces.</summary>
    [Theory]
    [InlineData(0, false, 1, 15)]
    [InlineData(1, false, 2, 14)]
    [InlineData(1, true, 2, 12)]       // the pieces for the next step are spent already
    [InlineData(3, true, 8, 0)]
    [InlineData(4, false, 8, 0)]       // there is no next one
    public void What_is_needed_follows_from_the_steps_to_come(int reached, bool isActived, int need, int remaining)
    {
        var pieces = new PieceNeed([0, 1, 2, 4, 8], reached, held: 2, isActived);
        Assert.Equal((need, remaining, 2 >= need), (pieces.Need, pieces.Remaining, pieces.IsEnough));
    }

    [Theory]
    [InlineData(5, 2)]
    [InlineData(9999, int.MaxValue)]      // never more than the ship can use
    public void As_many_can_be_exchanged_as_tokens_and_need_allow(int tokens, int most)
    {
        GameData.MyPlayerInfo!.ShipPartsToken = tokens;
        var ship = GameData.AllShips[5];
        (ship.Grade, ship.TorpedoActived) = (2, false);
        most = Math.Min(most, new ShipPlan(ship).Need(ModuleType.MtTorpedo).Remaining);
        var trade = Menu.Show<ExchangeShipPartsDetailMgr>();
        trade.Init(ship, ModuleType.MtTorpedo);
        trade.HowMany.Step(+9999);
        Assert.Equal((most, LanguagesTool.Number(most * 2)), (trade.HowMany.Value, trade.Cost.Content));
    }

    /// <summary>Unbuilt ships, ships of later leagues and finished ones need none; the strongest comes first.</summary>
    [Fact]
    public void Only_ships_that_can_use_pieces_are_listed()
    {
        GameData.AllShips[1].Grade = 20;
        GameData.AllShips[2].Lv = 60;
        Menu.Open<ExchangeShipPartsMgr>();
        Wait(0.5f);
        Assert.Equal([2, 5, 6, 3], ExchangeShipPartsMgr.Ins!.Ships.Select(ship => ship.CfgId));
    }

    /// <summary>A finished one needs none: there the strongest is shown.</summary>
    [Theory]
    [InlineData(3, 3)]
    [InlineData(1, 2)]
    public void Whoever_comes_from_a_ship_sees_her_puzzle(int from, int shown)
    {
        GameData.AllShips[1].Grade = 20;
        GameData.AllShips[2].Lv = 60;
        Menu.Open<ExchangeShipPartsMgr>(pieces => pieces.Init(GameData.AllShips[from]));
        Wait(0.5f);
        Assert.Equal(shown, ExchangeShipPartsMgr.Ins!.Chosen!.CfgId);
    }

    [Fact]
    public void The_day_s_pieces_are_sold_once_each()
    {
        var offer = GameData.DailyShopPiceList[5];
        offer.State = "1,0,1,0";
        var dialog = Menu.Show<DailyPartsDialogMgr>();
        dialog.Init(5);
        Assert.Equal(["×0", "×10", "×0", "×10"], dialog.Items.Select(item => item.Num.Content));
        Assert.Equal([false, true, false, true], dialog.Items.Select(item => item.Btn.Interactable));
    }

    [Fact]
    public void Without_a_token_nothing_opens()
    {
        GameData.MyPlayerInfo!.ShipPartsToken = 0;
        Menu.Open<ExchangeShipPartsMgr>();
        Wait(0.5f);
        ExchangeShipPartsMgr.Ins!.AttrUIs[1].OnClick();
        Assert.Null(Menu.Opened<ExchangeShipPartsDetailMgr>());
        Assert.Contains("ErrorSound", Sounds);
    }
}
