namespace Korvane;

/// <summary>Writes into the Text beside it how long something still takes.</summary>
public sealed class Countdown : Component
{
    int _written = -1;
    DateTimeOffset _end;
    string _about = "";

    public DateTimeOffset End
    {
        get => _end;
        set
        {
            _end = value;
            Write();
        }
    }

    /// <summary>What it runs out for, as a key. Both make one sentence, so that every language has its own order.</summary>
    public string About
    {
        get => _about;
        set
        {
            if (_about == value) return;
            (_about, _written) = (value, -1);
            Write();
        }
    }

    /// <summary>A started second counts as one; 0 when it is over.</summary>
    public int Seconds => GameData.GetNowTimeSpanSec(End);

    protected override void OnShown()
    {
        _written = -1;
        Write();
    }

    protected override void OnFrame()
    {
        int before = _written;
        Write();
        if (before > 0 && _written == 0) GameData.HasChanged();     // what it kept closed opens now
    }

    void Write()
    {
        int seconds = Seconds;
        if (seconds == _written || Node == null) return;
        _written = seconds;
        string time = GameData.GetRemainingTime(seconds);
        if (About != "")
        {
            time = $"{LanguagesTool.Resolve(About)}  {time}";
            LanguagesTool.Dress(Get<Text>());
        }
        Get<Text>().Content = time;
    }
}
