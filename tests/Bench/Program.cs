using Korvane.Benches;

// One class a subject; without a name all of them run.
var benches = new Dictionary<string, Action>
{
    ["battle"] = BattleBench.Run,
    ["parallel"] = ParallelBench.Run,
    ["balance"] = BalanceBench.Run,
    ["start"] = StartBench.Run,
    ["screens"] = ScreenBench.Run,
    ["net"] = NetBench.Run,
    ["frame"] = FrameBench.Run,
    ["menu"] = MenuBench.Run,
    ["pace"] = PaceBench.Run,
    ["tables"] = TableBench.Run,
    ["economy"] = EconomyBench.Run,
    ["campaign"] = CampaignBench.Run,
};

if (args.FirstOrDefault(name => !benches.ContainsKey(name)) is { } unknown)
{
    Console.Error.WriteLine($"There is no {unknown}, only {string.Join(", ", benches.Keys)}.");
    return 2;
}
foreach (string name in args is [] ? [.. benches.Keys] : args) benches[name]();
return 0;
