using System.Diagnostics;
using Raylib_cs;

namespace Desktop;

/// <summary>
/// Opens the window on a world and keeps it going: takes what the player does, runs a frame, draws it, waits for the next one.
/// There is one at a time, used from the thread that made it.
/// </summary>
public sealed class Window : IDisposable
{
    const int SmallestWidth = 480, SmallestHeight = 270;
    const float PlainDpi = 96;
    const float LongestFast = 0.1f;     // a stall is not made up for at another speed

    readonly World _world;
    readonly Hands _hands;
    readonly WorldPainter _painter;
    readonly Stopwatch _clock = Stopwatch.StartNew();
    double _drawn, _due;
    bool _isFull;
    Target _screen = Target.Window;

    /// <param name="hidden">For pictures and tests: it draws all the same.</param>
    /// <param name="failed">Ends the program when no window opens after all; <see cref="Missing"/> then says why.</param>
    public unsafe Window(World world, string title, int width = 1280, int height = 720, bool hidden = false, Action? failed = null)
    {
        if (Missing != null) throw new InvalidOperationException($"No window can open without {Missing}.");
        _world = world;
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetConfigFlags(hidden ? ConfigFlags.HiddenWindow : ConfigFlags.AlwaysRunWindow | ConfigFlags.ResizableWindow | ConfigFlags.HighDpiWindow | ConfigFlags.VSyncHint);
        Display.Open(width, height, title, failed);
        Raylib.SetExitKey(KeyboardKey.Null);
        Raylib.SetWindowMinSize(SmallestWidth, SmallestHeight);
        if (!hidden)
        {
            CountInPixels();
            Display.Fit((nint)Raylib.GetWindowHandle());
        }
        _hands = new Hands(world.Input, world.Screen);
        world.Input.Copy = Raylib.SetClipboardText;
        _painter = new WorldPainter(world);
        world.Draw = Draw;
        world.Screen.Card = GraphicsCard.Read();
        HasCard = !GraphicsCard.DrawsBySoftware(world.Screen.Card);
        if (!HasCard) SystemMemory.Keep();
        Fit();
    }

    /// <summary>What a window needs and this machine lacks; null if one can open.</summary>
    public static string? Missing => Display.Missing;

    public bool IsOpen { get; private set; } = true;

    /// <summary>Whether a graphics card draws. Without one the processor does, which is then better kept from the finer things.</summary>
    public bool HasCard { get; }

    /// <summary>How many times faster than real time the world runs. Its frames stay as short as usual; not all of them are drawn.</summary>
    public float Speed { get; init; } = 1;

    /// <summary>Whether the player is looking at this window; raised when that changes.</summary>
    public event Action<bool>? Focused;

    /// <summary>Shows a flat picture where the system lists its windows.</summary>
    public unsafe void SetIcon(string picture)
    {
        const int size = 128;
        if (_world.Painter?.SizeOf(picture) is not { } own || _world.Painter.Draw(picture, null, size, size, size / own.X) is not { Width: > 0 } drawing) return;
        fixed (byte* data = drawing.Data)
            Raylib.SetWindowIcon(new Raylib_cs.Image { Data = data, Width = drawing.Width, Height = drawing.Height, Mipmaps = 1, Format = PixelFormat.UncompressedR8G8B8A8 });
    }

    public void Close() => IsOpen = false;

    /// <summary>One frame, as long after the last one as the frame rate asks.</summary>
    public void Frame()
    {
        double now = Wait();
        var seconds = (float)(now - _drawn);
        _drawn = now;
        Fit();
        int frames = Math.Max(1, (int)MathF.Ceiling(Speed));
        if (Speed != 1) seconds = Math.Min(seconds, LongestFast);
        for (int left = frames - 1; left >= 0; left--)
        {
            _world.Draw = left == 0 && !Raylib.IsWindowMinimized() ? Draw : null;
            _world.Run(seconds * Speed / frames);
        }
    }

    /// <summary>Runs the world so long without waiting, then answers what it shows.</summary>
    /// <param name="isPhoto">Finer than any quality level, and slower.</param>
    public Pixels Picture(float seconds = 1, bool isPhoto = true)
    {
        const float frame = 1 / 30f;
        _world.Draw = null;
        for (float at = 0; at < seconds; at += frame) _world.Run(frame);
        _world.Draw = Draw;
        return isPhoto ? _painter.Photo() : _painter.Picture();
    }

    public void Dispose()
    {
        _world.Draw = null;
        _painter.Dispose();
        Raylib.CloseWindow();
    }

    /// <summary>
    /// Where the system shows everything larger, the window library counts in enlarged pixels until the window changes its size for the
    /// first time. From then on the mouse would miss what it points at. Only a Mac counts in them always.
    /// </summary>
    static void CountInPixels()
    {
        if (OperatingSystem.IsMacOS()) return;
        Raylib.SetMouseScale(1, 1);
        int monitor = Raylib.GetCurrentMonitor();       // some desktops leave a part of what is larger outside
        Raylib.SetWindowSize(Math.Min(Raylib.GetRenderWidth(), Raylib.GetMonitorWidth(monitor)), Math.Min(Raylib.GetRenderHeight(), Raylib.GetMonitorHeight(monitor)));
    }

    void Draw()
    {
        _painter.Draw(_screen);
        Raylib.SwapScreenBuffer();
    }

    /// <summary>
    /// Listens all the while: several clicks may come within one frame. Who wakes up a little late makes up for it in the next frame;
    /// else a monitor that shows just as many would often have none that is new.
    /// </summary>
    double Wait()
    {
        double frame = 1.0 / _world.Screen.FrameRate;
        _due = Math.Max(_due + frame, _clock.Elapsed.TotalSeconds - frame / 2);
        do
        {
            _hands.Listen();
            if (Raylib.WindowShouldClose()) Close();
            double left = _due - _clock.Elapsed.TotalSeconds;
            if (left > 0) Thread.Sleep(TimeSpan.FromSeconds(Math.Min(left, 0.002)));
        }
        while (_clock.Elapsed.TotalSeconds < _due);
        return _clock.Elapsed.TotalSeconds;
    }

    void Fit()
    {
        var screen = _world.Screen;
        if (screen.IsFull != _isFull) Fill(screen.IsFull);
        Vector2 size = new(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        screen.Dpi = PlainDpi * Raylib.GetWindowScaleDPI().X;
        bool isMinimized = size.X == 0 || size.Y == 0;
        if (!isMinimized && size != new Vector2(_screen.Width, _screen.Height)) _screen = Target.Window;
        if (!isMinimized && size != screen.Size)
        {
            screen.Resize(size.X, size.Y);
            ComeIntoSight(size);
        }
        // Some desktops do not tell a full window that is minimised that it has lost the focus.
        bool hasFocus = Raylib.IsWindowFocused() && !Raylib.IsWindowMinimized();
        if (_hands.HasFocus == hasFocus) return;
        _hands.HasFocus = hasFocus;
        MakeWay();
        Focused?.Invoke(_hands.HasFocus);
    }

    /// <summary>
    /// Who arranges a desktop's windows does this best: he knows its panels and monitors. The window library would only make the window as
    /// large as the screen, which some take for full by themselves, and then hold it there.
    /// </summary>
    void Fill(bool isFull)
    {
        if (!Display.IsArranged) Raylib.ToggleBorderlessWindowed();
        else if (!Display.Fill(isFull)) return;     // asks as soon as it has the keys
        _isFull = isFull;
        MakeWay();
    }

    /// <summary>Who leaves the full screen gets the window's old place back, also where that monitor has been unplugged meanwhile.</summary>
    static void ComeIntoSight(Vector2 size)
    {
        int monitor = Raylib.GetCurrentMonitor();       // the nearest one, if it is on none
        Vector2 corner = Raylib.GetMonitorPosition(monitor), all = new(Raylib.GetMonitorWidth(monitor), Raylib.GetMonitorHeight(monitor));
        var at = Raylib.GetWindowPosition() - corner;
        if (at.X < all.X && at.Y < all.Y && at.X + size.X > 0 && at.Y + size.Y > 0) return;
        at = corner + Vector2.Clamp(at, Vector2.Zero, Vector2.Max(all - size, Vector2.Zero));
        Raylib.SetWindowPosition((int)at.X, (int)at.Y);
    }

    /// <summary>
    /// The window library keeps a full window above all others, even above the one to which the player turns. Panels of other desktops
    /// would cover it without that; Windows takes its own away, and would bring to the front whoever gives way only then.
    /// </summary>
    void MakeWay()
    {
        if (!_isFull || Display.IsArranged) return;
        if (_hands.HasFocus && !OperatingSystem.IsWindows()) Raylib.SetWindowState(ConfigFlags.TopmostWindow);
        else Raylib.ClearWindowState(ConfigFlags.TopmostWindow);
    }
}
