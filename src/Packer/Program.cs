using System.Diagnostics;
using Packer;

// Writes down all art, or all sounds, where its second argument says, so that a start loads and never builds.
var watch = Stopwatch.StartNew();
Pack.Folder = args[1];
if (args[0] == "sounds")
{
    SoundPacker.Save();
    return;
}
int made = ArtPacker.Save();
Console.WriteLine($"{made} things in {watch.Elapsed.TotalSeconds:F1} s");
