using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>What draws the pictures. Ask when the window is open.</summary>
static partial class GraphicsCard
{
    const uint Renderer = 0x1F01;

    /// <summary>Whether the processor has to do the work, which is then better kept small.</summary>
    public static bool IsMissing => OperatingSystem.IsLinux() && Name is var name &&
        (name.Contains("llvmpipe") || name.Contains("softpipe") || name.Contains("SWR"));

    static string Name
    {
        get
        {
            try
            {
                return Marshal.PtrToStringAnsi(GetString(Renderer)) ?? "";
            }
            catch (DllNotFoundException)
            {
                return "";
            }
        }
    }

    [LibraryImport("libGL.so.1", EntryPoint = "glGetString")]
    private static partial nint GetString(uint what);
}
