namespace Korvane.Tests;

/// <summary>Names and bars over the ships, where several lie close together.</summary>
public class ShipLabelTests : BattleFixture
{
    public ShipLabelTests() => Meet();

    /// <summary>The marked ship keeps her name whoever lies beside her. What somebody carries takes room, too.</summary>
    [Theory]
    [InlineData(10, 0, false)]
    [InlineData(42, 0, true)]
    [InlineData(42, 2, false)]
    public void A_label_makes_room_for_one_that_counts_more(float aside, int stars, bool hasRoom)
    {
        BattleInfo.Ins.Carried[4] = stars;
        Place(3, 0, -170, heading: 180);
        Place(4, aside, -165, heading: 180);
        Wait(0.5f);
        bool HasName(int id) => Ship(id).ShipTopPoint.All<ShipUIControl>().Single().Person.IsShown;
        int marked = Ship(1).TargetShip == Ship(3).Node ? 3 : 4;
        Assert.Equal((true, hasRoom), (HasName(marked), HasName(7 - marked)));
    }

    /// <summary>Who lies close behind the marked ship has a small bar, and it comes to lie on her name.</summary>
    [Theory]
    [InlineData(-185, true)]
    [InlineData(-300, false)]
    public void A_bar_on_the_marked_ship_s_name_hardly_shows(float behind, bool isFaint)
    {
        Place(3, 0, -170, heading: 180);
        Place(4, 0, behind, heading: 180);
        Wait(0.5f);
        Assert.Equal(Ship(3).Node, Ship(1).TargetShip);
        Assert.Equal(isFaint, Ship(4).ShipTopPoint.All<ShipUIControl>().Single().CG.Alpha < 1);
    }

    /// <summary>Neither is the marked ship; the friend is nearer, and has his name.</summary>
    [Fact]
    public void What_a_small_bar_carries_leaves_every_name_legible()
    {
        BattleInfo.Ins.Carried[4] = 2;
        Place(3, 0, -170, heading: 180);
        Place(2, 60, -180);
        Place(4, 62, -150, heading: 180);
        Wait(0.5f);
        var (friend, enemy) = (Ship(2).ShipTopPoint.All<ShipUIControl>().Single(), Ship(4).ShipTopPoint.All<ShipUIControl>().Single());
        Assert.Equal((Ship(3).Node, true, false), (Ship(1).TargetShip, friend.Person.IsShown, enemy.Person.IsShown));
        Assert.True(enemy.CG.Alpha < 1);
    }

    [Fact]
    public void No_ship_s_label_lies_under_the_list_of_sinkings()
    {
        Place(4, 400, 100, heading: 180);
        Wait(0.5f);
        var label = Ship(4).ShipTopPoint.All<ShipUIControl>().Single();
        float usual = label.Top.Y;
        for (int i = 0; i < 4; i++) BattleUI.Ins!.AddKillUI(Weapon.Guns, 1, 3);
        Wait(0.1f);
        var last = Controls.Kills.Node.Children[^1];
        Assert.InRange(last.Middle.Y - last.Height / 2, label.Top.Y, usual - 1);
    }
}
