namespace Korvane;

/// <summary>
/// The ships and captains among which the player chooses for one battle. They are copies: what an event changes about them
/// stays here.
/// </summary>
public sealed class BattleFleet
{
    readonly MyActiveMatchInfo? _match;

    /// <summary>In the order of the list.</summary>
    public List<MyShip> Ships { get; } = [];

    /// <summary>By id.</summary>
    public OrderedDictionary<int, MyCaptain> Captains { get; } = [];

    /// <summary>
    /// Where all ships of one quality sail together, no captain can be on two of them: who is on which ship, 0 for none. Empty
    /// for every other battle.
    /// </summary>
    public OrderedDictionary<int, int> Pool { get; } = [];

    /// <param name="match">The event that it is for.</param>
    /// <param name="isTraining">Then everything can be tried out.</param>
    public BattleFleet(MyActiveMatchInfo? match = null, bool isTraining = false)
    {
        _match = match;
        if (Kind == ActiveMatchKind.OneQuality) ShareCaptains(match!.Param);
        else if (isTraining) foreach (var captain in GameData.AllCaptains.Values) Add(captain).Owned = true;
        else foreach (var captain in GameData.AllCaptains.Values.Where(captain => captain.Owned)) AddOwned(captain);

        foreach (var ship in GameData.AllShips.Values)
            if (isTraining || IsAdmitted(ship)) AddShip(ship.Clone());
    }

    ActiveMatchKind Kind => (ActiveMatchKind)(_match?.Type ?? 0);

    bool IsAdmitted(MyShip ship) => Kind switch
    {
        ActiveMatchKind.OneShip or ActiveMatchKind.Hunt => ship.CfgId == _match!.Param,
        ActiveMatchKind.OneQuality => RowOf(ship).Quality == _match!.Param,
        _ => ship.Builded,
    };

    void AddShip(MyShip ship)
    {
        var row = RowOf(ship);
        if (!ship.Builded)
        {
            var yard = Config.ship_cost.Of(row.Quality);
            (ship.Lv, ship.Grade) = (yard.StartLv, yard.StartGrade);
        }
        else if (Kind == ActiveMatchKind.FullPower) (ship.Lv, ship.Grade) = (row.Hps.Count - 1, row.HpsStartUp.Count - 1);

        if (Kind == ActiveMatchKind.OneQuality) Man(ship);
        if (_match is { ShipIds.Count: > 0 } && _match.ShipIds.IndexOf(ship.CfgId) is >= 0 and var last && last < _match.CaptainIds.Count)
            ship.CaptainId = _match.CaptainIds[last];       // as he sailed last time
        Ships.Add(ship);
    }

    MyCaptain Add(MyCaptain captain) => Captains[captain.CfgId] = captain.Clone();

    void AddOwned(MyCaptain captain)
    {
        var copy = Add(captain);
        if (Kind == ActiveMatchKind.FullPower) copy.Lv = Config.captains.Of(captain.CfgId).Sp1.Count - 1;
    }

    /// <summary>Who belongs to a ship stays there. If there are too few captains, some help out that the player does not have.</summary>
    void ShareCaptains(int quality)
    {
        foreach (var captain in GameData.AllCaptains.Values)
            if (Add(captain).Owned) Pool[captain.CfgId] = 0;

        var ships = GameData.AllShips.Values.Where(ship => RowOf(ship).Quality == quality).ToList();
        foreach (var ship in ships)
            if (Pool.TryGetValue(ship.CaptainId, out int taken) && taken == 0) Pool[ship.CaptainId] = ship.CfgId;

        var helpers = GameData.AllCaptains.Keys.Where(id => !Pool.ContainsKey(id)).Select(Config.captains.Of)
            .OrderBy(row => row.Quality).ThenBy(row => row.UnlockArena).ThenBy(row => row.Id).Take(Math.Max(0, ships.Count - Pool.Count)).ToList();
        foreach (var helper in helpers) Pool[helper.Id] = 0;
    }

    void Man(MyShip ship)
    {
        bool needsOne = ship.CaptainId == 0 || Pool.TryGetValue(ship.CaptainId, out int on) && on != ship.CfgId;
        if (!needsOne || Pool.FirstOrDefault(place => place.Value == 0) is not { Key: > 0 and var free }) return;
        ship.CaptainId = free;
        Pool[free] = ship.CfgId;
    }

    static Config.ships.Types.Record RowOf(MyShip ship) => Config.ships.Of(ship.CfgId);
}
