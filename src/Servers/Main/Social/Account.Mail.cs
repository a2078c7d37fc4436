using Msg;

namespace Korvane;

sealed partial class Account
{
    public List<Mail> Mails { get; set; } = [];

    /// <summary>When each mail was sent.</summary>
    public Dictionary<long, DateTime> MailTimes { get; set; } = [];

    /// <summary>The mails of the table that he has had.</summary>
    public HashSet<int> SystemMails { get; set; } = [];
}
