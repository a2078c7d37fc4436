namespace Korvane;

/// <summary>Writes into the Text beside it how long something still takes.</summary>
public sealed class Countdown : Component
{
    int _written = -1;
    DateTimeOffset _end;

    public DateTimeOffset End
    {
        get => _end;
        set
        {
            _end = value;
            Write();
        }
    }

    /// <summary>A started second counts as one; 0 when it is over.</summary>
    public int Seconds => GameData.GetNowTimeSpanSec(End);

    protected override void OnShown() => Write();

    protected override void OnFrame() => Write();

    void Write()
    {
        int seconds = Seconds;
        if (seconds == _written || Node == null) return;
        _written = seconds;
        Get<Text>().Content = GameData.GetRemainingTime(seconds);
    }
}
