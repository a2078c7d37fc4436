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
            处理器：{Device.Processor}
            处理器数量：{Environment.ProcessorCount}
            显卡：{World.Screen.Card.Name}
            显卡类型：{World.Screen.Card.Type}
            显存：{World.Screen.Card.Memory}MB
            显卡标识：{World.Screen.Card.Id}
            显卡供应商：{World.Screen.Card.Vendor}
            显卡供应商标识码：{World.Screen.Card.VendorId}
            设备模式：{Device.Model}
            设备名称：{Device.Name}
            设备类型：Desktop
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
