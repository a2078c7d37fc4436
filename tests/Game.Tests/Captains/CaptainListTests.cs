namespace Korvane.Tests;

/// <summary>The captains' list, without a server.</summary>
public sealed class CaptainListTests : MenuFixture
{
    public CaptainListTests() => GarageStages.SetOut();

    static CaptainsSceneMgr Tavern => CaptainsSceneMgr.Ins!;

    /// <summary>To hire takes the entry of his level, to promote that of the next one.</summary>
    [Theory]
    [InlineData(false, 1, 4, 100)]
    [InlineData(true, 1, 6, 60)]
    [InlineData(true, 19, 195, 7680)]
    [InlineData(true, 20, null, null)]
    public void What_the_next_step_costs(bool isOwned, int lv, int? pieces, int? gold)
    {
        var price = new MyCaptain { CfgId = 1, Owned = isOwned, Lv = lv }.NextPrice();
        Assert.Equal((pieces, gold), (price?.Pieces, price?.Gold));
    }

    [Fact]
    public void First_come_those_whom_the_player_has()
    {
        Open();
        var captains = Tavern.Items.Select(item => item.Captain).ToList();
        Assert.Equal(captains.OrderBy(captain => captain.Owned ? 0 : 1).ThenBy(captain => captain.Row().UnlockArena).ThenBy(captain => captain.CfgId), captains);
        Assert.Same(Tavern.Items[0], Tavern.CurSelectedItem);
    }

    [Fact]
    public void The_list_goes_on_to_the_last_of_them()
    {
        Open();
        Wait(2);
        Tavern.Cards.Node.FindAbove<ScrollView>()!.Part = 1;
        Tap(Tavern.Items[^1].Node.All<Button>().First());
        Assert.Same(Tavern.Items[^1], Tavern.CurSelectedItem);
    }

    /// <summary>Somebody whose league has just been reached shows what he can do, once.</summary>
    [Fact]
    public void A_new_captain_introduces_himself_once()
    {
        GameData.AllCaptains[10].IsLoked = false;
        Open();
        Choose(10);
        Assert.True(Tavern.InfoUI.Film.IsOpen);
        Choose(1);
        Choose(10);
        Assert.False(Tavern.InfoUI.Film.IsOpen);
        Assert.True(GameData.LoadLooked(2, 10));
    }

    [Theory]
    [InlineData(10, 3, true)]
    [InlineData(10, 2, false)]
    [InlineData(15, 99, false)]       // his league is still ahead
    public void He_can_be_hired_with_enough_pieces_in_his_league(int captain, int pieces, bool canHire)
    {
        GameData.AllCaptains[captain].Pices = pieces;
        Open();
        Choose(captain);
        Assert.Equal(canHire, Tavern.InfoUI.Btn.Get<Button>().Interactable);
    }

    void Open()
    {
        Menu.ChangeToCaptains();
        Wait(0.6f);
    }

    void Choose(int captain)
    {
        Tavern.OnClickItem(Tavern.Items.Single(item => item.Captain.CfgId == captain));
        Wait(0.1f);
    }
}
