namespace Korvane;

/// <summary>How well a bot plays, from its mode's table. Chances are per cent.</summary>
/// <param name="Heads">Heads for the mode's goal instead of roaming.</param>
/// <param name="Attacks">Fires when it could.</param>
/// <param name="Captain">Uses its captain.</param>
/// <param name="Focus">Aims, 0 to 1.</param>
/// <param name="Zoom">Factor on all three chances against a single person.</param>
public readonly record struct Skill(int Heads, int Attacks, int Captain, float Focus, float Zoom)
{
    /// <summary>Without a row for its score a bot gives its best.</summary>
    public static readonly Skill Best = new(100, 100, 100, 1, 1);

    public Skill Times(float factor) =>
        this with { Heads = (int)(Heads * factor), Attacks = (int)(Attacks * factor), Captain = (int)(Captain * factor) };
}
