using System.Numerics;

namespace Engine;

/// <summary>Plays sounds by their ids. A world without a loudspeaker keeps the same accounts and stays silent.</summary>
public sealed class Mixer
{
    readonly float[] _volumes = [1, 0, 1, 1];
    readonly List<Playing> _playing = [];

    /// <summary>Of everything, 0 to 1.</summary>
    public float Volume { get; set; } = 1;

    /// <summary>Of one category, 0 to 1.</summary>
    public float this[SoundCategory category]
    {
        get => _volumes[(int)category];
        set => _volumes[(int)category] = value;
    }

    /// <summary>Tells of each sound that is started.</summary>
    public event Action<string>? Started;

    public Playing Play(string id, Vector3? at = null)
    {
        Started?.Invoke(id);
        var playing = new Playing(id);
        _playing.Add(playing);
        return playing;
    }

    public bool IsPlaying(string id) => _playing.Any(sound => sound.Id == id && sound.IsPlaying);

    public void Stop(string id)
    {
        foreach (var sound in _playing)
            if (sound.Id == id) sound.Stop();
    }

    /// <summary>Ends every sound, the music too.</summary>
    public void StopAll()
    {
        foreach (var sound in _playing) sound.Stop();
        StopMusic();
    }

    /// <summary>Id of the music, null while there is none.</summary>
    public string? Music { get; private set; }

    public void PlayMusic(string id) => Music = id;
    public void StopMusic() => Music = null;

    /// <summary>Holds the music where it stands.</summary>
    public bool IsMusicPaused { get; set; }
}
