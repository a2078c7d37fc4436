namespace Korvane;

/// <summary>Gems that a member has given to all the others.</summary>
sealed class ClanGift
{
    public long Id { get; set; }
    public long From { get; set; }
    public int Gems { get; set; }
    public List<long> Waiting { get; set; } = [];
}
