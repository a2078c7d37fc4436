namespace Engine;

/// <summary>How the pages of an effect follow one another: each part of its model is a page.</summary>
/// <param name="Loops">Begins anew at its end, for as long as it is let.</param>
/// <param name="Holds">Comes, stays at its finest moment, and goes when it is told or its time is over.</param>
/// <param name="Pages">Path of the effect whose pages it shows, if it has none of its own.</param>
/// <param name="Size">How large it shows them.</param>
public sealed record Film(float Seconds, bool Loops, bool Holds, string? Pages = null, float Size = 1);
