namespace Desktop;

/// <summary>The drawing calls of one frame, kept with all their figures: playing it draws the same picture again, bare.</summary>
public sealed class Tape
{
    readonly List<Action> _calls = [];

    public void Play()
    {
        foreach (var call in _calls) call();
    }

    internal void Keep(Action call) => _calls.Add(call);
}
