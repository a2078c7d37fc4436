using System.Globalization;
using System.Text.Json;

namespace Korvane;

/// <summary>
/// What outlives the program: settings, sign-in, read marks. Kept in one file of the data folder,
/// in memory alone until that is opened.
/// </summary>
public static class PlayerPrefs
{
    static Dictionary<string, string> _values = [];
    static SafeFile? _file;

    /// <summary>Reads the file. One that makes no sense is kept aside, and the one before it counts.</summary>
    public static void Open(string file)
    {
        _file = new SafeFile(file);
        _values = _file.Read(Read) ?? [];
    }

    /// <summary>Starts empty, in memory.</summary>
    public static void Clear() => (_file, _values) = (null, []);

    public static bool HasKey(string key) => _values.ContainsKey(key);

    public static string GetString(string key, string otherwise = "") => _values.GetValueOrDefault(key, otherwise);
    public static void SetString(string key, string value) => _values[key] = value;

    public static int GetInt(string key, int otherwise = 0) =>
        int.TryParse(_values.GetValueOrDefault(key), CultureInfo.InvariantCulture, out int value) ? value : otherwise;

    public static void SetInt(string key, int value) => _values[key] = value.ToString(CultureInfo.InvariantCulture);

    public static float GetFloat(string key, float otherwise = 0) =>
        float.TryParse(_values.GetValueOrDefault(key), CultureInfo.InvariantCulture, out float value) ? value : otherwise;

    public static void SetFloat(string key, float value) => _values[key] = value.ToString(CultureInfo.InvariantCulture);

    /// <summary>Writes the file. While the disk is full, or closed, the game goes on, and the next saving tries again.</summary>
    public static void Save() => _file?.Write(JsonSerializer.SerializeToUtf8Bytes(_values));

    static Dictionary<string, string>? Read(byte[] file) =>
        JsonSerializer.Deserialize<Dictionary<string, string?>>(file)?.Where(entry => entry.Value != null).ToDictionary(entry => entry.Key, entry => entry.Value!);
}
