using Msg;

namespace Korvane;

sealed partial class Account
{
    /// <summary>The coming of the boss that he last fought, and how often and when he did.</summary>
    public DateTime BossSeen { get; set; }

    public int BossFights { get; set; }
    public DateTime BossFoughtAt { get; set; }

    /// <summary>What he was told of his last fight; none while it isn't reported.</summary>
    public GetChallengeBossRecordA? BossReport { get; set; }
}
