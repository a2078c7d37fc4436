using System.Reflection;

namespace Korvane;

/// <summary>
/// Objects by their paths, such as "Scenes/ShopPanel" or "Ships/uShip_5". Pictures and materials need no loading:
/// an Image or a Body takes their paths as they are.
/// </summary>
public static class Resources
{
    const string Screens = "Scenes/";

    /// <summary>
    /// A new copy, in no world yet, of the template, or the bare model or effect, of that path; nothing for an unknown one.
    /// A hot-fix script of that path may supply it instead.
    /// </summary>
    public static Node? Load(string path) => App.Ins?.SupplyByLua(path) ?? App.Ins?.World.Templates.Make(path) ?? LoadModel(path);

    /// <summary>A new copy, in no world yet, of the screen or dialog of this class.</summary>
    public static T Load<T>() where T : Component => Load(Screens + NameOf<T>())!.Get<T>();

    /// <summary>The name of the template that stands in this class, without "Scenes/". A hot-fix script may put another one under it.</summary>
    public static string NameOf<T>() where T : Component => ScreenName<T>.Value;

    /// <summary>
    /// For the moments between two screens: clears away what the last one has left. Pictures and models leave the graphics
    /// card by themselves when nothing shows them. Left to itself, the runtime would gather garbage for as long as the machine has room.
    /// </summary>
    public static void UnloadUnusedAssets() => GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);

    static class ScreenName<T>
    {
        public static readonly string Value = typeof(T).GetMethods(BindingFlags.Static | BindingFlags.NonPublic | BindingFlags.Public)
            .Select(method => method.GetCustomAttribute<TemplateAttribute>()?.Path).FirstOrDefault(path => path?.StartsWith(Screens) == true)?[Screens.Length..]
            ?? throw new InvalidOperationException($"{typeof(T).Name} has no template of its own.");
    }

    static Node? LoadModel(string path)
    {
        if (Pack.GetSkeleton(path) is not { } skeleton) return null;
        return new Node(path[(path.LastIndexOf('/') + 1)..]) { skeleton.Film == null ? (Component)new Body(path) : new Effect(path) };
    }
}
