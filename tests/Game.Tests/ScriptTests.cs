/*
 * Runs Lua scripts from the update folder against a small world. Write stores a script under
 * update/lua, and Begin starts the game, registers templates, loads the scene "test" and steps
 * once. A script is found by the name of the scene or the path of the template it belongs to. Note
 * gathers the log, where both script output and complaints arrive.
 */
namespace Korvane.Tests;

public sealed class ScriptTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("korvane").FullName;
    readonly List<string> _log = [];
    readonly World _world = new();

    public ScriptTests()
    {
        Settings.Run = new Settings { Data = _folder };
        Log.Received += Note;
    }

    public void Dispose()
    {
        Log.Received -= Note;
        Startup.End(_world);
        Settings.Run = new Settings();
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void A_scene_s_script_changes_the_scene()
    {
        // The script must be on disk before Begin, which loads the scene.
        Write("test", """
            local frames = 0
            Game.show(Game.find("Broken"), false)
            Game.write(Game.find("Title"), "mended " .. Game.version)
            Game.behave(Game.find("Title"), { UpdateEvent = function() frames = frames + 1; Game.log("frame " .. frames) end })
            """);
        Begin();
        var scene = _world.Scenes.Current!;
        Assert.Equal((false, "mended 1.3.6"), (scene.Get("Broken").Active, scene.Get("Title").Get<Text>().Content));
        _world.Run(0.1f);
        // UpdateEvent ran once in the step inside Begin and once in the step above.
        Assert.Equal(["frame 1", "frame 2"], _log);
    }

    [Fact]
    public void A_path_s_script_supplies_another_template()
    {
        Write("Scenes/Old", "Resources.Obj = Game.make('Scenes/New')");
        Begin();
        // What the script leaves in Resources.Obj takes the place of the template. Scenes/New has
        // no script and comes from its own template; Scenes/Other has neither and gives null.
        Assert.Equal("New", Resources.Load("Scenes/Old")?.Name);
        Assert.Equal("New", Resources.Load("Scenes/New")?.Name);
        Assert.Null(Resources.Load("Scenes/Other"));
    }

    /// <summary>Screens of the menu among them, whatever way they open. The usual script takes what is there and changes it.</summary>
    [Fact]
    public void A_dialog_s_script_changes_the_dialog()
    {
        // Making the dialog's own path inside its script yields the built-in dialog. If it ran the
        // script again, it would call itself without end.
        Write("Scenes/SettingPanel", """
            local dialog = Game.make('Scenes/SettingPanel')
            Resources.Obj = dialog
            Game.add(dialog, Game.make('Scenes/New'))
            """);
        Begin();
        _world.Scenes.Load("menu1");
        _world.Run(0.1f);
        var dialog = MenuMgr.Ins!.ShowDialog("SettingPanel");
        // SettingSceneMgr comes from the built-in dialog and New from the script, so both must be
        // there.
        Assert.True(dialog.Find<SettingSceneMgr>() != null && dialog.Find("New") != null);
    }

    /// <summary>What a script tries, and what is said of it; nothing of it stops the game.</summary>
    [Theory]
    [InlineData("pcall(function() while true do end end) while true do end", "cancelled")]
    [InlineData("io.open('x', 'w')", "global 'io'")]
    [InlineData("os.execute('true')", "global 'os'")]
    [InlineData("dofile('x.lua')", "global 'dofile'")]
    [InlineData("require('../../secret')", "no script")]
    [InlineData("this is no program", "syntax|near|expected")]
    public void Scripts_cannot_leave_their_place(string script, string complaint)
    {
        // From update/lua, ../../secret leads exactly here. Were the file run, "read" would be
        // logged and the check would fail.
        File.WriteAllText(Path.Combine(_folder, "secret.lua"), "Game.log('read')");
        Write("test", script);
        Begin();
        Assert.Matches(complaint, Assert.Single(_log));
        // The scene has loaded although its script failed.
        Assert.Equal("test", _world.Scenes.Name);
    }

    void Begin()
    {
        Startup.Begin(_world);
        _world.Templates.Add("Scenes/New", () => new Node("New"));
        _world.Templates.Add("Scenes/Old", () => new Node("Old"));
        // Title has a Text because Game.write needs one to write to.
        _world.Templates.Add("test", () => new Node("test") { new Node("Broken"), new Node("Title") { new Text() } });
        _world.Scenes.Load("test");
        _world.Run(0.1f);
    }

    void Note(string text, string trace, LogKind kind) => _log.Add(text);

    void Write(string name, string script)
    {
        // A name like Scenes/Old has a folder in it, which is made first.
        string file = Path.Combine(_folder, "update", "lua", name + ".lua");
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, script);
    }
}
