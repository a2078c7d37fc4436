using System.Reflection;

namespace Art;

/// <summary>Finds pictures and toys by name: the class SternView is "stern-view".</summary>
public static class Gallery
{
    public static IReadOnlyDictionary<string, Type> Pictures { get; } = All<IPicture>();
    public static IReadOnlyDictionary<string, Type> Toys { get; } = All<Toy>();

    public static Scene? Picture(string name) => Make<IPicture>(Pictures, name)?.Compose();

    public static Model? Toy(string name, Team team = Team.Own)
    {
        if (Make<Toy>(Toys, name) is not { } toy) return null;
        toy.Team = team;
        return toy.Make();
    }

    static T? Make<T>(IReadOnlyDictionary<string, Type> all, string name) where T : class =>
        all.TryGetValue(name, out var type) ? (T)Activator.CreateInstance(type)! : null;

    static SortedDictionary<string, Type> All<T>() => new(Assembly.GetExecutingAssembly().GetTypes()
        .Where(t => t is { IsClass: true, IsAbstract: false } && t.IsAssignableTo(typeof(T)))
        .ToDictionary(t => string.Concat(t.Name.Select((c, i) => char.IsUpper(c) && i > 0 ? $"-{char.ToLower(c)}" : $"{char.ToLower(c)}"))));
}
