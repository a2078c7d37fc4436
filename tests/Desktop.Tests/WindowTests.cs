using Raylib_cs;
using static Engine.Place;

namespace Desktop.Tests;

/// <summary>What a player does with the window itself.</summary>
[Collection("Desk")]
public sealed class WindowTests(Desk desk)
{
    const int Side = 200;       // of the window that all tests share

    [Fact]
    public void The_picture_fills_a_window_that_is_resized_or_made_full() => desk.Do(() =>
    {
        var screen = desk.World.Screen;
        desk.World.Painter = new Paints();
        var canvas = new Node("Canvas") { new Canvas { Reference = new(Side, Side) }, new Node("All", Fill) { new Image("#FF0000") } };
        desk.World.Root.Add(canvas);
        int resized = 0;
        screen.Resized += Count;
        try
        {
            Raylib.SetWindowSize(340, 260);
            ExpectPicture(340, 260);

            screen.IsFull = true;
            int monitor = Raylib.GetCurrentMonitor();
            ExpectPicture(Raylib.GetMonitorWidth(monitor), Raylib.GetMonitorHeight(monitor));

            screen.IsFull = false;
            ExpectPicture(340, 260);
            Assert.Equal(3, resized);
        }
        finally
        {
            screen.Resized -= Count;
            screen.IsFull = false;
            Raylib.SetWindowSize(Side, Side);
            canvas.Destroy();
            Wait(() => screen.Size == new Vector2(Side, Side));
        }

        void Count() => resized++;
    });

    [Fact]
    public void The_game_learns_that_the_player_looks_away_and_comes_back() => desk.Do(() =>
    {
        var told = new List<bool>();
        desk.Window.Focused += told.Add;
        desk.World.Screen.IsFull = true;
        try
        {
            for (int i = 0; i < 2; i++)
            {
                Raylib.ClearWindowState(ConfigFlags.HiddenWindow);
                Assert.True(Wait(Desk.TakeFocus), "it is never looked at");
                Raylib.SetWindowState(ConfigFlags.HiddenWindow);
                Assert.True(Wait(() => !Raylib.IsWindowFocused()), "it is always looked at");
                Assert.False(Raylib.IsWindowState(ConfigFlags.TopmostWindow), "it covers what he looks at instead");
            }
            // A window that has never been shown counts as looked at, so the first time may go untold.
            Assert.Equal([false, true, false], told.SkipWhile(isFocused => isFocused));
        }
        finally
        {
            desk.Window.Focused -= told.Add;
            desk.World.Screen.IsFull = false;
            Wait(() => desk.World.Screen.Size == new Vector2(Side, Side));
        }
    });

    /// <summary>GNOME holds a window in full screen for ever that has also changed its own size.</summary>
    [Fact]
    public void Who_arranges_the_windows_of_a_desktop_alone_makes_one_full() => desk.Do(() =>
    {
        if (!OperatingSystem.IsLinux()) return;
        using var arranger = new Arranger();
        desk.World.Screen.IsFull = true;
        desk.Window.Frame();
        Assert.Empty(arranger.Hear());      // the window has no keys yet, and is the only one that is meant
        Raylib.ClearWindowState(ConfigFlags.HiddenWindow);
        try
        {
            foreach (bool isFull in (bool[])[true, false])
            {
                desk.World.Screen.IsFull = isFull;
                Assert.True(Wait(Desk.TakeFocus), "it is never looked at");
                Assert.Equal([isFull], arranger.Hear());
                Assert.Equal(new Vector2(Side, Side), desk.World.Screen.Size);
            }
        }
        finally
        {
            Raylib.SetWindowState(ConfigFlags.HiddenWindow);
        }
    });

    [Fact]
    public void A_window_whose_monitor_was_unplugged_while_it_was_full_comes_back_on_another_one() => desk.Do(() =>
    {
        var place = Raylib.GetWindowPosition();
        Raylib.SetWindowPosition(9000, 40);
        desk.Window.Frame();
        try
        {
            foreach (bool isFull in (bool[])[true, false])
            {
                desk.World.Screen.IsFull = isFull;
                Wait(() => desk.World.Screen.Size == new Vector2(Side, Side) != isFull);
            }
            Assert.Equal(new Vector2(Raylib.GetMonitorWidth(0) - Side, 40), Raylib.GetWindowPosition());
        }
        finally
        {
            Raylib.SetWindowPosition((int)place.X, (int)place.Y);
        }
    });

    void ExpectPicture(int width, int height)
    {
        Assert.True(Wait(() => desk.World.Screen.Size == new Vector2(width, height)), $"{desk.World.Screen.Size} instead of {width} × {height}");
        var seen = Raylib.LoadImageFromScreen();
        try
        {
            Assert.Equal((width, height), (seen.Width, seen.Height));
            foreach (var (x, y) in new[] { (3, 3), (width - 4, 3), (3, height - 4), (width - 4, height - 4) })
                Assert.Equal((255, 0, 0), Raylib.GetImageColor(seen, x, y) is var at ? (at.R, at.G, at.B) : default);
        }
        finally
        {
            Raylib.UnloadImage(seen);
        }
    }

    /// <summary>The system takes its time to answer, and the game hears of it in its next frame.</summary>
    bool Wait(Func<bool> happened)
    {
        for (int frame = 0; frame < 120 && !happened(); frame++) desk.Window.Frame();
        desk.Window.Frame();
        return happened();
    }
}
