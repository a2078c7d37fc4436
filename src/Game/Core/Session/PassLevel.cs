namespace Korvane;

/// <summary>A level of the battle pass, by the table of its season.</summary>
/// <param name="Free">For everybody.</param>
/// <param name="Paid">For who has the pass; the first level has none to take.</param>
/// <param name="Cost">Gems that reach it at once.</param>
/// <param name="NeedScore">The season's score at which it is reached.</param>
/// <param name="Step">How much of that lies between the level before and this one.</param>
public sealed record PassLevel(int Number, Prize Free, Prize? Paid, int Cost, int NeedScore, int Step)
{
    const int AllTaken = 2;

    static (int Season, Config.battle_pass_reward? Table, IReadOnlyList<PassLevel> Levels) _ladder = (-1, null, []);

    /// <summary>All levels of the season that runs, the first one first.</summary>
    public static IReadOnlyList<PassLevel> Ladder
    {
        get
        {
            int season = GameData.BPInfo?.Season ?? 0;
            var table = CfgMgr.GetTable<Config.battle_pass_reward>();
            if (_ladder.Season != season || _ladder.Table != table) _ladder = (season, table, Read(table, season));
            return _ladder.Levels;
        }
    }

    /// <summary>The one that the player is working at; the last one once all are reached.</summary>
    public static PassLevel Current => Ladder.FirstOrDefault(level => !level.IsReached) ?? Ladder[^1];

    public static bool HasVip => GameData.BPInfo is { VipState: > 0 };

    /// <summary>The better one of the two passes.</summary>
    public static bool HasPremium => GameData.BPInfo is { VipState: 2 };

    /// <summary>The next skin of a ship that he lacks; the last reward when there is none ahead.</summary>
    public static Prize Finest => (Ladder.FirstOrDefault(level => !level.IsDone && IsShipSkin(level.Paid?.ForMe)) ?? Ladder.LastOrDefault(level => IsShipSkin(level.Paid)))?.Paid ?? Ladder[^1].Free;

    /// <summary>So many levels the premium pass reaches at once.</summary>
    public static int AtOnce => Config.battle_pass_config.Row.VipQuickOpenNum;

    /// <summary>Whether that many still lie before the player.</summary>
    public static bool HasRoomForPremium =>
        Ladder.ElementAtOrDefault(Ladder.Count - 1 - AtOnce) is not { } last || last.NeedScore >= Score;

    /// <summary>In which season the pass has this skin: the one that runs, or the next after it.</summary>
    public static int SeasonOf(int skin)
    {
        var rows = Config.battle_pass_reward.All;
        int now = GameData.BPInfo?.Season ?? 1, last = rows.Max(row => row.Season);
        return rows.Where(row => Prize.Of(row) is { Kind: PrizeKind.Skin } prize && prize.Id == skin).Select(row => row.Season).OrderBy(season => (season - now + last) % last).FirstOrDefault();
    }

    static int Score => GameData.BPInfo?.CurScore ?? 0;

    public bool IsReached => Score >= NeedScore;

    /// <summary>The season opens its levels bit by bit.</summary>
    public bool IsOpen => GameData.BPInfo?.SeasonUnlockIndex >= Number;

    public bool IsNextToOpen => GameData.BPInfo?.SeasonUnlockIndex == Number - 1;

    /// <summary>The level before this one is reached.</summary>
    public bool IsWithinReach => Score >= NeedScore - Step;

    /// <summary>What has been taken: 1 the free reward, 2 both.</summary>
    public int Taken => GameData.BPItemStates.ElementAtOrDefault(Number - 1);

    /// <summary>Nothing more is to be had from it.</summary>
    public bool IsDone => Taken == AllTaken || Number == 1 && Taken == 1 && HasVip;

    public bool HasReward => IsReached && IsOpen && !IsDone && (Taken == 0 || HasVip);

    /// <summary>How much of its step the player has.</summary>
    public int Progress => Math.Min(Step, Score - (NeedScore - Step));

    static bool IsShipSkin(Prize? prize) => prize is { Kind: PrizeKind.Skin } skin && Config.ship_skin.Find(skin.Id) is { ShipId: > 0 };

    static List<PassLevel> Read(Config.battle_pass_reward table, int season)
    {
        var levels = new List<PassLevel>();
        int score = 0;
        foreach (var row in table.Records.Where(row => row.Season == season))
        {
            var prize = Prize.Of(row);
            if (row.IsBuy == 0) levels.Add(new(levels.Count + 1, prize, null, row.NeedToken, score += row.NeedScore, row.NeedScore));
            else if (row.Index >= 1 && row.Index <= levels.Count) levels[row.Index - 1] = levels[row.Index - 1] with { Paid = prize };
        }
        return levels;
    }
}
