using Raylib_cs;

namespace Desktop;

/// <summary>Draws what is to be seen of a world: each camera in its order, with the canvases that belong to it, then those over the screen.</summary>
public sealed class WorldPainter(World world) : IDisposable
{
    readonly CanvasPainter _flat = new();

    public void Draw(Target to)
    {
        _flat.Prepare();
        Sort(world.Seen.Cameras, static (a, b) => a.Order - b.Order);
        Sort(world.Seen.Canvases, static (a, b) => a.Order - b.Order);

        to.Begin();
        Clear(Palette.DeepInk);
        foreach (var camera in world.Seen.Cameras) Draw(camera, to);
        DrawFlat(null, Matrix4x4.CreateOrthographicOffCenter(0, to.Width, 0, to.Height, -1, 1), to);
        Rlgl.DisableVertexArray();
        Rlgl.DisableShader();
        Rlgl.DisableFramebuffer();
    }

    /// <summary>What stands on the screen now.</summary>
    public Pixels Picture()
    {
        using var target = new Target((int)world.Screen.Size.X, (int)world.Screen.Size.Y);
        Draw(target);
        return target.Read();
    }

    public void Dispose() => _flat.Dispose();

    void Draw(Camera camera, Target to)
    {
        var lens = new Lens(camera, to.Width / (float)to.Height);
        if (camera.Backdrop != Backdrop.None) Clear(camera.Color);
        DrawFlat(camera, lens.Matrix, to);
    }

    /// <summary>Boards in the world are drawn by the main camera, a menu by its own, all others at the end.</summary>
    void DrawFlat(Camera? camera, in Matrix4x4 view, Target to)
    {
        Rlgl.DisableDepthTest();
        Rlgl.EnableColorBlend();
        foreach (var canvas in world.Seen.Canvases)
        {
            var shownBy = canvas.Kind switch { CanvasKind.Screen => null, CanvasKind.World => world.Seen.Camera, _ => canvas.Camera };
            if (shownBy == camera && (camera != null || canvas.Kind == CanvasKind.Screen)) _flat.Draw(canvas, view, to.Width, to.Height);
        }
    }

    static void Clear(Color color)
    {
        Rlgl.ClearColor((byte)(color.R * 255), (byte)(color.G * 255), (byte)(color.B * 255), 255);
        Rlgl.ClearScreenBuffers();
    }

    /// <summary>Equal ones keep their order; a list that is in order, as almost always, costs nothing.</summary>
    static void Sort<T>(List<T> list, Comparison<T> compare)
    {
        for (int i = 1; i < list.Count; i++)
            for (int j = i; j > 0 && compare(list[j - 1], list[j]) > 0; j--)
                (list[j - 1], list[j]) = (list[j], list[j - 1]);
    }
}
