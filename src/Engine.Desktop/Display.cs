using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>What windows open on. The window library does not ask whether there is any that can show a drawn one, and crashes.</summary>
static partial class Display
{
    const string Library = "libX11.so.6";

    /// <summary>Never closed again: a virtual screen starts anew when nobody uses it, and then turns the next one away.</summary>
    static readonly nint _connection = OperatingSystem.IsLinux() && NativeLibrary.TryLoad(Library, out _) ? XOpenDisplay(0) : 0;

    public static bool Exists => !OperatingSystem.IsLinux() || _connection != 0 && XQueryExtension(_connection, "GLX", out _, out _, out _) != 0;

    [LibraryImport(Library)]
    private static partial nint XOpenDisplay(nint name);

    [LibraryImport(Library, StringMarshalling = StringMarshalling.Utf8)]
    private static partial int XQueryExtension(nint display, string name, out int code, out int firstEvent, out int firstError);
}
