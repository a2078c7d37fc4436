namespace Content;

sealed class ShipChecks(Book book) : Check(book)
{
    static readonly string[] _byLevel = ["hps", "damages", "sub_damages", "horns_damages"];

    public override void Run()
    {
        var levels = Get<ships_exp>();
        var rules = Get<game_config>().GetRecord(1)!;
        int grades = Get<ship_cost>().Records[0].LvPices.Count;
        foreach (var ship in Get<ships>().Records)
        {
            foreach (string field in _byLevel)
            {
                var values = List(ship, field).Cast<int>().ToList();
                Expect(values.Count == levels.Records.Count + 1, ship, field, $"needs entries for the levels 0 to {levels.Records.Count}");
                Expect(values.Skip(1).All(value => value > 0), ship, field, "must be above 0");
                NeverFalls(ship, field, values.Skip(1));
                Expect(List(ship, field + "_start_up").Count == grades, ship, field + "_start_up", $"needs entries for the grades 0 to {grades - 1}");
            }

            Above0(ship, "speed", "rotate_speed", "main_cd", "main_range", "main_cnt", "main_speed", "sub_cnt", "sub_speed", "sub_range", "sub_cd");
            OneOf(ship, "type", 1, 2, 3);
            OneOf(ship, "quality", 1, 2, 3, 4);
            OneOf(ship, "ship_size", 1, 2, 3);
            Expect(ship.Type == 1 ? ship.SubBatch is 1 or 2 : ship.SubBatch == 0, ship, "sub_batch", "1 or 2 for torpedoes, else none");
            Expect(ship.Type == 2 || ship.SubCnt % 1 == 0, ship, "sub_cnt", "must be whole for torpedoes and flames");
            Expect(ship.Type != 2 || ship.SubDur > 0, ship, "sub_dur", "a crossbow needs it");
            Expect(ship.PartsStar is { Count: 7 } stars && stars[0] is >= 1 and <= 3 && stars[6] is >= 1 and <= 3,
                ship, "parts_star", "seven entries, the first and the last 1 to 3");
            Refers(ship, "skill_id", ship.SkillId, Get<ship_skill>());
            Refers(ship, "yoke_skill_id", ship.YokeSkillId, Get<yoke_skill>());
            Refers(ship, "unlock_arena", ship.UnlockArena, Get<arena>());

            float[] fullDamageTo = [rules.MaxDamageDisDd, rules.MaxDamageDisQte, rules.Mode3MaxDamageDisDd, rules.Mode3MaxDamageDisQte];
            Expect(fullDamageTo.Max() * ship.MaxDamageDisQte < ship.MainRange,
                ship, "max_damage_dis_qte", "full damage must end before the guns' range in every mode");
        }
        Expect(Get<ships>().Records.Any(ship => ship.UnlockArena == 1), Get<ships>(), "", "one must be open to a new player");
    }
}
