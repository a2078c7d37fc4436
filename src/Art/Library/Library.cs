namespace Art;

/// <summary>Every model by the path under which the game asks for it.</summary>
public static partial class Library
{
    static IReadOnlyDictionary<string, Func<Model>>? _models;

    public static IReadOnlyDictionary<string, Func<Model>> Models => _models ??= new Dictionary<string, Func<Model>>([.. Ships(), .. Captains(), .. Shots(), .. Items(), .. Maps(), .. Scenery()]);

    static KeyValuePair<string, Func<Model>> Entry(string path, Func<Model> make) => new(path, make);
}
