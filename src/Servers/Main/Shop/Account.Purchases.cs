namespace Korvane;

sealed partial class Account
{
    /// <summary>The store's numbers of all purchases that were paid out to him.</summary>
    public HashSet<string> Orders { get; set; } = [];

    /// <summary>Gem packs that he has bought. The first time each counts twice.</summary>
    public HashSet<int> GemPacks { get; set; } = [];

    /// <summary>When his subscription ends, and the day that it last paid for.</summary>
    public DateTime VipEnds { get; set; }

    public int VipPaidOn { get; set; }

    /// <summary>The things that he has bought of each level of the chosen pack, by their places; and what he has chosen now.</summary>
    public List<int>[] PackBought { get; set; } = [[], [], []];

    public int[] PackChoice { get; set; } = [];
}
