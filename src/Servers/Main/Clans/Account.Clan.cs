namespace Korvane;

sealed partial class Account
{
    /// <summary>From when on the clan's daily life is open to him: not at once after he has joined.</summary>
    public DateTime ClanFrom { get; set; }

    /// <summary>The day on which a clan last invited him by itself.</summary>
    public int InvitedOn { get; set; }

    /// <summary>The day of the counts below. They are his own, so that nobody gains by changing clans.</summary>
    public int ClanDay { get; set; }

    public bool HasSigned { get; set; }
    public int Contributions { get; set; }
    public int DonatedTokens { get; set; }

    /// <summary>What he has bought in the clan's shop today.</summary>
    public Dictionary<int, int> ClanShop { get; set; } = [];

    /// <summary>When he last asked his clan for pieces.</summary>
    public DateTime AskedAt { get; set; }

    /// <summary>Wages that he hasn't collected, in gold.</summary>
    public int Wages { get; set; }

    public void BeginClanDay(int day)
    {
        if (ClanDay == day) return;
        (ClanDay, HasSigned, Contributions, DonatedTokens) = (day, false, 0, 0);
        ClanShop.Clear();
    }
}
