using Raylib_cs;

namespace Desktop;

/// <summary>Writes a picture down.</summary>
public static unsafe class Png
{
    /// <param name="pixels">The lowest row first, as the graphics card has it.</param>
    public static void Save(Pixels pixels, string file)
    {
        File.Create(file).Dispose();        // tells what is wrong, if it can't be written
        fixed (byte* data = pixels.Data)
        {
            var image = Raylib.ImageCopy(new Raylib_cs.Image { Data = data, Width = pixels.Width, Height = pixels.Height, Mipmaps = 1, Format = PixelFormat.UncompressedR8G8B8A8 });
            Raylib.ImageFlipVertical(ref image);
            bool saved = Raylib.ExportImage(image, file);
            Raylib.UnloadImage(image);
            if (!saved) throw new IOException($"The picture {file} cannot be written.");
        }
    }
}
