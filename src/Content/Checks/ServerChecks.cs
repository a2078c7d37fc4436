using System.Text.Json;

namespace Content;

/// <summary>The numbers that only servers read, as far as they speak of rows and leagues.</summary>
sealed class ServerChecks(string file, Book book, ContentFaults faults)
{
    public void Run()
    {
        using var rules = JsonDocument.Parse(File.ReadAllBytes(file));
        foreach (var chest in rules.RootElement.GetProperty("welcome").GetProperty("chests").EnumerateArray())
        {
            int id = chest.GetInt32();
            if (book.Get<chest>().GetRecordById(id) == null) Fault("\"chests\": [", $"{id} is no row of chest");
            else if (!book.HasText($"chest{id - 2}")) Fault("\"chests\": [", $"the text chest{id - 2} is missing");
        }

        foreach (var region in rules.RootElement.GetProperty("bots").GetProperty("regions").EnumerateArray())
            if (book.Get<country>().GetRecordByAbbr(region.GetString()!) == null) Fault("\"regions\"", $"{region} is no row of country");

        int leagues = book.Get<arena>().Records.Count;
        if (rules.RootElement.GetProperty("rewards").GetProperty("score_defeat").GetArrayLength() <= leagues)
            Fault("\"score_defeat\"", $"score_defeat needs an entry for each league, 0 to {leagues}");
    }

    void Fault(string at, string what) => faults.Add(file, Array.FindIndex(File.ReadAllLines(file), line => line.Contains(at)) + 1, what);
}
