using Raylib_cs;

namespace Desktop;

/// <summary>A picture on the graphics card that can be drawn on and then looked at.</summary>
public sealed unsafe class Target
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
        Depth = Rlgl.LoadTextureDepth(width, height, false);
        Rlgl.FramebufferAttach(_buffer, Depth, FramebufferAttachType.Depth, FramebufferAttachTextureType.Texture2D, 0);
        Rlgl.DisableFramebuffer();
    }

    Target() => (Width, Height) = (Raylib.GetRenderWidth(), Raylib.GetRenderHeight());

    /// <summary>The window itself.</summary>
    public static Target Window => new();

    public int Width { get; }
    public int Height { get; }
    public uint Color { get; }
    public uint Depth { get; }

    public void Begin()
    {
        Rlgl.EnableFramebuffer(_buffer);
        Rlgl.Viewport(0, 0, Width, Height);
    }

    /// <summary>The picture's pixels, red first, from the top row down.</summary>
    public byte[] Read()
    {
        void* pixels = Rlgl.ReadTexturePixels(Color, Width, Height, PixelFormat.UncompressedR8G8B8A8);
        var rows = new byte[Width * Height * 4];
        for (int row = 0; row < Height; row++)
            new ReadOnlySpan<byte>((byte*)pixels + (Height - 1 - row) * Width * 4, Width * 4).CopyTo(rows.AsSpan(row * Width * 4));
        Raylib.MemFree(pixels);
        return rows;
    }
}
