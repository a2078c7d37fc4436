namespace Korvane;

/// <summary>Warns of a slow connection. A short hiccup is not worth a warning.</summary>
public sealed class NetState : Component
{
    float _changeTime, _maxDelay, _time;
    bool _isBad;

    public required Node Icon { get; init; }

    protected override void OnStarted()
    {
        var rules = Config.game_config.Row;
        (_changeTime, _maxDelay) = (rules.BattleNetStateDur, rules.BattleNetMaxDelay);
    }

    protected override void OnFrame()
    {
        if (PVPClient.Ins is not { } client) return;
        bool differs = client.Ping >= _maxDelay != _isBad;
        _time = differs ? _time + Time.Delta : 0;
        if (_time > (_isBad ? _changeTime / 2 : _changeTime)) _isBad = !_isBad;
        Icon.Active = _isBad && GameData.BadNetTips;
    }
}
