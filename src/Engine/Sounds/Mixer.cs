using System.Numerics;

namespace Engine;

/// <summary>
/// Plays sounds by their ids and decides how loud each of them is. It is all arithmetic: the loudspeaker of the desktop
/// follows <see cref="Voices"/>, and without one the same sounds begin and end in silence.
/// </summary>
public sealed partial class Mixer
{
    readonly Seen _seen;
    readonly float[] _volumes = [1, 0, 1, 1];
    readonly List<Playing> _voices = [];
    Playing? _music;

    internal Mixer(Seen seen) => _seen = seen;

    public SoundBank Bank { get; set; } = new("", []);

    /// <summary>
    /// Who listens: sounds in space are louder near it, and come from its right or left. In a battle that is the own
    /// ship, not the camera high above. Without one, the camera listens.
    /// </summary>
    public Node? Ear { get; set; }

    /// <summary>Of everything, 0 to 1.</summary>
    public float Volume { get; set; } = 1;

    /// <summary>Of one category, 0 to 1.</summary>
    public float this[SoundCategory category]
    {
        get => _volumes[(int)category];
        set => _volumes[(int)category] = value;
    }

    /// <summary>What sounds now, in the order of beginning.</summary>
    public IReadOnlyList<Playing> Voices => _voices;

    /// <summary>Id of the music, null while there is none.</summary>
    public string? Music => _music?.Id;

    /// <summary>Holds the music where it stands.</summary>
    public bool IsMusicPaused { get; set; }

    /// <summary>Tells of each sound and piece of music that is asked for.</summary>
    public event Action<string>? Started;

    /// <summary>The loudspeaker takes over the voices here, once a frame.</summary>
    public Action? Mixed { get; set; }

    public Playing Play(string id, Vector3? at = null)
    {
        Started?.Invoke(id);
        var sound = Bank[id];
        if (at is { } point && sound.Far != null && DistanceTo(point) > FarAway) sound = Bank[sound.Far];
        if (FindTwin(id) is { } twin) return twin;

        var voice = new Playing(id, sound, at, sound.Kind == SoundKind.Shot ? Vary() : 1);
        if (sound.Loops) voice.Fade = 0;
        Add(voice);
        if (sound.Kind == SoundKind.Shot) Thin();
        return voice;
    }

    public bool IsPlaying(string id)
    {
        foreach (var voice in _voices)
            if (voice.Id == id && voice.IsPlaying) return true;
        return false;
    }

    public void Stop(string id)
    {
        foreach (var voice in _voices)
            if (voice.Id == id) voice.Stop();
    }

    /// <summary>Ends every sound, the music too.</summary>
    public void StopAll()
    {
        foreach (var voice in _voices) voice.Stop();
        _music = null;
    }

    /// <summary>Fades over to another piece.</summary>
    public void PlayMusic(string id)
    {
        Started?.Invoke(id);
        StopMusic();
        IsMusicPaused = false;
        Add(_music = new Playing(id, Bank[id], null, 1) { Fade = 0 });
    }

    public void StopMusic()
    {
        _music?.Stop();
        _music = null;
    }

    void Add(Playing voice)
    {
        _voices.Add(voice);
        Weigh(voice);
    }
}
