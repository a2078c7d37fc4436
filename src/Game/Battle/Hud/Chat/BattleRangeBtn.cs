namespace Korvane;

/// <summary>Asks the battle server how everybody does, and opens the score board with the answer.</summary>
public sealed class BattleRangeBtn : Component
{
    Job? _asking;

    public void Ask()
    {
        if (_asking is { IsRunning: true } || PVPClient.Ins is not { Connected: true } client) return;
        SoundMgr.Play("ButtonOn");
        client.OnDisconnected += GiveUp;
        _asking = Run(ShowRange(client));
    }

    protected override void OnDestroyed()
    {
        if (PVPClient.Ins is { } client) client.OnDisconnected -= GiveUp;
    }

    async Routine ShowRange(PVPClient client)
    {
        var records = await client.BattleRecords();
        client.OnDisconnected -= GiveUp;
        BattleUI.Ins?.ShowBattleRecords(records);
    }

    /// <summary>The answer went with the connection.</summary>
    void GiveUp() => _asking?.Stop();
}
