namespace Content;

/// <summary>Clans, and the regions from which players and clans come.</summary>
sealed class ClanChecks(Book book) : Check(book)
{
    public override void Run()
    {
        var gifts = Get<donate>().GetRecord(1)!;
        foreach (string quality in (string[])["ordinary", "rare", "epic", "legend"]) ByLeague(gifts, $"donate_{quality}", $"request_{quality}");
        Expect(gifts.RewardContribution.Count == 5, gifts, "reward_contribution", "an entry for each quality, 0 to 4");
        OneOf(Get<clan>().GetRecord(1)!, "super_job", 1, 2, 3, 4);

        var countries = Get<country>();
        var areas = countries.Records.Select(place => place.Area).Distinct().Order().ToList();
        Expect(areas.SequenceEqual(Enumerable.Range(1, areas.Count)), countries, "area", "must be numbered 1, 2, 3 … without gaps");
        foreach (int area in areas) HasText(countries, "area", $"[[area{area}]]");
        foreach (var place in countries.Records) Expect(place.Flag != "", place, "flag", "is missing");
        foreach (var language in Language.All)
        {
            foreach (var place in countries.Records) Expect((string)Column(place, language) != "", place, language.Name, "is missing");
            foreach (var line in Get<staff>().Records) Expect((string)Column(line, language) != "", line, language.Name, "is missing");
        }
    }

    static object Column(Google.Protobuf.IMessage row, Language language) => row.Descriptor.FindFieldByName(language.Name).Accessor.GetValue(row);
}
