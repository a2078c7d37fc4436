namespace Desktop;

/// <summary>Loads models when they are first seen, and lets those go that nobody has looked at for a while.</summary>
sealed class Figures : IDisposable
{
    const string Enemies = "@enemy";
    const int KeptFrames = 3600;

    readonly Dictionary<(string Path, Team Team), Entry> _known = [];
    long _frame;

    public Figure Of(Body body)
    {
        if (!_known.TryGetValue((body.Path, body.Team), out var entry)) _known[(body.Path, body.Team)] = entry = new(Load(body));
        entry.Seen = _frame;
        return entry.Figure;
    }

    /// <summary>Once a frame.</summary>
    public void Tidy()
    {
        if (++_frame % KeptFrames != 0) return;
        foreach (var (name, entry) in _known.ToArray())
            if (entry.Seen < _frame - KeptFrames)
            {
                entry.Figure.Dispose();
                _known.Remove(name);
            }
    }

    public void Dispose()
    {
        foreach (var entry in _known.Values) entry.Figure.Dispose();
        _known.Clear();
    }

    static Figure Load(Body body)
    {
        var dressed = body.Team == Team.Enemy ? Pack.LoadForm(body.Path + Enemies) : null;
        return new(body.Skeleton, dressed ?? Pack.LoadForm(body.Path)!);
    }

    sealed class Entry(Figure figure)
    {
        public Figure Figure => figure;
        public long Seen;
    }
}
