namespace Korvane;

/// <summary>Records that are saved and restored together with others.</summary>
interface IShelf
{
    /// <summary>The files of all records that have changed since this was last asked, as in <see cref="Archive"/>.</summary>
    IEnumerable<KeyValuePair<string, byte[]?>> Changes();

    /// <summary>Brings all records back to how they were then.</summary>
    void Restore();

    /// <summary>Brings the dates that lie ahead nearer: the clock ran so far ahead when they were written, and has been set right.</summary>
    void SetBack(TimeSpan by, DateTime now);
}
