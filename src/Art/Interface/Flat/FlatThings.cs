using System.Collections.Concurrent;

namespace Art;

/// <summary>Finds flat things by path: "Skin/Plate", "Icon/gold", and the pictures of the game such as "CommonUI/ship_icon3".</summary>
public static class FlatThings
{
    static readonly ConcurrentDictionary<string, FlatThing?> _found = [];

    /// <summary>Nothing for an unknown path.</summary>
    public static FlatThing? Find(string path) => Bundle.Has(path) ? BundledPictures.Find(path) : _found.GetOrAdd(path, Look);

    static FlatThing? Look(string path)
    {
        if (path.StartsWith("Skin/")) return SkinPieces.All.GetValueOrDefault(path[5..]);
        if (path.StartsWith("Icon/")) return Icons.Names.Contains(path[5..]) ? Icon(path[5..]) : null;
        return GamePictures.Find(path);
    }

    static FlatThing Icon(string name) => new($"the icon {name}", (canvas, area) => Icons.Draw(canvas, name, area)) { Margin = 2 };
}
