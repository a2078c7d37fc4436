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

    public static void Take(Model model, PhotoPose photo)
    {
        using var file = Pack.Create($"Photos/{photo.Name}.webp");
        Save(Photographer.Take(Dressed(model, photo), photo, Middle(model, photo)), file);
    }

    static Shape Dressed(Model model, PhotoPose photo) => Shape.Join(model.All().Where(part => !part.Part.IsVariant && part.Part.Name != photo.Without).Select(part =>
    {
        var shape = part.Part.Shape.Place(part.Place);
        return photo.Dress is var (zone, material) && part.Part.Zone == zone ? Paint.Over(shape, Library.Materials[material]) : shape;
    }));

    static Vector3 Middle(Model model, PhotoPose photo) =>
        photo.Close is { Part: var name } ? model.All().First(part => part.Part.Name == name).Place.Translation : default;

    static void Save(SKBitmap picture, Stream file)
    {
        using (picture) picture.Encode(file, SKEncodedImageFormat.Webp, 92);
    }
}
