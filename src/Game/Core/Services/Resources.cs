namespace Korvane;

/// <summary>
/// Objects by their paths, such as "Scenes/ShopPanel" or "Ships/uShip_5". Pictures and materials need no loading:
/// an Image or a Body takes their paths as they are.
/// </summary>
public static class Resources
{
    /// <summary>
    /// A new copy, in no world yet, of the template, or the bare model or effect, of that path; nothing for an unknown one.
    /// A hot-fix script of that path may supply it instead.
    /// </summary>
    public static Node? Load(string path) => App.Ins?.SupplyByLua(path) ?? App.Ins?.World.Templates.Make(path) ?? LoadModel(path);

    /// <summary>
    /// For the moments between two screens: clears away what the last one has left. Pictures and models leave the graphics
    /// card by themselves when nothing shows them. Left to itself, the runtime would gather garbage for as long as the machine has room.
    /// </summary>
    public static void UnloadUnusedAssets() => GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);

    static Node? LoadModel(string path)
    {
        if (Pack.GetSkeleton(path) is not { } skeleton) return null;
        return new Node(path[(path.LastIndexOf('/') + 1)..]) { skeleton.Film == null ? (Component)new Body(path) : new Effect(path) };
    }
}
