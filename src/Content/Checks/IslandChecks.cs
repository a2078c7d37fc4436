namespace Content;

/// <summary>Each island has one chain of quests, and one row beyond the map marks the end.</summary>
sealed class IslandChecks(Book book) : Check(book)
{
    public override void Run()
    {
        var quests = Get<adventure>();
        foreach (var island in Get<island>().Records)
        {
            Refers(island, "unlock_arena_lv", island.UnlockArenaLv, Get<arena>());
            Chain(island);
        }
        Expect(Get<island>().GetRecordById(quests.Records[^1].IslandId) == null,
            quests.Records[^1], "island_id", "the last row must lie beyond the map: it marks the end");
        foreach (var quest in quests.Records) Quest(quest);
    }

    void Chain(island.Types.Record island)
    {
        var quests = Get<adventure>();
        var own = quests.Records.Where(quest => quest.IslandId == island.Id).ToList();
        var first = own.Where(quest => quest.LastId == 0).ToList();
        Expect(first.Count == 1, island, "id", "needs exactly one first quest");

        var seen = new HashSet<int>();
        for (var quest = first.FirstOrDefault(); quest != null && seen.Add(quest.Id); quest = quests.GetRecordById(quest.NextId))
            Expect(quest.NextId == 0 || quests.GetRecordById(quest.NextId)?.IslandId == island.Id, quest, "next_id", "must lead on along the same island");
        Expect(seen.SetEquals(own.Select(quest => quest.Id)), island, "id", "a quest is not on the chain");
    }

    void Quest(adventure.Types.Record quest)
    {
        Expect(quest.QuestType is >= 1 and <= 30, quest, "quest_type", "is 1 to 30");
        Above0(quest, "condition");
        Expect(quest.Param.Count is 1 or >= 4, quest, "param", "has one entry, or four and more");
        if (quest.Param is [not 0 and var ship, _, _, _, ..]) Refers(quest, "param", ship, Get<ships>());
        if (quest.Param is [_, not 0 and var captain, _, _, ..]) Refers(quest, "param", captain, Get<captains>());
        Expect(quest.Captains.Count is 0 or 2, quest, "captains", "names a captain and a number");
        Expect(quest.ShipsMoudle.Count is 0 or 5, quest, "ships_moudle", "has five entries");
        Expect(quest.ShipsRandom.Count is 0 or 2, quest, "ships_random", "has two entries");
        if (quest.ChestId != 0) Refers(quest, "chest_id", quest.ChestId, Get<chest>());
    }
}
