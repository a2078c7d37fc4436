using Msg;

namespace Korvane;

sealed partial class Account
{
    public List<Crew> Crew { get; set; } = [];

    /// <summary>When the next recruit costs nothing.</summary>
    public DateTime FreeGoldRecruit { get; set; }

    public DateTime FreeGemRecruit { get; set; }
}
