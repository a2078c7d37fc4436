using Raylib_cs;

namespace Desktop;

/// <summary>A picture on the graphics card that can be drawn on and then looked at.</summary>
public sealed unsafe class Target : IDisposable
{
    readonly uint _buffer;

    public Target(int width, int height, bool colour = true)
    {
        (Width, Height) = (width, height);
        _buffer = Rlgl.LoadFramebuffer();
        Rlgl.EnableFramebuffer(_buffer);
        if (colour)
        {
            Color = Rlgl.LoadTexture(null, width, height, PixelFormat.UncompressedR8G8B8A8, 1);
            Rlgl.TextureParameters(Color, 0x2800, 0x2601);     // smooth when magnified
            Rlgl.TextureParameters(Color, 0x2801, 0x2601);     // and when reduced
            Rlgl.TextureParameters(Color, 0x2802, 0x812F);     // beyond its edges the edge goes on
            Rlgl.TextureParameters(Color, 0x2803, 0x812F);
            Rlgl.FramebufferAttach(_buffer, Color, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        }
        else Gl.KeepDepthAlone();
        Depth = Rlgl.LoadTextureDepth(width, height, false);
        Rlgl.FramebufferAttach(_buffer, Depth, FramebufferAttachType.Depth, FramebufferAttachTextureType.Texture2D, 0);
        Rlgl.DisableFramebuffer();
    }

    Target() => (Width, Height) = (Raylib.GetRenderWidth(), Raylib.GetRenderHeight());

    /// <summary>The window itself, as large as it is now.</summary>
    public static Target Window => new();

    public int Width { get; }
    public int Height { get; }
    public uint Color { get; }
    public uint Depth { get; }

    public void Begin()
    {
        Gl.EnableFramebuffer(_buffer);
        Gl.Viewport(0, 0, Width, Height);
    }

    /// <summary>Makes what it shows repeat to the side.</summary>
    public void Around() => Rlgl.TextureParameters(Color, 0x2802, 0x2901);

    /// <summary>The lowest row first.</summary>
    public Pixels Read()
    {
        void* pixels = Rlgl.ReadTexturePixels(Color, Width, Height, PixelFormat.UncompressedR8G8B8A8);
        var data = new ReadOnlySpan<byte>(pixels, Width * Height * 4).ToArray();
        Raylib.MemFree(pixels);
        return new(Width, Height, data);
    }

    public void Dispose()
    {
        if (_buffer == 0) return;
        if (Color != 0) Rlgl.UnloadTexture(Color);
        Rlgl.UnloadFramebuffer(_buffer);      // takes the depth with it
    }
}
