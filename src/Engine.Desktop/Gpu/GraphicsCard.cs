using System.Globalization;
using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>What draws the pictures. Ask when the window is open.</summary>
static unsafe class GraphicsCard
{
    /// <summary>What drivers without a card call themselves.</summary>
    static readonly string[] _software = ["llvmpipe", "softpipe", "SWR", "Microsoft Basic Render", "Apple Software"];

    const uint Vendor = 0x1F00, Renderer = 0x1F01, Version = 0x1F02;

    public static string Library =>
        OperatingSystem.IsWindows() ? "opengl32" : OperatingSystem.IsMacOS() ? "/System/Library/Frameworks/OpenGL.framework/OpenGL" : "libGL.so.1";

    /// <summary>Whether the processor has to do the work, which is then better kept small.</summary>
    public static bool DrawsBySoftware(CardReport card) => Array.Exists(_software, card.Name.Contains);

    public static CardReport Read()
    {
        if (!NativeLibrary.TryLoad(Library, out nint library)) return new();
        var ask = (delegate* unmanaged<uint, nint>)NativeLibrary.GetExport(library, "glGetString");
        return new(Say(Renderer), $"OpenGL {Say(Version)}", (int)(Number("mem_info_vram_total") >> 20), (int)Number("device"), Say(Vendor), (int)Number("vendor"));

        string Say(uint what) => Marshal.PtrToStringAnsi(ask(what)) ?? "";
    }

    /// <summary>What Linux knows about its first card; other systems have no such file.</summary>
    static long Number(string name)
    {
        string file = $"/sys/class/drm/card0/device/{name}";
        if (!File.Exists(file)) return 0;
        string text = File.ReadAllText(file).Trim();
        return text.StartsWith("0x")
            ? long.Parse(text.AsSpan(2), NumberStyles.HexNumber, CultureInfo.InvariantCulture)
            : long.Parse(text, CultureInfo.InvariantCulture);
    }
}
