using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Desktop;

/// <summary>
/// What windows open on, as far as the window library leaves us alone with it: it crashes where there is none that can show
/// a drawn window, and misses a click that is over before it looks.
/// </summary>
static unsafe partial class Display
{
    const string Library = "libX11.so.6", Pointers = "libXi.so.6";
    const int LeftMouse = 1, RightMouse = 2, AreButtonsSwapped = 23;
    const string Drawing = "OpenGL 3.3", Full = "_NET_WM_STATE_FULLSCREEN";
    const int NearestScreen = 2, SameOrder = 4;
    const int ClientMessage = 33, ToArranger = 3 << 19, Names = 4, Numbers = 6, MostValues = 1024;
    const int AllMice = 1, Pressed = 15, Released = 16, LeftButton = 1, Told = 35;

    /// <summary>Never closed again: a virtual screen starts anew when nobody uses it, and then turns the next one away.</summary>
    static readonly nint _connection = OperatingSystem.IsLinux() && NativeLibrary.TryLoad(Library, out _) ? XOpenDisplay(0) : 0;

    static readonly bool _tells = _connection != 0 && NativeLibrary.TryLoad(Pointers, out _) && AskForClicks();

    /// <summary>How the library tells that the card or its driver lacks OpenGL, its version or a format.</summary>
    static readonly string[] _lacks = ["GLFW: Error: 65542", "GLFW: Error: 65543", "GLFW: Error: 65545"];

    static Action? _failed;

    /// <summary>The library, display or extension without which no window opens; null if all is there.</summary>
    public static string? Missing { get; private set; } = FindMissing();

    /// <summary>Whether the left button is down, wherever the pointer is. Only known where presses are counted.</summary>
    public static bool IsPressed { get; private set; }

    /// <param name="failed">Has to end the program: the library crashes once it has told that it can open none.</param>
    public static void Open(int width, int height, string title, Action? failed)
    {
        _failed = failed;
        Raylib.SetTraceLogCallback(&Hear);
        Writing.OpenWindow(() => Raylib.InitWindow(width, height, title));
        Raylib.SetTraceLogCallback(null);
        if (_connection != 0) XSetErrorHandler(&Ignore);
    }

    /// <summary>How often the left button went down since the last call. Always 0 on systems that do not tell.</summary>
    public static int CountPresses()
    {
        if (OperatingSystem.IsWindows())
        {
            short state = GetAsyncKeyState(GetSystemMetrics(AreButtonsSwapped) == 0 ? LeftMouse : RightMouse);
            IsPressed = state < 0;
            return state & 1;       // more than one between two looks count as one
        }
        int count = 0;
        while (_tells && XPending(_connection) > 0)
        {
            Event next;
            XNextEvent(_connection, &next);
            if (next.Type != Told || XGetEventData(_connection, &next) == 0) continue;
            if (next.Kind is Pressed or Released && next.Data->Button == LeftButton)
            {
                IsPressed = next.Kind == Pressed;
                if (IsPressed) count++;
            }
            XFreeEventData(_connection, &next);
        }
        return count;
    }

    /// <summary>Windows lets a window that is larger than the free part of the screen begin above its edge, where nobody reaches its title.</summary>
    public static void Fit(nint window)
    {
        if (!OperatingSystem.IsWindows()) return;
        var screen = new ScreenInfo { Size = sizeof(ScreenInfo) };
        if (GetMonitorInfoW(MonitorFromWindow(window, NearestScreen), ref screen) == 0 || GetWindowRect(window, out var now) == 0) return;
        var free = screen.Free;
        int width = Math.Min(now.Right - now.Left, free.Right - free.Left), height = Math.Min(now.Bottom - now.Top, free.Bottom - free.Top);
        SetWindowPos(window, 0, (free.Left + free.Right - width) / 2, (free.Top + free.Bottom - height) / 2, width, height, SameOrder);
    }

    /// <summary>
    /// The game's window if it has the keys, else 0. The window library takes for granted that a new one has them, but who starts the game
    /// from GNOME's overview, or turns to something else meanwhile, has yet to come to it.
    /// </summary>
    public static nint FindFocus()
    {
        XGetInputFocus(_connection, out nint window, out _);
        return Has(window, "_NET_WM_PID", Numbers, Environment.ProcessId) ? window : 0;
    }

    /// <summary>Whether somebody arranges a Linux desktop's windows who can make one full and give it its size and place back.</summary>
    public static bool IsArranged => _connection != 0 && Has(XDefaultRootWindow(_connection), "_NET_SUPPORTED", Names, Name(Full));

    /// <summary>Asks him to do so. Answers false as long as the window does not have the keys.</summary>
    public static bool Fill(bool isFull)
    {
        nint window = FindFocus();
        if (window == 0) return false;
        var wish = new Message { Type = ClientMessage, Window = window, Kind = Name("_NET_WM_STATE"), Bits = 32, Add = isFull ? 1 : 0, State = Name(Full), Source = 1 };
        XSendEvent(_connection, XDefaultRootWindow(_connection), 0, ToArranger, &wish);
        XSync(_connection, 0);
        return true;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Hear(int level, sbyte* text, sbyte* values)
    {
        string told = Logging.GetLogMessage((nint)text, (nint)values);
        Console.Error.WriteLine(told);
        if (!Array.Exists(_lacks, told.StartsWith)) return;
        Missing = Drawing;
        _failed?.Invoke();
    }

    static string? FindMissing()
    {
        if (!NativeLibrary.TryLoad("raylib", typeof(Raylib_cs.Raylib).Assembly, null, out _)) return "libraylib";
        if (!OperatingSystem.IsLinux()) return null;
        foreach (string library in (string[])[Library, GraphicsCard.Library])
            if (!NativeLibrary.TryLoad(library, out _)) return library;
        if (_connection == 0)
            return Environment.GetEnvironmentVariable("DISPLAY") is { Length: > 0 } name ? $"display {name}"
                : Environment.GetEnvironmentVariable("WAYLAND_DISPLAY") is { Length: > 0 } ? "Xwayland" : "DISPLAY";
        return XQueryExtension(_connection, "GLX", out _, out _, out _) == 0 ? "GLX" : null;
    }

    static nint Name(string name) => XInternAtom(_connection, name, 0);

    /// <summary>Whether a value is in a list that a window carries.</summary>
    static bool Has(nint window, string list, nint kind, nint value)
    {
        if (XGetWindowProperty(_connection, window, Name(list), 0, MostValues, 0, kind, out _, out _, out nint count, out _, out nint* values) != 0) return false;
        bool has = new ReadOnlySpan<nint>(values, (int)count).Contains(value);
        XFree(values);
        return has;
    }

    /// <summary>No window may have the keys, or the one that had them just now is gone: asking about it would end the game.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int Ignore(nint connection, nint fault) => 0;

    static bool AskForClicks()
    {
        int major = 2, minor = 2;
        if (XIQueryVersion(_connection, ref major, ref minor) != 0) return false;
        int kinds = 1 << Pressed | 1 << Released;
        var wish = new Wish { Device = AllMice, Length = sizeof(int), Kinds = &kinds };
        XISelectEvents(_connection, XDefaultRootWindow(_connection), &wish, 1);
        XFlush(_connection);
        return true;
    }

    [StructLayout(LayoutKind.Explicit, Size = 192)]
    struct Event
    {
        [FieldOffset(0)] public int Type;
        [FieldOffset(36)] public int Kind;
        [FieldOffset(48)] public Click* Data;
    }

    [StructLayout(LayoutKind.Explicit)]
    struct Click
    {
        [FieldOffset(56)] public int Button;
    }

    [StructLayout(LayoutKind.Explicit, Size = 192)]
    struct Message
    {
        [FieldOffset(0)] public int Type;
        [FieldOffset(32)] public nint Window;
        [FieldOffset(40)] public nint Kind;
        [FieldOffset(48)] public int Bits;
        [FieldOffset(56)] public nint Add;
        [FieldOffset(64)] public nint State;
        [FieldOffset(80)] public nint Source;
    }

    struct Wish
    {
        public int Device, Length;
        public int* Kinds;
    }

    struct Edges
    {
        public int Left, Top, Right, Bottom;
    }

    struct ScreenInfo
    {
        public int Size;
        public Edges All, Free;
        public int Kind;
    }

    [LibraryImport("user32")] private static partial nint MonitorFromWindow(nint window, int otherwise);
    [LibraryImport("user32")] private static partial int GetMonitorInfoW(nint screen, ref ScreenInfo info);
    [LibraryImport("user32")] private static partial int GetWindowRect(nint window, out Edges edges);
    [LibraryImport("user32")] private static partial int SetWindowPos(nint window, nint after, int x, int y, int width, int height, int how);
    [LibraryImport("user32")] private static partial short GetAsyncKeyState(int key);
    [LibraryImport("user32")] private static partial int GetSystemMetrics(int index);
    [LibraryImport(Library)] private static partial nint XOpenDisplay(nint name);
    [LibraryImport(Library)] private static partial nint XSetErrorHandler(delegate* unmanaged[Cdecl]<nint, nint, int> handler);
    [LibraryImport(Library)] private static partial nint XDefaultRootWindow(nint display);
    [LibraryImport(Library)] private static partial int XFlush(nint display);
    [LibraryImport(Library)] private static partial int XSync(nint display, int discard);
    [LibraryImport(Library)] private static partial int XFree(nint* data);
    [LibraryImport(Library)] private static partial int XGetInputFocus(nint display, out nint window, out int otherwise);
    [LibraryImport(Library, StringMarshalling = StringMarshalling.Utf8)] private static partial nint XInternAtom(nint display, string name, int isKnown);
    [LibraryImport(Library)]
    private static partial int XGetWindowProperty(
        nint display, nint window, nint name, nint from, nint length, int isDeleted, nint kind, out nint own, out int bits, out nint count, out nint left, out nint* values);
    [LibraryImport(Library)] private static partial int XSendEvent(nint display, nint window, int propagate, nint mask, Message* sent);
    [LibraryImport(Library)] private static partial int XPending(nint display);
    [LibraryImport(Library)] private static partial int XNextEvent(nint display, Event* next);
    [LibraryImport(Library)] private static partial int XGetEventData(nint display, Event* told);
    [LibraryImport(Library)] private static partial void XFreeEventData(nint display, Event* told);
    [LibraryImport(Library, StringMarshalling = StringMarshalling.Utf8)]
    private static partial int XQueryExtension(nint display, string name, out int code, out int firstEvent, out int firstError);
    [LibraryImport(Pointers)] private static partial int XIQueryVersion(nint display, ref int major, ref int minor);
    [LibraryImport(Pointers)] private static partial int XISelectEvents(nint display, nint window, Wish* wishes, int count);
}
