namespace Korvane;

/// <summary>Records that are saved and restored together with others.</summary>
interface IShelf
{
    void Save();

    /// <summary>Brings all records back to how they were last saved.</summary>
    void Restore();
}
