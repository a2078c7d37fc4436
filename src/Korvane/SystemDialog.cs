using System.ComponentModel;
using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Korvane;

/// <summary>A message in a window of the system's, for when the game can open none.</summary>
static partial class SystemDialog
{
    const uint Error = 0x10;

    /// <summary>Those that Linux desktops bring, with what stands before the text.</summary>
    static readonly string[][] _programs =
    [
        ["zenity", "--error", "--no-markup", "--text"], ["kdialog", "--error"], ["xmessage", "-center"], ["notify-send", "--"],
    ];

    public static void Show(string title, string text)
    {
        if (OperatingSystem.IsWindows()) MessageBoxW(0, text, title, Error);
        else if (OperatingSystem.IsMacOS()) Start("osascript", "-e", "on run {text}", "-e", "display alert text", "-e", "end run", text);
        else if (Environment.GetEnvironmentVariable("DISPLAY") is not (null or "") || Environment.GetEnvironmentVariable("WAYLAND_DISPLAY") is not (null or ""))
            _ = Array.Exists(_programs, program => Start(program[0], [.. program[1..], text]));
    }

    /// <summary>Whether there is such a program. It stays when the game has ended.</summary>
    static bool Start(string program, params string[] arguments)
    {
        try
        {
            Process.Start(program, arguments).Dispose();
            return true;
        }
        catch (Win32Exception)
        {
            return false;
        }
    }

    [LibraryImport("user32", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int MessageBoxW(nint owner, string text, string title, uint kind);
}
