namespace Korvane.Tests;

public class ShipResourcesTests : MenuFixture
{
    [Fact]
    public void A_clan_without_level_shows_no_badge()
    {
        var emblem = new Image();
        Menu.DialogPanel.Add(new Node("Emblem") { emblem });
        ShipResources.SetGuildIcon(emblem, 12, 3);
        ShipResources.SetGuildIcon(emblem, 12, 4);
        Assert.Equal("GuildIcon/guild_icon12", emblem.Sprite);
        Assert.Equal("GuildIcon/clan_lv4", Assert.Single(emblem.Node.Children).Get<Image>().Sprite);

        ShipResources.SetGuildIcon(emblem, 12, 0);
        World.Run(FrameTime);
        Assert.Empty(emblem.Node.Children);
    }

    /// <summary>Ships count from 1, captains from 5.</summary>
    [Fact]
    public void Each_reward_has_the_card_of_its_quality()
    {
        var captain = Config.captains.All.First(row => row.Quality == 3);
        var ship = Config.ships.All.First(row => row.Quality == 2);
        var cards = CardResourceMgr.Ins!;
        cards.Cards.AddRange([new() { Type = MyCard.Gem }, new() { Type = MyCard.CaptainPice, Id = captain.Id }, new() { Type = 4, Id = ship.Id }]);
        cards.LoadCardObjs();
        Assert.Equal([0, 7, 2], cards.Cards.Select(card => card.Index));
    }

    [Fact]
    public void One_ripple_follows_the_finger_and_ends_after_two_seconds()
    {
        var touches = new TouchEffectMgr();
        Menu.DialogPanel.Add(new Node("Touches", Place.Fill) { touches });
        Touch(new(400, 300));
        Wait(1);
        Touch(new(900, 700));
        var ripple = Assert.Single(touches.Node.Children);
        Assert.Equal(new Vector3(900, 700, 0), ripple.Position);
        Wait(1.5f);
        Assert.True(ripple.Active);
        Wait(0.6f);
        Assert.False(ripple.Active);
    }

    void Touch(Vector2 point)
    {
        World.Input.Press(0, point);
        World.Input.Release(0, point);
        World.Run(FrameTime);
    }
}
