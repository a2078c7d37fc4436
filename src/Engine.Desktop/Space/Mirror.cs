namespace Desktop;

/// <summary>What the water mirrors, in a small picture: waves break it up anyway.</summary>
sealed class Mirror(World world, Figures figures, Quality quality) : IDisposable
{
    const int Side = 256, PhotoSide = 1024;

    readonly Target _picture = quality == Quality.Photo ? new(PhotoSide, PhotoSide) : new(Side, Side);
    readonly BodyPainter _bodies = new(world, figures, Quality.Low) { Coarseness = quality == Quality.Photo ? 1 : 4 };

    public void Draw(Lens lens, Light light, uint layers)
    {
        _picture.Begin();
        Gl.ClearColor(0, 0, 0, 0);
        Gl.ClearScreenBuffers();
        Gl.Cull(front: true);
        _bodies.Draw(lens.Mirrored(), light, layers, solid: 1);
        Gl.Cull(front: false);
    }

    public void Set(GpuProgram program) => program.SetTexture("mirror", _picture.Color);

    public void Dispose()
    {
        _picture.Dispose();
        _bodies.Dispose();
    }
}
