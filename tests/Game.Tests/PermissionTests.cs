/*
 * Plays the dialog that appears when the data folder can't be written. The path is first taken by
 * a file, which denies access; deleting that file clears the way. Press finds a button by its text
 * and lets the world run around the click.
 */
using System.Globalization;

namespace Korvane.Tests;

public sealed class PermissionTests : IDisposable
{
    readonly string _path = Path.GetTempFileName();
    readonly World _world = new();

    public PermissionTests()
    {
        CultureInfo.CurrentUICulture = new("nl");    // which the alerts don't speak
        Startup.Begin(_world);
    }

    public void Dispose()
    {
        Startup.End(_world);
        // Depending on the test the path ends as a folder or a file. Delete without recursion
        // works because the folder is empty, and File.Delete accepts a missing file.
        if (Directory.Exists(_path)) Directory.Delete(_path);
        File.Delete(_path);
    }

    [Fact]
    public void The_player_is_asked_until_his_folder_can_be_written()
    {
        _world.Root.Add(PermissionMgr.Make(new DataFolder(_path)));
        Press("CONTINUE");
        Press("ASK FOR PERMISSION AGAIN");
        Assert.False(App.Ins!.IsQuitting);
        File.Delete(_path);
        Press("ASK FOR PERMISSION AGAIN");
        // Success ends in quitting too. The next line would throw if the folder had not been made,
        // and it must hold no trial file.
        Assert.True(App.Ins.IsQuitting);
        Assert.Empty(Directory.GetFileSystemEntries(_path));
    }

    [Fact]
    public void He_may_give_up()
    {
        _world.Root.Add(PermissionMgr.Make(new DataFolder(_path)));
        Press("CONTINUE");
        Press("QUIT GAME");
        Assert.True(App.Ins!.IsQuitting);
        Assert.Equal(DataFolder.Access.Denied, new DataFolder(_path).Check());
    }

    void Press(string button)
    {
        // Two seconds at 30 frames each before and after the click let the alert open and the
        // answer take effect.
        for (int i = 0; i < 60; i++) _world.Run(1 / 30f);
        var node = _world.Root.All<Text>().Single(text => text.Content == button).Node;
        var middle = node.Middle;
        _world.Input.Press(0, new(middle.X, middle.Y));
        _world.Input.Release(0, new(middle.X, middle.Y));
        for (int i = 0; i < 60; i++) _world.Run(1 / 30f);
    }
}
