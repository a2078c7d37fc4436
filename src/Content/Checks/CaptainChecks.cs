namespace Content;

/// <summary>Captains and crews.</summary>
sealed class CaptainChecks(Book book) : Check(book)
{
    const int FirstAttribute = 7, Attributes = 22, SlotsOfColour = 10;

    public override void Run()
    {
        foreach (var captain in Get<captains>().Records)
        {
            Refers(captain, "quality", captain.Quality, Get<captain_cost>());
            Refers(captain, "unlock_arena", captain.UnlockArena, Get<arena>());
            int size = Get<captain_cost>().GetRecordByQuality(captain.Quality)?.LvPices.Count ?? 0;
            foreach (string field in (string[])["sp1", "sp2", "sp3", "cd"])
                Expect(List(captain, field).Count == size, captain, field, $"needs {size} entries, as many as captain_cost has");
            Expect(captain.Cd.All(seconds => seconds > 0), captain, "cd", "must be above 0");
            if (captain.Id is Captains.ShockWave or Captains.Turret or Captains.Nova or Captains.Shark) Above0(captain, "range");
            if (captain.Id is Captains.Ice or Captains.Slowness or Captains.Shark or Captains.Seal) Above0(captain, "bullet_speed");
            if (captain.Id is Captains.Shield or Captains.Wall or Captains.Turret)
                Expect(captain.Sp2.All(float.IsInteger), captain, "sp2", "hit points are whole numbers");
            Expect(captain.Id != Captains.Healing || captain.Sp1.All(share => share > 0), captain, "sp1", "must be above 0");
        }
        foreach (var cost in Get<captain_cost>().Records)
        {
            Above0(cost, "need_token");
            Expect(cost.LvPices.Count == cost.LvPrices.Count, cost, "lv_prices", "needs as many entries as lv_pices");
        }
        Crew();
        Slots();
    }

    void Crew()
    {
        var crew = Get<sailor>();
        foreach (var card in crew.Records)
        {
            OneOf(card, "color", 1, 2, 3);
            OneOf(card, "level", 1, 2, 3, 4, 5, 6);
            Expect(card.ColumnNumber.Count > 0 && card.ColumnNumber.All(column => Raises(card, column)), card, "column_number", "must name what the card raises");
            HasText(card, "id", $"[[sailor_name{card.Id}]]");
        }
        foreach (int colour in (int[])[2, 3])
            Expect(crew.Records.Any(card => card.Color == colour && card.Level <= 4),
                crew, "color", $"the tutorial needs a card of colour {colour} up to level 4");

        var prices = Get<sailor_config>().GetRecord(1)!;
        foreach (string field in (string[])["gold_probability", "gold_quintic_probability", "gem_probability", "gem_quintic_probability"])
            Expect(List(prices, field) is { Count: 7 } chances && Math.Abs(chances.Cast<float>().Sum() - 1) < 1e-5,
                prices, field, "seven entries that add up to 1");
        Expect(prices.SailorEnlist.Count == 7 && prices.SailorDismiss.Count == 7, prices, "sailor_enlist", "needs prices for the levels 0 to 6");
    }

    static bool Raises(sailor.Types.Record card, int column) =>
        column is >= 1 and <= Attributes && Number(card, sailor.Types.Record.Descriptor.FindFieldByNumber(column + FirstAttribute - 1).Name) > 0;

    /// <summary>Slots open in the colour that has fewest, and nobody may wait for a later one.</summary>
    void Slots()
    {
        var slots = Get<sailor_unlock>();
        int[] opened = [2, 1, 1];
        var levels = new List<int>();
        while (opened.Min() < SlotsOfColour)
        {
            int colour = Array.IndexOf(opened, opened.Min());
            levels.Add(slots.GetRecordByUnlockNum(SlotsOfColour * colour + ++opened[colour])?.PlayerLevel ?? 0);
        }
        NeverFalls(slots, "player_level", levels);
        Expect(levels.Max() <= Get<player_lv>().Records.Count, slots, "player_level", "no player can reach the last slots");
    }
}
