using Google.Protobuf;

namespace Korvane;

/// <summary>
/// A battle held at a moment that has something to show: two fleets about to meet, and what the server would have told
/// last. The player's ship can be sailed and fired; the others only lie there.
/// </summary>
sealed class BattleStage : Component
{
    const float Nearer = 0.6f;

    /// <summary>The player first, then an enemy and a friend by turns. What is left of the ship is in hundredths.</summary>
    static readonly (string Name, string Country, int Ship, int Captain, int Left)[] _fleet =
    [
        ("Juniper", "GB", 5, 1, 70), ("Saltbeard", "NO", 8, 9, 35), ("Mira", "IN", 2, 4, 60), ("Brine", "PL", 9, 3, 80), ("Old Tom", "IE", 3, 5, 90),
        ("Captain Ko", "KZ", 4, 2, 100), ("Wren", "NL", 6, 7, 100), ("Pearl", "JP", 10, 8, 45), ("Barnaby", "CA", 1, 6, 85), ("Hobbs", "US", 11, 10, 100),
    ];

    public int Mode { get; init; } = Modes.KillRace;
    public int Map { get; init; } = 2;

    /// <summary>The player's own.</summary>
    public int Team { get; init; } = 1;

    /// <summary>What the player sails.</summary>
    public int Ship { get; init; } = _fleet[0].Ship;

    public int Captain { get; init; } = _fleet[0].Captain;

    /// <summary>The mode is new to the player: he gets advice.</summary>
    public bool IsNew { get; init; }

    /// <summary>Before the battle begins.</summary>
    public Action SetUp { get; init; } = () => { };

    /// <summary>A <see cref="Msg.GameOver"/> comes a second later than the rest.</summary>
    public IReadOnlyList<IMessage> News { get; init; } = [];

    /// <summary>Once all is there.</summary>
    public Action<BattleUI> Then { get; init; } = _ => { };

    public static ShipControl Enemy => PVPMgr.Ins.Ships[1];

    public static Node Open(int mode, int map, params IMessage[] news) => new("Stage") { new BattleStage { Mode = mode, Map = map, News = news } };

    /// <summary>Shows one part of the display alone, with all that is on it.</summary>
    public static void Only(params Node[] parts)
    {
        foreach (var part in parts)
            for (var node = part; node.Find<BattleUI>() == null; node = node.Parent!)
                foreach (var other in node.Parent!.Children)
                    if (!parts.Any(kept => other.Holds(kept)) && other.Find<ViewRotateUI>() == null) other.Active = false;
    }

    protected override void OnStarted() => Run(Open());

    async Routine Open()
    {
        SamplePlayer.SetOut();
        GameData.SetBattleKind();
        (GameData.Mode, GameData.MapID, GameData.IsModeGuide, GameData.IsGuide) = (Mode, Map, IsNew, false);
        (GameData.SubTime, GameData.ControlMode) = (GameData.Now, 1);
        SetUp();

        var info = new BattleInfo();
        var server = new Echo { Records = Records };
        Node.Add(new Node("Room") { info, server });
        foreach (var (i, one) in _fleet.Index())
            info.AddPlayer(new PVPPlayer
            {
                Id = IdOf(i), Name = one.Name, Region = one.Country, TeamID = TeamOf(i), PosIdx = i / 2 + 1, ShipLv = 12, ShipGrade = 1, CaptainLv = 6,
                ShipCfgId = i == 0 ? Ship : one.Ship, CaptainCfgId = i == 0 ? Captain : one.Captain,
            });
        info.ProcessingData();
        info.EndTime = 154;
        await server.Join();

        Node.Add(World.Templates.Make($"battle{Mode}_{Map}")!);
        await Wait.Frame;
        var middle = BattleMap.Get(Map)!.Middle;
        foreach (var (ship, one) in PVPMgr.Ins.Ships.Values.Zip(_fleet))
        {
            ship.InitPos(Vector3.Lerp(ship.Node.Position, new(middle.X, 0, middle.Y), Nearer), ship.Node.Rotation);
            ship.CurHP = ship.MaxHP * one.Left / 100;
        }
        await Wait.Frame;
        Then(BattleUI.Ins!);
        await Tell();
    }

    async Routine Tell()
    {
        foreach (var news in News)
            if (news is Msg.GameOver end)
            {
                await Wait.Seconds(1);
                PVPMgr.Ins.OnMsgGameOver(end);
            }
            else PVPClient.Ins!.OpFuncs.Handle(Messages.TypeOf(news), Common.PackMsg(news));
    }

    static long IdOf(int place) => place == 0 ? SamplePlayer.Id : place;

    int TeamOf(int place) => place % 2 == 0 ? Team : 3 - Team;

    Msg.BattleRecordsA Records()
    {
        var records = new Msg.BattleRecordsA();
        for (int i = 0; i < _fleet.Length; i++)
            records.Records.Add(new Msg.BattleRecord { PlayerID = IdOf(i), TeamID = TeamOf(i), Kills = (i + 1) % 3, Dps = 4836 - 410 * i });
        return records;
    }
}
