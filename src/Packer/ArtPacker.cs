using System.Text.Json;

namespace Packer;

/// <summary>Writes down all art whose making has changed since the last time.</summary>
static class ArtPacker
{
    const string Made = "made.json";

    /// <summary>How many things were made.</summary>
    public static int Save()
    {
        var before = Read();
        Thing[] all =
        [
            .. Library.Sets.Select(set => new Thing(set.Key + ".model", set.Value, typeof(ModelPacker), "", () => Parallel.ForEach(set.Value(), Save))),
            .. Library.Models.Select(entry => new Thing(entry.Key + ".model", entry.Value.Make, typeof(ModelPacker), entry.Value.Film + Photos(entry.Key), () => Save(entry))),
            .. Library.Pictures.Select(entry => new Thing(entry.Key + ".picture", entry.Value, typeof(Pack), "", () => Pack.SavePicture(entry.Key, entry.Value()))),
            .. Library.Portraits.Select(portrait => new Thing($"Photos/{portrait.Photo.Name}.webp", portrait.Make, typeof(PhotoPacker), portrait.Photo.ToString(),
                () => PhotoPacker.Take(portrait.Make(), portrait.Photo))),
            .. Library.Dioramas.Select(scene => new Thing($"Photos/{scene.Key}.webp", scene.Value, typeof(SceneCamera), "", () => SceneCamera.Take(scene.Value()))),
        ];
        var now = all.AsParallel().ToDictionary(thing => thing.File, thing => Fingerprint.Of(thing.Recipe, thing.Packer, thing.Figures));
        var changed = all.Where(thing => before.GetValueOrDefault(thing.File) != now[thing.File] || !File.Exists(Path.Combine(Pack.Folder, thing.File))).ToArray();
        Parallel.ForEach(changed, thing => thing.Save());
        foreach (string gone in before.Keys.Except(now.Keys)) File.Delete(Path.Combine(Pack.Folder, gone));

        using (var materials = Pack.Create(Pack.Materials)) JsonSerializer.Serialize(materials, Library.Materials);
        using (var weathers = Pack.Create(Pack.Weathers)) JsonSerializer.Serialize(weathers, Library.Weathers, Pack.Readable);
        ProgramIcon.Save();
        using var made = Pack.Create(Made);
        JsonSerializer.Serialize(made, now);
        return changed.Length;
    }

    static void Save(KeyValuePair<string, Recipe> entry) => ModelPacker.Save(entry.Key, entry.Value);

    /// <summary>How a model is photographed, and in what paint.</summary>
    static string Photos(string path) => string.Concat(Library.Photos.GetValueOrDefault(path, []).Select(photo =>
        photo + (photo.Dress is var (_, material) ? Library.Materials[material].ToString() : "")));

    static Dictionary<string, string> Read()
    {
        using var made = Pack.Open(Made);
        return made == null ? [] : JsonSerializer.Deserialize<Dictionary<string, string>>(made)!;
    }

    /// <param name="Figures">What counts beside the code that makes it.</param>
    sealed record Thing(string File, Delegate Recipe, Type Packer, string Figures, Action Save);
}
