using Msg;

namespace Korvane;

sealed partial class Account
{
    /// <summary>The result of his last battle until his client has shown it.</summary>
    public CheckGameOverA? Result { get; set; }

    /// <summary>The modes that he has been told about.</summary>
    public HashSet<int> KnownModes { get; set; } = [];

    public int GemDay { get; set; }

    /// <summary>Gems that he has fished out of the water today.</summary>
    public int GemPicks { get; set; }
}
