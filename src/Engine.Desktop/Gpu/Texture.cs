using Raylib_cs;

namespace Desktop;

/// <summary>A picture on the graphics card.</summary>
public sealed unsafe class Texture : IDisposable
{
    const int Magnified = 0x2800, Reduced = 0x2801, AcrossEdge = 0x2802, AlongEdge = 0x2803;
    const int Smooth = 0x2601, SmoothMipmap = 0x2701, Repeat = 0x2901, Clamp = 0x812F;

    Texture(uint id, int width, int height) => (Id, Width, Height) = (id, width, height);

    public uint Id { get; }
    public int Width { get; }
    public int Height { get; }

    /// <summary>For things that are shown in about their own size. Nothing beyond its edge is ever seen.</summary>
    public static Texture Flat(Pixels pixels)
    {
        var texture = Load(pixels);
        texture.Set(Reduced, Smooth);
        texture.Wrap(Clamp, Clamp);
        return texture;
    }

    /// <summary>Runs around the horizon, and is never seen smaller than it is.</summary>
    public static Texture Around(Pixels pixels)
    {
        var texture = Load(pixels);
        texture.Set(Reduced, Smooth);
        texture.Wrap(Repeat, Clamp);
        return texture;
    }

    /// <summary>Repeats to the side, and if asked upwards too; stays calm when seen from afar.</summary>
    public static Texture Tile(Pixels pixels, bool upwards) => Distant(pixels, Repeat, upwards ? Repeat : Clamp);

    /// <summary>For a picture on a thing in the world.</summary>
    public static Texture Painted(Pixels pixels) => Distant(pixels, Clamp, Clamp);

    /// <summary>Other pixels of the same size.</summary>
    public void Update(Pixels pixels)
    {
        fixed (byte* data = pixels.Data)
            Rlgl.UpdateTexture(Id, 0, 0, Width, Height, PixelFormat.UncompressedR8G8B8A8, data);
    }

    public void Dispose() => Rlgl.UnloadTexture(Id);

    static Texture Distant(Pixels pixels, int across, int along)
    {
        var texture = Load(pixels);
        int mipmaps = 0;
        Rlgl.GenTextureMipmaps(texture.Id, pixels.Width, pixels.Height, PixelFormat.UncompressedR8G8B8A8, &mipmaps);
        texture.Set(Reduced, SmoothMipmap);
        texture.Wrap(across, along);
        return texture;
    }

    static Texture Load(Pixels pixels)
    {
        uint id;
        fixed (byte* data = pixels.Data)
            id = Rlgl.LoadTexture(data, pixels.Width, pixels.Height, PixelFormat.UncompressedR8G8B8A8, 1);
        var texture = new Texture(id, pixels.Width, pixels.Height);
        texture.Set(Magnified, Smooth);
        return texture;
    }

    void Wrap(int across, int along)
    {
        Set(AcrossEdge, across);
        Set(AlongEdge, along);
    }

    void Set(int parameter, int value) => Rlgl.TextureParameters(Id, parameter, value);
}
