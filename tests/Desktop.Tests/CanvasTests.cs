using System.Runtime.CompilerServices;
using static Engine.Place;

namespace Desktop.Tests;

/// <summary>What the graphics card makes of a canvas, on a window of 200 × 200.</summary>
[Collection("Desk")]
public sealed class CanvasTests(Desk desk)
{
    const string Red = "#FF0000", Green = "#00FF00", Blue = "#0000FF";

    readonly Paints _paints = new();
    readonly Node _canvas = new("Canvas") { new Canvas { Reference = new(200, 200) } };

    /// <summary>Each thing is 80 × 80 in the middle, from 60 to 140; points count from the upper left.</summary>
    [Fact]
    public void Things_are_moved_cut_faded_and_filled() => OnCanvas(() =>
    {
        Expect("plain", Square(Red), (100, 100, Red), (61, 61, Red), (139, 139, Red), (58, 100, ""), (142, 100, ""));
        Expect("tinted", Square("#FFFF00", image => image.Color = new(0, 1, 1)), (100, 100, Green));
        Expect("half filled", Square(Red, image => image.Fill = 0.5f), (80, 100, Red), (120, 100, ""));
        Expect("filled for a quarter of the way round", Square(Red, image => (image.Fill, image.FillKind) = (0.25f, FillKind.Radial)), (120, 80, Red), (80, 80, ""), (120, 120, ""), (80, 120, ""));
        Expect("filled for three quarters", Square(Red, image => (image.Fill, image.FillKind) = (0.75f, FillKind.Radial)), (120, 80, Red), (80, 80, ""), (120, 120, Red), (80, 120, Red));

        var mirrored = Square(Red, image => image.Fill = 0.5f);
        mirrored.LocalScale = new(-1, 1, 1);
        Expect("mirrored", mirrored, (80, 100, ""), (120, 100, Red));

        var turned = Square(Red);
        turned.Roll = 45;
        Expect("turned", turned, (100, 48, Red), (62, 62, ""), (100, 152, Red));

        var pierced = Square(Red, image => (image.Sprite, image.Color, image.Hole) = (null, Color.Parse(Red), new(new(10, 0), new(15, 15), 5)));
        Expect("pierced", pierced, (110, 100, ""), (70, 100, Red), (135, 100, Red), (110, 65, Red), (150, 100, ""));

        var clip = new Node("Clip", Box(40, 40).At(40, 0)) { new Clip(), new Node("Inside", Box(80, 80).At(-40, 0)) { new Image(Red) } };
        Expect("clipped", clip, (130, 100, Red), (110, 100, ""), (130, 130, ""));

        var faded = new Node("Group", Fill) { new Group { Alpha = 0.5f }, Square("#FFFFFF") };
        Expect("faded", faded, (100, 100, "#808080"));

        Expect("in front", new Node("Both", Fill) { Square(Red), new Node("Front", Box(40, 40)) { new Image(Blue) } }, (100, 100, Blue), (70, 100, Red));
    });

    /// <summary>On a plane before its camera a thing covers the same pixels as on the screen; a board in the world shrinks with its distance.</summary>
    [Fact]
    public void Canvases_stand_before_a_camera_and_in_the_world() => OnCanvas(() =>
    {
        var eye = new Camera { Backdrop = Backdrop.Plain, Color = Color.Black, Order = 1, Layers = 0 };
        Node camera = new("Eye") { eye }, before = new("Before") { new Canvas { Kind = CanvasKind.Camera, Camera = eye, Reference = new(200, 200) }, Square(Red) };
        (camera.Position, camera.Heading) = (new(5, 40, -3), 120);
        Expect("before the camera", new Node("Menu", Fill) { camera, before }, (100, 100, Red), (63, 63, Red), (137, 137, Red), (57, 100, ""), (143, 100, ""));

        // 80 units at a distance of 200 units, with an opening of 90 degrees: 40 of 200 pixels.
        var sea = new Camera { FieldOfView = 90 };
        var board = new Node("Board") { new Canvas { Kind = CanvasKind.World }, Square(Blue) };
        Node above = new("Above") { sea };
        (above.Position, board.Position) = (new(0, 5000, 0), new(0, 5000, 200));
        Expect("in the world", new Node("Open", Fill) { above, board }, (100, 100, Blue), (84, 100, Blue), (116, 100, Blue), (76, 100, "not " + Blue), (124, 100, "not " + Blue));
    });

    [Fact]
    public void An_image_shows_what_a_camera_films_upright() => OnCanvas(() =>
    {
        var film = new RenderTexture(100, 100);
        var camera = new Camera { Backdrop = Backdrop.Plain, Color = Color.Parse(Blue), Layers = 0, Target = film };
        var filmed = new Node("Filmed") { new Canvas { Kind = CanvasKind.Camera, Camera = camera, Reference = new(200, 200) }, new Node("Above", Box(100, 50).On(Top)) { new Image(Red) } };
        _canvas.Add(Square(Blue, image => (image.Sprite, image.Texture) = (null, film)));
        Expect("filmed", new Node("Stage", Fill) { new Node("Eye") { camera }, filmed }, (100, 70, Red), (100, 130, Blue), (55, 100, ""));
    });

    /// <summary>Equal things share a picture, a thing at rest is drawn once, and a frame in which nothing changes costs no memory.</summary>
    [Fact]
    public void A_steady_frame_draws_and_allocates_nothing() => OnCanvas(() =>
    {
        for (int i = 0; i < 60; i++) _canvas.Add(new Node($"N{i}", Box(20, 10).At(i % 10 * 15 - 70, i / 10 * 12 - 30)) { new Image(i % 2 == 0 ? Red : Blue) });
        for (int i = 0; i < 70; i++) desk.Window.Frame();
        Assert.Equal(2, _paints.Drawn);

        var draw = desk.World.Draw!;
        long least = long.MaxValue;
        for (int i = 0; i < 5; i++)
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            draw();
            least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
        }
        Assert.Equal(0, least);
    });

    /// <summary>Meanwhile its picture was given up, and another may stand in its place.</summary>
    [Fact]
    public void What_was_hidden_for_long_comes_back_as_it_was() => OnCanvas(() =>
    {
        var image = new Image(Red);
        _canvas.Add(new Node("Mark", Box(77, 33)) { image });
        Frames(1);
        image.Alpha = 0;
        Frames(200);
        _canvas.Add(new Node("Other", Box(77, 33).At(0, 60)) { new Image(Green) });
        Frames(12);
        image.Alpha = 1;
        Frames(12);
        Assert.Equal(3, _paints.Drawn);

        void Frames(int count)
        {
            for (int i = 0; i < count; i++) desk.Window.Frame();
        }
    });

    /// <summary>What the window keeps for a screen must not keep the screen.</summary>
    [Fact]
    public void A_canvas_that_has_ended_is_forgotten() => OnCanvas(() =>
    {
        var canvas = Show();
        desk.Window.Frame();
        GC.Collect();
        Assert.False(canvas.IsAlive);

        [MethodImpl(MethodImplOptions.NoInlining)]
        WeakReference Show()
        {
            var canvas = new Node("Other") { new Canvas(), Square(Red) };
            desk.World.Root.Add(canvas);
            desk.Window.Frame();
            canvas.Destroy();
            return new(canvas);
        }
    });

    /// <summary>They share a texture, and its pixels mix where a thing is turned.</summary>
    [Fact]
    public void Turned_things_show_nothing_of_each_other() => OnCanvas(() =>
    {
        _paints.Margin = 0;
        foreach (var (color, x) in new[] { (Red, -50), (Blue, 50) })
        {
            var thing = new Node(color, Box(70, 71).At(x, 0)) { new Image(color) };
            thing.Roll = 3;
            _canvas.Add(thing);
        }
        var picture = desk.Window.Picture(0.2f);
        for (int i = 0; i < picture.Data.Length; i += 4)
            Assert.True(picture.Data[i / 4 % 200 < 100 ? i + 2 : i] < 8, $"at {i / 4 % 200}, {199 - i / 800}");
    });

    /// <summary>Room on the texture is used again, also by lower things, and then by higher ones beside them.</summary>
    [Fact]
    public void Turned_things_show_nothing_of_what_was_there_before() => OnCanvas(() =>
    {
        const float longEnough = 30;
        _paints.Margin = 0;
        desk.World.Run(longEnough);      // what other tests have shown is gone
        Add(10, 10, 0, Red);          // keeps the texture
        Add(190, 125, 0, Blue).Destroy();
        desk.Window.Frame();
        desk.World.Run(longEnough);
        foreach (var (width, height, x) in new[] { (40, 125, -60), (41, 100, 0), (42, 125, 60) }) Add(width, height, x, Red);
        var picture = desk.Window.Picture(0.2f, isPhoto: false);
        for (int i = 0; i < picture.Data.Length; i += 4) Assert.True(picture.Data[i + 2] < 8, $"at {i / 4 % 200}, {199 - i / 800}");

        Node Add(int width, int height, int x, string color)
        {
            var thing = new Node(color, Box(width, height).At(x, 0)) { new Image(color) };
            thing.Roll = 3;
            _canvas.Add(thing);
            desk.Window.Frame();
            return thing;
        }
    });

    /// <summary>Outlined cream is for the dark. On paper it is plain ink, also while a row is chosen; what is on a plate on the paper doesn't care.</summary>
    [Fact]
    public void Words_suit_what_they_lie_on() => OnCanvas(() =>
    {
        const string paper = "#FFFFFF";
        var row = new Image(paper);
        var plate = new Node("Plate", Box(60, 40)) { new Image(Blue) };
        var words = new Text(Lettering.Number);
        _canvas.Add(new Node("Row", Box(100, 80)) { row, plate, new Node("Words", Box(50, 30)) { words } });
        Expect("on the plate", Palette.Parchment, 1);
        plate.Active = false;
        Expect("on paper", Palette.Ink, 0);
        row.Sprite = Red;
        Expect("on cloth", Palette.Parchment, 1);

        void Expect(string place, Color letters, float outline)
        {
            words.Content = place;      // what was written once isn't written again
            desk.Window.Frame();
            Assert.Equal((letters, outline), (_paints.Ink.Letters, _paints.Ink.Outline.A));
        }
    });

    void OnCanvas(Action test) => desk.Do(() =>
    {
        desk.World.Painter = _paints;
        desk.World.Root.Add(_canvas);
        try
        {
            test();
        }
        finally
        {
            // The other tests share the window.
            foreach (var node in desk.World.Root.Children) node.Destroy();
            desk.Window.Frame();
        }
    });

    /// <summary>A dialog that pops up is drawn once, in its final size; a label over a ship that sails away now and then.</summary>
    [Theory]
    [InlineData(0.6f, 1, 9, 1, 1)]
    [InlineData(1, 0.45f, 90, 2, 5)]
    public void What_grows_or_shrinks_is_drawn_seldom(float from, float to, int frames, int least, int most) => OnCanvas(() =>
    {
        var thing = new Node("Thing", Box(50 + frames, 60)) { new Image(Red) };      // no other test has one of this size
        thing.Scale = from;
        _canvas.Add(thing);
        for (int i = 1; i <= frames; i++)
        {
            desk.Window.Frame();
            thing.Scale = float.Lerp(from, to, i / (float)frames);
        }
        for (int i = 0; i < 10; i++) desk.Window.Frame();
        Assert.InRange(_paints.Drawn, least, most);
    });

    static Node Square(string color, Action<Image>? change = null)
    {
        var image = new Image(color);
        change?.Invoke(image);
        return new Node("Square", Box(80, 80)) { image };
    }

    /// <param name="points">What is to be seen there: a colour, "not " a colour, or nothing but black.</param>
    void Expect(string what, Node thing, params (int X, int Y, string Color)[] points)
    {
        // A canvas of its own stands beside this one.
        (thing.All<Canvas>().Any() ? desk.World.Root : _canvas).Add(thing);
        var picture = desk.Window.Picture(0.2f);
        foreach (var (x, y, color) in points)
        {
            int at = ((199 - y) * 200 + x) * 4;
            Color seen = new(picture.Data[at] / 255f, picture.Data[at + 1] / 255f, picture.Data[at + 2] / 255f), expected = color == "" ? Color.Black : Color.Parse(color[^7..]);
            bool isEqual = Math.Abs(seen.R - expected.R) + Math.Abs(seen.G - expected.G) + Math.Abs(seen.B - expected.B) < 0.05f;
            Assert.True(isEqual != color.StartsWith("not"), $"{what}: {seen} at {x}, {y}");
        }
        thing.Destroy();
    }
}
