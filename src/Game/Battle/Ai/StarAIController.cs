namespace Korvane;

/// <summary>A bot of the star battle: it goes where stars lie, and would rather fight those who carry many.</summary>
public sealed class StarAIController : AIControllerBase
{
    const int Spread = 75;
    const float Sight = 1000;

    static PVPMgrStar Battle => (PVPMgrStar)PVPMgr.Ins;

    protected override Skill? GetDateByRd(int id) => Config.star_aicfg.Find(id) is { } row
        ? new(row.Shd, row.Actd, row.Skilld, row.Focus / 100f, row.Zoomk / 100f)
        : null;

    protected override Vector3 GetTPos1() =>
        !Draws(Skill.Heads) ? RandomPoint() : Battle.Stars.Count > 0 ? NearStar() : StarZhangYu.Place + Aside(Spread);

    protected override Vector3 GetTPos() =>
        !Draws(Skill.Heads) ? RandomPoint() : Battle.Stars.Count > 0 ? NearStar() : NearestItem() ?? StarZhangYu.Place + Aside(Spread);

    protected override void GetEscs(List<Sighting> enemies)
    {
        if (!Draws(Skill.Heads))
        {
            base.GetEscs(enemies);
            return;
        }
        Sighting[] richFirst = [.. enemies.OrderByDescending(enemy => BattleInfo.Ins.Carried.GetValueOrDefault(enemy.Ship.Info.Id))];
        enemies.Clear();
        enemies.AddRange(richFirst);
    }

    /// <summary>Somewhere about the nearest one; when all are too far off it keeps its course.</summary>
    Vector3 NearStar()
    {
        var (place, least) = (TPos, Sight);
        foreach (var star in Battle.Stars.Values)
        {
            float distance = Vector3.Distance(Ship.Node.Position, star.Node.Position);
            if (distance < least) (place, least) = (star.Node.Position with { Y = 0 } + Aside(Spread), distance);
        }
        return place;
    }
}
