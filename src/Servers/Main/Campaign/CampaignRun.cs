namespace Korvane;

/// <summary>A ship's way through a chapter. The client plays it; what it has reached is kept here, so that it can go on another day.</summary>
sealed class CampaignRun
{
    public int Ship { get; set; }
    public int Hp { get; set; }
    public int Stage { get; set; } = 1;
    public int Seconds { get; set; }

    /// <summary>So many more are offered for a video before this stage; the client alone knows whether it was watched.</summary>
    public int VideoSeconds { get; set; }

    /// <summary>A sunk ship may return once a run; the stage in which it did.</summary>
    public bool CanReturn { get; set; } = true;

    public int ReturnedAt { get; set; }

    /// <summary>What he has chosen, once for each time.</summary>
    public List<int> Buffs { get; set; } = [];

    /// <summary>What he may choose from now; empty once he has chosen.</summary>
    public List<int> Offered { get; set; } = [];

    /// <summary>What has reached its end and isn't offered again.</summary>
    public HashSet<int> Full { get; set; } = [];

    /// <summary>The last choice, which a client repeats when it hasn't heard of its success.</summary>
    public int LastChoice { get; set; } = -1;
}
