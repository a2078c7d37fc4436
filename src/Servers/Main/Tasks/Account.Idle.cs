namespace Korvane;

sealed partial class Account
{
    /// <summary>Since when the supply ship gathers what he hasn't taken yet.</summary>
    public DateTime IdleSince { get; set; }

    /// <summary>When he was last there; what comes later is gathered without him.</summary>
    public DateTime LastSeen { get; set; }

    public int SeaMonsterDay { get; set; }
}
