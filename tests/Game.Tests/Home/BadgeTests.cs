namespace Korvane.Tests;

public sealed class BadgeTests : MenuFixture
{
    /// <summary>Whatever the server says meanwhile, the tasks' sign shakes as one, and stands upright in between.</summary>
    [Fact]
    public void News_don_t_make_the_call_to_the_tasks_wilder()
    {
        SamplePlayer.SetOut();
        GameData.MyTaskList[1] = new Msg.DailyTask { Id = 1, Condition = 3, Process = 3 };
        float most = 0;
        for (int i = 0; i < 600; i++)
        {
            if (i % 40 == 0) GameData.HasChanged();
            World.Run(FrameTime);
            most = Math.Max(most, MathF.Abs(MainSceneMgr.Ins!.TaskIcon.Roll));
        }
        Assert.InRange(most, 1, 13);
    }
}
