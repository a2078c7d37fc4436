namespace Art;

partial class Library
{
    static readonly Func<Figurine>[] _captains =
    [
        () => new Stoker(), () => new Knight(), () => new Mason(), () => new Whaler(), () => new Doctor(), () => new Fisher(), () => new PowderMonkey(), () => new Drummer(),
        () => new Smuggler(), () => new Berserker(), () => new Engineer(), () => new Astronomer(), () => new Diver(), () => new Jailer(), () => new Duchess(), () => new Priestess(),
    ];

    /// <summary>A captain by the id, from 1 on.</summary>
    public static Figurine Captain(int id) => _captains[id - 1]();

    static IEnumerable<KeyValuePair<string, Recipe>> Captains() =>
        Enumerable.Range(1, _captains.Length).Select(id => Entry($"Captains/captain_{id}", () => Captain(id).Make()));
}
