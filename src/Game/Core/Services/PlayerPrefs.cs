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
    static string? _file;

    /// <summary>Reads the file. One that cannot be read counts as empty and is kept aside.</summary>
    public static void Open(string file)
    {
        _file = file;
        _values = Read(file);
    }

    /// <summary>Starts empty, in memory.</summary>
    public static void Clear() => (_file, _values) = (null, []);

    public static bool HasKey(string key) => _values.ContainsKey(key);
    public static void DeleteKey(string key) => _values.Remove(key);

    public static string GetString(string key, string otherwise = "") => _values.GetValueOrDefault(key, otherwise);
    public static void SetString(string key, string value) => _values[key] = value;

    public static int GetInt(string key, int otherwise = 0) =>
        int.TryParse(_values.GetValueOrDefault(key), CultureInfo.InvariantCulture, out int value) ? value : otherwise;

    public static void SetInt(string key, int value) => _values[key] = value.ToString(CultureInfo.InvariantCulture);

    public static float GetFloat(string key, float otherwise = 0) =>
        float.TryParse(_values.GetValueOrDefault(key), CultureInfo.InvariantCulture, out float value) ? value : otherwise;

    public static void SetFloat(string key, float value) => _values[key] = value.ToString(CultureInfo.InvariantCulture);

    /// <summary>Writes the file, whole or not at all. Only its owner may read it: it holds the sign-in.</summary>
    public static void Save()
    {
        if (_file == null) return;
        Directory.CreateDirectory(Path.GetDirectoryName(_file)!);
        string fresh = _file + ".new";
        File.Delete(fresh);
        var options = new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows()) options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        using (var stream = new FileStream(fresh, options)) JsonSerializer.Serialize(stream, _values);
        File.Move(fresh, _file, overwrite: true);
    }

    static Dictionary<string, string> Read(string file)
    {
        if (!File.Exists(file)) return [];
        try
        {
            return JsonSerializer.Deserialize<Dictionary<string, string>>(File.ReadAllBytes(file)) ?? [];
        }
        catch (JsonException e)
        {
            Log.Error(e);
            File.Move(file, file + ".broken", overwrite: true);
            return [];
        }
    }
}
