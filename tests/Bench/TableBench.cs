namespace Korvane.Benches;

/// <summary>All 112 tables, a row of one, and a text in the player's language.</summary>
static class TableBench
{
    const int Lookups = 1_000_000;

    public static void Run()
    {
        Measure.Print("tables.first_load_ms", Measure.Milliseconds(LoadAll), "ms");
        Measure.Print("tables.load_ms", Measure.Median(LoadAll), "ms");

        int ships = CfgMgr.GetTable<Config.ships>().Records.Count;
        var bare = CfgMgr.GetTable<Config.ships>().Records.ToDictionary(ship => ship.Id);
        Measure.Print("tables.lookup_ns", Measure.Each(Lookups, i => CfgMgr.GetTable<Config.ships>().GetRecordById(i % ships + 1)), "ns");
        Measure.Print("tables.bare_dictionary_ns", Measure.Each(Lookups, i => _ = bare[i % ships + 1]), "ns");

        Measure.Print("texts.resolve_ns", Measure.Each(Lookups, _ => LanguagesTool.Resolve("[[gold]]")), "ns");
        Measure.Print("texts.fill_ns", Measure.Each(Lookups, _ => LanguagesTool.Resolve("[[login_tips3]]", Values)), "ns");
        long before = GC.GetAllocatedBytesForCurrentThread();
        LanguagesTool.Resolve("[[gold]]");
        Measure.Print("texts.resolve_bytes", GC.GetAllocatedBytesForCurrentThread() - before, "bytes");
    }

    static readonly string[] Values = ["50"];

    static void LoadAll()
    {
        CfgMgr.Close();
        foreach (string name in CfgMgr.TableNames) CfgMgr.GetTable(name);
    }
}
