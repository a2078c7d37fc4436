namespace Art;

/// <summary>Every model by the path under which the game asks for it.</summary>
public static partial class Library
{
    /// <summary>What an enemy wears stands beside the own, under the same name with this behind it.</summary>
    const string Enemies = "@enemy";

    static IReadOnlyDictionary<string, Recipe>? _models;

    public static IReadOnlyDictionary<string, Recipe> Models => _models ??= new Dictionary<string, Recipe>(
    [
        .. Ships(),
        .. Captains(),
        .. Weapons(),
        .. Skills(),
        .. Happenings(),
        .. Rewards(),
        .. Scenery(),
        .. Adventure(),
        .. Reefs(),
        .. Marks(),
    ]);

    static KeyValuePair<string, Recipe> Entry(string path, Func<Model> make) => new(path, new(make));

    /// <summary>In the colours of the own side and of the enemy's.</summary>
    static IEnumerable<KeyValuePair<string, Recipe>> Sided<T>(string path, Func<T> make) where T : Toy =>
    [
        Entry(path, () => make().Make()),
        Entry(path + Enemies, () =>
        {
            var toy = make();
            toy.Team = Team.Enemy;
            return toy.Make();
        }),
    ];

    /// <summary>Plays once.</summary>
    static KeyValuePair<string, Recipe> Once(string path, float seconds, Func<float, Effect> at, float scale = 1) => Film(path, new(seconds, false, false), at, scale);

    /// <summary>Goes on until it is told to end.</summary>
    static KeyValuePair<string, Recipe> Loop(string path, float seconds, Func<float, Effect> at, float scale = 1) => Film(path, new(seconds, true, false), at, scale);

    /// <summary>Comes, stays and goes.</summary>
    static KeyValuePair<string, Recipe> Hold(string path, Func<float, Effect> at, float scale = 1) => Film(path, new(1, false, true), at, scale);

    /// <summary>Shows the pages of another effect in another size.</summary>
    static KeyValuePair<string, Recipe> Like(string path, string other, float size, float seconds, bool loops = false, bool holds = false) =>
        new(path, new(() => new(path), new(seconds, loops, holds, other, size)));

    static KeyValuePair<string, Recipe> Film(string path, Film film, Func<float, Effect> at, float scale)
    {
        const int pages = 12;
        return new(path, new(() =>
        {
            var model = new Model(path);
            for (int i = 0; i < pages; i++) model.Add(new Model($"{i}", at((i + 0.5f) / pages).Make().Whole().Scale(scale)));
            return model;
        }, film));
    }
}
