namespace Korvane.Tests;

public class PageViewTests : MenuFixture
{
    readonly PageView _pages = new() { View = new ScrollView { Sideways = true } };
    readonly List<int> _opened = [];

    public PageViewTests()
    {
        Menu.DialogPanel.Add(new Node("Pages", Place.Box(400, 300)) { _pages, _pages.View, new Node("Content", Place.Column(0)) });
        _pages.SetItemNum(3);
        _pages.OnPageChanged += _opened.Add;
    }

    [Fact]
    public void Left_alone_they_turn_and_begin_again()
    {
        Wait(17);
        Assert.Equal([1, 2, 0], _opened);
    }

    [Fact]
    public void None_turns_while_somebody_reads_on_it()
    {
        var text = new ScrollView();
        _pages.WaitFor(text);
        _pages.View.Content.Add(new Node("Page", Place.Column(400)) { text, new Node("Text", Place.Row(900)) });
        var at = World.Screen.Size / 2;
        World.Input.Press(0, at);
        World.Run(FrameTime);
        World.Input.Move(0, at + new Vector2(0, -30));
        Wait(7);
        World.Input.Release(0, at + new Vector2(0, -30));
        Wait(3);
        World.Input.Wheel(-1, at);
        Wait(4);
        Assert.Empty(_opened);
        Wait(2);
        Assert.Equal([1], _opened);
    }

    /// <summary>A throw turns one page; a slow pull goes to the nearest.</summary>
    [Theory]
    [InlineData(-60, 1, 1)]
    [InlineData(-640, 60, 2)]
    [InlineData(-100, 60, 0)]
    public void The_finger_turns_them(float way, int frames, int page)
    {
        var at = World.Screen.Size / 2;
        World.Input.Press(0, at);
        World.Run(FrameTime);
        for (int i = 1; i <= frames; i++)
        {
            World.Input.Move(0, at + new Vector2(way * i / frames, 0));
            World.Run(FrameTime);
        }
        if (frames > 1) Wait(0.1f);
        World.Input.Release(0, at + new Vector2(way, 0));
        Wait(0.5f);
        Assert.Equal(page * 400, _pages.View.Offset, 1f);
    }
}
