using Google.Protobuf;

namespace Content;

sealed class BattleChecks(Book book) : Check(book)
{
    public override void Run()
    {
        var rules = Get<game_config>().GetRecord(1)!;
        Above0(rules, "skill_bullet_speed", "hp_split_delta", "recovery_time", "tips_num", "fight_wait_time");
        Expect(rules.MatchingPalyerScore.Count >= rules.MatchingPalyerCount.Count, rules, "matching_palyer_score", "each player count needs a score");
        Refers(rules, "league_box_id", rules.LeagueBoxId, Get<chest>());
        foreach (string region in rules.ChatIgnoreCounties.Split(',')) Refers(rules, "chat_ignore_counties", region, Get<country>());
        for (int tip = 1; tip <= rules.TipsNum; tip++) HasText(rules, "tips_num", $"[[tips{tip}]]");

        foreach (var way in Get<mode3_config>().Records)
        {
            Above0(way, "full_path_time");
            Expect(way.SpeedFactor.Count >= 4, way, "speed_factor", "needs four entries");
            foreach (string stage in (string[])["s1_t1", "s1_t2", "s2_t1", "s2_t2"])
                foreach (char axis in "xzr")
                    Expect(List(way, $"birth_pos_{stage}_{axis}").Count == 6, way, $"birth_pos_{stage}_{axis}", "five places to start from, entry 0 unused");
        }

        var stars = Get<mode5_config>().GetRecord(1)!;
        Expect(Get<mode5_config>().Records.Count == 1, Get<mode5_config>(), "", "has one row");
        Expect(stars.TeamFull > 0 && stars.TeamFull % 5 == 0, stars, "team_full", "is a multiple of 5");
        Expect(stars.StarBirthPosX.Count == 5 && stars.StarBirthPosZ.Count == 5, stars, "star_birth_pos_x", "a place for each of the maps 1 to 4");
        Expect(Get<battle_item>().Records.Count >= 5, Get<battle_item>(), "", "kind 5, the gem, is missing");
        Expect(Get<kill_mode_rank>().Records.Count >= 9, Get<kill_mode_rank>(), "", "needs nine rows");

        Bands(Get<aicfg>(), Get<aicfg>().Records.Select(row => row.Id));
        Bands(Get<husong_aicfg>(), Get<husong_aicfg>().Records.Select(row => row.Id));
        Bands(Get<star_aicfg>(), Get<star_aicfg>().Records.Select(row => row.Id));
        Bands(Get<kill_aicfg>(), Get<kill_aicfg>().Records.Select(row => row.Id));
    }

    void Bands(IMessage table, IEnumerable<int> scores) =>
        Expect(scores.Contains(0) && scores.All(score => score % 100 == 0), table, "id", "bands of 100 points from 0 on");
}
