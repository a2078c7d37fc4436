using System.Globalization;
using Msg;

namespace Korvane;

/// <summary>
/// What a clan member asks for in the chat: "name,ship,module,wanted,received,given". The name is his own choice and may hold
/// commas, so the figures are counted from the end.
/// </summary>
/// <param name="Given">By this player.</param>
public readonly record struct DonationRequest(int Ship, ModuleType Module, int Wanted, int Received, int Given)
{
    const int Figures = 5;

    /// <summary>Null for a text that holds no request.</summary>
    public static DonationRequest? Read(string text)
    {
        string[] parts = text.Split(',');
        if (parts.Length <= Figures) return null;
        var figures = new int[Figures];
        for (int i = 0; i < Figures; i++)
            if (!int.TryParse(parts[parts.Length - Figures + i], NumberStyles.Integer, CultureInfo.InvariantCulture, out figures[i])) return null;
        return new(figures[0], (ModuleType)figures[1], figures[2], figures[3], figures[4]);
    }

    /// <summary>Who asks.</summary>
    public static string NameIn(string text)
    {
        string[] parts = text.Split(',');
        return string.Join(',', parts.SkipLast(Figures));
    }
}
