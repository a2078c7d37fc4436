using Msg;

namespace Korvane;

sealed class ClanMember
{
    public long Id { get; set; }
    public ClanJob Job { get; set; } = ClanJob.Member;

    /// <summary>The clan tokens that he has earned here, and those of one day.</summary>
    public int Earned { get; set; }

    public int EarnedToday { get; set; }
    public int EarnedOn { get; set; }
    public int SignedOn { get; set; }
}
