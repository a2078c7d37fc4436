namespace Korvane;

/// <summary>The event match that runs, or the next one, on its own bill.</summary>
public sealed partial class ChooseBattleModeMgr
{
    static readonly string[] _modeIcons = ["helm", "sunk", "flag", "battle"];

    /// <summary>All that is about one match; without a match the bill speaks of events in general.</summary>
    public required Node MatchView { get; init; }

    public required LanguageLabel ActiveMatchName { get; init; }
    public required LanguageLabel ShipName { get; init; }

    /// <summary>The ship that is sailed, or a sign of the match.</summary>
    public required Image Icon { get; init; }

    public required LanguageLabel RemainingLabel { get; init; }
    public required Countdown RemainingTime { get; init; }

    public MyActiveMatchInfo? CurMatchInfo { get; private set; }

    /// <summary>The match runs.</summary>
    public bool IsRunning { get; private set; }

    public void RefreshState()
    {
        CurMatchInfo = GameData.GetNeerActiveMatch();
        IsRunning = CurMatchInfo?.CurEndTime > GameData.Now;
        MatchView.Active = CurMatchInfo != null && !Events.IsLocked;
        ActiveMatchName.Value = CurMatchInfo == null ? "[[home_events]]" : $"[[active_match_name{CurMatchInfo.Type}]]";
        ActiveMatchName.UpdateParams("");
        Icon.Node.Active = ShipName.Node.Active = false;
        if (CurMatchInfo is not { } match) return;

        RemainingLabel.Value = IsRunning ? "[[remaining_time]]" : "[[open_remaining]]";
        RemainingTime.End = IsRunning ? match.CurEndTime : match.NextBeginTime;
        RemainingTime.Get<Text>().Color = IsRunning ? Palette.Parchment : Palette.Own;
        switch ((ActiveMatchKind)match.Type)
        {
            case ActiveMatchKind.OneShip or ActiveMatchKind.Hunt when Config.ships.Find(match.Param) is { } ship:
                ShipName.Node.Active = true;
                ShipName.Value = ship.Name;
                ShipName.Get<Text>().Color = GameConfig.ShipNameColors[ship.Quality - 1].Lighter(0.6f);
                ShowIcon(ShipResources.GetBigShipSprById(match.Param));
                break;
            case ActiveMatchKind.FullPower: ShowIcon("Icon/crown"); break;
            case ActiveMatchKind.OneQuality: ShowIcon($"Icon/{_modeIcons[Math.Clamp(match.Param, 1, _modeIcons.Length) - 1]}"); break;
            case ActiveMatchKind.Clans or ActiveMatchKind.ClansMixed: ShowIcon("Icon/clan"); break;
        }
    }

    void ShowIcon(string sprite)
    {
        Icon.Node.Active = true;
        Icon.Sprite = sprite;
    }

    void FollowMatch()
    {
        if (CurMatchInfo is not { } match) return;
        if (match.SettlementTime <= GameData.Now || IsRunning && match.CurEndTime <= GameData.Now) RefreshState();
    }
}
