using System.Diagnostics;
using Packer;

// Writes all art down where its argument says, so that a start loads and never builds.
var watch = Stopwatch.StartNew();
Pack.Folder = args[0];
Parallel.ForEach(Library.Models, entry => ModelPacker.Save(entry.Key, entry.Value()));
Parallel.ForEach(Library.Pictures, entry => Pack.SavePicture(entry.Key, entry.Value()));
Console.WriteLine($"{Library.Models.Count} models in {watch.Elapsed.TotalSeconds:F1} s");
