namespace Korvane;

/// <summary>How a member finds his clan's boss. He has been paid once he has taken note of her end.</summary>
public static class BossStates
{
    public const int Here = 0, Sunk = 1, Escaped = 2, SunkAndPaid = 3, EscapedAndPaid = 4;
}
