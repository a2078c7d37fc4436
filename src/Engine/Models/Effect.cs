namespace Engine;

/// <summary>
/// Something that happens: <c>new Effect("Particles/ShipBomb")</c>. It begins whenever it appears, so hiding and showing its node plays it again.
/// </summary>
public sealed class Effect : Component
{
    /// <summary>Seconds that what stays takes to come and to go, and the shares of its film for that.</summary>
    const float Coming = 0.5f, Come = 0.3f, Finest = 0.45f;

    readonly Film _film;
    readonly int _pages;
    float _now;
    float? _leaving;

    public Effect(string path)
    {
        var known = Find(path);
        _film = known.Film ?? new(1, false, true);
        (Path, Skeleton) = _film.Pages is { } shared ? (shared, Find(shared)) : (path, known);
        _pages = Skeleton.Bones.Length;
        Seconds = _film.Holds || _film.Loops ? float.PositiveInfinity : _film.Seconds;
    }

    /// <summary>Of what is seen: several effects may share that.</summary>
    public string Path { get; }

    public Skeleton Skeleton { get; }

    /// <summary>So long it lasts; what stays or burns goes on until <see cref="Finish"/> unless this is set.</summary>
    public float Seconds { get; set; }

    /// <summary>How fast it goes, 1 as it was made; 0 halts it.</summary>
    public float Rate { get; set; } = 1;

    /// <summary>Times as large as it was made, beside the scale of its node.</summary>
    public float Size { get; set; } = 1;

    /// <summary>Of its pages, with all that counts.</summary>
    public float FullSize => Size * _film.Size;

    /// <summary>Paints it anew; its opacity says how much.</summary>
    public Color? Color { get; set; }

    /// <summary>Whose colours it has, if it has any.</summary>
    public Team Team { get; set; }

    /// <summary>The cameras that show it.</summary>
    public uint Layer { get; set; } = 1;

    /// <summary>Destroys its node at its end.</summary>
    public bool RemovesItself { get; set; }

    /// <summary>Not yet over.</summary>
    public bool IsPlaying { get; private set; }

    public event Action? Ended;

    /// <summary>The page that is seen; -1 when it is over.</summary>
    public int Page => IsPlaying ? Math.Clamp((int)(Phase * _pages), 0, _pages - 1) : -1;

    /// <summary>From the beginning.</summary>
    public void Play() => (_now, _leaving, IsPlaying) = (0, null, true);

    /// <summary>Lets what stays or burns go out.</summary>
    public void Finish() => _leaving ??= _now;

    /// <summary>Gone at once.</summary>
    public void Stop() => IsPlaying = false;

    protected override void OnShown()
    {
        World.Seen.Effects.Add(this);
        Play();
    }

    protected override void OnHidden() => World.Seen.Effects.Remove(this);

    protected override void OnFrame()
    {
        if (!IsPlaying) return;
        _now += Time.Delta * Rate;
        if (_now > Seconds - (_film.Holds ? Coming : 0)) Finish();
        bool isOver = _film.Holds ? _now > _leaving + Coming : _film.Loops ? _leaving != null : _now >= _film.Seconds;
        if (!isOver) return;
        IsPlaying = false;
        Ended?.Invoke();
        if (RemovesItself) Node.Destroy();
    }

    static Skeleton Find(string path) =>
        Pack.GetSkeleton(path) ?? throw new KeyNotFoundException($"There is no effect \"{path}\" among the packed art in {Pack.Folder}.");

    /// <summary>Share of the film.</summary>
    float Phase
    {
        get
        {
            if (_film.Loops) return _now / _film.Seconds % 1;
            if (!_film.Holds) return _now / _film.Seconds;
            if (_leaving is { } since) return float.Lerp(1 - Come, 1, (_now - since) / Coming);
            return _now < Coming ? Finest * _now / Coming : Finest;
        }
    }
}
