namespace Korvane;

/// <summary>The gems that stages pay.</summary>
static class PveReward
{
    static Config.pve_config.Types.Record Rules => Config.pve_config.Row;

    /// <summary>The stage that a chapter's next reward waits at, and its gems; nothing when all have been taken.</summary>
    /// <param name="index">How many come before it.</param>
    public static (int Stage, int Gems)? At(int chapter, int index)
    {
        if (Config.pve_reward.Find(chapter) is not { } row) return (Rules.FModeRewardLevel * (index + 1), Rules.FModeRewardGem);
        return index < row.Level.Count ? (row.Level[index], row.RewardGem[index]) : null;
    }

    /// <summary>What a stage still pays; 0 for most, and for those whose reward has been taken.</summary>
    public static int Gems(int chapter, int stage)
    {
        for (int i = Taken(chapter); At(chapter, i) is var (paid, gems) && paid <= stage; i++)
            if (paid == stage) return gems;
        return 0;
    }

    /// <summary>The one to be taken next: they are taken in their order.</summary>
    public static (int Stage, int Gems)? Next(int chapter) => At(chapter, Taken(chapter));

    public static int Taken(int chapter) => GameData.PveRewardReceiveIndex.ElementAtOrDefault(chapter - 1);

    /// <summary>Whether it waits to be taken.</summary>
    public static bool IsDue(int chapter) => Next(chapter) is var (stage, _) && Reached(chapter) >= stage;

    /// <summary>What a place among the best of the last chapter pays.</summary>
    public static int ForRank(int rank) => Config.pve_f_mode_rank.All.FirstOrDefault(band => band.Rank >= rank)?.RewardGem ?? 0;

    /// <summary>How far the player has come in a chapter, as far as its rewards are concerned.</summary>
    public static int Reached(int chapter)
    {
        var pve = GameData.PveInfo!;
        return chapter < pve.PveIndex ? PveStage.Count(chapter) : chapter == pve.PveIndex ? pve.BestSubIndex : 0;
    }
}
