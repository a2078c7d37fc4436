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
}
