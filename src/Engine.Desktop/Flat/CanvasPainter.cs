using Raylib_cs;

namespace Desktop;

/// <summary>Draws the canvases: the flat part of each picture, over the world.</summary>
public sealed class CanvasPainter : IDisposable
{
    const int MostCorners = 60_000;

    readonly World _world;
    readonly Pictures _pictures;
    readonly Walker _walker;
    readonly Cutter _cutter;
    readonly GpuProgram _program = new("flat", Quality.Low);
    readonly LiveGeometry<FlatCorner> _geometry = new(MostCorners, MostCorners, FlatCorner.Describe);

    public CanvasPainter(World world)
    {
        _world = world;
        _pictures = new(world);
        _walker = new(world, _pictures);
        _cutter = new(_geometry);
    }

    /// <summary>Makes ready what all shown canvases need.</summary>
    /// <param name="density">Pixels of the picture to one of the screen.</param>
    public void Prepare(float density)
    {
        foreach (var canvas in _world.Seen.Canvases)
        {
            var sheet = (Sheet)(canvas.Shown ??= new Sheet(canvas));
            sheet.Clear();
            _walker.Walk(sheet, density);
        }
        _pictures.Bring();
        _geometry.Clear();
        foreach (var canvas in _world.Seen.Canvases) ((Sheet)canvas.Shown!).LayOut(_cutter, _geometry);
        if (_geometry.Count > 0) _geometry.Send();
        _pictures.Tidy();
    }

    /// <summary>Draws one canvas from back to front on what is there. Blending is on and depth is off, before and after.</summary>
    /// <param name="view">From the canvas's world positions to the picture: -1 to 1 in both directions, y up.</param>
    public void Draw(Canvas canvas, in Matrix4x4 view)
    {
        if (canvas.Shown is not Sheet { Parts.Count: > 0 } sheet) return;
        Gl.SetBlendMode(BlendMode.AlphaPremultiply);
        Gl.DisableBackfaceCulling();      // mirrored pictures are seen from behind
        _program.Use();
        _program.Set("view", sheet.ToWorld * view);
        foreach (var (texture, isExact, from, to) in sheet.Parts)
        {
            Gl.ActiveTextureSlot(0);
            Page.Smooth(texture, !isExact);      // unbinds it
            Gl.EnableTexture(texture);
            _geometry.Draw(from, to);
        }
        Gl.EnableBackfaceCulling();
        Gl.SetBlendMode(BlendMode.Alpha);
    }

    public void Dispose()
    {
        _program.Dispose();
        _geometry.Dispose();
        _pictures.Dispose();
    }
}
