using Desktop;
using Engine;

namespace Korvane;

/// <summary>
/// Shows one screen, widget or battle object alone. A stage is a template named "Stages/NAME", which brings its
/// sample data with it.
/// </summary>
static class StageRun
{
    const string Folder = "Stages/";

    /// <summary>Long enough for a dialog to open and a ship to leave a wake.</summary>
    const float SecondsToPicture = 3;

    public static int List()
    {
        var world = new World();
        Fill(world.Templates);
        foreach (string path in world.Templates.Paths.Where(path => path.StartsWith(Folder)).Order()) Console.WriteLine(path[Folder.Length..]);
        return 0;
    }

    /// <param name="picture">A file to draw it into; without one it opens live.</param>
    /// <param name="language">As German or de.</param>
    public static int Run(string stage, string? picture, Vector2 size, string? language, int? quality)
    {
        var world = new World { Failed = Log.Error, Painter = new Art.Painter() };
        Startup.Begin(world);
        world.Templates.AddFrom(typeof(StageRun).Assembly);
        if (!world.Templates.Has(Folder + stage))
        {
            Console.Error.WriteLine($"There is no stage {stage}. --list names them.");
            return 2;
        }
        if (language != null) LanguagesTool.ResetLanguage(Languages.Named(language));
        if (quality is { } level) world.Screen.Quality = level;

        using var window = new Window(world, $"Korvane: {stage}", (int)size.X, (int)size.Y, hidden: picture != null);
        world.Scenes.Load(Folder + stage);
        if (picture != null) Png.Save(window.Picture(SecondsToPicture), picture);
        else window.Run();
        Startup.End(world);
        return 0;
    }

    static void Fill(Templates templates)
    {
        templates.AddFrom(typeof(Startup).Assembly);
        templates.AddFrom(typeof(StageRun).Assembly);
    }
}
