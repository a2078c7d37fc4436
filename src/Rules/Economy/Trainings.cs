namespace Korvane;

/// <summary>The practice battles of a new player, as his record counts them.</summary>
public static class Trainings
{
    /// <summary>So many earn a chest.</summary>
    public const int Fights = 3;

    /// <summary>The chest has been opened, too.</summary>
    public const int Done = Fights + 1;
}
