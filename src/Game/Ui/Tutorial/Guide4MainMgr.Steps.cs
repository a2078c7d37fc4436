namespace Korvane;

/// <summary>What is special about some steps. All others point at something.</summary>
public sealed partial class Guide4MainMgr
{
    static readonly HashSet<int> _talks =
        [201, 301, 309, 401, 405, 501, 505, 601, 605, 701, 801, 803, 901, 1001, 1008, 1014, 1101, 1201, 1202, 1301, 1302, 1401, 1404, 1601, 1701, 1702];

    /// <summary>While he types, everything can be pressed.</summary>
    const int EditName = 205;

    /// <summary>Leaving them completes the guide.</summary>
    static readonly HashSet<int> _ends = [803, 903, 1014, 1503];

    /// <summary>Reaching them does; they say nothing.</summary>
    static readonly HashSet<int> _silent = [207, 704, 1104];

    /// <summary>The guide has been completed here, and a word follows.</summary>
    static readonly HashSet<int> _keyActions = [308, 404, 504, 604, 1403];

    /// <summary>That word, or what it leads to, is the last.</summary>
    static readonly HashSet<int> _tails = [311, 405, 505, 605, 1404];

    /// <summary>A sailor has just come aboard, and is not to stand in the dark.</summary>
    static readonly HashSet<int> _greetings = [1005, 1007];

    /// <summary>They point at what was known at the beginning: the way back, and the crew's first page.</summary>
    static readonly HashSet<int> _waysBack = [310, 311, 1009];

    /// <summary>Battles that teach a weapon.</summary>
    static readonly Dictionary<int, int> _lessons = new() { [1202] = 1, [1302] = 2, [1702] = 3 };

    StepLook Look => _talks.Contains(GetStep()) ? StepLook.Talks : GetStep() == EditName ? StepLook.Tells : StepLook.Points;
}
