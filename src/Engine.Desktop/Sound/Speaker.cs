using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Desktop;

/// <summary>
/// Lets the mix be heard. It works in a thread of its own, so music goes on while a scene loads. On a machine without a
/// sound card it does nothing and says nothing.
/// </summary>
public sealed unsafe class Speaker : IDisposable
{
    static readonly TimeSpan _pause = TimeSpan.FromMilliseconds(10), _patience = TimeSpan.FromSeconds(1);

    readonly Mixer _mixer;
    readonly Thread _thread;
    readonly List<Playing> _heard = [];
    readonly Dictionary<Playing, PlayingSound> _voices = [];
    volatile bool _isOver;

    public Speaker(Mixer mixer)
    {
        _mixer = mixer;
        _mixer.Mixed = Listen;
        _thread = new Thread(Work) { Name = "Sound", IsBackground = true };
        _thread.Start();
    }

    public void Dispose()
    {
        _mixer.Mixed = null;
        _isOver = true;
        _thread.Join(_patience);        // the system's sound may have ended meanwhile, and then never lets go
    }

    void Listen()
    {
        lock (_heard)
        {
            _heard.Clear();
            _heard.AddRange(_mixer.Voices);
        }
    }

    void Work()
    {
        KeepQuietAboutMissingCards();
        Raylib.SetTraceLogLevel(TraceLogLevel.Error);
        Raylib.InitAudioDevice();
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        if (!Raylib.IsAudioDeviceReady()) return;
        Raylib.AttachAudioMixedProcessor(&Bend);
        var heard = new List<Playing>();
        while (!_isOver)
        {
            lock (_heard)
            {
                heard.Clear();
                heard.AddRange(_heard);
            }
            Follow(heard);
            Thread.Sleep(_pause);
        }
        Follow([]);
        Raylib.CloseAudioDevice();
    }

    void Follow(List<Playing> heard)
    {
        foreach (var playing in heard)
        {
            if (!_voices.TryGetValue(playing, out var voice))
                _voices[playing] = voice = PlayingSound.Open(_mixer.Bank.FileOf(playing), playing);
            voice.Follow(playing);
        }
        foreach (var (playing, voice) in _voices)
        {
            if (heard.Contains(playing)) continue;
            voice.Dispose();
            _voices.Remove(playing);
        }
    }

    /// <summary>A broadside close by is more than a loudspeaker can give. Its peaks are pressed together: cut off, they would crackle.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Bend(void* buffer, uint frames)
    {
        const float straight = 0.7f, rest = 1 - straight;
        foreach (ref float sample in new Span<float>(buffer, (int)frames * 2))
        {
            float loud = MathF.Abs(sample);
            if (loud > straight) sample = MathF.CopySign(straight + rest * MathF.Tanh((loud - straight) / rest), sample);
        }
    }

    /// <summary>The system's sound library fills the terminal with its search for a card.</summary>
    static void KeepQuietAboutMissingCards()
    {
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad("libasound.so.2", out nint library)) return;
        if (NativeLibrary.TryGetExport(library, "snd_lib_error_set_handler", out nint setHandler))
            ((delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<void>, int>)setHandler)(&SayNothing);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void SayNothing() { }
}
