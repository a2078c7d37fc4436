namespace Korvane;

/// <summary>Two teams: the first to sink so many ships wins. Everybody counts for himself.</summary>
public sealed class PVPMgrDeathMatch : PVPMgr
{
    protected override AIControllerBase MakePilot() => new DeathMatchAIController();
}
