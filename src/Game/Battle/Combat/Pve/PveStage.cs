namespace Korvane;

/// <summary>A stage of an expedition: where the player begins, what lies in the water, and whom he meets.</summary>
public sealed record PveStage(int OwnPlace, IReadOnlyList<PveStage.Reef> Reefs, IReadOnlyList<PveStage.Foe> Foes)
{
    /// <summary>Every fifth stage has a boss.</summary>
    const int BossEvery = 5;

    const int Places = 5, TopLv = 200, LvSpread = 20;
    const int FirstBossName = 4, LastBossName = 37;

    /// <summary>Something in the way, by its number on the map.</summary>
    public readonly record struct Reef(int Number, Vector2 At);

    /// <param name="Name">Its key, without brackets.</param>
    /// <param name="Place">Where it begins, from 1.</param>
    /// <param name="BeyondLv">Levels that no ship reaches any more: they make it stronger instead.</param>
    public readonly record struct Foe(string Name, int Ship, int Lv, int Place, bool IsBoss, int BeyondLv = 0);

    static Config.pve_config.Types.Record Rules => Config.pve_config.Row;

    /// <summary>How many stages a chapter has; 0 for the endless one.</summary>
    public static int Count(int chapter) => Rows(chapter).Count();

    /// <param name="stage">From 1.</param>
    public static PveStage Of(int chapter, int stage) => chapter < Campaign.EndlessChapter ? OfChapter(Rows(chapter).ElementAt(stage - 1), stage) : Endless(stage);

    static IEnumerable<Config.pve.Types.Record> Rows(int chapter) => Config.pve.All.Where(row => row.Area == chapter);

    static PveStage OfChapter(Config.pve.Types.Record row, int stage)
    {
        int boss = stage % BossEvery == 0 ? row.AiShipLv.IndexOf(row.AiShipLv.Max()) : -1;
        string[] names = row.AiShipName.Split(',');
        return new(row.SelfPos, Lie(row.ShowItemIndex, row.ShowItemX, row.ShowItemZ),
            [.. row.AiShipId.Select((ship, i) => new Foe(names[i], ship, row.AiShipLv[i], row.AiShipPos[i], i == boss))]);
    }

    /// <summary>The stage's levels are shared out among the enemies: sometimes evenly, sometimes one takes most of them.</summary>
    static PveStage Endless(int stage)
    {
        bool hasBoss = stage % BossEvery == 0;
        int count = stage < 20 ? GameRandom.Range(3, 5) : stage < 50 ? GameRandom.Range(4, 6) : 5;
        int budget = Rules.FModeEnemyStartLv + stage * Rules.FModeEnemyAddLv + (hasBoss ? 10 : 0);
        int usual = budget / count, high = budget / (count - 1), left = budget;
        bool hasElite = hasBoss || GameRandom.Chance(0.5f);

        var places = Enumerable.Range(1, Places).ToList();
        var foes = new List<Foe>();
        for (int i = 0; i < count; i++)
        {
            bool isElite = hasElite && i == 0;
            int fair = left / (count - i);
            int lv = isElite ? GameRandom.Range(high, high + LvSpread)
                : i == count - 1 ? Math.Max(1, left)
                : fair > usual ? GameRandom.Range(usual, usual + LvSpread) : Math.Max(1, fair);
            left -= lv;
            int place = GameRandom.Of(places), shipLv = Math.Min(lv, TopLv);
            places.Remove(place);
            string name = shipLv <= usual ? "pve_ai_name1" : shipLv < high ? "pve_ai_name2" : !hasBoss ? "pve_ai_name3"
                : $"pve_ai_name{GameRandom.Range(FirstBossName, LastBossName + 1)}";
            foes.Add(new(name, AnyShip(shipLv), shipLv, place, isElite, lv - shipLv));
        }
        var layout = GameRandom.Of(Config.pve_fm_map_info.All);
        return new(GameRandom.Range(1, Places + 1), Lie(layout.ShowItemIndex, layout.ShowItemX, layout.ShowItemZ), foes);
    }

    /// <summary>Better ships leave the yard with a higher level: below it nobody sails them.</summary>
    static int AnyShip(int lv)
    {
        return GameRandom.Of([.. Config.ships.All.Where(ship => ship.Quality == 1 || Config.ship_cost.Of(ship.Quality).StartLv <= lv)]).Id;
    }

    static Reef[] Lie(IReadOnlyList<int> numbers, IReadOnlyList<float> x, IReadOnlyList<float> z) => [.. numbers.Select((number, i) => new Reef(number, new(x[i], z[i])))];
}
