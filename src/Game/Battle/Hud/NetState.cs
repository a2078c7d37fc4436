namespace Korvane;

/// <summary>Warns of a slow connection, and of one that is cut. A short hiccup is not worth a warning.</summary>
public sealed class NetState : Component
{
    const int NoLine = 9999;

    float _changeTime, _maxDelay, _time;
    bool _isBad;

    public required Node Icon { get; init; }

    /// <summary>For how many milliseconds the battle server keeps one waiting. While the line is cut nobody measures that.</summary>
    public static int Delay => PVPMgr.Ins.Exists() && PVPMgr.Ins.WaitReconnectResult ? NoLine : PVPClient.Ins?.Ping ?? 0;

    protected override void OnStarted()
    {
        var rules = Config.game_config.Row;
        (_changeTime, _maxDelay) = (rules.BattleNetStateDur, rules.BattleNetMaxDelay);
    }

    protected override void OnFrame()
    {
        bool differs = Delay >= _maxDelay != _isBad;
        _time = differs ? _time + Time.Delta : 0;
        if (_time > (_isBad ? _changeTime / 2 : _changeTime)) _isBad = !_isBad;
        Icon.Active = _isBad && GameData.BadNetTips;
    }
}
