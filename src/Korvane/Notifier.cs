using System.ComponentModel;
using System.Diagnostics;

namespace Korvane;

/// <summary>Messages of the system, where it has a program that shows them. Elsewhere the game's sound has to do.</summary>
static class Notifier
{
    public static void Show(string title, string message)
    {
        if (OperatingSystem.IsLinux()) Start("notify-send", "--app-name=Korvane", "--", title, message);
        else if (OperatingSystem.IsMacOS())
            Start("osascript", "-e", "on run {title, message}", "-e", "display notification message with title title", "-e", "end run", title, message);
    }

    static void Start(string program, params string[] arguments)
    {
        try
        {
            Process.Start(program, arguments).Dispose();
        }
        catch (Win32Exception e)
        {
            Log.Info($"No notification is shown: {e.Message}");
        }
    }
}
