namespace Korvane;

/// <summary>Pieces of a ship's module or of a captain, held and still needed.</summary>
/// <param name="costs">What each step takes, from step 0.</param>
/// <param name="reached">The step that is reached.</param>
/// <param name="isActived">The next step has its pieces already.</param>
public readonly struct PieceNeed(IReadOnlyList<int> costs, int reached, int held, bool isActived = false)
{
    const string Enough = "#9FF110FF", TooFew = "#FF7B63FF";

    public int Held { get; } = held;

    /// <summary>For the next step; at the last one, what that took.</summary>
    public int Need { get; } = costs[Math.Min(reached + 1, costs.Count - 1)];

    /// <summary>For all steps that are still to come.</summary>
    public int Remaining { get; } = Prices.PiecesToCome(costs, reached, isActived);

    /// <summary>Nothing more is needed, ever.</summary>
    public bool IsTop => Remaining == 0;

    public bool IsEnough => Held >= Need;

    /// <summary>Red while there are too few.</summary>
    public override string ToString() => Of(Held, Need);

    public static string Of(int held, int need) => $"<color={(held < need ? TooFew : Enough)}>{held}</color>/{need}";
}
