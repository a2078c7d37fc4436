using Raylib_cs;

namespace Desktop;

public static unsafe class Textures
{
    const int Magnified = 0x2800, Reduced = 0x2801, AcrossEdge = 0x2802, AlongEdge = 0x2803;
    const int Smooth = 0x2601, SmoothMipmap = 0x2701, Repeat = 0x2901, Clamp = 0x812F;

    /// <summary>Repeats in both directions, or only around the horizon.</summary>
    public static uint Load(Pixels pixels, bool repeats)
    {
        uint texture;
        fixed (byte* data = pixels.Data)
            texture = Rlgl.LoadTexture(data, pixels.Width, pixels.Height, PixelFormat.UncompressedR8G8B8A8, 1);
        int mipmaps = 0;
        Rlgl.GenTextureMipmaps(texture, pixels.Width, pixels.Height, PixelFormat.UncompressedR8G8B8A8, &mipmaps);
        Rlgl.TextureParameters(texture, Magnified, Smooth);
        Rlgl.TextureParameters(texture, Reduced, SmoothMipmap);
        Rlgl.TextureParameters(texture, AcrossEdge, Repeat);
        Rlgl.TextureParameters(texture, AlongEdge, repeats ? Repeat : Clamp);
        return texture;
    }
}
