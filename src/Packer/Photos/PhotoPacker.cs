using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text;
using SkiaSharp;

namespace Packer;

/// <summary>Takes the pictures of a model. One whose model is as it was stays.</summary>
static class PhotoPacker
{
    /// <summary>Raised when the camera or the light changes.</summary>
    const string Version = "1";

    public static void Take(string path, Model model)
    {
        if (!Library.Photos.TryGetValue(path, out var photos)) return;
        foreach (var photo in photos) Take(model, photo);
    }

    public static void Take(Model model, Photo photo)
    {
        var shape = Dressed(model, photo);
        string mark = Path.Combine(Pack.Folder, $"Photos/{photo.Name}.taken"), now = Describe(shape, photo);
        if (File.Exists(mark) && File.ReadAllText(mark) == now) return;
        using (var file = Pack.Create($"Photos/{photo.Name}.webp")) Save(Photographer.Take(shape, photo, Around(model, photo)), file);
        File.WriteAllText(mark, now);
    }

    static Shape Dressed(Model model, Photo photo) => Shape.Join(model.All().Select(part =>
    {
        var shape = part.Part.Shape.Place(part.Place);
        return photo.Dress is var (zone, material) && part.Part.Zone == zone ? Paint.Over(shape, Library.Materials[material]) : shape;
    }));

    /// <summary>The corners of the part that the picture is about.</summary>
    static Vector3[] Around(Model model, Photo photo)
    {
        if (photo.Close is not var (name, _, _)) return [];
        var (part, place) = model.All().First(part => part.Part.Name == name);
        Matrix4x4.Invert(Matrix4x4.CreateFromQuaternion(part.Turn) * Matrix4x4.CreateTranslation(part.At), out var own);
        return [.. part.All(own * place).SelectMany(below => below.Part.Shape.Vertices.Select(corner => Vector3.Transform(corner.Position, below.Place)))];
    }

    static string Describe(Shape shape, Photo photo)
    {
        var corners = MemoryMarshal.AsBytes(Array.ConvertAll(shape.Vertices, corner => (corner.Position, corner.Normal, corner.Color, corner.Finish, corner.Open)).AsSpan());
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        hash.AppendData(corners);
        hash.AppendData(MemoryMarshal.AsBytes(shape.Triangles.AsSpan()));
        hash.AppendData(Encoding.UTF8.GetBytes($"{Version} {photo}"));
        return Convert.ToHexString(hash.GetHashAndReset());
    }

    static void Save(SKBitmap picture, Stream file)
    {
        using (picture) picture.Encode(file, SKEncodedImageFormat.Webp, 92);
    }
}
