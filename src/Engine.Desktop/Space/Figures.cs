namespace Desktop;

/// <summary>Loads models when they are first seen, and lets those go that nobody has looked at for a while.</summary>
sealed class Figures(Clock time) : IDisposable
{
    const string Enemies = "@enemy";

    /// <summary>Seconds that one is kept unseen. Counted in frames, it would be longest on the slowest machine.</summary>
    const double Patience = 60;

    readonly Dictionary<(string Path, Team Team), Entry> _known = [];
    readonly Dictionary<(string Path, Team Team), Skeleton> _new = [];
    readonly Dictionary<(string Path, Team Team), Task<ModelForm>> _coming = [];
    double _tidied;

    /// <summary>Whether a picture waits until all is there that it shows.</summary>
    public bool IsPatient { get; set; }

    public Figure Of(Body body) => Of(body.Path, body.Team, body.Skeleton);

    /// <summary>Effects come without warning, so they are read while the game goes on: nothing until then.</summary>
    public Figure? Of(Effect effect)
    {
        var name = (effect.Path, effect.Team);
        if (!IsPatient && !_known.ContainsKey(name))
        {
            if (!_coming.TryGetValue(name, out var form)) _coming[name] = form = Begin(name);
            if (!form.IsCompleted) return null;
        }
        return Of(effect.Path, effect.Team, effect.Skeleton);

        static Task<ModelForm> Begin((string Path, Team Team) name) => Task.Run(() => Read(name.Path, name.Team));
    }

    /// <summary>Reads all that a scene brings at once, on all cores.</summary>
    public void Fetch(List<Body> seen)
    {
        foreach (var body in seen)
            if (!_known.ContainsKey((body.Path, body.Team))) _new[(body.Path, body.Team)] = body.Skeleton;
        if (_new.Count == 0) return;
        foreach (var (name, skeleton, form) in _new.AsParallel().Select(one => (one.Key, one.Value, Read(one.Key.Path, one.Key.Team))).ToList())
            _known[name] = new(new(skeleton, form)) { Seen = time.Real };
        _new.Clear();
    }

    /// <summary>Once a frame.</summary>
    public void Tidy()
    {
        if (time.Real < _tidied + Patience) return;
        _tidied = time.Real;
        foreach (var (name, entry) in _known.ToArray())
            if (entry.Seen < time.Real - Patience)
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
            _known[(path, team)] = entry = new(new(skeleton, _coming.Remove((path, team), out var form) ? form.Result : Read(path, team)));
        entry.Seen = time.Real;
        return entry.Figure;
    }

    static ModelForm Read(string path, Team team) => (team == Team.Enemy ? Pack.LoadForm(path + Enemies) : null) ?? Pack.LoadForm(path)!;

    sealed class Entry(Figure figure)
    {
        public Figure Figure => figure;
        public double Seen;
    }
}
