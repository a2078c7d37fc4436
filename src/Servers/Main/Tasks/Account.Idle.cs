namespace Korvane;

sealed partial class Account
{
    /// <summary>Since when the supply ship gathers what he hasn't taken yet.</summary>
    public DateTime IdleSince { get; set; }

    /// <summary>The day on which he last sank the monster.</summary>
    public int SeaMonsterDay { get; set; }
}
