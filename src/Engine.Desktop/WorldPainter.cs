using Raylib_cs;

namespace Desktop;

/// <summary>Draws what is to be seen of a world: each camera in its order, with the canvases that belong to it, then those over the screen.</summary>
public sealed class WorldPainter(World world) : IDisposable
{
    readonly CanvasPainter _flat = new(world);
    readonly Figures _figures = new(world.Time);
    SpacePainter? _space;

    public void Draw(Target to) => Draw(to, world.Screen.Quality >= Engine.Screen.BestQuality ? Quality.High : Quality.Low, default);

    /// <summary>Waits until all that was drawn is there: reading a point of it takes so long.</summary>
    public static void Finish()
    {
        using var point = new Target(1, 1);
        point.Begin();
        Gl.ClearScreenBuffers();
        point.Read();
        Gl.DisableFramebuffer();
    }

    /// <summary>Keeps the calls that draw it.</summary>
    public Tape Record(Target to)
    {
        var tape = Gl.Tape = new Tape();
        Draw(to);
        Gl.Tape = null;
        return tape;
    }

    /// <summary>What stands on the screen now, as the player sees it.</summary>
    public Pixels Picture()
    {
        using var target = new Target((int)world.Screen.Size.X, (int)world.Screen.Size.Y);
        Draw(target);
        return target.Read();
    }

    /// <summary>The same with time to spare: twice as wide and high, four times with a slightly moved camera, then averaged.</summary>
    public Pixels Photo() => new Photo(this, (int)world.Screen.Size.X, (int)world.Screen.Size.Y).Take();

    public void Dispose()
    {
        _flat.Dispose();
        _figures.Dispose();
        _space?.Dispose();
    }

    internal void Draw(Target to, Quality quality, Vector2 shift)
    {
        foreach (var camera in world.Seen.Cameras)
            if (camera.Target != null) Aim(camera.Target);      // images show it from the first frame on
        _flat.Prepare(to.Width / world.Screen.Size.X);
        _figures.IsPatient = to.Color != 0;     // a picture to keep has no next one that could show what comes late
        _figures.Fetch(world.Seen.Bodies);
        Sort(world.Seen.Cameras, static (a, b) => a.Order - b.Order);
        Sort(world.Seen.Canvases, static (a, b) => a.Order - b.Order);
        Rlgl.DrawRenderBatchActive();
        foreach (var camera in world.Seen.Cameras)
            if (camera.Target != null) Draw(camera, Aim(camera.Target), quality, shift);
        if (!world.Seen.Cameras.Exists(static camera => camera is { Target: null, Backdrop: not Backdrop.None }))
        {
            to.Begin();
            Gl.ClearColor(0, 0, 0, 255);
            Gl.ClearScreenBuffers();
        }
        foreach (var camera in world.Seen.Cameras)
            if (camera.Target == null) Draw(camera, to, quality, shift);
        to.Begin();
        DrawFlat(null, Matrix4x4.CreateOrthographicOffCenter(0, world.Screen.Size.X, 0, world.Screen.Size.Y, -1, 1), to);
        Gl.DisableVertexArray();
        Gl.DisableShader();
        Gl.DisableFramebuffer();
        _space?.Tidy();
        _figures.Tidy();
    }

    void Draw(Camera camera, Target to, Quality quality, Vector2 shift)
    {
        Space(quality).Draw(camera, to, shift);
        to.Begin();
        DrawFlat(camera, new Lens(camera, to.Width / (float)to.Height, shift).Matrix, to);
    }

    /// <summary>Boards in the world are drawn by the main camera, a menu by its own, all others at the end.</summary>
    void DrawFlat(Camera? camera, in Matrix4x4 view, Target to)
    {
        Gl.DisableDepthTest();
        Gl.EnableColorBlend();
        foreach (var canvas in world.Seen.Canvases)
        {
            var shownBy = canvas.Kind switch { CanvasKind.Screen => null, CanvasKind.World => world.Seen.Camera, _ => canvas.Camera };
            if (shownBy == camera && (camera != null || canvas.Kind == CanvasKind.Screen)) _flat.Draw(canvas, view);
        }
    }

    /// <summary>Its shaders take long to make, so it stays when a scene or the window's size changes.</summary>
    SpacePainter Space(Quality quality)
    {
        if (_space?.Quality == quality) return _space;
        _space?.Dispose();
        return _space = new(world, _figures, quality);
    }

    static Target Aim(RenderTexture texture) => (Target)(texture.Drawn ??= new Target((int)texture.Size.X, (int)texture.Size.Y));

    /// <summary>Equal ones keep their order; a list that is in order, as almost always, costs nothing.</summary>
    static void Sort<T>(List<T> list, Comparison<T> compare)
    {
        for (int i = 1; i < list.Count; i++)
            for (int j = i; j > 0 && compare(list[j - 1], list[j]) > 0; j--)
                (list[j - 1], list[j]) = (list[j], list[j - 1]);
    }
}
