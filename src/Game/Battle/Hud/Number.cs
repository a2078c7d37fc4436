using System.Globalization;

namespace Korvane;

/// <summary>Writes a number that changes while one looks at it. Only a new number makes a new text.</summary>
struct Number
{
    /// <summary>Distances change in nearly every frame, but are always the same ones.</summary>
    const int Short = 1000;

    static readonly Dictionary<(int, string), string> _written = [];

    int? _tenths;

    public void Write(Text text, int value, string unit = "")
    {
        if (_tenths == value * 10) return;
        _tenths = value * 10;
        text.Content = Read(value, unit);
    }

    /// <summary>Whole seconds, a begun one included; with tenths where the full time has some and that much is left.</summary>
    public void WriteSeconds(Text text, float left, float full)
    {
        if (full == MathF.Floor(full) || left <= MathF.Floor(full))
        {
            Write(text, (int)MathF.Ceiling(left));
            return;
        }
        int tenths = (int)MathF.Round(left * 10);
        if (_tenths == tenths) return;
        _tenths = tenths;
        text.Content = left.ToString("f1", LanguagesTool.Culture);
    }

    static string Read(int value, string unit)
    {
        if (value is < 0 or >= Short) return LanguagesTool.Number(value) + unit;
        if (!_written.TryGetValue((value, unit), out var words)) _written[(value, unit)] = words = value.ToString(CultureInfo.InvariantCulture) + unit;
        return words;
    }
}
