namespace Korvane;

sealed partial class Account
{
    /// <summary>The day for which the next two count.</summary>
    public int VideoDay { get; set; }

    /// <summary>Rewards of the row that he has taken, and battles whose gold he was offered to raise.</summary>
    public int VideoRewards { get; set; }

    public int VideoBattles { get; set; }

    /// <summary>The gold of his last battle, while a video can still raise it.</summary>
    public int VideoGold { get; set; }
}
