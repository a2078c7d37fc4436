namespace Content;

/// <summary>What a player meets on the way up: leagues, levels, lessons, the supply ship.</summary>
sealed class PlayerChecks(Book book) : Check(book)
{
    public override void Run()
    {
        Ranks();
        Lessons();
        SupplyShip();

        var start = Get<player_init>().Records[0];
        Refers(start, "default_ship", start.DefaultShip, Get<ships>());
        Refers(start, "defalut_captain", start.DefalutCaptain, Get<captains>());
        Rises(Get<player_lv>(), "exp", Get<player_lv>().Records.Select(level => level.Exp));
    }

    void Ranks()
    {
        var leagues = Get<arena>();
        Rises(leagues, "score", leagues.Records.Select(league => league.Score));
        Expect(leagues.Records[0].Score == 0, leagues.Records[0], "score", "a new player has 0 points");
        foreach (var league in leagues.Records) HasText(league, "lv", $"[[league_lv{league.Lv}]]");

        var bands = Get<league_level>();
        Expect(bands.Records.Count >= 6, bands, "", "three bands for players, three for clans");
        Rises(bands, "rewards_ranking", bands.Records.Take(3).Select(band => band.RewardsRanking));
        Rises(bands, "rewards_ranking", bands.Records.Skip(3).Take(3).Select(band => band.RewardsRanking));

        var events = Get<active_match>();
        foreach (var kind in events.Records.GroupBy(band => band.Type)) Rises(events, "rewards_ranking", kind.Select(band => band.RewardsRanking));
        Expect(events.Records[^1].RewardsRanking == events.Records.Max(band => band.RewardsRanking),
            events, "rewards_ranking", "the last row must hold the last rewarded rank");

        var unlocks = Get<unlock_sys>().GetRecord(1)!;
        foreach (string feature in (string[])["shop", "league", "quest", "gift", "rank", "battle3", "battle5", "daily_parts", "battle_pass", "pve"])
            Refers(unlocks, feature, (int)Number(unlocks, feature), leagues);
        Expect(unlocks.Battle3 != unlocks.Battle5, unlocks, "battle5", "battle3 and battle5 need leagues of their own");
    }

    void Lessons()
    {
        const int BattleLesson = 2000, LastBattleStep = 242;
        var lessons = Get<guide>();
        var steps = lessons.Records.Where(step => step.Active == 1).ToLookup(step => step.Type, step => step.Step);
        foreach (int lesson in (int[])[1, BattleLesson, .. Enumerable.Range(3, 15)])
        {
            Expect(steps[lesson].Any(), lessons, "type", $"lesson {lesson} has no steps");
            Rises(lessons, "step", steps[lesson]);
        }
        foreach (int lesson in (int[])[12, 13, 17])
            Expect(steps[lesson].Count() > 2, lessons, "type", $"lesson {lesson} needs two steps in the menu, then its own");
        Expect(steps[BattleLesson].LastOrDefault() == LastBattleStep, lessons, "step", $"lesson {BattleLesson} must end with step {LastBattleStep}");
    }

    void SupplyShip()
    {
        foreach (var hour in Get<on_hook>().Records) Above0(hour, "event_frequency");
        var rules = Get<on_hook_config>().GetRecord(1)!;
        Expect(rules.ProfitLvs.Count >= 4, rules, "profit_lvs", "needs four stages");
        Expect(rules.MonstersLife.Count >= 3, rules, "monsters_life", "needs three lives");
        Rises(rules, "profit_lvs", rules.ProfitLvs.Skip(1).Take(3));
        Expect(rules.DriftersRate.Skip(1).Sum() <= 1 + 1e-5, rules, "drifters_rate", "must not exceed 1 in sum");
    }
}
