namespace Engine;

/// <summary>What the mix must know of a sound.</summary>
/// <param name="Gain">Its own loudness in the mix; 1 leaves it as it was made.</param>
/// <param name="Far">The sound that is heard instead from far away.</param>
/// <param name="Seconds">Length of each variant; they are played in turn.</param>
public sealed record Sound(string Id, SoundKind Kind, bool Loops, float Gain, string? Far, float[] Seconds)
{
    int _turn;

    internal int NextVariant() => _turn++ % Seconds.Length;
}
