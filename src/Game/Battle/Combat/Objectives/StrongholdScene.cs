namespace Korvane;

/// <summary>The maps with a stronghold in their middle.</summary>
static class StrongholdScene
{
    [Template("battle1_", 1, 4)]
    static Node Build(int map)
    {
        var ring = BattleMap.Get(map)!.Ring;
        var zone = new GoalRing(ring.Radius);
        var stronghold = new Node("Stronghold") { new Stronghold { Ring = zone }, zone };
        stronghold.Position = new(ring.At.X, 0, ring.At.Y);
        return BattleScenes.Build(BattleMap.Get(map)!, new PVPMgrStronghold(), more: stronghold);
    }
}
