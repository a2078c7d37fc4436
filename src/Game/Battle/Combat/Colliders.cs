namespace Korvane;

/// <summary>What a collider belongs to, by its layer.</summary>
static class Colliders
{
    public static bool BelongsTo(this Collider collider, Node owner)
    {
        var node = collider.Node;
        while (node != null && node != owner) node = node.Parent;
        return node != null;
    }

    public static ShipControl Ship(this Collider collider) => collider.Node.FindAbove<ShipControl>()!;
    public static ShipShield Shield(this Collider collider) => collider.Node.FindAbove<ShipShield>()!;
    public static SkillMine Mine(this Collider collider) => collider.Node.FindAbove<SkillMine>()!;
    public static TorpedoBullet Torpedo(this Collider collider) => collider.Node.FindAbove<TorpedoBullet>()!;
}
