namespace Engine;

/// <summary>Which keys are down, and which went down just now.</summary>
public sealed class Keyboard
{
    readonly HashSet<Key> _down = [], _fresh = [], _coming = [];

    internal Keyboard() { }

    /// <summary>Whether the player has pressed any key so far.</summary>
    public bool IsUsed { get; private set; }

    /// <summary>A tap shorter than a frame lasts for one all the same.</summary>
    public bool IsDown(Key key) => _down.Contains(key) || _fresh.Contains(key);

    /// <summary>Whether it went down for this frame.</summary>
    public bool WentDown(Key key) => _fresh.Contains(key);

    /// <summary>Whether it went down for this frame. If so it is up for everybody else, until it is pressed anew: one press answers one thing.</summary>
    public bool Take(Key key)
    {
        if (!_fresh.Remove(key)) return false;
        _down.Remove(key);
        return true;
    }

    public void Press(Key key)
    {
        IsUsed = true;
        if (_down.Add(key)) _coming.Add(key);
    }

    public void Release(Key key) => _down.Remove(key);

    internal void Deliver()
    {
        _fresh.Clear();
        foreach (var key in _coming) _fresh.Add(key);
        _coming.Clear();
    }
}
