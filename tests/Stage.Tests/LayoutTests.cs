namespace Korvane.Tests;

/// <summary>Every stage stays readable and usable in other windows and languages.</summary>
public sealed class LayoutTests : IDisposable
{
    const float FrameTime = 1 / 30f, SecondsToOpen = 1, SecondsToSettle = 0.1f;

    static readonly (int Width, int Height)[] _windows = [(1920, 1080), (1280, 720), (1440, 1080)];
    static readonly string[] _languages = ["English", "German", "Arabic", "Japanese"];

    readonly World _world = new();

    public LayoutTests()
    {
        Settings.Run = new Settings { Seed = 1, Port = 0 };
        Startup.Begin(_world);
        _world.Templates.AddFrom(typeof(LayoutTests).Assembly);
    }

    [Theory, MemberData(nameof(StageTests.Stages), MemberType = typeof(StageTests))]
    public void A_stage_has_room_for_all_words_and_buttons(string stage)
    {
        var faults = new List<string>();
        foreach (var (i, language) in _languages.Index())
        {
            LanguagesTool.ResetLanguage(language);
            // It opens in one window and is then drawn to the size of the others.
            _world.Screen.Resize(_windows[i % _windows.Length].Width, _windows[i % _windows.Length].Height);
            _world.Scenes.Load(stage);
            Pass(SecondsToOpen);
            StageTests.CheckPictures(_world);
            foreach (var (width, height) in _windows)
            {
                _world.Screen.Resize(width, height);
                Pass(SecondsToSettle);
                faults.AddRange(ScreenCheck.FindFaults(_world).Select(fault => $"{language} {width}x{height}: {fault}"));
            }
        }
        // To open it in each of the others too would take three times as long.
        foreach (var (language, _) in LanguagesTool.All.ExceptBy(_languages, language => language.Name))
        {
            LanguagesTool.ResetLanguage(language);
            Pass(SecondsToSettle);
            faults.AddRange(ScreenCheck.FindFaults(_world).Select(fault => $"{language}: {fault}"));
        }
        Assert.True(faults.Count == 0, string.Join("\n", faults));
    }

    void Pass(float seconds)
    {
        for (float time = 0; time < seconds; time += FrameTime) _world.Run(FrameTime);
    }

    /// <summary>The check itself: one of three buttons is mostly hidden, one text has far too little room, one list is longer than it knows, one title ends on a button.</summary>
    [Fact]
    public void The_check_finds_what_is_cut_covered_and_out_of_reach()
    {
        Node Button(string name, float x, float y = 0) => Widgets.TextButton(name, Place.Box(200, 80).At(x, y), "Ok", new Button());
        _world.Root.Add(Stage.Flat(Button("Left", -400), Button("Middle", 0), Button("Right", 60), new Node("Label", Place.Box(90, 30).At(0, 300)) { new Text { Content = "Wiederherstellungsgeschwindigkeit" } },
            new Node("List", Place.Box(300, 200).At(600, 0)) { new ScrollView(), new Node("Content", Place.Fill) { Button("First", 0), Button("Last", 0, -200) } },
            new Node("Title", Place.Box(400, 80).At(-90, 0)) { new Text(Lettering.Heading) { Content = "Mannschaften", Align = Align.Left } }));
        _world.Run(FrameTime);
        Assert.Collection(ScreenCheck.FindFaults(_world), cut => Assert.Contains("has no room", cut), covered => Assert.EndsWith("Right covers Stage/Canvas/Middle", covered), lost => Assert.Contains("Last can't", lost), title => Assert.Contains("runs into", title));
    }

    public void Dispose()
    {
        LanguagesTool.ResetLanguage("English");
        Startup.End(_world);
    }
}
