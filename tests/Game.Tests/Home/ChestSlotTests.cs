namespace Korvane.Tests;

public sealed class ChestSlotTests : MenuFixture
{
    static MainSceneMgr Home => MainSceneMgr.Ins!;

    [Fact]
    public void A_locked_chest_offers_what_can_be_done_with_it()
    {
        for (int i = 0; i < 4; i++) SamplePlayer.Put(1, 1, ChestStates.Locked, 3600);
        Home.InitBoxList();
        Assert.Equal(["Locked tip", "Locked tip", "Locked tip", "Locked tip"], Slots());

        (GameData.BattleChests[1].State, GameData.BattleChests[1].OpenTime) = (ChestStates.Unlocking, GameData.TimeIn(3600));
        Home.InitBoxList();
        Assert.Equal(["00:01:00:00 6", "Locked", "Locked", "Locked"], Slots());

        GameData.BPInfo = new() { VipState = 1 };
        Home.InitBoxList();
        Assert.Equal(["00:01:00:00 6", "tip", "tip", "tip"], Slots());
    }

    /// <summary>It has waited without losing any of its time.</summary>
    [Fact]
    public void A_queued_chest_begins_with_its_full_time_when_no_other_unlocks()
    {
        SamplePlayer.Put(1, 1, ChestStates.Locked, 3600);
        GameData.BattleChests[2] = MyChest.ParseMsg(new() { Idx = 2, Quality = 4, Arena = 1, State = ChestStates.Queued, RemainTime = 10_800 });
        Home.InitBoxList();
        Assert.Equal((ChestStates.Unlocking, 10_800), (GameData.BattleChests[2].State, GameData.GetNowTimeSpanSec(GameData.BattleChests[2].OpenTime)));
        Assert.Equal(["Locked", "00:03:00:00 18", "", ""], Slots());
    }

    /// <summary>Also when the player comes home later.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(600)]
    public void A_chest_is_ready_when_its_time_is_over_and_the_queued_one_has_begun_then(int secondsAgo)
    {
        var chest = SamplePlayer.Put(1, 1, ChestStates.Unlocking, 3600);
        GameData.BattleChests[2] = MyChest.ParseMsg(new() { Idx = 2, Quality = 4, Arena = 1, State = ChestStates.Queued, RemainTime = 10_800 });
        Home.InitBoxList();
        chest.OpenTime = GameData.TimeAgo(secondsAgo);
        World.Run(FrameTime);
        Assert.Equal("Open", Slots()[0]);
        Assert.Equal(10_800 - secondsAgo, GameData.GetNowTimeSpanSec(GameData.BattleChests[2].OpenTime));
    }

    /// <summary>What is written on them: caption, countdown and price, and whether a tip hangs over them.</summary>
    static string[] Slots() =>
    [
        .. Home.BoxList.Select(slot => string.Join(' ', new[]
        {
            slot.OpenText.Node.Active ? slot.OpenText.Get<Text>().Content : "",
            slot.RemainingTime.Node.Active ? $"00:{slot.RemainingTime.Get<Text>().Content} {slot.NeedDiamond.Content}" : "",
            slot.UnlockTips.Node.Parent!.Active ? "tip" : "",
        }.Where(part => part != ""))),
    ];
}
