using static Engine.Place;

namespace Engine.Tests;

/// <summary>What fingers, wheel and keys do to the controls, on a canvas whose units are pixels.</summary>
public class WidgetTests
{
    readonly World _world = new();
    readonly List<string> _log = [];
    readonly Node _canvas = new("Canvas") { new Canvas { Reference = new(1000, 1000) } };

    public WidgetTests()
    {
        _world.Screen.Resize(1000, 1000);
        _world.Root.Add(_canvas);
    }

    [Fact]
    public void A_toggle_tells_only_what_the_player_did()
    {
        var toggle = new Toggle { On = new Node("On"), Off = new Node("Off") };
        toggle.Changed += isOn => _log.Add($"{isOn}");
        _canvas.Add(new Node("Toggle", Box(100, 100)) { toggle, toggle.On, toggle.Off });
        toggle.IsOn = true;
        Assert.Equal((true, false, 0), (toggle.On.Active, toggle.Off.Active, _log.Count));
        Drag(new Vector2(500, 500));
        Assert.Equal(["False"], _log);
        toggle.Interactable = false;
        Drag(new Vector2(500, 500));
        Assert.False(toggle.IsOn);
    }

    /// <summary>A second click sends the knob back from where it is.</summary>
    [Fact]
    public void A_toggle_slides_its_knob()
    {
        var toggle = new Toggle { On = new Node("On"), Knob = new Node("Knob", Box(20, 20)) };
        toggle.Changed += isOn => toggle.IsOn = isOn;
        _canvas.Add(new Node("Toggle", Box(100, 100)) { toggle, toggle.On, toggle.Knob });
        Assert.Equal([470, 482, 474, 466, 458, 450], Enumerable.Range(0, 6).Select(frame =>
        {
            if (frame is 0 or 1) Click(new(500, 500));
            _world.Run(0.01f);
            return MathF.Round(toggle.Knob.Position.X);
        }));
        Assert.False(toggle.On.Active);
    }

    [Fact]
    public void A_slider_follows_the_finger_in_whole_steps()
    {
        var slider = new Slider { Whole = true, Bar = new Image(), Knob = new Node("Knob", Box(20, 20)) };
        slider.Changed += value => _log.Add($"{value}");
        _canvas.Add(new Node("Slider", Box(400, 40)) { slider, new Node("Bar", Fill) { slider.Bar, slider.Knob } });
        slider.SetRange(1, 5);
        Drag(new(500, 500), new(610, 500), new(2000, 500));
        Assert.Equal(["1", "3", "4", "5"], _log);
        Assert.Equal((1, 700), (slider.Bar.Fill, slider.Knob.Position.X));
        slider.Value = 9;
        slider.SetRange(1, 1);
        Assert.Equal((1, 0), (slider.Value, slider.Bar.Fill));
    }

    [Fact]
    public void A_text_field_takes_what_is_typed_until_it_loses_the_focus()
    {
        var field = new TextField { Label = new Text(), Hint = new Text { Content = "Name" }, Limit = 6 };
        field.Submitted += text => _log.Add("submitted " + text);
        field.Ended += text => _log.Add("ended " + text);
        _canvas.Add(new Node("Field", Box(400, 60)) { field, new Node("Text", Fill) { field.Label }, new Node("Hint", Fill) { field.Hint } });

        Type("lost");
        Assert.Equal(("", true), (field.Content, field.Hint.Node.Active));
        Drag(new Vector2(500, 500));
        Assert.Equal((true, true), (field.IsFocused, field.Hint.Node.Active));
        Type("Jun\n");
        Assert.False(field.Hint.Node.Active);
        Type(EditKey.Left, EditKey.Backspace);
        Type("o\U0001F600ba");
        Assert.Equal(("Jo\U0001F600bn", "Jo\U0001F600bn"), (field.Content, field.Label.Content));
        Type(EditKey.Left, EditKey.Backspace, EditKey.End, EditKey.Enter);
        Assert.Equal(["ended Jobn", "submitted Jobn"], _log);

        field.Focus();
        _world.Input.Type("s");        // just before the click
        Drag(new Vector2(10, 10));
        Assert.Equal((false, "ended Jobns"), (field.IsFocused, _log[^1]));
    }

    [Theory]
    [InlineData(EditKey.Backspace, "x")]
    [InlineData(EditKey.Delete, "x")]
    [InlineData(EditKey.Left, "xKettle")]
    [InlineData(EditKey.Right, "Kettlex")]
    [InlineData(EditKey.All, "x")]
    public void A_whole_text_can_be_chosen_and_written_anew(EditKey next, string content)
    {
        var field = new TextField { Content = "Kettle", Limit = 7, Label = new Text(), Caret = new Node("Caret", Box(4, 30).On(Left)) };
        _canvas.Add(new Node("Field", Box(400, 60)) { field, new Node("Line", Column(0).On(Left)) { field.Label, field.Caret } });
        field.Focus();
        Type(EditKey.All);
        Assert.Equal((0, field.Label.PreferredWidth), (field.Caret.AnchoredX, field.Caret.Width));
        Type("");
        Type(next);
        Type("x");
        Assert.Equal((content, 4), (field.Content, field.Caret.Width));
    }

    [Fact]
    public void A_text_that_is_too_long_for_its_field_shows_the_part_that_is_written()
    {
        var field = new TextField { Label = new Text { Shrinks = false }, Caret = new Node("Caret", Box(4, 30).On(Left)) };
        _canvas.Add(new Node("Field", Box(200, 60)) { field, new Node("Line", Column(0).On(Left)) { field.Label, field.Caret } });
        field.Focus();
        Type("We sail at dusk and are home before the kettle boils");
        Assert.Equal(196, field.Label.Node.AnchoredX + field.Caret.AnchoredX, 1f);
        Type(EditKey.Home);
        Assert.Equal((0, 0), (field.Label.Node.AnchoredX, field.Caret.AnchoredX));
        Type(EditKey.End);
        field.Blur();
        Assert.Equal(0, field.Label.Node.AnchoredX);
    }

    /// <summary>The way of the drag decides; the wheel turns what lies under it.</summary>
    [Fact]
    public void A_list_in_a_pager_leaves_it_the_drags_across()
    {
        ScrollView pager = new() { Sideways = true }, list = new();
        var page = new Node("Page", Box(800, 800).On(Left)) { list, new Node("Rows", Row(3000)) };
        _canvas.Add(new Node("Pager", Box(800, 800)) { pager, new Node("Pages", Column(2400)) { page } });

        Drag(new(500, 500), new(480, 600));
        Assert.True(list.Offset > 0 && pager.Offset == 0);
        float before = list.Offset;
        list.StopMovement();
        Drag(new(500, 500), new(400, 520));
        Assert.True(list.Offset == before && pager.Part > 0);
        pager.StopMovement();
        _world.Input.Wheel(-1, new(300, 500));
        _world.Run(0.02f);
        Assert.True(list.Offset > before);
    }

    [Fact]
    public void A_stack_lines_up_what_is_shown()
    {
        Node Cell(string name, float width, float height) => new(name, Box(width, height));
        var row = new Node("Row", Box(0, 100)) { new Stack { Sideways = true, Spacing = 10, Before = 5, After = 5 }, Cell("A", 40, 40), Cell("B", 60, 40), Cell("C", 20, 40) };
        row.Get("B").Active = false;
        var grid = new Node("Grid", Box(220, 0)) { new Stack { Lanes = 2, Spacing = 20 }, Cell("A", 100, 50), Cell("B", 100, 50), Cell("C", 100, 50) };
        _canvas.Add(row);
        _canvas.Add(grid);
        Assert.Equal((80, 120), (row.Width, grid.Height));
        Assert.Equal([-15, 25], [row.Get("A").X, row.Get("C").X]);
        Assert.Equal([-60, 60, -60], grid.Children.Select(cell => cell.X));
        Assert.Equal([35, 35, -35], grid.Children.Select(cell => cell.Y));
    }

    /// <summary>Down at the first point, over the others, up at the last.</summary>
    void Click(Vector2 at)
    {
        _world.Input.Press(0, at);
        _world.Input.Release(0, at);
        _world.Run(0.01f);
    }

    void Drag(params Vector2[] points)
    {
        _world.Input.Press(0, points[0]);
        foreach (var point in points)
        {
            _world.Input.Move(0, point);
            _world.Run(0.02f);
        }
        _world.Input.Release(0, points[^1]);
        _world.Run(0.02f);
    }

    void Type(string text)
    {
        _world.Input.Type(text);
        _world.Run(0.02f);
    }

    void Type(params EditKey[] keys)
    {
        foreach (var key in keys) _world.Input.Type(key);
        _world.Run(0.02f);
    }
}
