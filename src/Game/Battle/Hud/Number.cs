using System.Globalization;

namespace Korvane;

/// <summary>Writes a number that changes while one looks at it. Only a new number makes a new text.</summary>
struct Number
{
    int? _tenths;

    public void Write(Text text, int value, string unit = "")
    {
        if (_tenths == value * 10) return;
        _tenths = value * 10;
        text.Content = value.ToString(CultureInfo.InvariantCulture) + unit;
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
        text.Content = left.ToString("f1", CultureInfo.InvariantCulture);
    }
}
