using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>How the C library deals with memory, which the drawing by the processor asks for and gives back in every frame.</summary>
static partial class SystemMemory
{
    const int TrimThreshold = -1, TopPad = -2, MapThreshold = -3;
    const int Plenty = 1 << 30, Step = 1 << 26;

    /// <summary>Keeps what was given back. Fetching it from the system again and again cost more than half of a frame.</summary>
    public static void Keep()
    {
        if (!OperatingSystem.IsLinux()) return;
        try
        {
            Set(TrimThreshold, Plenty);
            Set(TopPad, Step);
            Set(MapThreshold, Plenty);
        }
        catch (EntryPointNotFoundException)
        {
            // Another C library, with ways of its own.
        }
    }

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int Set(int what, int value);
}
