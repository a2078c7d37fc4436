namespace Korvane;

/// <summary>Keeps projectiles and effects for the next use. Every change of scene empties it.</summary>
public static class GameObjectPool
{
    const int MaxNum = 50;

    static readonly Dictionary<string, Stack<Node>> _pool = [];

    /// <summary>
    /// A copy of a template, in the running scene. It is shown at once, or, with needWaitInit, hidden until
    /// the caller has placed it and sets it active.
    /// </summary>
    public static Node GetObj(string path, bool needWaitInit = false)
    {
        if (!_pool.TryGetValue(path, out var stack)) _pool[path] = stack = [];
        if (!stack.TryPop(out var node))
        {
            node = Resources.Load(path) ?? throw new KeyNotFoundException($"There is no template \"{path}\".");
            (node.Name, node.Active) = (path, false);
            App.Ins!.World.Scenes.Current!.Add(node);
        }
        node.Active = !needWaitInit;
        return node;
    }

    /// <summary>Hides it and keeps it. What did not come from here is only hidden.</summary>
    public static void RecycleObj(Node obj)
    {
        obj.Active = false;
        if (!_pool.TryGetValue(obj.Name, out var stack) || stack.Contains(obj)) return;
        if (stack.Count > MaxNum) obj.Destroy();
        else stack.Push(obj);
    }

    /// <summary>Whether such things are pooled.</summary>
    public static bool HasKey(string name) => _pool.ContainsKey(name);

    public static void ClearAll()
    {
        _pool.Clear();
        Resources.UnloadUnusedAssets();
    }
}
