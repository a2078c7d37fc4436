using Google.Protobuf;

namespace Korvane;

/// <summary>
/// A battle without a server, held at a moment that shows what its mode is about: two fleets half way to the middle, and
/// what the server would have told last.
/// </summary>
sealed class BattleStage : Component
{
    const float Nearer = 0.45f;

    static readonly string[] _names = ["Juniper", "Saltbeard", "Mira", "Brine", "Old Tom", "Captain Ko", "Wren", "Pearl", "Barnaby", "Hobbs"];
    static readonly string[] _countries = ["GB", "NO", "IN", "PL", "IE", "KZ", "NL", "JP", "CA", "US"];
    static readonly int[] _ships = [5, 8, 2, 9, 3, 4, 6, 10, 1, 11];

    public required int Mode { get; init; }
    public required int Map { get; init; }

    /// <summary>The player's own.</summary>
    public int Team { get; init; } = 1;

    /// <summary>The mode is new to the player: he gets advice.</summary>
    public bool IsNew { get; init; }

    /// <summary>A <see cref="Msg.GameOver"/> comes a second later than the rest.</summary>
    public required IReadOnlyList<IMessage> News { get; init; }

    public static Node Open(int mode, int map, params IMessage[] news) => new("Stage") { new BattleStage { Mode = mode, Map = map, News = news } };

    protected override void OnStarted()
    {
        SamplePlayer.SetOut();
        GameData.SetBattleKind();
        (GameData.Mode, GameData.MapID, GameData.IsModeGuide) = (Mode, Map, IsNew);
        var info = new BattleInfo();
        Node.Add(new Node("State") { info });
        for (int i = 0; i < _names.Length; i++)
            info.AddPlayer(new PVPPlayer
            {
                Id = i == 0 ? GameData.MyPlayerInfo!.Id : i, Name = _names[i], Region = _countries[i], TeamID = i % 2 == 0 ? Team : 3 - Team, PosIdx = i / 2 + 1,
                ShipCfgId = _ships[i], ShipLv = 1, ShipGrade = 1, CaptainCfgId = i + 1, CaptainLv = 1,
            });
        info.ProcessingData();
        Node.Add(World.Templates.Make($"battle{Mode}_{Map}")!);
        var middle = BattleMap.Get(Map)!.Middle;
        foreach (var ship in PVPMgr.Ins.Ships.Values)
            ship.InitPos(Vector3.Lerp(ship.Node.Position, new(middle.X, 0, middle.Y), Nearer), ship.Node.Rotation);
        Run(Tell());
    }

    async Routine Tell()
    {
        await Wait.Frame;
        foreach (var news in News)
            if (news is Msg.GameOver end)
            {
                await Wait.Seconds(1);
                PVPMgr.Ins.OnMsgGameOver(end);
            }
            else PVPClient.Ins!.OpFuncs.Handle(Messages.TypeOf(news), Common.PackMsg(news));
    }
}
