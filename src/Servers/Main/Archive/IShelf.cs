namespace Korvane;

/// <summary>Records that are saved and restored together with others.</summary>
interface IShelf
{
    void Save();

    /// <summary>Brings all records back to how they were last saved.</summary>
    void Restore();

    /// <summary>Brings the dates that lie ahead nearer: the clock ran so far ahead when they were written, and has been set right.</summary>
    void SetBack(TimeSpan by, DateTime now);
}
