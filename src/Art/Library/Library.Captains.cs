namespace Art;

partial class Library
{
    static readonly Func<Figurine>[] _captains =
    [
        () => new Stoker(), () => new Knight(), () => new Mason(), () => new Whaler(), () => new Doctor(), () => new Fisher(), () => new PowderMonkey(), () => new Drummer(),
        () => new Smuggler(), () => new Berserker(), () => new Engineer(), () => new Astronomer(), () => new Diver(), () => new Jailer(), () => new Duchess(), () => new Priestess(),
    ];

    static IEnumerable<KeyValuePair<string, Recipe>> Captains() =>
        _captains.Select((make, i) => Entry($"Captains/captain_{i + 1}", () => make().Make()));
}
