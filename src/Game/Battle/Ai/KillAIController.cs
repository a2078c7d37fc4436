namespace Korvane;

/// <summary>A bot of the kill races: it roams, and fights whom it meets.</summary>
public sealed class KillAIController : AIControllerBase
{
    protected override Skill? GetDateByRd(int id) => Config.kill_aicfg.Find(id) is { } row
        ? new(Skill.Best.Heads, row.Actd, row.Skilld, row.Focus / 100f, row.Zoomk / 100f)
        : null;

    protected override Vector3[] GetPoins() =>
        GameData.Mode == Modes.FreeForAll ? AIMgr.Ins.AllPoints : base.GetPoins();

    protected override Vector3 GetTPos1() => RandomPoint();

    protected override Vector3 GetTPos() => NearestItem() ?? RandomPoint();
}
