using System.Globalization;

namespace Korvane;

/// <summary>What the program was asked to do. Settings of the run go to <see cref="Settings.Run"/>.</summary>
sealed class CommandLine
{
    /// <summary>The screen or thing to show alone.</summary>
    public string? Stage { get; private set; }

    /// <summary>It is being worked on.</summary>
    public bool Watch { get; private set; }

    /// <summary>Where its picture goes; the program then ends.</summary>
    public string? Picture { get; private set; }

    /// <summary>Seconds that pass before it is drawn: long enough for a dialog to open and a ship to leave a wake.</summary>
    public float After { get; private set; } = 3;

    public Vector2 Size { get; private set; } = new(1280, 720);
    public string? Language { get; private set; }
    public int? Quality { get; private set; }

    public bool List { get; private set; }
    public bool Servers { get; private set; }
    public bool Bot { get; private set; }
    public bool Help { get; private set; }

    /// <summary>The scripted player, and the folder of the pictures it takes on its way.</summary>
    public string? Pilot { get; private set; }

    public string? Pictures { get; private set; }

    /// <summary>How often the whole loop is to be played on failing servers.</summary>
    public int Soak { get; private set; }

    /// <summary>Whether somebody sits before it, who may have no console.</summary>
    public bool IsPlayed => !Servers && !Bot && Soak == 0 && Pilot == null && Picture == null;

    /// <summary>What could not be understood.</summary>
    public string? Fault { get; private set; }

    static readonly Option[] _options =
    [
        new("--stage", "NAME", "opens one screen, widget or battle object alone, with sample data", (line, name) => Do(line.Stage = name)),
        new("--watch", "", "with --stage: shows each change of code, texts and tables in it as soon as it is saved", (line, _) => line.Watch = true),
        new("--picture", "FILE", "draws it into a PNG file and ends", (line, file) => Do(line.Picture = file)),
        new("--after", "SECONDS", "lets so much time pass before the picture", (line, seconds) => line.TakeTime(seconds)),
        new("--size", "1280x720", "size of the window or picture", (line, size) => line.TakeSize(size)),
        new("--language", "NAME", "language of this run, as German or de", (line, name) => Do(line.Language = name)),
        new("--quality", "0-4", "how much is drawn: 3 quick, 4 everything; pictures are finest without it", (line, level) => line.TakeQuality(level)),
        new("--list", "", "names all stages", (line, _) => line.List = true),
        new("--pilot", "NAME", "lets a scripted player play", (line, name) => Do(line.Pilot = name)),
        new("--pictures", "DIR", "keeps the pictures that the pilot takes", (line, folder) => Do(line.Pictures = folder)),
        new("--soak", "LOOPS", "plays the whole loop so often, faster than time, on servers that fail at random", (line, loops) => line.TakeLoops(loops)),
        new("--servers", "", "runs the local servers alone; prints \"ready\" when they listen", (line, _) => line.Servers = true),
        new("--server", "HOST", "plays on the servers of this host instead of local ones", (_, host) => Settings.Run.Set("server", host)),
        new("--bot", "", "plays one battle without a window", (line, _) => line.Bot = true),
        new("--data", "DIR", "keeps preferences, packs and progress there", (_, folder) => folder != "" && Settings.Run.Set("data", Path.GetFullPath(folder))),
        new("--set", "NAME=VALUE", "changes a setting for this run", (_, setting) => Set(setting)),
        new("--help", "", "tells this", (line, _) => line.Help = true),
    ];

    public static CommandLine Parse(string[] words)
    {
        var line = new CommandLine();
        Settings.Run.Data = Settings.UsualData;
        for (int i = 0; i < words.Length && line.Fault == null; i++)
        {
            string word = words[i];
            if (Array.Find(_options, option => option.Name == word) is not { } option) line.Fault = $"There is no option {word}.";
            else if (option.Value == "") option.Take(line, "");
            else if (++i == words.Length) line.Fault = $"{word} needs {option.Value}.";
            else if (!option.Take(line, words[i])) line.Fault = $"{word} does not take \"{words[i]}\".";
        }
        return line;
    }

    public static void Explain(TextWriter to)
    {
        to.WriteLine("Without options: the game.\n");
        foreach (var (name, value, about, _) in _options) to.WriteLine($"  {name + " " + value,-22}{about}");
        to.WriteLine("\nSettings, with their usual values:\n");
        foreach (var (name, about, usual) in Settings.All) to.WriteLine($"  {name + "=" + usual,-22}{about}");
    }

    bool TakeTime(string seconds)
    {
        if (!float.TryParse(seconds, NumberStyles.AllowDecimalPoint, CultureInfo.InvariantCulture, out float number)) return false;
        After = number;
        return true;
    }

    bool TakeLoops(string loops)
    {
        if (!Whole(loops, out int number) || number == 0) return false;
        Soak = number;
        return true;
    }

    bool TakeSize(string size)
    {
        var parts = size.Split('x');
        if (parts.Length != 2 || !Whole(parts[0], out int width) || !Whole(parts[1], out int height)) return false;
        Size = new Vector2(width, height);
        return width is >= 64 and <= 8192 && height is >= 64 and <= 8192;
    }

    bool TakeQuality(string level)
    {
        if (!Whole(level, out int number) || number is < 0 or > 4) return false;
        Quality = number;
        return true;
    }

    /// <summary>Only the servers know which answers they give, and so could fail.</summary>
    static bool Set(string setting) =>
        setting.Split('=', 2) is [var name, var value] && Settings.Run.Set(name, value) && new Faults().Add(Settings.Run.Faults);

    static bool Whole(string text, out int number) => int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out number);

    static bool Do(string _) => true;
}
