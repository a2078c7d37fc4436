using System.Runtime.InteropServices;

namespace Korvane;

/// <summary>What each page says. The device's id is the player's sign-in and stays out.</summary>
public sealed partial class DebuggerComponent
{
    string Read(string page) => page switch
    {
        "Console" => $"{string.Join("   ", DebugLog.Types.Select((type, i) => $"{type} [{_log.Counts[i]}]{(_hidden.Contains(type) ? " hidden" : "")}"))}\n{Selected?.Message}\n\n{Selected?.StackTrace}",
        "Memory" => $"Memory Information\n{Environment.WorkingSet >> 20} MB, {GC.GetTotalMemory(false) >> 20} MB",
        "System" => $"""
            System Information
            操作系统：{RuntimeInformation.OSDescription}
            系统内存：{Device.Memory}MB
            处理器：{RuntimeInformation.ProcessArchitecture}
            处理器数量：{Environment.ProcessorCount}
            设备名称：{Device.Name}
            """,
        "Screen" => $"Screen Information\nDPI：{World.Screen.Dpi}\n分辨率：{World.Screen.Size.X} x {World.Screen.Size.Y}",
        "Quality" => $"Quality Information\n图形质量：{GameData.QualityLevel}{GameData.QualityLevel switch { Screen.WorstQuality => " [最低]", Screen.BestQuality => " [最高]", _ => "" }}",
        _ => $"Environment Information\n项目名称：Korvane\n项目版本：{App.Version}\n.NET 版本：{Environment.Version}",
    };

    void ChangeQuality(int by)
    {
        GameData.QualityLevel = Math.Clamp(GameData.QualityLevel + by, Screen.WorstQuality, Screen.BestQuality);
        Show("Quality");
    }
}
