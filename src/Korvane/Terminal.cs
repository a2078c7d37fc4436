using System.Runtime.InteropServices;

namespace Korvane;

/// <summary>
/// A published Windows program is one with windows, and so opens no black one beside the game. Started from a terminal, it has to
/// ask for that one to be heard there.
/// </summary>
static partial class Terminal
{
    const int OfWhoStartedIt = -1;

    public static void Join()
    {
        if (OperatingSystem.IsWindows()) AttachConsole(OfWhoStartedIt);
    }

    [LibraryImport("kernel32")]
    [return: MarshalAs(UnmanagedType.Bool)]
    private static partial bool AttachConsole(int process);
}
