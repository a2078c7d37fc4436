using System.Runtime.InteropServices;

namespace Desktop.Tests;

/// <summary>Presses keys of the screen server's keyboard on a window.</summary>
sealed partial class Typist
{
    const string Library = "libX11.so.6";
    const int Press = 2, Release = 3, Control = 4;
    const nint WhoeverListens = 3;

    readonly nint _display = XOpenDisplay(0);
    readonly nint _window;

    public Typist(string title) => _window = Find(XDefaultRootWindow(_display), title);

    /// <summary>Down and up at once.</summary>
    public void Tap(Key key, bool withControl = false)
    {
        var tap = new KeyEvent { Display = _display, Window = _window, Modifiers = withControl ? Control : 0, Code = XKeysymToKeycode(_display, (nuint)key), SameScreen = 1 };
        foreach (int type in (int[])[Press, Release]) XSendEvent(_display, _window, 0, WhoeverListens, tap with { Type = type });
        XSync(_display, 0);
    }

    nint Find(nint window, string title)
    {
        if (XFetchName(_display, window, out nint name) != 0 && Marshal.PtrToStringUTF8(name) == title) return window;
        XQueryTree(_display, window, out _, out _, out nint children, out int count);
        for (int i = 0; i < count; i++)
            if (Find(Marshal.ReadIntPtr(children, i * nint.Size), title) is not 0 and var found) return found;
        return 0;
    }

    [StructLayout(LayoutKind.Sequential, Size = 192)]
    struct KeyEvent
    {
        public int Type;
        nint _serial;
        int _isSent;
        public nint Display, Window;
        nint _root, _child, _time;
        int _x, _y, _rootX, _rootY;
        public int Modifiers, Code, SameScreen;
    }

    [LibraryImport(Library)] private static partial nint XOpenDisplay(nint name);
    [LibraryImport(Library)] private static partial nint XDefaultRootWindow(nint display);
    [LibraryImport(Library)] private static partial int XFetchName(nint display, nint window, out nint name);
    [LibraryImport(Library)] private static partial int XQueryTree(nint display, nint window, out nint root, out nint parent, out nint children, out int count);
    [LibraryImport(Library)] private static partial byte XKeysymToKeycode(nint display, nuint key);
    [LibraryImport(Library)] private static partial int XSendEvent(nint display, nint window, int propagate, nint mask, in KeyEvent sent);
    [LibraryImport(Library)] private static partial int XSync(nint display, int discard);
}
