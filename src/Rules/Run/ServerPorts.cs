namespace Korvane;

/// <summary>Where the three servers listen.</summary>
public readonly record struct ServerPorts(int Update, int Main, int Battle)
{
    public static readonly ServerPorts Usual = new(12347, 21360, 21361);

    /// <summary>The ports that belong to an update server's; 0 asks for free ones.</summary>
    public static ServerPorts From(int update) =>
        update == Usual.Update ? Usual : update == 0 ? default : new(update, update + 1, update + 2);
}
