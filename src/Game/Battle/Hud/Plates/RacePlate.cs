namespace Korvane;

/// <summary>The plate of both kill races: a clock between two numbers. It shows a lock until the fight begins, and warns of its end.</summary>
public abstract class RacePlate : ModePlate
{
    static readonly Color _endColor = Color.Parse("#FF5F5F");

    int _endTime = -1;
    bool _isUnlocked, _isNearEnd;

    public required Node LockImg { get; init; }
    public required Node BattleIcon { get; init; }
    public required Text TimeDownText { get; init; }

    /// <summary>Writes both numbers.</summary>
    protected abstract void ShowScore();

    protected override void OnStarted() => ShowScore();

    protected override void OnFrame()
    {
        var info = BattleInfo.Ins;
        double wait = info.BeginTime - Time.Real;
        if (!_isUnlocked && wait <= 0)
        {
            _isUnlocked = true;
            (LockImg.Active, BattleIcon.Active) = (false, true);
        }
        double? left = _isUnlocked ? info.EndTime : wait;
        if (left != null) ShowTime((int)left);
        if (_isUnlocked) ShowScore();
    }

    void ShowTime(int seconds)
    {
        if (seconds == _endTime) return;
        _endTime = seconds;
        TimeDownText.Content = Clock(seconds);
        if (!_isUnlocked || _isNearEnd || seconds < 1 || seconds > Config.game_config.Row.KillBattleLast) return;
        _isNearEnd = true;
        TimeDownText.Color = _endColor;
        if (!SoundMgr.IsPlaying("AreaEnd")) SoundMgr.Play("AreaEnd");
    }
}
