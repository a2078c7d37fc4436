namespace Korvane.Tests;

public sealed class ChestDialogTests : MenuFixture
{
    /// <summary>1 unlocks or opens, 2 opens for gems, 3 shows a video.</summary>
    [Theory]
    [InlineData(ChestStates.Locked, 3600, 0, false, "1")]
    [InlineData(ChestStates.Locked, 3600, 0, true, "2")]
    [InlineData(ChestStates.Unlocking, 3600, 0, false, "2")]
    [InlineData(ChestStates.Unlocking, 3600, 2, false, "23")]
    [InlineData(ChestStates.Unlocking, 0, 2, false, "1")]
    [InlineData(ChestStates.Queued, 3600, 0, true, "2")]
    public void A_chest_offers_what_its_state_allows(int state, int seconds, int videos, bool isOtherUnlocking, string buttons)
    {
        SamplePlayer.Put(1, 1, state, seconds).AdOpenTimes = videos;
        if (isOtherUnlocking) SamplePlayer.Put(1, 1, ChestStates.Unlocking, 600);
        Menu.ShowOpenBox(1);
        Wait(0.5f);
        var dialog = OpenBoxDialogMgr.Ins!;
        Assert.Equal(isOtherUnlocking ? "OpenBoxLineUpPanel" : "OpenBoxPanel", dialog.Node.Name);
        Assert.Equal(buttons, string.Concat(new[] { dialog.Btn1, dialog.Btn2, dialog.Btn3 }.Select((button, i) => button.Active ? $"{i + 1}" : "")));
    }

    /// <summary>The one that had queued has begun instead.</summary>
    [Fact]
    public void When_the_other_chest_is_done_a_queue_goes_on_before_this_one()
    {
        SamplePlayer.Put(1, 1, ChestStates.Locked, 3600);
        var first = SamplePlayer.Put(1, 1, ChestStates.Unlocking, 600);
        var queued = SamplePlayer.Put(1, 1, ChestStates.Queued, 3600);
        Menu.ShowOpenBox(1);
        Wait(0.5f);
        first.OpenTime = GameData.Now;
        Wait(0.1f);
        Assert.Equal((true, false, true), (queued.IsUnlocking, OpenBoxDialogMgr.Ins!.Btn1.Active, OpenBoxDialogMgr.Ins.Btn2.Active));
    }

    [Fact]
    public void A_chest_that_is_done_need_not_wait_for_the_next_one()
    {
        var done = SamplePlayer.Put(1, 1, ChestStates.Unlocking, 600);
        var queued = SamplePlayer.Put(1, 1, ChestStates.Queued, 3600);
        Menu.ShowOpenBox(1);
        Wait(0.5f);
        done.OpenTime = GameData.Now;
        Wait(0.1f);
        Assert.Equal((true, true, false), (queued.IsUnlocking, OpenBoxDialogMgr.Ins!.Btn1.Active, OpenBoxDialogMgr.Ins.PromptLabel.Active));
    }

    [Fact]
    public void When_the_other_chest_is_done_there_is_nothing_to_queue_behind()
    {
        GameData.BPInfo = new() { VipState = 1 };
        SamplePlayer.Put(1, 1, ChestStates.Locked, 3600);
        var first = SamplePlayer.Put(1, 1, ChestStates.Unlocking, 600);
        GameData.HasChanged();
        Wait(0.1f);
        Menu.ShowOpenBox(1);
        Wait(0.5f);
        var queue = OpenBoxDialogMgr.Ins!.LineUp!.LineUpBtn;
        Assert.True(queue.Active);
        first.OpenTime = GameData.Now;
        Wait(0.1f);
        Assert.Equal((false, true), (queue.Active, OpenBoxDialogMgr.Ins.Btn1.Active));
    }

    [Fact]
    public void When_all_slots_are_taken_the_chest_nearest_to_its_opening_is_offered()
    {
        MyChest Chest(int state, int seconds, bool isMvp = false) => new() { State = state, OpenTime = new DateTimeOffset(2026, 1, 1, 0, 0, 0, default).AddSeconds(seconds), Mvp = isMvp };
        MyChest queued = Chest(ChestStates.Queued, 900), unlocking = Chest(ChestStates.Unlocking, 10), locked = Chest(ChestStates.Locked, 5), best = Chest(ChestStates.Locked, 5, isMvp: true);
        Assert.Same(queued, BoxFullDialogMgr.Choose([locked, unlocking, queued]));
        Assert.Same(unlocking, BoxFullDialogMgr.Choose([locked, unlocking, best]));
        Assert.Same(best, BoxFullDialogMgr.Choose([locked, best]));
    }
}
