using System.Diagnostics;
using System.Text.Json;
using Packer;

// Writes down all art, or all sounds, where its second argument says, so that a start loads and never builds.
var watch = Stopwatch.StartNew();
Pack.Folder = args[1];
if (args[0] == "sounds")
{
    SoundPacker.Save();
    return;
}
Parallel.ForEach(Library.Models, entry => ModelPacker.Save(entry.Key, entry.Value));
Parallel.ForEach(Library.Portraits, portrait => PhotoPacker.Take(portrait.Make(), portrait.Photo));
Parallel.ForEach(Library.Pictures, entry => Pack.SavePicture(entry.Key, entry.Value()));
using (var materials = Pack.Create(Pack.Materials)) JsonSerializer.Serialize(materials, Library.Materials);
Console.WriteLine($"{Library.Models.Count} models in {watch.Elapsed.TotalSeconds:F1} s");
