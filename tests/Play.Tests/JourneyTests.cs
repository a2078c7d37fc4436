namespace Korvane.Tests;

/// <summary>From the menu into a short battle and back, whatever happens to the lines meanwhile.</summary>
public sealed class JourneyTests : IDisposable
{
    readonly Sailor _sailor = new(settings => settings.BattleSeconds = 20);

    public void Dispose() => _sailor.Dispose();

    [Theory]
    [InlineData("", Fault.Delay)]
    [InlineData("battle", Fault.Cut)]
    [InlineData("Begin", Fault.Delay)]
    [InlineData("Begin", Fault.Lose)]
    [InlineData("Begin", Fault.Cut)]
    [InlineData("Begin", Fault.Refuse)]
    [InlineData("Begin", Fault.Garble)]
    [InlineData("KillSync", Fault.Cut)]
    [InlineData("KillSync", Fault.Garble)]
    [InlineData("KillSync", Fault.Refuse)]
    [InlineData("GameOver", Fault.Delay)]
    [InlineData("GameOver", Fault.Lose)]
    [InlineData("GameOver", Fault.Cut)]
    [InlineData("GameOver", Fault.Garble)]
    [InlineData("PlayerInfoA", Fault.Cut)]
    [InlineData("BattleChestsA", Fault.Lose)]
    [InlineData("InBattleA", Fault.Garble)]
    public void Every_battle_leads_back_to_the_menu(string answer, Fault fault)
    {
        _sailor.Login();
        _sailor.Run(3);
        _sailor.Servers.Faults.Add(answer, fault);
        GoToBattle();
        _sailor.Until(() => _sailor.World.Scenes.Name != "menu1");
        _sailor.Until(IsHome, 400);
        _sailor.Run(5);
        Assert.True(IsHome());
    }

    void GoToBattle()
    {
        _sailor.Do(MainClient.Ins!.JoinMatch(1));
        _sailor.Until(() => GameData.RoomID != 0);
        _sailor.World.Scenes.Load("loading");
    }

    /// <summary>In the menu, and free to go anywhere.</summary>
    bool IsHome()
    {
        if (PVPMgr.Ins.Exists()) PVPMgr.Ins.HasNoPlayer = true;
        if (_sailor.Find<ResultPage>() is { IsUIAnimationing: false } result) result.Continue();
        return _sailor.World.Scenes.Name == "menu1" && !MenuMgr.Ins!.Loading.Node.Active && MainClient.Ins!.Connected;
    }
}
