namespace Korvane;

/// <summary>Records that are saved and restored together with others.</summary>
interface IShelf
{
    /// <summary>Finds out which records have changed.</summary>
    void Compare();

    /// <summary>How many files lag behind.</summary>
    int Unwritten { get; }

    /// <summary>These files, by their places in the data folder, as they are to be; null for one that goes.</summary>
    IEnumerable<KeyValuePair<string, byte[]?>> Changes { get; }

    /// <summary>Brings them up to date.</summary>
    void Write();

    /// <summary>Brings all records back to how they were last saved.</summary>
    void Restore();

    /// <summary>Brings the dates that lie ahead nearer: the clock ran so far ahead when they were written, and has been set right.</summary>
    void SetBack(TimeSpan by, DateTime now);
}
