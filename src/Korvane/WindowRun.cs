using Desktop;

namespace Korvane;

/// <summary>The game in its window, or one stage of it alone.</summary>
static class WindowRun
{
    public static int Run(CommandLine line)
    {
        bool isWholeGame = line.Stage == null;
        using var servers = isWholeGame && Settings.Run.Server == "" ? Home.StartServers() : null;

        var world = new World { Failed = Log.Error };
        world.Templates.AddFrom(typeof(WindowRun).Assembly);
        world.Sounds.Bank = SoundBank.Read(Path.Combine(Pack.Folder, SoundBank.Folder));
        Startup.Begin(world);
        if (line.Quality is { } quality) GameData.QualityLevel = quality;
        if (line.Language is { } language) LanguagesTool.ResetLanguage(language);

        using var window = new Window(world, "Korvane", (int)line.Size.X, (int)line.Size.Y, hidden: line.Picture != null);
        world.Scenes.Load(isWholeGame ? "boot" : "Stages/" + line.Stage);
        if (line.Picture != null) Png.Save(window.Picture(), line.Picture);
        else Play(world, window);
        Startup.End(world);
        return 0;
    }

    static void Play(World world, Window window)
    {
        using var speaker = new Speaker(world.Sounds);
        window.Focused += isGained => App.Ins?.Focus(isGained);
        while (window.IsOpen && !App.Ins!.IsQuitting) window.Frame();
    }
}
