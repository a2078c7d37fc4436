using System.Diagnostics;
using System.Globalization;

namespace Korvane;

/// <summary>Plays the whole loop very often and tells what it has cost. It fails when something went wrong or memory has grown.</summary>
static class SoakRun
{
    /// <summary>Seconds of a battle, unless a setting says otherwise.</summary>
    const int ShortBattle = 20;

    /// <summary>Bytes: buffers and caches breathe a little.</summary>
    const long Slack = 2 << 20;

    public static int Run(CommandLine line)
    {
        var settings = Settings.Run;
        if (settings.Data == Settings.UsualData) settings.Data = "";
        if (settings.BattleSeconds == 0) settings.BattleSeconds = ShortBattle;
        if (settings.Seed == 0) settings.Seed = Random.Shared.Next(1, 10_000);
        settings.Lesson = 0;
        var soak = new Soak(settings, settings.Seed);
        var clock = Stopwatch.StartNew();
        Tell($"seed: {settings.Seed}");
        soak.Run(line.Soak, () =>
        {
            if (soak.Loops % 10 == 0) Tell($"{soak.Loops} loops, {soak.Faults} faults, {soak.Errors} errors, {GC.GetTotalMemory(false) >> 20} MB, {clock.Elapsed.TotalSeconds:0} s");
        });
        Tell($"loops: {soak.Loops}");
        Tell($"faults survived: {soak.Faults}");
        Tell($"errors: {soak.Errors}");
        Tell($"memory at start: {soak.MemoryBefore / 1e6:0.0} MB");
        Tell($"memory at end: {soak.MemoryAfter / 1e6:0.0} MB");
        if (soak.LostIn is { } scene) Console.Error.WriteLine($"The player is lost in {scene}.");
        return soak is { LostIn: null, Errors: 0 } && soak.MemoryAfter <= soak.MemoryBefore + Slack ? 0 : 1;

        static void Tell(FormattableString text) => Console.WriteLine(text.ToString(CultureInfo.InvariantCulture));
    }
}
