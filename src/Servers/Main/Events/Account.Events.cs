namespace Korvane;

sealed partial class Account
{
    /// <summary>When he first came, for the gifts that new players get.</summary>
    public DateTime FirstDay { get; set; }

    /// <summary>How many of the new player's gifts he has taken, and the day of the last one.</summary>
    public int NewSigns { get; set; }

    public int NewSignedOn { get; set; }

    /// <summary>The same for the festival of a season.</summary>
    public int FestivalSeason { get; set; }

    public int FestivalSigns { get; set; }
    public int FestivalSignedOn { get; set; }

    /// <summary>How many rewards for his best score he has taken.</summary>
    public int ScoreRewards { get; set; }

    /// <summary>What he has done at the fairs of this season.</summary>
    public FairRecord Fairs { get; set; } = new();

    public HashSet<string> GiftCodes { get; set; } = [];

    /// <summary>What he has done in the event match of this week, and of the last one.</summary>
    public EventRecord? Event { get; set; }

    public EventRecord? LastEvent { get; set; }
}

/// <summary>Each season begins with a new one.</summary>
sealed class FairRecord
{
    public int Season { get; init; }

    /// <summary>Gems that he has bought for the jars, and the rewards that he has taken for them.</summary>
    public int Gems { get; set; }

    public HashSet<int> TopUps { get; set; } = [];

    /// <summary>Skin tokens that came with gems.</summary>
    public int SkinTokens { get; set; }

    public bool HasSkinTokens { get; set; }

    /// <summary>The anniversary's tokens, those that came on one day, and what he has exchanged, by row.</summary>
    public int Tokens { get; set; }

    public int TokenDay { get; set; }
    public int TokensToday { get; set; }
    public Dictionary<int, int> Exchanges { get; set; } = [];
}

sealed class EventRecord
{
    public int Week { get; init; }
    public int Points { get; set; }
    public int Fights { get; set; }
    public int Wins { get; set; }
    public int Sunk { get; set; }
    public int Bests { get; set; }

    /// <summary>For which he has fought in a cup, wherever he is now.</summary>
    public string? Clan { get; set; }

    /// <summary>His reward is taken. What he has done still counts for the places of others.</summary>
    public bool IsPaid { get; set; }

    /// <summary>The line-up that he last chose.</summary>
    public string ShipIds { get; set; } = "";

    public string CaptainIds { get; set; } = "";
}
