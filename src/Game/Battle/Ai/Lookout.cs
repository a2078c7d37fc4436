namespace Korvane;

/// <summary>What a bot sees from its ship, as of the last look.</summary>
public sealed class Lookout(ShipControl own)
{
    static readonly Vector3 _deck = new(0, 2, 0);

    /// <summary>Whom it may fire at.</summary>
    public List<Sighting> Enemies { get; } = [];

    /// <summary>Its own side, itself included.</summary>
    public List<Sighting> Friends { get; } = [];

    public void Look()
    {
        Enemies.Clear();
        Friends.Clear();
        foreach (var ship in PVPMgr.Ins.Ships.Values)
        {
            bool isFriend = ship.Info.TeamID == own.Info.TeamID;
            if (ship.Die || !isFriend && !ship.CanBeFire) continue;
            float distance = Vector3.Distance(own.Node.Position, ship.Node.Position);
            (isFriend ? Friends : Enemies).Add(new(ship, distance, IsHidden(ship, distance), distance > own.MainGunRange));
        }
    }

    public bool IsHidden(ShipControl ship, float distance) =>
        ship != own && own.World.Collisions.Ray(own.Node.Position, ship.Node.Position - own.Node.Position + _deck, distance, Layers.Obstacle) != null;
}
