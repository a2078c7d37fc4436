namespace Config;

/// <summary>Any table, for those who know it only by its name.</summary>
public interface ITable
{
    /// <summary>The row with this key, or null; a key of the wrong kind finds none.</summary>
    object? Find(object key);
}
