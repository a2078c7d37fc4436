namespace Korvane;

/// <summary>Places that bots of several modes head for.</summary>
public abstract partial class AIControllerBase
{
    protected Vector3 RandomPoint() => Points[GameRandom.Range(0, Points.Length)];

    /// <summary>An item that is worth the detour.</summary>
    protected Vector3? NearestItem()
    {
        Vector3? nearest = null;
        float least = GameConfig.ItemFollowDis;
        foreach (var item in PVPMgr.Ins.Items.Values)
        {
            float distance = Vector3.Distance(Ship.Node.Position, item.Position);
            if (distance < least) (nearest, least) = (item.Position with { Y = 0 }, distance);
        }
        return nearest;
    }

    /// <summary>Somewhere in a square about a place.</summary>
    protected static Vector3 Aside(int most) => new(GameRandom.Range(-most, most), 0, GameRandom.Range(-most, most));
}
