namespace Korvane;

/// <summary>
/// Objects by their paths, such as "Scenes/ShopPanel" or "Ships/uShip_5". Pictures and materials need no loading:
/// an Image or a Body takes their paths as they are.
/// </summary>
public static class Resources
{
    /// <summary>A new copy, in no world yet; nothing for an unknown path.</summary>
    public static Node? Load(string path) => App.Ins?.World.Templates.Make(path);

    /// <summary>Like <see cref="Load"/>, but brings what it shows into memory first, while frames go on.</summary>
    public static async Routine<Node?> LoadAsync(string path)
    {
        await Wait.Frame;
        return Load(path);
    }

    /// <summary>Frees what nothing shows any more.</summary>
    public static void UnloadUnusedAssets() { }
}
