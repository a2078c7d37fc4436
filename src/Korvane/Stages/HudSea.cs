/*
 * Builds a still battle of six ships with an Echo as its server and hands the display to Then.
 * Open goes step by step: player and mode, SetUp, the room with its players, the connection, the
 * sea, and last the ships' places and health. A row's position in _fleet decides its id: row 0 is
 * player 1, and ships, scores and Enemy all count on that.
 */
namespace Korvane;

/// <summary>
/// Ships that lie at sea so that the battle's display has something to show. The player's can be sailed and fired; the
/// others only lie there.
/// </summary>
sealed class HudSea : Component
{
    /// <summary>The player first. Place, heading and what is left of the ship, in hundredths.</summary>
    static readonly (string Name, string Country, int Team, int Ship, int Captain, float X, float Z, float Heading, int Left)[] _fleet =
    [
        ("Juniper", "GB", 1, 5, 1, 0, 0, 0, 70), ("Mira", "IN", 1, 1, 4, -78, 62, 40, 60), ("Old Tom", "IE", 1, 6, 5, 120, 118, -30, 90),
        ("Saltbeard", "NO", 2, 8, 9, 42, 184, 250, 35), ("Brine", "PL", 2, 3, 3, -52, 236, 150, 80), ("Captain Ko", "KZ", 2, 9, 2, 150, 330, 200, 100),
    ];

    /// <summary>What the player sails.</summary>
    public int Ship { get; init; } = 5;

    public int Captain { get; init; } = 1;

    /// <summary>Before the battle begins.</summary>
    public Action SetUp { get; init; } = () => { };

    /// <summary>Once all is there.</summary>
    public required Action<BattleUI> Then { get; init; }

    /// <summary>
    /// Id 4 is the fourth row, the first ship of team 2. It can be asked for only once the ships
    /// are there.
    /// </summary>
    public static ShipControl Enemy => PVPMgr.Ins.Ships[4];

    /// <summary>Shows one part of the display alone, with all that is on it.</summary>
    public static void Only(params Node[] parts)
    {
        // Climbs from each part to the node with the BattleUI and switches off the neighbours on
        // every level. Spared are the parts themselves, nodes that hold one of them, and those
        // with a ViewRotateUI. A part must lie below a BattleUI, or the climb runs out of parents.
        foreach (var part in parts)
            for (var node = part; node.Find<BattleUI>() == null; node = node.Parent!)
                foreach (var other in node.Parent!.Children)
                    if (!parts.Any(kept => kept == other || IsIn(kept, other)) && other.Find<ViewRotateUI>() == null) other.Active = false;
    }

    protected override void OnStarted() => Run(Open());

    /// <summary>
    /// True at any depth, but not for the node itself; Only therefore compares for equality first.
    /// </summary>
    static bool IsIn(Node node, Node whole) => node.Parent is { } parent && (parent == whole || IsIn(parent, whole));

    async Routine Open()
    {
        SamplePlayer.SetOut();
        // The first row gets id 1 below, so this makes the player its captain.
        GameData.MyPlayerInfo!.Id = 1;
        (GameData.BattleMode, GameData.Mode, GameData.SubTime) = (BattleMode.Normal, Modes.Kill, GameData.Now);
        (GameData.IsGuide, GameData.ControlMode) = (false, 1);
        GameData.SetBattleKind();
        // Comes after the defaults, so that it can replace them, such as the control mode.
        SetUp();

        var info = new BattleInfo();
        var server = new Echo { Records = Records };
        Node.Add(new Node("Room") { info, server });
        // Three rows to a team let i % 3 + 1 give places 1 to 3 in each: row 4 gets place 2. Row 0
        // takes ship and captain from the properties, not from the table.
        foreach (var (i, one) in _fleet.Index())
            info.AddPlayer(new PVPPlayer
            {
                Id = i + 1, Name = one.Name, Region = one.Country, TeamID = one.Team, PosIdx = i % 3 + 1, ShipLv = 12, ShipGrade = 1, CaptainLv = 6,
                ShipCfgId = i == 0 ? Ship : one.Ship, CaptainCfgId = i == 0 ? Captain : one.Captain,
            });
        info.ProcessingData();
        info.EndTime = 154;
        await server.Join();

        Node.Add(Sea());
        // The ships are looked up by id right after this, so the sea gets a frame to bring them
        // up.
        await Wait.Frame;
        foreach (var (i, one) in _fleet.Index())
        {
            var ship = PVPMgr.Ins.Ships[i + 1];
            ship.InitPos(new(one.X, 0, one.Z), Angles.Turned(one.Heading));
            // A ship with 1000 points and 35 left gets 350.
            ship.CurHP = ship.MaxHP * one.Left / 100;
        }
        await Wait.Frame;
        Then(BattleUI.Ins!);
    }

    /// <summary>
    /// The birth points are all zero, which will do, as Open puts each ship in her place
    /// afterwards.
    /// </summary>
    static Node Sea() => new("Battle")
    {
        MapLand.Build("KettleBay"),
        new Node("BirthPoints") { new BirthPoints { Teams = [new Vector3[3], new Vector3[3]] } },
        new Node("Resources") { new BattleResources() },
        new Node("Manager") { new PVPMgrKill() },
        CameraCenter.Build(), ShipDirectLine.Build(), BattleHud.Build(),
    };

    static Msg.BattleRecordsA Records()
    {
        var records = new Msg.BattleRecordsA();
        // Kills run 1, 2, 0, 1, 2, 0 and damage falls from 4836 by 710 a row to 1286.
        foreach (var (i, one) in _fleet.Index())
            records.Records.Add(new Msg.BattleRecord { PlayerID = i + 1, TeamID = one.Team, Kills = (i + 1) % 3, Dps = 4836 - 710 * i });
        return records;
    }
}
