namespace Content;

/// <summary>What ships cost, learn and wear, and how they strengthen each other.</summary>
sealed class FleetChecks(Book book) : Check(book)
{
    public override void Run()
    {
        Costs();
        Levels();
        Bonds();
        Skins();
        foreach (string name in (string[])["hp", "damage", "torpedo_damage", "sub_damage", "flame_damage", "ram_damage", "speed", "pr"])
        {
            var row = Get<attr_config>().GetRecord(1)!;
            Expect(Number(row, "max_" + name) > Number(row, "min_" + name), row, "max_" + name, $"must be above min_{name}");
        }
    }

    void Costs()
    {
        var costs = Get<ship_cost>();
        int grades = costs.Records[0].LvPices.Count;
        foreach (var cost in costs.Records)
        {
            Expect((cost.LvPices.Count, cost.MoudlePrices.Count, cost.ShipPrices.Count) == (grades, grades, grades),
                cost, "lv_pices", "all lists of all qualities must be equally long");
            Above0(cost, "need_token");
            Expect(Get<ships_exp>().GetRecordByLv(cost.StartLv) is { } level && level.NeedQLv <= cost.StartGrade,
                cost, "start_lv", "is beyond what start_grade allows");
        }
        NeverFalls(costs, "start_lv", costs.Records.Select(cost => cost.StartLv));
    }

    void Levels()
    {
        var levels = Get<ships_exp>();
        Expect(levels.Records.Count >= 200, levels, "", "the endless mode needs 200 levels");
        NeverFalls(levels, "need_q_lv", levels.Records.Select(level => level.NeedQLv));
        Rises(levels, "exp", levels.Records.Select(level => level.Exp));
        int grades = Get<ship_cost>().Records[0].LvPices.Count - 1;
        Expect(levels.Records.Select(level => level.NeedQLv).Distinct().SequenceEqual(Enumerable.Range(1, grades)), levels, "need_q_lv", "each grade must open levels");
    }

    void Bonds()
    {
        foreach (var bond in Get<yoke_skill>().Records)
        {
            int size = bond.YokeShips.Count;
            Expect(size > 1 && new[] { bond.YokeShipsLv.Count, bond.Param1.Count, bond.Param2.Count, bond.Param3.Count }.All(count => count == size),
                bond, "yoke_ships", "all lists must be equally long");
            Expect(bond.Param1[0] == 0 && bond.Param2[0] == 0 && bond.Param3[0] == 0, bond, "param1", "entry 0 must be 0: no bond, no effect");
            foreach (var (ships, levels) in bond.YokeShips.Zip(bond.YokeShipsLv).Skip(1))
            {
                Expect(ships.Count(':'.Equals) == levels.Count(':'.Equals), bond, "yoke_ships_lv", $"{ships} and {levels} must name as many ships as levels");
                foreach (string ship in ships.Split(':')) Refers(bond, "yoke_ships", int.Parse(ship), Get<ships>());
            }
        }
        foreach (var (id, field) in ((int, string)[])[(4, "param3"), (5, "param2"), (10, "param2")])
        {
            var bond = Get<yoke_skill>().GetRecordById(id)!;
            Expect(List(bond, field).Cast<float>().Max() < 1, bond, field, "is a share, not per cent");
        }
    }

    void Skins()
    {
        foreach (var skin in Get<ship_skin>().Records)
        {
            OneOf(skin, "type", 1, 2, 3, 4);
            OneOf(skin, "quality", 1, 2, 3, 4);
            if (skin.Type != 4) Refers(skin, "ship_id", skin.ShipId, Get<ships>());
            Expect(skin.Icon != "", skin, "icon", "is missing");
            Expect(skin.SkinMaterial != "", skin, "skin_material", "is missing");
            Expect(skin.From != SkinSources.Gems || skin.Price > 0, skin, "price", "is missing");
            Above0(skin, "cost_token");
        }
    }
}
