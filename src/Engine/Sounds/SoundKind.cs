namespace Engine;

/// <summary>How a sound behaves among others.</summary>
public enum SoundKind
{
    Plain,
    /// <summary>One at a time: the newer one takes over from the older.</summary>
    Music,
    /// <summary>The sea, the wind: they step back for calls.</summary>
    Ambience,
    /// <summary>Guns, hits and splashes: of many at once only the nearest are heard, and no two are quite alike.</summary>
    Shot,
    /// <summary>Must be heard: music and ambience step back.</summary>
    Call,
    /// <summary>A short piece of music that silences the longer one.</summary>
    Sting,
}
