using Desktop;

namespace Korvane;

/// <summary>
/// Shows one screen, widget or battle object alone. A stage is a template named "Stages/NAME", which brings its
/// sample data with it.
/// </summary>
static class StageRun
{
    const string Folder = "Stages/";

    public static int List()
    {
        var templates = new Templates();
        templates.AddFrom(typeof(Startup).Assembly);
        templates.AddFrom(typeof(StageRun).Assembly);
        foreach (string path in templates.Paths.Where(path => path.StartsWith(Folder)).Order()) Console.WriteLine(path[Folder.Length..]);
        return 0;
    }

    /// <summary>Live, with servers behind it, or drawn into a file.</summary>
    public static int Run(CommandLine line)
    {
        // What is tried on a stage must not reach the player's own preferences.
        if (Settings.Run.Data == Settings.UsualData) Settings.Run.Data = "";
        else Directory.CreateDirectory(Settings.Run.Data);
        // A picture shows the sample data as they are.
        using var home = line.Picture == null ? new StageHome() : null;
        using var client = new Client(line, $"Korvane: {line.Stage}");
        using var content = line.Watch ? new LiveContent() : null;
        home?.Join(client.World);
        if (!client.World.Templates.Has(Folder + line.Stage))
        {
            Console.Error.WriteLine($"There is no stage {line.Stage}. --list names them.");
            return 2;
        }
        client.World.Scenes.Load(Folder + line.Stage);
        if (line.Picture != null) Png.Save(client.Window.Picture(line.After, isPhoto: line.Quality == null), line.Picture);
        else client.Play();
        return 0;
    }
}
