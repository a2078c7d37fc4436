using System.Diagnostics;
using System.Globalization;
using Desktop;

namespace Korvane;

/// <summary>The whole game, played by a <see cref="Pilot"/>.</summary>
static class PilotRun
{
    const double Patience = 120;

    /// <summary>Seconds of a battle, unless a setting says otherwise.</summary>
    const int ShortBattle = 60;

    /// <summary>What is kept shows only in another process.</summary>
    static readonly Dictionary<string, string> _nextStart = new() { ["first"] = "again" };

    /// <summary>They take the lessons; all others come as if they had learnt everything.</summary>
    static readonly HashSet<string> _pupils = ["lesson", "clumsy"];

    public static int Run(CommandLine line)
    {
        if (!_pupils.Contains(line.Pilot!)) Settings.Run.Lesson = 0;
        if (Settings.Run.BattleSeconds == 0) Settings.Run.BattleSeconds = ShortBattle;
        // Without a folder of his own he would play on with what somebody has won here.
        bool isGuest = Settings.Run.Data == Settings.UsualData;
        if (isGuest) Settings.Run.Data = Directory.CreateTempSubdirectory("korvane-pilot").FullName;
        try
        {
            int result = Play(line);
            return result == 0 && _nextStart.TryGetValue(line.Pilot!, out var next) ? StartAgain(next) : result;
        }
        finally
        {
            if (isGuest) Directory.Delete(Settings.Run.Data, recursive: true);
        }
    }

    static int Play(CommandLine line)
    {
        if (!Pilot.Ways.TryGetValue(line.Pilot!, out var way))
        {
            Console.Error.WriteLine($"There is no pilot {line.Pilot}, only {string.Join(", ", Pilot.Ways.Keys)}.");
            return 2;
        }
        using var home = Home.Open();
        using var client = new Client(line, home: home);
        var pilot = new Pilot(way);
        client.World.Root.Add(new Node("Pilot") { pilot });
        client.World.Scenes.Load("boot");
        double reached = 0;
        while (!pilot.HasArrived)
        {
            client.Window.Frame();
            if (pilot.Station is { } station)
            {
                Report(station);
                Save(client.Window, station);
                pilot.Station = null;
                reached = client.World.Time.Real;
            }
            if (pilot.Trouble == null && client.World.Time.Real < Math.Max(reached, pilot.PressedAt) + Patience) continue;
            Save(client.Window, "lost");
            Console.Error.WriteLine($"The pilot is lost in {pilot.Place}. {pilot.Trouble}");
            return 1;
        }
        return 0;

        void Save(Window window, string name)
        {
            if (line.Pictures == null) return;
            Directory.CreateDirectory(line.Pictures);
            Png.Save(window.Picture(seconds: 0, isPhoto: line.Quality == null), Path.Combine(line.Pictures, name + ".png"));
        }
    }

    /// <summary>The same program with the same words, but for the way.</summary>
    static int StartAgain(string way)
    {
        string[] words = [.. Environment.GetCommandLineArgs(), "--data", Settings.Run.Data];
        words[Array.IndexOf(words, "--pilot") + 1] = way;
        string program = Environment.ProcessPath!;
        bool isHosted = Path.GetFileNameWithoutExtension(program) == "dotnet";
        using var game = Process.Start(program, isHosted ? words : words[1..]);
        game.WaitForExit();
        return game.ExitCode;
    }

    /// <summary>How long the program runs, and what it holds. ./bench start reads it.</summary>
    static void Report(string station)
    {
        using var self = Process.GetCurrentProcess();
        double seconds = (DateTime.Now - self.StartTime).TotalSeconds;
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{station} {seconds:0.00} s {self.WorkingSet64 >> 20} MB"));
    }
}
