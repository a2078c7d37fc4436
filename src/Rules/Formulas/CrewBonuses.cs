using System.Globalization;

namespace Korvane;

using Sailor = Config.sailor.Types.Record;

/// <summary>What the cards of a crew add up to.</summary>
public sealed class CrewBonuses
{
    const int FirstColumn = 7;

    readonly float[] _sums = new float[Enum.GetValues<CrewAttr>().Length + 1];

    public static CrewBonuses None { get; } = new();

    public float this[CrewAttr attr] => _sums[(int)attr];

    /// <summary>From card ids as messages carry them: "0,12,7", 0 for an empty place.</summary>
    public static CrewBonuses Of(string crews, Func<int, Sailor?> findSailor)
    {
        var bonuses = new CrewBonuses();
        foreach (string part in crews.Split(',', StringSplitOptions.RemoveEmptyEntries))
            if (int.TryParse(part, CultureInfo.InvariantCulture, out int id) && id != 0 && findSailor(id) is { } sailor) bonuses.Add(sailor);
        return bonuses;
    }

    void Add(Sailor sailor)
    {
        foreach (int column in sailor.ColumnNumber)
        {
            int attr = Math.Max(1, column);
            if (attr < _sums.Length) _sums[attr] += Value(sailor, attr);
        }
    }

    /// <summary>What one card adds to one attribute.</summary>
    public static float Value(Sailor sailor, int attr) =>
        (float)Sailor.Descriptor.FindFieldByNumber(attr - 1 + FirstColumn).Accessor.GetValue(sailor);
}
