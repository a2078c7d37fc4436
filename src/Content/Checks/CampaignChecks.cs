using Google.Protobuf;

namespace Content;

/// <summary>The campaign, the clan boss and the islands.</summary>
sealed class CampaignChecks(Book book) : Check(book)
{
    public override void Run()
    {
        foreach (var reward in Get<pve_reward>().Records)
        {
            int stages = Get<pve>().Records.Count(stage => stage.Area == reward.Id);
            Rises(reward, "level", reward.Level);
            Expect(reward.Level.LastOrDefault() == stages, reward, "level", $"the last reward must be at the last stage, {stages}");
            Expect(reward.Level.Count == reward.RewardGem.Count, reward, "reward_gem", "each stage needs its gems");
        }
        foreach (var stage in Get<pve>().Records) Stage(stage);
        foreach (var row in Get<pve_fm_map_info>().Records) Objects(row);
        Above0(Get<pve_config>().GetRecord(1)!, "f_mode_reward_level");
        Expect(Get<pve_fm_map_info>().Records.Count > 0, Get<pve_fm_map_info>(), "", "needs a layout");

        var bands = Get<pve_f_mode_rank>();
        Rises(bands, "rank", bands.Records.Select(band => band.Rank));
        Expect(bands.Records.Count > 1 && bands.Records[^1].Rank == 1000, bands, "rank", "two bands or more, up to rank 1000");

        Above0(Get<boss_config>().GetRecord(1)!, "main_range", "main_speed");
        foreach (var boss in Get<boss_lv>().Records)
        {
            Rises(boss, "kill_rank", boss.KillRank.Prepend(0));
            Expect(boss.KillRank.Count == boss.KillRankAward.Count, boss, "kill_rank_award", "each band needs its reward");
            Expect(boss.DropRate is >= 0 and <= 1, boss, "drop_rate", "is a share");
        }
    }

    void Stage(pve.Types.Record stage)
    {
        int enemies = stage.AiShipId.Count;
        string[] names = stage.AiShipName.Split(',');
        Expect(enemies is >= 1 and <= 5 && stage.AiShipLv.Count == enemies && stage.AiShipPos.Count == enemies && names.Length >= enemies,
            stage, "ai_ship_id", "each enemy needs ship, level, place and name");
        Expect(stage.AiShipPos.All(place => place is >= 1 and <= 5) && stage.AiShipPos.Distinct().Count() == enemies,
            stage, "ai_ship_pos", "places are 1 to 5, one ship each");
        Expect(stage.AiShipLv.All(level => level <= Get<ships_exp>().Records.Count), stage, "ai_ship_lv", "no ship has that level");
        OneOf(stage, "map_id", 1, 2, 3, 4);
        foreach (int ship in stage.AiShipId) Refers(stage, "ai_ship_id", ship, Get<ships>());
        foreach (string name in names) HasText(stage, "ai_ship_name", $"[[{name}]]");
        Objects(stage);
    }

    void Objects(IMessage row)
    {
        int count = List(row, "show_item_index").Count;
        Expect(List(row, "show_item_x").Count == count && List(row, "show_item_z").Count == count, row, "show_item_index", "each object needs x and z");
    }
}
