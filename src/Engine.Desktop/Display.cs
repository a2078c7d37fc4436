using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>What windows open on. The window library does not ask whether there is any, and crashes.</summary>
static partial class Display
{
    const string Library = "libX11.so.6";

    public static bool Exists
    {
        get
        {
            if (!OperatingSystem.IsLinux()) return true;
            if (!NativeLibrary.TryLoad(Library, out _)) return false;
            nint display = XOpenDisplay(null);
            if (display == 0) return false;
            XCloseDisplay(display);
            return true;
        }
    }

    [LibraryImport(Library, StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint XOpenDisplay(string? name);

    [LibraryImport(Library)]
    private static partial int XCloseDisplay(nint display);
}
