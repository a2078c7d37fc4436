using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>What windows open on. The window library does not ask whether there is any, and crashes.</summary>
static partial class Display
{
    const string Library = "libX11.so.6";

    /// <summary>Never closed again: a virtual screen starts anew when nobody uses it, and then turns the next one away.</summary>
    static readonly nint _connection = OperatingSystem.IsLinux() && NativeLibrary.TryLoad(Library, out _) ? XOpenDisplay(0) : 0;

    public static bool Exists => _connection != 0 || !OperatingSystem.IsLinux();

    [LibraryImport(Library)]
    private static partial nint XOpenDisplay(nint name);
}
