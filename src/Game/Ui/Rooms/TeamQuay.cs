using Msg;

namespace Korvane;

/// <summary>The team's ships, side by side before the harbour.</summary>
public sealed class TeamQuay
{
    const float Step = 32.4f, First = -91, Nearer = -66, Farther = -52;

    readonly (int Ship, string Region, bool IsOwn)[] _moored = new (int, string, bool)[TeamRules.Seats];
    readonly Node?[] _ships = new Node?[TeamRules.Seats];
    Node? _stage;

    public Node Build()
    {
        var town = HarbourView.Town(HomeIsland.IsNight);
        town.Position = new(0, 0, 54);      // its pier ends behind the ships
        _stage = new("Quay") { Vista.Eye(new(new(0, 18, -236), new(0, 2, 0), 40)), town };
        Array.Clear(_moored);
        return _stage;
    }

    /// <summary>By turns nearer and farther, so that no yard touches the next.</summary>
    public void Show(IReadOnlyList<Player4ClanMatch> players)
    {
        if (!_stage.Exists()) return;
        for (int seat = 0; seat < _moored.Length; seat++)
        {
            var now = seat < players.Count ? (players[seat].NowShip, players[seat].Region, players[seat].Id == GameData.MyPlayerInfo!.Id) : default;
            if (now == _moored[seat]) continue;
            if (_moored[seat].Ship != 0) _ships[seat]?.Destroy();
            _moored[seat] = now;
            var (ship, region, isOwn) = now;
            if (ship == 0) continue;
            var moored = isOwn ? ShipSkin.OwnShip(ship) : ShipSkin.OthersShip(ship, region);
            _stage.Add(_ships[seat] = moored.Moored(new(First + seat * Step, 0, seat % 2 == 0 ? Nearer : Farther), 168 + seat * 6));
        }
    }
}
