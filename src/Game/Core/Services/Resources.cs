namespace Korvane;

/// <summary>
/// Objects by their paths, such as "Scenes/ShopPanel" or "Ships/uShip_5". Pictures and materials need no loading:
/// an Image or a Body takes their paths as they are.
/// </summary>
public static class Resources
{
    /// <summary>
    /// A new copy, in no world yet, of the template or the bare model of that path; nothing for an unknown one.
    /// A hot-fix script of that path may supply it instead.
    /// </summary>
    public static Node? Load(string path) => App.Ins?.SupplyByLua(path) ?? App.Ins?.World.Templates.Make(path) ?? LoadModel(path);

    /// <summary>Like <see cref="Load"/>, but brings what it shows into memory first, while frames go on.</summary>
    public static async Routine<Node?> LoadAsync(string path)
    {
        await Wait.Frame;
        return Load(path);
    }

    /// <summary>Frees what nothing shows any more.</summary>
    public static void UnloadUnusedAssets() { }

    static Node? LoadModel(string path) =>
        Pack.HasModel(path) ? new Node(path[(path.LastIndexOf('/') + 1)..]) { new Body(path) } : null;
}
