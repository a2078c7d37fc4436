namespace Korvane.Tests;

public class LoginTests
{
    [Fact]
    public void A_new_player_reaches_the_menu_with_all_his_lists()
    {
        using var sailor = new Sailor();
        sailor.Login();
        Assert.True(GameData.HasChannelLogin);
        Assert.Equal((15, 16), (GameData.AllShips.Count, GameData.AllCaptains.Count));
        Assert.NotEmpty(GameData.ShopChestList);
        Assert.NotEmpty(GameData.MyTaskList);
        Assert.Equal(0, GameData.LoginType);
    }

    [Theory]
    [InlineData(false, "battle_guide")]
    [InlineData(true, "loading")]
    public void A_battle_that_runs_comes_before_the_first_lesson(bool isFighting, string scene)
    {
        using var sailor = new Sailor();
        if (isFighting) sailor.JoinBattle();
        if (!sailor.World.Templates.Has("battle_guide")) sailor.World.Templates.Add("battle_guide", () => new Node("battle_guide"));
        sailor.World.Scenes.Load("login");
        sailor.Until(() => sailor.Find<ProtocolMgr>() != null);
        GameData.GuidSteps = [1];
        sailor.Find<ProtocolMgr>()!.Continue();
        sailor.Until(() => sailor.World.Scenes.Name != "login");
        Assert.Equal((scene, !isFighting), (sailor.World.Scenes.Name, GameData.IsGuide));
    }
}
