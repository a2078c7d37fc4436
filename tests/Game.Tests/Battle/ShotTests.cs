namespace Korvane.Tests;

public class ShotTests : BattleFixture
{
    /// <summary>Who reports which contact: the bot holder nearly all, everybody what no server could decide later.</summary>
    [Theory]
    [InlineData("shell", 3, true, "MainHitVote")]
    [InlineData("shell", 3, false, "")]
    [InlineData("torpedo", 3, true, "SyncTorpedoDestroy, TorpedoHitVote")]
    [InlineData("torpedo", 3, false, "")]
    [InlineData("torpedo", 2, true, "SyncTorpedoDestroy")]
    [InlineData("torpedo", 2, false, "SyncTorpedoDestroy")]
    [InlineData("ram", 3, false, "HornsHitVote")]
    [InlineData("ram", 2, false, "")]
    public void Contacts_are_reported(string weapon, int struck, bool isHolder, string expected)
    {
        Place(1, 0, -250);
        for (int id = 2; id <= 4; id++) Place(id, id == struck ? 0 : 200, id == struck ? -170 : -400 + id * 50, 90);
        BattleInfo.Ins.IsAIHolder = isHolder;
        Reports();

        switch (weapon)
        {
            case "shell":
                Tell(new Msg.SyncMainFire { PlayerID = 1, TargetID = struck, GunIdx = { 1 }, K = 1, SendTime = GameData.GetNowTimeStamp() });
                break;
            case "torpedo":
                Tell(new Msg.SyncTorpedoFire { PlayerID = 1, OZ = -250, ToZ = -170, SendTime = GameData.GetNowTimeStamp() });
                break;
            case "ram":
                Place(struck, 0, -210, 90);
                Tell(new Msg.SyncSpeedUp { PlayerID = 1, SendTime = GameData.GetNowTimeStamp() });
                break;
        }
        Wait(5);
        Assert.Equal(expected, Reports());
    }
}
