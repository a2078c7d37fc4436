namespace Korvane.Benches;

/// <summary>Where expeditions end, for a middling player with the ships that he has by then.</summary>
static class CampaignBench
{
    const int Each = 24;

    static ExpeditionFleet[]? _fleets;

    public static void Run() => Shares.Run("campaign", Each * Campaign.EndlessChapter, Play, Compare);

    /// <summary>Prints the chapter, the stages won, and the hull that was left after each.</summary>
    static void Play(int run)
    {
        _fleets ??= ExpeditionFleet.Grow(seed: run);
        int chapter = (run - 1) / Each + 1;
        using var voyage = new ExpeditionRun(chapter, _fleets[Math.Min(chapter, _fleets.Length) - 1], seed: run);
        voyage.Sail();
        Console.WriteLine(string.Join(' ', [chapter, voyage.Won, .. voyage.Hulls]));
    }

    static void Compare(IEnumerable<string[]> runs)
    {
        foreach (var chapter in runs.Select(words => Array.ConvertAll(words, int.Parse)).GroupBy(run => run[0]).OrderBy(chapter => chapter.Key))
        {
            int stages = PveStage.Count(chapter.Key);
            string name = $"campaign.{chapter.Key}";
            if (stages > 0) Measure.Print(name, 100 * chapter.Average(run => run[1] == stages ? 1 : 0), "% come through");
            else Measure.Print(name, chapter.Average(run => run[1]), "stages won");
            var reached = Enumerable.Range(1, stages > 0 ? stages : chapter.Max(run => run[1]) + 1)
                .Select(stage => (Stage: stage, All: chapter.Count(run => run[1] >= stage - 1), Past: chapter.Where(run => run[1] >= stage).ToList())).Where(stage => stage.All > 0).ToList();
            Console.WriteLine($"{name}.sunk: {string.Join(' ', reached.Select(stage => 100 * (stage.All - stage.Past.Count) / stage.All))} % of those who reach the stage");
            Console.WriteLine($"{name}.hull: {string.Join(' ', reached.Where(stage => stage.Past.Count > 0).Select(stage => (int)stage.Past.Average(run => run[stage.Stage + 1])))} % left to the others");
        }
    }
}
