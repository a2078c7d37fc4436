using Desktop;

namespace Korvane;

/// <summary>A world with all that the game needs, and the window onto it.</summary>
sealed class Client : IDisposable
{
    /// <param name="home">The servers that it plays on, if it does.</param>
    public Client(CommandLine line, string title = "Korvane", Home? home = null)
    {
        if (Window.Missing != null) throw NoWindow();
        World = new World { Failed = Log.Error, Painter = new Art.Painter() };
        World.Sounds.Bank = SoundBank.Read(Path.Combine(Pack.Folder, SoundBank.Folder));
        home?.Join(World);
        Startup.Begin(World);
        World.Templates.AddFrom(typeof(Client).Assembly);
        bool isHidden = line.Picture != null || line.Pilot != null;
        Window = new Window(World, title, (int)line.Size.X, (int)line.Size.Y, isHidden, () => Environment.Exit(NoWindow().Tell(line))) { Speed = home?.Speed ?? 1 };
        Window.SetIcon("app_icon");
        ShareMediator.Service = Share;
        LocalNotification.Service = Notifier.Show;
        // A player chooses for himself later. Pictures have all the time they need.
        bool isPoor = !Window.HasCard && line.Picture == null && !PlayerPrefs.HasKey("QualityLevel");
        GameData.BeginWith(line.Quality ?? (isPoor ? Screen.LowQuality : null), line.Language is { } language ? Languages.Named(language) : null);
    }

    public World World { get; }
    public Window Window { get; }

    /// <summary>Until the player, or the game, ends it.</summary>
    public void Play()
    {
        using var speaker = new Speaker(World.Sounds);
        using var signals = new EndSignals(App.Ins!.Quit);
        Window.Focused += App.Ins.Focus;
        while (Window.IsOpen && !App.Ins.IsQuitting)
        {
            if (Reload.TakeDue()) LoadAnew();
            Window.Frame();
        }
    }

    static StartFault NoWindow() => new("no_window", Window.Missing!, $"No window can open here: {Window.Missing} is missing.");

    /// <summary>With the screens that have been written since.</summary>
    void LoadAnew()
    {
        var now = new Templates();
        now.AddFrom(typeof(Startup).Assembly);
        now.AddFrom(typeof(Client).Assembly);
        foreach (string path in now.Paths.Where(path => !World.Templates.Has(path))) World.Templates.Add(path, () => now.Make(path)!);
        World.Scenes.Load(World.Scenes.Name);
    }

    /// <summary>Keeps it among the player's pictures and opens it, so that he can send it on from there.</summary>
    void Share(string title)
    {
        string folder = Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.MyPictures, Environment.SpecialFolderOption.Create), "Korvane");
        string picture = Path.Combine(folder, $"{title} {DateTime.Now:yyyy-MM-dd HH.mm.ss}.png");
        Directory.CreateDirectory(folder);
        Png.Save(Window.Picture(seconds: 0, isPhoto: Window.HasCard), picture);
        App.Open(picture);
    }

    public void Dispose()
    {
        ShareMediator.Service = null;
        LocalNotification.Service = null;
        Startup.End(World);
        Window.Dispose();
    }
}
