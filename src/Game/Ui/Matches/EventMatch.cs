namespace Korvane;

public enum MatchPhase { Running, Waiting, Settled }

/// <summary>How event matches are told apart: what they are called, what stands for them, and whose they are.</summary>
static class EventMatch
{
    const int FinestShip = 10;

    /// <summary>Once it is settled it no longer matters whether it runs.</summary>
    public static MatchPhase Phase(this MyActiveMatchInfo match) =>
        match.SettlementTime <= GameData.Now ? MatchPhase.Settled : match.CurEndTime > GameData.Now ? MatchPhase.Running : MatchPhase.Waiting;

    public static ActiveMatchKind Kind(this MyActiveMatchInfo match) => (ActiveMatchKind)match.Type;

    /// <summary>Clans are ranked, and it is fought from their battle rooms.</summary>
    public static bool IsOfClans(this MyActiveMatchInfo match) => match.Kind() is ActiveMatchKind.Clans or ActiveMatchKind.ClansMixed;

    /// <summary>The match with this number, wherever it stands in the list now; null once it is gone.</summary>
    public static MyActiveMatchInfo? Find(long id) => GameData.ActiveMatchList.Find(match => match.MatchId == id);

    /// <summary>What has something to give comes first, then what runs longest, then what opens soonest.</summary>
    public static IEnumerable<MyActiveMatchInfo> Sorted(IEnumerable<MyActiveMatchInfo> matches) => matches
        .OrderByDescending(match => match.Phase() == MatchPhase.Settled).ThenByDescending(match => GameData.GetNowTimeSpanSec(match.CurEndTime))
        .ThenBy(match => GameData.GetNowTimeSpanSec(match.NextBeginTime)).ThenBy(match => match.MatchId);

    public static void WriteName(this MyActiveMatchInfo match, LanguageLabel name)
    {
        name.Value = $"[[active_match_name{match.Type}]]";
        name.UpdateParams(match.ShipName());
    }

    public static void WriteRules(this MyActiveMatchInfo match, LanguageLabel rules)
    {
        rules.Value = $"[[active_match_rule{match.Type}]]";
        rules.UpdateParams(match.Kind() == ActiveMatchKind.OneQuality ? LanguagesTool.GetString($"active_match_quality{match.Param}") : match.ShipName());
    }

    /// <summary>The ship that everybody sails, or one that stands for the others.</summary>
    public static int Ship(this MyActiveMatchInfo match) => match.Kind() switch
    {
        ActiveMatchKind.OneShip or ActiveMatchKind.Hunt => match.Param,
        ActiveMatchKind.OneQuality => Config.ships.All.LastOrDefault(ship => ship.Quality == match.Param)?.Id ?? 1,
        _ => FinestShip,
    };

    public static string Picture(this MyActiveMatchInfo match) => match.IsOfClans() ? "Icon/trophy" : ShipResources.GetBigShipSprById(match.Ship());

    /// <summary>What the picture doesn't say by itself; the clan cup needs nothing.</summary>
    public static string? Badge(this MyActiveMatchInfo match) => match.Kind() switch
    {
        ActiveMatchKind.OneShip => "Icon/flag",
        ActiveMatchKind.FullPower => "Icon/upgrade",
        ActiveMatchKind.OneQuality => $"Skin/QualityStar{Math.Clamp(match.Param, 1, 4)}",
        ActiveMatchKind.Hunt => "Icon/sunk",
        ActiveMatchKind.ClansMixed => "Icon/ship-pieces",
        _ => null,
    };

    static string ShipName(this MyActiveMatchInfo match) =>
        match.Kind() is ActiveMatchKind.OneShip or ActiveMatchKind.Hunt && Config.ships.Find(match.Param) is { } ship ? LanguagesTool.Resolve(ship.Name) : "";
}
