using Google.Protobuf;

namespace Content;

/// <summary>Calendars, activities, tasks and the season: what the kinds of their rewards mean.</summary>
sealed class RewardChecks(Book book) : Check(book)
{
    public override void Run()
    {
        foreach (var day in Get<new_sign>().Records) Reward(day, "type_id", day.TypeId, day.RewardId, day.Param, Enumerable.Range(1, 9));
        foreach (var day in Get<time_limit_sign>().Records) Reward(day, "type_id", day.TypeId, day.RewardId, day.Param, Enumerable.Range(1, 10));
        foreach (var step in Get<top_up>().Records) Reward(step, "type_id", step.TypeId, step.RewardId, step.Param, [1, 2, 4, 5, 10]);
        Rises(Get<top_up>(), "token", Get<top_up>().Records.Select(step => step.Token));

        foreach (var step in Get<sp_active>().Records) Pack(step, step.TypeId, step.RewardId, [1, 2, 3, 4, 5, 7]);
        foreach (var step in Get<new_player_score>().Records) Pack(step, step.TypeId, step.RewardId, [1, 2, 3, 4, 5]);
        Rises(Get<new_player_score>(), "need_score", Get<new_player_score>().Records.Select(step => step.NeedScore));

        foreach (var pack in Get<customize_pack>().Records)
        {
            Expect(pack.Type.Count == 6 && pack.Num.Count == 6, pack, "type", "five choices, entry 0 unused");
            foreach (int kind in pack.Type.Skip(1).Where(kind => kind is not (1 or 2 or 3 or 4))) Refers(pack, "type", kind - 100, Get<ships>());
        }
        Tasks();
        Season();
    }

    void Reward(IMessage row, string field, int kind, int id, int module, IEnumerable<int> known)
    {
        Expect(known.Contains(kind), row, field, $"{kind} is not for this table");
        ITable? things = kind switch
        {
            3 => Get<ship_exp_package>(),
            4 => Get<ship_skin>(),
            6 or 8 => Get<ships>(),
            7 => Get<captains>(),
            9 => Get<sailor>(),
            _ => null,
        };
        if (things != null) Refers(row, "reward_id", id, things);
        Expect(kind != 8 || module is >= 1 and <= 4, row, "param", "names the module, 1 to 4");
    }

    void Pack(IMessage row, int kind, int quality, int[] known)
    {
        Expect(known.Contains(kind), row, "type_id", $"{kind} is not for this table");
        Expect(kind is not (4 or 5) || quality is >= 1 and <= 4, row, "reward_id", "a pack needs its quality");
    }

    void Tasks()
    {
        for (int task = 2; task <= 14; task++) Refers(Get<new_quest>(), "id", task, Get<new_quest>());
        var awards = Get<quest_award>();
        Rises(awards, "need_score", awards.Records.Select(award => award.NeedScore));
        foreach (var award in awards.Records.Take(TaskRewards.DailyChest - 1)) ByLeague(award, award.AwardType == TaskRewards.OfGems ? "award_gem" : "award_gold");
        foreach (var award in awards.Records.Skip(TaskRewards.DailyChest - 1)) Refers(award, "award_chest_id", award.AwardChestId, Get<chest>());

        int stars = Get<achievement>().Records[0].Condition.Count;
        foreach (var achievement in Get<achievement>().Records)
        {
            Expect(stars > 1 && achievement.Condition.Count == stars && achievement.Gem.Count == stars,
                achievement, "condition", "all achievements need equally many stars");
            Rises(achievement, "condition", achievement.Condition);
        }
    }

    void Season()
    {
        var levels = Get<battle_pass_reward>();
        var seasons = levels.Records.GroupBy(level => level.Season).OrderBy(season => season.Key).ToArray();
        int free = seasons[0].Count(level => level.IsBuy == 0);
        Expect(seasons.Select(season => season.Key).SequenceEqual(Enumerable.Range(1, seasons.Length)), levels, "season", "must be numbered from 1 on");
        foreach (var season in seasons)
        {
            Expect(season.Take(free).All(level => level.IsBuy == 0) && season.Count() == 2 * free, season.First(), "is_buy", "first the free levels, then as many of the pass, in each season equally many");
            Expect(season.Skip(free).Select(level => level.Index).SequenceEqual(Enumerable.Range(1, free)), season.First(), "index", "must run through the levels");
        }
        Expect(Get<battle_pass_config>().GetRecord(1)!.VipQuickOpenNum < free, Get<battle_pass_config>().GetRecord(1)!, "vip_quick_open_num", "opens more levels than there are");
        foreach (var level in levels.Records)
        {
            if (level.IsBuy == 0) Above0(level, "need_score", "need_token");
            Expect(level.Type is >= 0 and <= 10, level, "type", "is 0 to 10");
            ITable? things = level.Type switch
            {
                3 => Get<ship_exp_package>(),
                4 or 5 => Get<chest>(),
                6 => Get<ship_skin>(),
                8 => Get<ships>(),
                9 => Get<sailor>(),
                _ => null,
            };
            if (things != null) Refers(level, "reward_id", level.RewardId, things);
            Expect(level.Type != 8 || level.ModuleType is >= 1 and <= 4, level, "module_type", "is 1 to 4");
        }

        foreach (var good in Get<season_shop>().Records) Good(good, good.Type, good.Num, good.ChestId);
        foreach (var good in Get<clan_shop>().Records) Good(good, good.Type, good.Num, good.ChestId);
    }

    void Good(IMessage good, int kind, int number, int chest)
    {
        OneOf(good, "type", 1, 2, 3, 4, 5);
        if (kind is 4 or 5) Refers(good, "chestId", chest, Get<chest>());
        else Expect(number > 0, good, "num", "must be above 0");
    }
}
