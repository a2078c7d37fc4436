namespace Content;

/// <summary>The numbers that only servers read: all are there, and those that speak of rows and leagues fit these.</summary>
sealed class ServerChecks(string file, Book book, ContentFaults faults)
{
    public void Run()
    {
        if (faults.Read<ServerRules>(file) is not { } rules) return;
        foreach (int id in rules.Welcome.Chests)
        {
            if (book.Get<chest>().GetRecordById(id) == null) Fault("\"chests\": [", $"{id} is no row of chest");
            else if (!book.HasText($"chest{id - 2}")) Fault("\"chests\": [", $"the text chest{id - 2} is missing");
        }

        foreach (string region in rules.Bots.Regions)
            if (book.Get<country>().GetRecordByAbbr(region) == null) Fault("\"regions\"", $"{region} is no row of country");

        int leagues = book.Get<arena>().Records.Count;
        if (rules.Rewards.ScoreDefeat.Length <= leagues) Fault("\"score_defeat\"", $"score_defeat needs an entry for each league, 0 to {leagues}");
    }

    void Fault(string at, string what) => faults.Add(file, Array.FindIndex(File.ReadAllLines(file), line => line.Contains(at)) + 1, what);
}
