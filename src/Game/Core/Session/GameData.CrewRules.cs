using System.Globalization;

namespace Korvane;

public static partial class GameData
{
    const int PlacesPerColour = 10, CrewPlaces = 30;

    /// <summary>The cards of a formation, from 0, by their places; 0 where nobody serves.</summary>
    public static int[] GetCrewForm(int index)
    {
        int[] places = new int[CrewPlaces];
        if (index >= 0 && index < CrewFormList.Count) CommaList.Ints(CrewFormList[index].FormStr).Take(CrewPlaces).ToArray().CopyTo(places, 0);
        return places;
    }

    /// <summary>What the crew of one of the player's ships adds to her.</summary>
    public static CrewBonuses GetCrewBonuses(MyShip ship) => CrewBonuses.Of(CrewFormList.ElementAtOrDefault(ship.CrewForm)?.FormStr ?? "", Config.sailor.Find);

    /// <summary>Whether the crew of the ship in use has an open place for a card that the player owns.</summary>
    public static bool CheckHasActiveCrew()
    {
        if (CrewFormList.Count == 0 || MyPlayerInfo == null || !AllShips.TryGetValue(MyPlayerInfo.NowShip, out var ship)) return false;
        string places = CrewFormList[ship.CrewForm].FormStr;
        if (places == "") return false;

        int[] free = [.. MyPlayerInfo.CrewOpenState];
        int[] spare = new int[free.Length];
        foreach (var card in CrewList.Values)
            if (Config.sailor.Find(card.Id) is { } sailor) spare[sailor.Color - 1] += card.OwnNum;

        var held = CommaList.Ints(places);
        for (int place = 0; place < held.Count; place++)
        {
            if (held[place] <= 0) continue;
            free[place / PlacesPerColour]--;
            spare[place / PlacesPerColour]--;
        }
        return spare.Zip(free).Any(colour => colour is { First: > 0, Second: > 0 });
    }

    /// <summary>What a crew card adds, in words: "-0.5s" for the sixth attribute at 0.5.</summary>
    public static string GetCrewAttrStr(int index, string s)
    {
        float value = MathF.Round(float.Parse(s, CultureInfo.InvariantCulture), 3);
        string text = value.ToString(LanguagesTool.Culture);
        return (CrewAttr)index switch
        {
            CrewAttr.HpMax or CrewAttr.HpRecover or CrewAttr.CannonCrits or CrewAttr.SingleTorpedoCrits or CrewAttr.DoubleTorpedoCrits
                or CrewAttr.CrossbowCrits or CrewAttr.HornsCrits or CrewAttr.FlameCrits => $"+{text}%",
            CrewAttr.SpeedUp or CrewAttr.SingleTorpedoSpeedup or CrewAttr.DoubleTorpedoSpeedup or CrewAttr.FlameSpeedup => $"+{text}m/s",
            CrewAttr.CannonRange => $"+{text}m",
            CrewAttr.CannonCooldown or CrewAttr.SingleTorpedoCooldown or CrewAttr.DoubleTorpedoCooldown or CrewAttr.CrossbowCooldown
                or CrewAttr.HornsCooldown or CrewAttr.FlameCooldown => $"-{text}s",
            CrewAttr.CrossbowSuperheat or CrewAttr.HornsDuration => $"+{text}s",
            CrewAttr.CrossbowFiringRate => $"+{Math.Clamp(150 - (long)MathF.Ceiling(0.3f / value), 0, 150)}",
            _ => "",
        };
    }
}
