namespace Korvane;

/// <summary>A screen or dialog that is about one thing, such as a ship or an offer, and is told which before it is seen.</summary>
public interface IShows<in T>
{
    void Init(T what);
}
