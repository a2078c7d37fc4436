namespace Korvane;

/// <summary>How a sound is made; the number is the seed.</summary>
internal sealed record SoundRecipe(Family Family, Func<int, Mix> Make, float Louder = 0);
