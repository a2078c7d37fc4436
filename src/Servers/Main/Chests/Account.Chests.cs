using Msg;

namespace Korvane;

sealed partial class Account
{
    /// <summary>The battle chests in their places. What they carry as remaining time is filled in when they are sent.</summary>
    public List<BattleChest> Chests { get; set; } = [];

    /// <summary>When the unlocking chests are ready, by place.</summary>
    public Dictionary<int, DateTime> ChestReady { get; set; } = [];

    /// <summary>His place in the order in which victories pay chests.</summary>
    public int ChestsWon { get; set; }

    /// <summary>The free gifts of the day: which comes next, and when the last one was taken.</summary>
    public int GiftStep { get; set; } = 1;

    public int GiftDay { get; set; }
    public DateTime LastGift { get; set; }

    /// <summary>The week that he was last seen in.</summary>
    public int LeagueWeek { get; set; }
}
