using SkiaSharp;

namespace Packer;

/// <summary>Takes the pictures of a model.</summary>
static class PhotoPacker
{
    public static void Take(string path, Model model)
    {
        if (!Library.Photos.TryGetValue(path, out var photos)) return;
        foreach (var photo in photos) Take(model, photo);
    }

    public static void Take(Model model, Photo photo)
    {
        using var file = Pack.Create($"Photos/{photo.Name}.webp");
        Save(Photographer.Take(Dressed(model, photo), photo, Around(model, photo)), file);
    }

    static Shape Dressed(Model model, Photo photo) => Shape.Join(model.All().Where(part => !part.Part.IsVariant && part.Part.Name != photo.Without).Select(part =>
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

    static void Save(SKBitmap picture, Stream file)
    {
        using (picture) picture.Encode(file, SKEncodedImageFormat.Webp, 92);
    }
}
