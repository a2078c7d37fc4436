namespace Korvane.Tests;

public sealed class LoginDialogTests : MenuFixture
{
    [Fact]
    public void The_queue_can_be_left_only_when_its_time_is_over()
    {
        bool hasClosed = false;
        var queue = Menu.Show<LoginWaitPromptMgr>();
        queue.Init(2, () => hasClosed = true);
        Wait(1.5f);
        PressBack();
        Tap(queue.Btn);
        Assert.Equal(("1", false), (queue.WaitTime.Content, queue.Btn.Interactable));
        Wait(1);
        Assert.True(queue.Btn.Interactable && !hasClosed);
        Tap(queue.Btn);
        Wait(1);
        Assert.True(hasClosed);
    }

    [Fact]
    public void Whose_line_is_lost_in_the_queue_gets_one_new_place()
    {
        World.Scenes.Load("Stages/LoginQueue");
        Wait(0.1f);
        World.Scenes.Current!.All<LoginMgr>().Single().ShowWaitDialog(2);
        Wait(0.1f);
        Assert.Equal("2", Assert.Single(World.Scenes.Current!.All<LoginWaitPromptMgr>()).WaitTime.Content);
    }

    [Fact]
    public void Another_player_s_account_is_offered_once_and_then_the_pop_ups_go_on()
    {
        GameData.SetOtherAccout(true, "Marisol", 1200);
        Menu.CheckIndex = 4;
        Assert.NotNull(Menu.OpenDialog("OtherAccountPanel"));
        Assert.False(GameData.IsOtherAccount);
        Wait(1);
        PressBack();
        Wait(1);
        Assert.Null(Menu.OpenDialog("OtherAccountPanel"));
        Assert.Equal(25, Menu.CheckIndex);
    }
}
