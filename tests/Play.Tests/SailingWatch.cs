namespace Korvane.Tests;

/// <summary>Watches how bots sail: whether one runs aground for good, and how often friends lie in each other's hulls at the start.</summary>
sealed class SailingWatch
{
    const float Still = 12, TooLong = 15, Start = 40, Look = 0.5f;      // metres, seconds

    readonly Dictionary<long, (Vector3 At, float Since)> _places = [];
    float _time, _next;
    int _pairs, _crowded;

    /// <summary>Who has hardly moved for too long, and where.</summary>
    public string? Aground { get; private set; }

    /// <summary>Share of all pairs of friends.</summary>
    public float Crowded => (float)_crowded / Math.Max(1, _pairs);

    /// <summary>Called in every frame. Before the countdown ends they lie at anchor.</summary>
    public void Pass(float seconds)
    {
        if (PVPMgr.Ins.MyShipControl.World!.Time.Real < BattleInfo.Ins.BeginTime) return;
        _time += seconds;
        if (_time < _next) return;
        _next += Look;
        var afloat = PVPMgr.Ins.Ships.Values.Where(ship => !ship.Die).ToList();
        foreach (var ship in afloat)
        {
            var at = ship.Node.Position;
            bool isStill = ship.CanMove && _places.TryGetValue(ship.Info.Id, out var last) && Vector3.Distance(last.At, at) < Still;
            if (!isStill) _places[ship.Info.Id] = (at, _time);
            else if (_time - _places[ship.Info.Id].Since > TooLong) Aground ??= $"{ship.Info.Name} at {at}";
        }
        if (_time > Start) return;
        foreach (var ship in afloat)
            foreach (var other in afloat.Where(other => other != ship && other.Info.TeamID == ship.Info.TeamID))
            {
                _pairs++;
                if (Vector3.Distance(ship.Node.Position, other.Node.Position) < (ship.Size.Z + other.Size.Z) / 3) _crowded++;
            }
    }
}
