namespace Engine;

/// <summary>What a picture is to the words on it.</summary>
public enum Ground
{
    /// <summary>They stand on what lies behind it.</summary>
    Clear,

    /// <summary>For cream, in its outline.</summary>
    Dark,

    /// <summary>For plain ink.</summary>
    Paper,
}
