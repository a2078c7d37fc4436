namespace Korvane;

/// <summary>
/// Enters a battle without the screens before it: signs in by the device, waits for a match and loads its scene. For stages
/// and tests. Stand it directly under the world's root, for scenes change below it.
/// </summary>
public sealed class BattleTest : Component
{
    protected override void OnCreated()
    {
        if (!BattleInfo.Ins.Exists()) Node.Add(new BattleInfo());
        Run(IAwake(MainClient.Ins!, PVPClient.Ins!));
    }

    async Routine IAwake(MainClient main, PVPClient battle)
    {
        await main.Connect();
        await main.DeviceLogin(Device.Id, Device.Id, Device.Country);
        await main.UpdateTable();
        await main.GetPlayerInfo();
        await main.JoinMatch(1);
        await battle.Connect();
        await battle.Ready();
        BattleInfo.Ins.ProcessingData();
        World.Scenes.Load($"battle{GameData.Mode}_{GameData.MapID}");
    }
}
