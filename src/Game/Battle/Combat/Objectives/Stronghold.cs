namespace Korvane;

/// <summary>The ring that both teams want. The server decides whose it is; this shows it, and tells the server where it lies.</summary>
public sealed class Stronghold : Component
{
    int _shown = -1;

    public required GoalRing Ring { get; init; }
    public required LightBeam Beam { get; init; }

    /// <summary>Within so many metres a ship counts.</summary>
    public float R => Ring.R;

    public static Node Build(BattleMap.Circle place)
    {
        var (ring, beam) = (new GoalRing(place.Radius), new LightBeam());
        var node = new Node("Stronghold") { new Stronghold { Ring = ring, Beam = beam }, ring, beam };
        node.Position = new(place.At.X, 0, place.At.Y);
        return node;
    }

    protected override void OnStarted()
    {
        var at = Node.Position;
        BattleInfo.Ins.StrongholdPos = at;
        PVPClient.Ins?.Send(new Msg.GameConfig { StrongholdX = Whole(at.X), StrongholdZ = Whole(at.Z), StrongholdR = Whole(R) });
    }

    protected override void OnFrame()
    {
        var info = BattleInfo.Ins;
        if (info.StrongholdState == _shown) return;
        _shown = info.StrongholdState;
        Ring.Color = Beam.Color = _shown == 0 ? GoalRing.Idle : _shown == info.MyInfo.TeamID ? Palette.Own : Palette.Enemy;
    }

    static int Whole(float length) => (int)MathF.Round(length);
}
