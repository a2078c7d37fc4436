namespace Korvane.Tests;

/// <summary>
/// Whole battles of the real client, its bots and the local servers, faster than time. Any fault in a frame fails the test.
/// BATTLES=100 dotnet test tests/Play.Tests -c Release --filter BattleTests.A_battle plays a hundred.
/// </summary>
public class BattleTests
{
    const float FrameTime = 1 / 30f, Longest = 400;
    const int Fights = 100;     // bots spare a beginner their second weapons and their captains

    static readonly int[] _modes = [Modes.KillRace, Modes.FreeForAll, Modes.Stronghold, Modes.Escort, Modes.Stars, Modes.Flags, Modes.DeathMatch];

    static readonly int _count = int.TryParse(Environment.GetEnvironmentVariable("BATTLES"), out int count) ? count : _modes.Length;

    /// <summary>Seed, mode and map.</summary>
    public static IEnumerable<object[]> Battles => Enumerable.Range(0, _count).Select(i =>
    {
        int mode = _modes[i % _modes.Length];
        var maps = BattleMap.All.Where(map => mode != Modes.Escort || map.Escort != null).ToArray();
        return new object[] { i + 1, mode, maps[(i + i / _modes.Length) % maps.Length].Id };
    });

    [Theory]
    [MemberData(nameof(Battles))]
    public void A_battle_of_bots_is_fought_to_its_end(int seed, int mode, int map)
    {
        Settings.Run = new Settings { Data = "", Port = 0, Seed = seed, BattleMode = mode, BattleMap = map };
        var world = new World();
        Startup.Begin(world);
        Msg.GameOver? result = null;
        world.Root.Add(new Node("Sparring") { new Sparring(Settings.Run) { HasAccount = true } });

        int sunk = 0;
        var watch = new SailingWatch();
        for (float time = 0; time < Longest && result == null; time += FrameTime)
        {
            world.Run(FrameTime);
            if (!Sparring.HasBegun) continue;
            GameData.MyPlayerInfo!.FightTimes = Fights;
            result = PVPMgr.Ins.Result;
            watch.Pass(FrameTime);
            sunk = Math.Max(sunk, mode == Modes.FreeForAll ? BattleInfo.Ins.AloneItems.Sum(item => item.KIlls) : BattleInfo.Ins.TeamKillNum.Values.Sum());
        }
        Startup.End(world);

        Assert.NotNull(result);
        Assert.Equal((mode, map, 10), (result.Mode, result.MapId, result.Records.Count));
        Assert.InRange(sunk, 8, 60);
        Assert.Null(watch.Aground);
        Assert.InRange(watch.Crowded, 0, 0.02f);
        Assert.Equal(result.Records.Sum(record => record.Kills), sunk);
    }
}
