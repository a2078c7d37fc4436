using Msg;

namespace Korvane;

/// <summary>A clan: what everybody sees of it in the protocol's own record, and what only its members deal with.</summary>
sealed class Clan
{
    /// <summary>Without its members.</summary>
    public ClanData Info { get; set; } = new();

    public List<ClanMember> Members { get; set; } = [];

    /// <summary>Who wants to come in, and who may.</summary>
    public List<long> Applicants { get; set; } = [];

    public List<long> Invited { get; set; } = [];
    public List<ClanChatLine> Lines { get; set; } = [];
    public List<ClanGift> Gifts { get; set; } = [];
    public ClanBoss? Boss { get; set; }

    /// <summary>What the members have bought of each row of the shop today.</summary>
    public Dictionary<int, int> Sold { get; set; } = [];

    /// <summary>The shop's stock has been filled up before its time today.</summary>
    public bool IsRestocked { get; set; }

    /// <summary>The last day that has been settled.</summary>
    public int Day { get; set; }

    /// <summary>Its places in the rankings of the week and the season when this day began; 0 when there was none yet.</summary>
    public int WeekPlace { get; set; }

    public int SeasonPlace { get; set; }

    public bool IsFull => Members.Count >= Rules.MaxMember;

    public static Config.clan.Types.Record Rules => Config.clan.Row;

    public long Leader => Members.First(member => member.Job == ClanJob.Leader).Id;

    public ClanMember? Member(long id) => Members.Find(member => member.Id == id);

    /// <summary>Whether somebody may decide for the clan.</summary>
    public bool IsLed(long by) => Member(by) is { } member && ClanCharter.Leads(member.Job);

    /// <summary>Whether somebody with this score may ask to come in.</summary>
    public bool Welcomes(int score) => Info.Condition != ClanCharter.Closed && !IsFull && score >= RequiredScore;

    public int RequiredScore => ClanCharter.RequiredScore(Info.RequireScoreIdx);
}
