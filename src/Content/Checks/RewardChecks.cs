using Google.Protobuf;

namespace Content;

/// <summary>Calendars, activities, tasks and the season: what the kinds of their rewards mean.</summary>
sealed class RewardChecks(Book book) : Check(book)
{
    public override void Run()
    {
        foreach (var day in Get<new_sign>().Records) Gift(day, Prize.Of(day), day.TypeId, day.Param, Enumerable.Range(1, 9));
        foreach (var day in Get<time_limit_sign>().Records) Gift(day, Prize.Of(day), day.TypeId, day.Param, Enumerable.Range(1, 10));
        foreach (var step in Get<top_up>().Records) Gift(step, Prize.Of(step), step.TypeId, step.Param, [1, 2, 4, 5, 10]);
        Rises(Get<top_up>(), "token", Get<top_up>().Records.Select(step => step.Token));

        foreach (var step in Get<sp_active>().Records) Present(step, Prize.Of(step), step.TypeId, [1, 2, 3, 4, 5, 7]);
        foreach (var step in Get<new_player_score>().Records) Present(step, Prize.Of(step), step.TypeId, [1, 2, 3, 4, 5]);
        Rises(Get<new_player_score>(), "need_score", Get<new_player_score>().Records.Select(step => step.NeedScore));

        foreach (var pack in Get<customize_pack>().Records)
        {
            Expect(pack.Type.Count == 6 && pack.Num.Count == 6, pack, "type", "five choices, entry 0 unused");
            for (int choice = 0; choice < Math.Min(pack.Type.Count, pack.Num.Count) - 1; choice++) Exists(pack, "type", Prize.Of(pack, choice));
        }
        Tasks();
        Season();
    }

    void Gift(IMessage row, Prize prize, int kind, int module, IEnumerable<int> known)
    {
        Expect(known.Contains(kind), row, "type_id", $"{kind} is not for this table");
        Exists(row, "reward_id", prize);
        Expect(kind != 8 || module is >= 1 and <= 4, row, "param", "names the module, 1 to 4");
    }

    void Present(IMessage row, Prize prize, int kind, int[] known)
    {
        Expect(known.Contains(kind), row, "type_id", $"{kind} is not for this table");
        Expect(prize.Kind is not (PrizeKind.ShipPack or PrizeKind.CaptainPack) || prize.Id is >= 1 and <= 4, row, "reward_id", "a pack needs its quality");
    }

    /// <param name="field">Names what it is.</param>
    void Exists(IMessage row, string field, Prize prize)
    {
        ITable? things = prize.Kind switch
        {
            PrizeKind.Experience => Get<ship_exp_package>(),
            PrizeKind.ShipPieces => Get<ships>(),
            PrizeKind.CaptainPieces => Get<captains>(),
            PrizeKind.Skin => Get<ship_skin>(),
            PrizeKind.Sailor => Get<sailor>(),
            PrizeKind.Chest => Get<chest>(),
            _ => null,
        };
        if (things != null) Refers(row, field, prize.Id, things);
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
            Exists(level, "reward_id", Prize.Of(level));
            Expect(level.Type != 8 || level.ModuleType is >= 1 and <= 4, level, "module_type", "is 1 to 4");
        }

        foreach (var good in Get<season_shop>().Records) Good(good, Prize.Of(good));
        foreach (var good in Get<clan_shop>().Records) Good(good, Prize.Of(good));
    }

    void Good(IMessage good, Prize prize)
    {
        OneOf(good, "type", 1, 2, 3, 4, 5);
        Exists(good, "chestId", prize);
        Expect(prize.Num > 0, good, "num", "must be above 0");
    }
}
