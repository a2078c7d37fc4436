using System.Numerics;

namespace Engine;

/// <summary>The rules of the mix. Distances are in metres, times in seconds.</summary>
public sealed partial class Mixer
{
    const int MostShots = 12;
    const float Near = 30, FarAway = 200;
    const float TwinTime = 0.04f;
    const float Aside = 0.63f, StepAside = 0.05f, ComeBack = 0.4f;
    const float MusicFade = 0.8f, StingFade = 0.3f, LoopFade = 0.3f, CutFade = 0.03f;

    readonly Random _chance = new(1);    // its own, so that what is heard never changes how the game goes
    float _backing = 1;

    /// <summary>A frame of real time goes by.</summary>
    internal void Advance(float seconds)
    {
        bool isCalled = false, hasSting = false, hasGuest = false;
        foreach (var voice in _voices)
        {
            voice.Age += seconds;
            if (!voice.Sound.Loops && voice.Age * voice.Pitch >= voice.Sound.Seconds[voice.Variant]) voice.Stop();
            if (!voice.IsPlaying) continue;
            isCalled |= voice.Sound.Kind == SoundKind.Call;
            hasSting |= voice.Sound.Kind == SoundKind.Sting;
            hasGuest |= voice.Sound.Kind == SoundKind.Music && voice != _music;
        }

        _backing = Approach(_backing, isCalled ? Aside : 1, seconds * (1 - Aside) / (isCalled ? StepAside : ComeBack));
        bool isHeld = IsMusicPaused || hasSting || hasGuest;
        foreach (var voice in _voices)
        {
            bool isWanted = voice.IsPlaying && !(voice == _music && isHeld);
            voice.Fade = Approach(voice.Fade, isWanted ? 1 : 0, seconds / FadeTime(voice, hasSting));
            voice.IsHeld = voice.IsPlaying && !isWanted && voice.Fade == 0;
            Weigh(voice);
        }
        _voices.RemoveAll(static voice => voice is { IsPlaying: false, Fade: 0 });
        Mixed?.Invoke();
    }

    void Weigh(Playing voice)
    {
        float volume = Volume * this[voice.Category] * voice.Sound.Gain * voice.Fade;
        if (voice.Sound.Kind is SoundKind.Music or SoundKind.Ambience) volume *= _backing;
        if (voice.At is { } at && Listener is { } ear)
        {
            // A far form was made to sound from afar and loses little more.
            float near = voice.Sound.Id == voice.Id ? Near : FarAway / 2, distance = DistanceTo(at);
            volume *= near / MathF.Max(distance, near);
            voice.Pan = Vector3.Dot(at - ear.Position, ear.Right) / MathF.Max(distance, Near);
        }
        voice.Volume = volume;
    }

    Node? Listener => Ear.Exists() ? Ear : _seen.Camera?.Node;

    float DistanceTo(Vector3 point) => Listener is { } ear ? Vector3.Distance(point, ear.Position) : 0;

    /// <summary>The same sound twice in one moment is only louder, and ugly.</summary>
    Playing? FindTwin(string id)
    {
        foreach (var voice in _voices)
            if (voice.Id == id && voice.Age < TwinTime && voice.IsPlaying) return voice;
        return null;
    }

    /// <summary>When there are too many shots, the faintest goes.</summary>
    void Thin()
    {
        int count = 0;
        Playing? faintest = null;
        foreach (var voice in _voices)
        {
            if (voice.Sound.Kind != SoundKind.Shot || !voice.IsPlaying) continue;
            count++;
            if (faintest == null || voice.Volume < faintest.Volume) faintest = voice;
        }
        if (count > MostShots) faintest!.Stop();
    }

    float Vary() => 0.96f + 0.08f * (float)_chance.NextDouble();

    static float FadeTime(Playing voice, bool hasSting) => voice.Sound switch
    {
        { Kind: SoundKind.Music } => hasSting ? StingFade : MusicFade,
        { Loops: true } => LoopFade,
        _ => CutFade,
    };

    static float Approach(float value, float goal, float step) =>
        value < goal ? MathF.Min(value + step, goal) : MathF.Max(value - step, goal);
}
