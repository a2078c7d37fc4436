namespace Korvane;

/// <summary>Ships that strengthen each other: how far the partners have come decides how much.</summary>
public static class FleetBonds
{
    /// <param name="levelOf">The level of a ship of the fleet, 0 for one that isn't built.</param>
    /// <returns>The highest level whose partners are all far enough, 0 for none.</returns>
    public static int Level(int yokeSkillId, Func<int, int> levelOf)
    {
        var bond = Config.yoke_skill.Of(yokeSkillId);
        for (int level = bond.YokeShips.Count - 1; level > 0; level--)
        {
            var partners = bond.YokeShips[level].Split(':').Zip(bond.YokeShipsLv[level].Split(':'));
            if (partners.All(partner => levelOf(int.Parse(partner.First)) >= int.Parse(partner.Second))) return level;
        }
        return 0;
    }
}
