using Msg;

namespace Korvane;

sealed partial class Account
{
    public List<Friendship> Friends { get; set; } = [];

    /// <summary>Who wants to be his friend, and the day on which a rival last did.</summary>
    public List<long> Admirers { get; set; } = [];

    public int AdmiredOn { get; set; }

    /// <summary>The rivals whom he has asked; they answer after a while.</summary>
    public List<long> AskedRivals { get; set; } = [];

    public List<FriendMail> FriendMails { get; set; } = [];
    public Dictionary<long, DateTime> FriendMailTimes { get; set; } = [];

    public Friendship? Friend(long id) => Friends.Find(friend => friend.Id == id);
}

/// <summary>A friend as one of the two sees him.</summary>
sealed class Friendship
{
    public long Id { get; set; }

    /// <summary>The days on which gold last went to him, and came from him.</summary>
    public int GaveOn { get; set; }

    public int GotOn { get; set; }
    public List<FriendChat> Chats { get; set; } = [];
    public Dictionary<long, DateTime> ChatTimes { get; set; } = [];
}
