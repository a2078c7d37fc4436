namespace Korvane;

/// <summary>A service that knows what has led a player to the game: what <see cref="AttributionMediator"/> needs of it.</summary>
public interface IAttribution
{
    void Start();

    void Happened(string what, IReadOnlyDictionary<string, string> values);

    /// <summary>What has led him here, and the link by which he came, in the service's own words.</summary>
    event Action<string>? Converted, Opened;
}
