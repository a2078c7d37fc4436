namespace Korvane;

/// <summary>A flag on the sea, for whoever sails into it. The server decides who has it.</summary>
public sealed class Flag : Component, ITouch
{
    Msg.Flag _info = null!;

    /// <summary>As the server tells it. Its place is the flag's.</summary>
    public Msg.Flag Info
    {
        get => _info;
        set
        {
            _info = value;
            Node.Position = new(value.X, 0, value.Z);
        }
    }

    public void OnTouch(Collider other)
    {
        if (other.Layer != Layers.Ship || !BattleInfo.Ins.IsAIHolder || BattleInfo.Ins.GameOver) return;
        var pick = new Msg.PickFlag { PlayerID = other.Ship().Info.Id, FlagID = Info.Id };
        PVPClient.Ins?.Send(pick);
        Log.Info($"发送PickFlag{pick}");
    }
}
