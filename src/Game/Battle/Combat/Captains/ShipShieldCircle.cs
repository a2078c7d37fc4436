namespace Korvane;

/// <summary>A dome over the whole ship, and over no other: masts, which rise far above what can be hit, count a third.</summary>
public sealed class ShipShieldCircle : ShipShield
{
    const float BuiltFor = 34, Clearance = 12, MastShare = 1 / 3f;

    float _radius;

    protected override string HitSound => "CoverHit";

    public static ShipShieldCircle Raise(ShipControl ship, float dur, float hp)
    {
        var shield = new ShipShieldCircle { _radius = ship.ShipTopPoint.Position.Y * MastShare + Clearance };
        shield.Init(ship, dur, hp);
        ship.Node.Add(new Node("ShieldCircle")
        {
            shield, new Collider { Shape = RoundedHull.Ball(shield._radius), Layer = Layers.Shield },
            new Effect("Skills/ShieldCircle") { Team = ship.Body.Team, Size = shield._radius / BuiltFor },
        });
        return shield;
    }

    public override Vector3 HitEdgePos(Vector3 from) => EdgeAt(from, _radius);
}
