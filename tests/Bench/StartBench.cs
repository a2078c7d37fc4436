using System.Diagnostics;
using System.Globalization;

namespace Korvane.Benches;

/// <summary>How long a player waits: from the start of the program to the first picture, and to a menu that he can use.</summary>
static class StartBench
{
    public static void Run()
    {
        var data = Directory.CreateTempSubdirectory("korvane");
        try
        {
            Start(data.FullName);       // the first one has a new player, and cold files
            var stations = Start(data.FullName);
            if (stations.TryGetValue("logo", out var logo)) Measure.Print("start.seconds", logo.Seconds, "s");
            if (!stations.TryGetValue("home", out var home)) return;
            Measure.Print("start.menu", home.Seconds, "s");
            Measure.Print("memory.mb", home.Memory, "MB");
        }
        finally
        {
            data.Delete(recursive: true);
        }
    }

    /// <summary>Lets a pilot go to the home screen. It tells of each station: its name, seconds and megabytes.</summary>
    static Dictionary<string, (double Seconds, double Memory)> Start(string data)
    {
        string game = Path.Combine(AppContext.BaseDirectory, "../../../../../src/Korvane/bin/Release/net10.0/Korvane.dll");
        using var run = Process.Start(new ProcessStartInfo("dotnet", [game, "--pilot", "start", "--data", data, "--set", "port=0"]) { RedirectStandardOutput = true })!;
        string told = run.StandardOutput.ReadToEnd();
        run.WaitForExit();
        return told.Split('\n', StringSplitOptions.RemoveEmptyEntries).Select(line => line.Split(' '))
            .ToDictionary(words => words[0], words => (Number(words[1]), Number(words[3])));
    }

    static double Number(string text) => double.Parse(text, CultureInfo.InvariantCulture);
}
