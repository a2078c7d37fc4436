namespace Korvane;

/// <summary>A bot of the hunt for flags: it sails into the nearest one, or roams.</summary>
public sealed class FlagAIController : AIControllerBase
{
    Flag? _flag;

    protected override Vector3 GetTPos1() => GetTPos();

    /// <summary>Others may have been faster.</summary>
    protected override Vector3 GetTPos2() => _flag == null || _flag.Exists() ? TPos : GetTPos();

    protected override Vector3 GetTPos()
    {
        _flag = Draws(Skill.Heads) ? NearestFlag() : null;
        return _flag?.Node.Position ?? RandomPoint();
    }

    Flag? NearestFlag()
    {
        var (nearest, least) = (default(Flag), float.PositiveInfinity);
        foreach (var flag in ((PVPMgrFlag)PVPMgr.Ins).Flags.Values)
        {
            float distance = Vector3.DistanceSquared(Ship.Node.Position, flag.Node.Position);
            if (distance < least) (nearest, least) = (flag, distance);
        }
        return nearest;
    }
}
