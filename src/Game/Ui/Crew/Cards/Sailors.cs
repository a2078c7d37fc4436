using System.Globalization;

namespace Korvane;

using Sailor = Config.sailor.Types.Record;

/// <summary>What the cards of the crew tell.</summary>
static class Sailors
{
    /// <summary>From this level on a card is one of the best.</summary>
    public const int Best = 5;

    public const int Highest = 6;

    /// <summary>Of the row where he serves, from 1.</summary>
    public static Color ColorOf(int row) => row switch { 1 => Palette.OwnSail, 2 => Palette.Confirm.Mix(Palette.SeaBright, 0.25f), _ => Palette.Quality[2].Mix(Palette.OwnSail, 0.3f) };

    public static Sailor Of(int id) => Config.sailor.Of(id);

    public static int Owned(int id) => GameData.CrewList.TryGetValue(id, out var card) ? card.OwnNum : 0;

    public static string Name(int id) => $"[[sailor_name{id}]]";

    /// <summary>One or two things that he makes better.</summary>
    public static IReadOnlyList<(CrewAttr Attr, float Value)> Gifts(this Sailor sailor) =>
        [.. sailor.ColumnNumber.Select(column => Math.Max(1, column)).Select(attr => ((CrewAttr)attr, CrewBonuses.Value(sailor, attr)))];

    public static string AttrName(CrewAttr attr) => $"[[sailor_effect_des{(int)attr}]]";

    public static string AttrValue(CrewAttr attr, float value) => GameData.GetCrewAttrStr((int)attr, value.ToString(CultureInfo.InvariantCulture));

    public static string AttrIcon(CrewAttr attr) => "Icon/" + attr switch
    {
        CrewAttr.HpMax => "armour",
        CrewAttr.HpRecover => "repair",
        CrewAttr.SpeedUp => "speed",
        CrewAttr.CannonRange => "range",
        CrewAttr.CannonCrits => "critical",
        CrewAttr.CannonCooldown => "reload",
        CrewAttr.SingleTorpedoCrits or CrewAttr.SingleTorpedoCooldown or CrewAttr.SingleTorpedoSpeedup => "torpedo",
        CrewAttr.DoubleTorpedoCrits or CrewAttr.DoubleTorpedoCooldown or CrewAttr.DoubleTorpedoSpeedup => "twin-torpedo",
        CrewAttr.CrossbowCrits or CrewAttr.CrossbowCooldown or CrewAttr.CrossbowSuperheat or CrewAttr.CrossbowFiringRate => "crossbow",
        CrewAttr.HornsCrits => "ram",
        CrewAttr.HornsCooldown or CrewAttr.HornsDuration => "boost",
        _ => "flame",
    };
}
