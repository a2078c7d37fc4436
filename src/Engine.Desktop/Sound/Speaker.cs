using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Desktop;

/// <summary>
/// Lets the mix be heard. It works in a thread of its own, so music goes on while a scene loads. On a machine without a
/// sound card it says nothing, and looks for one now and then.
/// </summary>
public sealed unsafe partial class Speaker : IDisposable
{
    const string Threads = "libpthread.so.0";
    const int MostSilent = 300;     // looks, one after each pause
    const int WindowChanged = 28;
    static readonly TimeSpan _pause = TimeSpan.FromMilliseconds(10), _patience = TimeSpan.FromSeconds(1);

    /// <summary>The library's thread, once the system has asked it for sound; 0 again after each look.</summary>
    static nint _asked;

    readonly Mixer _mixer;
    readonly Thread _thread;
    readonly List<Playing> _heard = [];
    readonly Dictionary<Playing, PlayingSound> _voices = [];
    readonly ManualResetEventSlim _isOver = new();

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
        _isOver.Set();
        _thread.Join(_patience);        // the system's sound may hang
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
        Raylib.AttachAudioMixedProcessor(&Bend);
        for (var wait = TimeSpan.Zero; !_isOver.Wait(wait); wait += _patience)      // longer each time: of a vain search the library keeps some memory
        {
            Raylib.SetTraceLogLevel(TraceLogLevel.Error);
            Raylib.InitAudioDevice();
            Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
            if (!Raylib.IsAudioDeviceReady()) continue;
            Close(Play());
            wait = TimeSpan.Zero;
        }
    }

    /// <summary>Until the game ends, or the system asks for no more: its sound was started anew, or the card is gone. Answers the library's thread.</summary>
    nint Play()
    {
        nint thread = 0;
        var heard = new List<Playing>();
        for (int silent = 0; silent < MostSilent && !_isOver.Wait(_pause); silent++)
        {
            if (Interlocked.Exchange(ref _asked, 0) is not 0 and var asked) (thread, silent) = (asked, 0);
            lock (_heard)
            {
                heard.Clear();
                heard.AddRange(_heard);
            }
            Follow(heard);
        }
        Follow([]);
        return thread;
    }

    /// <summary>The library first lets its thread wait for a word of the system, whose sound may have ended. A signal calls it away from there.</summary>
    static void Close(nint thread)
    {
        using var signal = OperatingSystem.IsLinux() && thread != 0 ? PosixSignalRegistration.Create(PosixSignal.SIGWINCH, static _ => { }) : null;
        using var call = signal == null ? null : new Timer(_ => pthread_kill(thread, WindowChanged), null, _patience / 10, _patience / 10);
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
        _asked = OperatingSystem.IsLinux() ? pthread_self() : 1;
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

    [LibraryImport(Threads)] private static partial nint pthread_self();
    [LibraryImport(Threads)] private static partial int pthread_kill(nint thread, int signal);
}
