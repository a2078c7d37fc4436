namespace Korvane.Tests;

public class ShipSkinTests : BattleFixture
{
    /// <summary>13 to 15 are one set, made for this ship.</summary>
    [Theory]
    [InlineData(13, 14, 15, true)]
    [InlineData(13, 15, 14, false)]
    [InlineData(0, 14, 15, false)]
    public void A_whole_set_shines(int armour, int cannons, int sails, bool shines)
    {
        var skin = Ship(3).Skin;
        (skin.ShipArmorSkin, skin.ShipCannonSkin, skin.ShipSailSkin) = (armour, cannons, sails);
        skin.UpdateSkin();
        Assert.Equal(armour != 0, Ship(3).Body.Skins[(int)Zone.Hull] is { Cover: > 0 });
        Assert.Equal(shines, Ship(3).Bodys.Children.Any(child => child.Name.StartsWith("Light") && child.Find<Effect>() != null));
    }

    [Fact]
    public void Every_ram_can_be_mounted()
    {
        var rams = Config.ship_skin.All.Where(skin => skin.Type == 4).Select(skin => skin.Id);
        var ship = Ship(2);
        foreach (int ram in (int[])[0, .. rams])
        {
            ship.Info.ShipHornsSkin = ram;
            Tell(new Msg.SyncSpeedUp { PlayerID = 2, SendTime = GameData.GetNowTimeStamp() });
            Assert.Equal(1, ship.HornsNum);
            Wait(30);
        }
    }
}
