using System.Globalization;
using System.Net.NetworkInformation;
using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace Korvane;

/// <summary>The machine that the game runs on.</summary>
public static class Device
{
    internal const string IdKey = "device_id";

    public static string Name => Environment.MachineName;

    /// <summary>What its maker calls it.</summary>
    public static string Model => Line("/sys/class/dmi/id/product_name") ?? RuntimeInformation.RuntimeIdentifier;

    public static string Processor =>
        Line("/proc/cpuinfo", "model name")?.Split(':')[^1].Trim() ?? Environment.GetEnvironmentVariable("PROCESSOR_IDENTIFIER") ?? RuntimeInformation.ProcessArchitecture.ToString();

    /// <summary>What the process may use, in MB.</summary>
    public static int Memory => (int)(GC.GetGCMemoryInfo().TotalAvailableMemoryBytes / 1_000_000);

    /// <summary>The system's language as one English word; Chinese says in which script.</summary>
    public static string Language
    {
        get
        {
            var culture = CultureInfo.CurrentUICulture;
            for (var script = culture; script.Name != ""; script = script.Parent)
                if (script.Name is "zh-Hant" or "zh-Hans") return script.Name == "zh-Hant" ? "ChineseTraditional" : "ChineseSimplified";
            while (culture.Parent.Name != "") culture = culture.Parent;
            return culture.Name == "" ? "English" : culture.EnglishName.Split(' ')[0];
        }
    }

    /// <summary>Two letters for the country that the system is set to.</summary>
    public static string Country => CultureInfo.CurrentCulture.Name == "" ? "CN" : RegionInfo.CurrentRegion.TwoLetterISORegionName;

    /// <summary>
    /// The same for ever on one machine, and another one for each data folder that somebody names there: so two games are two players.
    /// It signs the player in: never log it, never show it.
    /// </summary>
    public static string Id
    {
        get
        {
            // It is kept twice: who loses his preferences is still the same player, also when his folder has moved or the machine has another name.
            var file = Settings.Run.Data == "" ? null : new SafeFile(Path.Combine(Settings.Run.Data, "device.json"));
            string? kept = file?.Read(static content => JsonSerializer.Deserialize<string>(content));
            string id = PlayerPrefs.GetString(IdKey);
            if (id == "")
            {
                PlayerPrefs.SetString(IdKey, id = kept ?? NameUuid($"{Name}_{MachineId()}{Place}"));
                PlayerPrefs.Save();
            }
            if (id != kept) file?.Write(JsonSerializer.SerializeToUtf8Bytes(id));
            return id;
        }
    }

    static string Place => Settings.Run.Data == Settings.UsualData ? "" : Settings.Run.Data;

    /// <summary>The UUID of version 3 for a name, without a namespace.</summary>
    internal static string NameUuid(string name)
    {
        var hash = MD5.HashData(Encoding.UTF8.GetBytes(name));
        hash[6] = (byte)(hash[6] & 0x0f | 0x30);
        hash[8] = (byte)(hash[8] & 0x3f | 0x80);
        return new Guid(hash, bigEndian: true).ToString();
    }

    /// <summary>The first line of a file that begins so; nothing if there is none.</summary>
    static string? Line(string file, string start = "") => File.Exists(file) ? File.ReadLines(file).FirstOrDefault(line => line.StartsWith(start)) : null;

    /// <summary>As the system names this machine; where it has no name for it, its network card does.</summary>
    static string MachineId()
    {
        const string file = "/etc/machine-id";
        if (File.Exists(file) && File.ReadAllText(file).Trim() is { Length: > 0 } id) return id;
        return NetworkInterface.GetAllNetworkInterfaces().Select(card => card.GetPhysicalAddress().ToString()).Max() ?? "";
    }
}
