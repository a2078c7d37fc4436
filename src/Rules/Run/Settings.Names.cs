using System.ComponentModel;
using System.Globalization;
using System.Net;
using System.Reflection;
using System.Text.RegularExpressions;

namespace Korvane;

public sealed partial class Settings
{
    static readonly Dictionary<string, PropertyInfo> _byName = typeof(Settings)
        .GetProperties(BindingFlags.Instance | BindingFlags.Public)
        .ToDictionary(property => Capital().Replace(property.Name, ".$1").ToLowerInvariant());

    /// <summary>Every setting that has a description, with its usual value.</summary>
    public static IEnumerable<(string Name, string About, string Usual)> All
    {
        get
        {
            var usual = new Settings();
            return from setting in _byName
                let about = setting.Value.GetCustomAttribute<DescriptionAttribute>()?.Description
                where about != null
                select (setting.Key, about, Convert.ToString(setting.Value.GetValue(usual), CultureInfo.InvariantCulture)!);
        }
    }

    /// <summary>Sets one by its name. False for an unknown name or a value of the wrong kind.</summary>
    public bool Set(string name, string value)
    {
        if (!_byName.TryGetValue(name, out var property)) return false;
        try
        {
            property.SetValue(this, property.PropertyType == typeof(IPAddress) ? IPAddress.Parse(value) : Convert.ChangeType(value, property.PropertyType, CultureInfo.InvariantCulture));
            return true;
        }
        catch (Exception e) when (e is FormatException or OverflowException)
        {
            return false;
        }
    }

    [GeneratedRegex("(?<!^)([A-Z])")]
    private static partial Regex Capital();
}
