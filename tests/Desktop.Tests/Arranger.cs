using System.Runtime.InteropServices;

namespace Desktop.Tests;

/// <summary>Stands in for the program that arranges a Linux desktop's windows: hears which are to be full, and leaves them as they are.</summary>
sealed unsafe partial class Arranger : IDisposable
{
    const string Library = "libX11.so.6";
    const int Names = 4, NameBits = 32, Asked = 33;
    const nint ToArranger = 1 << 19;

    readonly nint _display = XOpenDisplay(0);
    readonly nint _root, _can, _full;

    public Arranger()
    {
        (_root, _can, _full) = (XDefaultRootWindow(_display), XInternAtom(_display, "_NET_SUPPORTED", 0), XInternAtom(_display, "_NET_WM_STATE_FULLSCREEN", 0));
        XSelectInput(_display, _root, ToArranger);
        XChangeProperty(_display, _root, _can, Names, NameBits, 0, in _full, 1);
        XSync(_display, 0);
    }

    /// <summary>What was asked since the last call: true for full, false for as before.</summary>
    public List<bool> Hear()
    {
        var heard = new List<bool>();
        Event next;
        while (XPending(_display) > 0)
        {
            XNextEvent(_display, &next);
            if (next.Type == Asked && next.State == _full) heard.Add(next.Add == 1);
        }
        return heard;
    }

    public void Dispose()
    {
        XDeleteProperty(_display, _root, _can);
        XCloseDisplay(_display);
    }

    [StructLayout(LayoutKind.Explicit, Size = 192)]
    struct Event
    {
        [FieldOffset(0)] public int Type;
        [FieldOffset(56)] public nint Add;
        [FieldOffset(64)] public nint State;
    }

    [LibraryImport(Library)] private static partial nint XOpenDisplay(nint name);
    [LibraryImport(Library)] private static partial int XCloseDisplay(nint display);
    [LibraryImport(Library)] private static partial nint XDefaultRootWindow(nint display);
    [LibraryImport(Library, StringMarshalling = StringMarshalling.Utf8)] private static partial nint XInternAtom(nint display, string name, int isKnown);
    [LibraryImport(Library)] private static partial int XSelectInput(nint display, nint window, nint kinds);
    [LibraryImport(Library)] private static partial int XChangeProperty(nint display, nint window, nint name, nint kind, int bits, int how, in nint value, int count);
    [LibraryImport(Library)] private static partial int XDeleteProperty(nint display, nint window, nint name);
    [LibraryImport(Library)] private static partial int XPending(nint display);
    [LibraryImport(Library)] private static partial int XNextEvent(nint display, Event* next);
    [LibraryImport(Library)] private static partial int XSync(nint display, int discard);
}
