using System.Diagnostics;

namespace Korvane.Benches;

/// <summary>
/// How many battles processors and memory bear at once, each a bot client with a server of its own. A hundred are really played for a
/// while, so that they get in each other's way as they would, and what they used is counted up.
/// </summary>
static class ParallelBench
{
    const int Battles = 100, Rounds = 2, UntilFight = 30, Watched = 20, BetweenStarts = 400;      // battles, seconds, milliseconds

    public static void Run()
    {
        string game = Path.Combine(AppContext.BaseDirectory, "../../../../../src/Korvane/bin/Release/net10.0/Korvane.dll");
        var data = Directory.CreateTempSubdirectory("korvane");
        var players = new List<Process>();
        try
        {
            // A start takes a hundred times as much as a battle. On a busy machine some wait too long for their seat and go: others come for them.
            for (int round = 0, started = 0; round < Rounds; round++)
            {
                players.RemoveAll(player => player.HasExited);
                if (players.Count == Battles) break;
                for (; players.Count < Battles; Thread.Sleep(BetweenStarts)) players.Add(Start(game, Path.Combine(data.FullName, $"{started++}")));
                Thread.Sleep(TimeSpan.FromSeconds(UntilFight));
            }
            var before = players.Select(Used).ToArray();
            Thread.Sleep(TimeSpan.FromSeconds(Watched));
            var playing = players.Select(Used).Zip(before).Where(player => player is { First: not null, Second: not null }).Select(player => (Now: player.First!.Value, Then: player.Second!.Value)).ToArray();
            Measure.Print("battle.playing", playing.Length, $"of {Battles} at once");
            if (playing.Length == 0) return;

            double processors = playing.Average(player => player.Now.Seconds - player.Then.Seconds) / Watched, memory = playing.Average(player => player.Now.Memory);
            Measure.Print("battle.parallel", Math.Min(Environment.ProcessorCount / processors, GC.GetGCMemoryInfo().TotalAvailableMemoryBytes / memory), "battles at once are borne");
        }
        finally
        {
            foreach (var player in players) player.Kill();
            foreach (var player in players) player.WaitForExit();
            data.Delete(recursive: true);
        }
    }

    static Process Start(string game, string data)
    {
        var player = Process.Start(new ProcessStartInfo("dotnet", [game, "--bot", "--data", data, "--set", "port=0"]) { RedirectStandardOutput = true, RedirectStandardError = true })!;
        player.BeginOutputReadLine();       // nobody wants to hear it, but a full pipe would halt him
        player.BeginErrorReadLine();
        return player;
    }

    /// <returns>Seconds of a processor, and bytes; null for who has gone.</returns>
    static (double Seconds, double Memory)? Used(Process player)
    {
        try
        {
            player.Refresh();
            return player.HasExited ? null : (player.TotalProcessorTime.TotalSeconds, player.WorkingSet64);
        }
        catch (InvalidOperationException)
        {
            return null;        // while he was looked at
        }
    }
}
