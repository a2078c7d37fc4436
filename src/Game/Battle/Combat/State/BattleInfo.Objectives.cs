namespace Korvane;

/// <summary>How the mode's objective stands, as the server last told.</summary>
public sealed partial class BattleInfo
{
    /// <summary>Ships sunk by each team, counted here.</summary>
    public Dictionary<int, int> TeamKillNum { get; } = new() { [1] = 0, [2] = 0 };

    /// <summary>Ships sunk by team 1; in the free for all by the player.</summary>
    public int Team1KillCout { get; set; }

    /// <summary>Ships sunk by team 2; in the free for all the player's place, from 1.</summary>
    public int Team2KillCout { get; set; }

    /// <summary>Standings of the free for all, best first.</summary>
    public List<Msg.AloneItem> AloneItems { get; } = [];

    public Vector3 StrongholdPos { get; set; }

    /// <summary>From -100 (taken by team 1) to 100 (by team 2).</summary>
    public float StrongholdProcess { get; set; }

    /// <summary>Whose ships are in the ring: 0 nobody's, 3 both teams'.</summary>
    public int StrongholdIn { get; set; }

    /// <summary>Which team holds it.</summary>
    public int StrongholdState { get; set; }

    /// <summary>Each team's score.</summary>
    public int Team1Process { get; set; }

    /// <inheritdoc cref="Team1Process"/>
    public int Team2Process { get; set; }

    public Vector3 HuSongShipPos { get; set; }
    public float HuSongShipR { get; set; }

    /// <summary>Share of the escort's way that is done, 0 to 1.</summary>
    public float HuSongProcess { get; set; }

    /// <summary>Who is in the escort's ring.</summary>
    public int HuSongIn { get; set; }

    /// <summary>How many ships of team 1 are in it.</summary>
    public int HuSongInNum { get; set; }

    /// <summary>0 on the first half of the way, 1 on the second.</summary>
    public int HuSongStep { get; set; }

    /// <summary>The escort's way in seconds.</summary>
    public float TotalTime { get; set; }

    public float TotalDistance { get; set; }
    public float HalfDistance { get; set; }

    /// <summary>Stars or flags that players carry, by their ids.</summary>
    public Dictionary<long, int> Carried { get; } = [];

    public Dictionary<int, Msg.FlagProducer> FlagProducers { get; } = [];
    public Msg.GrabFlagProcess? FlagProcess { get; set; }

    public int Damage2Boss { get; set; }

    /// <summary>What a team's players carry together.</summary>
    public int CarriedBy(int teamId)
    {
        int sum = 0;
        foreach (var player in Players)
            if (player.TeamID == teamId) sum += Carried.GetValueOrDefault(player.Id);
        return sum;
    }
}
