/*
 * Turns server messages into the client's own records and checks what is converted, filled in or
 * kept. Times are measured from Noon, the moment at which the fixture's clock stands. ParseFrom
 * and ParseMsg make a record, while the merges bring an existing one up to date.
 */
namespace Korvane.Tests;

public class ClientRecordTests : SessionFixture
{
    [Fact]
    public void A_player_arrives_with_times_of_day_instead_of_seconds()
    {
        var player = MyPlayer.ParseFrom(new() { LastRequest = 60, DonateCd = 90, CrewOpenState = "3,2" });
        // LastRequest counts back from now and DonateCd forward: 60 becomes a minute ago, 90 a
        // minute and a half ahead.
        Assert.Equal((Noon.AddSeconds(-60), Noon.AddSeconds(90)), (player.LastRequest, player.CanDonate));
        // A short list is filled up with 0 to three places, while a missing one gives the default
        // 2, 1, 1.
        Assert.Equal([3, 2, 0], player.CrewOpenState);
        Assert.Equal([2, 1, 1], MyPlayer.ParseFrom(new()).CrewOpenState);
    }

    [Fact]
    public void A_chest_remembers_how_long_it_takes_while_it_unlocks()
    {
        var chest = MyChest.ParseMsg(new() { Idx = 2, Quality = 1, State = 0, RemainTime = 3600 });
        Assert.Equal((3600, Noon.AddHours(1)), (chest.OpenNeed, chest.OpenTime));
        chest.MergeMsg(new() { Idx = 2, Quality = 1, State = 1, RemainTime = 60 });
        // The second message has 60 seconds left and moves OpenTime, but OpenNeed keeps the 3600
        // from before the unlocking began.
        Assert.Equal((3600, Noon.AddMinutes(1)), (chest.OpenNeed, chest.OpenTime));
    }

    [Fact]
    public void A_ship_takes_over_zeros_and_keeps_the_players_marks()
    {
        var ship = MyShip.ParseMsg(new() { CfgId = 3, Lv = 9, CannonSkin = 5 });
        ship.IsLoked = true;
        // The copy is taken before the merge. It must have its own Skins, or the merge would
        // change skin 5 to 0 in it too.
        var shown = ship.Clone();
        ship.MergeMsg(new() { CfgId = 3 });
        // Zero is a real value here and overwrites level 9. IsLoked is no part of the message and
        // stays.
        Assert.Equal((0, 0, true), (ship.Lv, ship.Skins[1], ship.IsLoked));
        Assert.Equal((9, 5), (shown.Lv, shown.Skins[1]));
    }

    /// <summary>
    /// With a captain the type is 5 whatever the module; without one the module decides, so a
    /// cannon of ship 3 gives type 2.
    /// </summary>
    [Theory]
    [InlineData(0, 15, Msg.ModuleType.MtArmor, 5, 15)]
    [InlineData(3, 0, Msg.ModuleType.MtCannon, 2, 3)]
    public void A_piece_becomes_the_card_of_its_ship_or_captain(int ship, int captain, Msg.ModuleType module, int type, int id)
    {
        var card = new MyCard();
        card.MergeMsg(new() { ShipCfgId = ship, CapCfgId = captain, PiceType = module, PiceCnt = 4 });
        Assert.Equal((type, id, 4), (card.Type, card.Id, card.Num));
    }

    [Fact]
    public void A_room_knows_the_state_of_those_who_are_in_it()
    {
        var room = MyClanMatchRoom.ParseFrom(new() { Players = { new Msg.Player4ClanMatch { Id = 5 }, new Msg.Player4ClanMatch { Id = 6 } }, PlayersStatus = "1,0,1" });
        // States are matched to players by position. The third state has no player and is dropped.
        Assert.Equal([new(5, 1), new(6, 0)], room.PlayerStates);

        room.SetPlayer(new() { Id = 6, ShipLv = 3 });
        // Player 9 is not in the room, so the count stays 2, whereas player 6 is replaced.
        room.SetPlayer(new() { Id = 9 });
        Assert.Equal((2, 3), (room.Players.Count, room.GetPlayerById(6)!.ShipLv));
    }

    [Fact]
    public void Packs_that_nobody_bought_yet_are_five_a_level()
    {
        var offer = MyCustomizePackInfo.MergeMsg(new() { Lv1State = "1,0,1,0,0" });
        // "1,0,1,0,0" has two ones, hence BuyCount 2. The two levels missing from the message get
        // five unbought packs each.
        Assert.Equal((2, 5, 5), (offer.BuyCount, offer.States[1].Count, offer.States[2].Count(bought => !bought)));
    }
}
