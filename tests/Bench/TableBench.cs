namespace Korvane.Benches;

/// <summary>All 112 tables, a row of one, and a text in the player's language.</summary>
static class TableBench
{
    const int Lookups = 1_000_000;

    public static void Run()
    {
        Measure.Print("tables.first_load_ms", Measure.Milliseconds(LoadAll), "ms");
        Measure.Print("tables.load_ms", Measure.Median(LoadAll), "ms");

        int ships = Config.ships.All.Count;
        var bare = Config.ships.All.ToDictionary(ship => ship.Id);
        Measure.Print("tables.lookup_ns", Measure.Each(Lookups, i => Config.ships.Find(i % ships + 1)), "ns");
        Measure.Print("tables.bare_dictionary_ns", Measure.Each(Lookups, i => _ = bare[i % ships + 1]), "ns");

        Measure.Print("texts.resolve_ns", Measure.Each(Lookups, _ => LanguagesTool.Resolve("[[gold]]")), "ns");
        Measure.Print("texts.fill_ns", Measure.Each(Lookups, _ => LanguagesTool.Resolve("[[login_tips3]]", _values)), "ns");
        long before = GC.GetAllocatedBytesForCurrentThread();
        LanguagesTool.Resolve("[[gold]]");
        Measure.Print("texts.resolve_bytes", GC.GetAllocatedBytesForCurrentThread() - before, "bytes");
    }

    static readonly string[] _values = ["50"];

    static void LoadAll()
    {
        CfgMgr.Close();
        foreach (string name in CfgMgr.TableNames) CfgMgr.GetTable(name);
    }
}
