namespace Desktop;

/// <summary>Loads models when they are first seen, and lets those go that nobody has looked at for a while.</summary>
sealed class Figures : IDisposable
{
    const string Enemies = "@enemy";
    const int KeptFrames = 3600;

    readonly Dictionary<(string Path, Team Team), Entry> _known = [];
    long _frame;

    public Figure Of(Body body) => Of(body.Path, body.Team, body.Skeleton);

    public Figure Of(Effect effect) => Of(effect.Path, effect.Team, effect.Skeleton);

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

    Figure Of(string path, Team team, Skeleton skeleton)
    {
        if (!_known.TryGetValue((path, team), out var entry))
        {
            var dressed = team == Team.Enemy ? Pack.LoadForm(path + Enemies) : null;
            _known[(path, team)] = entry = new(new(skeleton, dressed ?? Pack.LoadForm(path)!));
        }
        entry.Seen = _frame;
        return entry.Figure;
    }

    sealed class Entry(Figure figure)
    {
        public Figure Figure => figure;
        public long Seen;
    }
}
