namespace Korvane;

/// <summary>Something that ships on the sea behind the menu fire at.</summary>
public interface ISeaFoe
{
    Node Node { get; }

    /// <summary>Somewhere on it, as seen from its node.</summary>
    Vector3 RandomSpot();

    void BeShoot(int damage);
}
