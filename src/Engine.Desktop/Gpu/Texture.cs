using Raylib_cs;

namespace Desktop;

/// <summary>A picture on the graphics card.</summary>
public sealed unsafe class Texture : IDisposable
{
    const int Magnified = 0x2800, Reduced = 0x2801, AcrossEdge = 0x2802, AlongEdge = 0x2803;
    const int Smooth = 0x2601, SmoothMipmap = 0x2701, Plain = 0x2600, PlainMipmap = 0x2700, Repeat = 0x2901, Clamp = 0x812F;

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

    /// <summary>Repeats to the side, and if asked upwards too; stays calm when seen from afar.</summary>
    public static Texture Tile(Pixels pixels, bool upwards) => Distant(pixels, Repeat, upwards ? Repeat : Clamp);

    /// <summary>
    /// The same for a processor that draws: each point is taken as it is, which costs it half as much as mixing four. They are mixed
    /// here once instead, so that no point is larger than one of the screen.
    /// </summary>
    public static Texture Grain(Pixels pixels)
    {
        var texture = Tile(Doubled(pixels), upwards: true);
        texture.Set(Magnified, Plain);
        texture.Set(Reduced, PlainMipmap);
        return texture;
    }

    /// <summary>For a picture on a thing in the world.</summary>
    public static Texture Painted(Pixels pixels) => Distant(pixels, Clamp, Clamp);

    public void Dispose() => Rlgl.UnloadTexture(Id);

    /// <summary>Twice as wide and high; it goes on beyond its edges.</summary>
    static Pixels Doubled(Pixels pixels)
    {
        var (width, height) = (pixels.Width, pixels.Height);
        var data = new byte[width * height * 16];
        Parallel.For(0, height * 2, y =>
        {
            int top = y / 2 * width, bottom = (y / 2 + y % 2) % height * width;
            for (int x = 0; x < width * 2; x++)
            {
                int left = x / 2, right = (x / 2 + x % 2) % width;
                for (int i = 0; i < 4; i++)
                {
                    int sum = pixels.Data[(top + left) * 4 + i] + pixels.Data[(top + right) * 4 + i] + pixels.Data[(bottom + left) * 4 + i] + pixels.Data[(bottom + right) * 4 + i];
                    data[(y * width * 2 + x) * 4 + i] = (byte)((sum + 2) / 4);
                }
            }
        });
        return new(width * 2, height * 2, data);
    }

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
