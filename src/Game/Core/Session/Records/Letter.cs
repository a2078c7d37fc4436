namespace Korvane;

/// <summary>A letter from the harbour or from a friend.</summary>
public abstract class Letter
{
    public long Id { get; set; }
    public string Title { get; set; } = "";
    public string Content { get; set; } = "";
    public DateTimeOffset SendAt { get; set; }
    public bool IsRead { get; set; }
    public IReadOnlyList<Msg.MailReward> Rewards { get; set; } = [];

    /// <summary>It was in the list when the player last opened it.</summary>
    public bool IsLooked { get; set; }

    /// <summary>There is still something to take out.</summary>
    public virtual bool HasGifts => Rewards.Count > 0;

    /// <summary>Taking what is in it sends something back.</summary>
    public virtual bool IsSwap => false;
}
