using Google.Protobuf;

namespace Korvane.Tests;

public sealed class TableStoreTests : IDisposable
{
    const string Key = "test", App = "1.3.6";

    readonly string _folder = Directory.CreateTempSubdirectory().FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Theory]
    [InlineData(7, 5, 7, true)]
    [InlineData(5, 5, 5, false)]
    [InlineData(5, 7, 7, false)]
    public void The_newer_copy_counts_and_the_packaged_one_when_both_are_as_new(int cached, int packaged, int held, bool isCached)
    {
        Open(packaged: 1).Save("ships", Blob(cached, "cached"));
        var table = Open(packaged).Find("ships")!;
        Assert.Equal(held, table.Version);
        Assert.Equal(isCached ? "cached" : "packaged", ((Config.ships)table.Table!).GetRecordById(1)!.Name);
    }

    [Theory]
    [InlineData("older")]
    [InlineData("damaged")]
    [InlineData("cut off")]
    public void A_refused_copy_changes_neither_the_table_nor_the_cache(string what)
    {
        var store = Open(packaged: 5);
        store.Save("ships", Blob(6, "good"));
        store.Save("ships", what switch { "older" => Blob(5, "older"), "damaged" => [.. Blob(9, "new")[..^1], 1], _ => Blob(9, "new")[..^4] });
        Assert.Equal(6, store.Find("ships")!.Version);
        Assert.Equal(6, Open(packaged: 5).Find("ships")!.Version);
    }

    [Fact]
    public void An_equal_version_replaces_the_rows_and_whoever_holds_the_old_ones_keeps_them()
    {
        var store = Open(packaged: 5);
        var before = (Config.ships)store.Find("ships")!.Table!;
        Assert.Equal("packaged", before.GetRecordById(1)!.Name);
        store.Save("ships", Blob(5, "again"));
        Assert.Equal("again", ((Config.ships)store.Find("ships")!.Table!).GetRecordById(1)!.Name);
        Assert.Equal("packaged", before.GetRecordById(1)!.Name);
    }

    [Theory]
    [InlineData("../ships")]
    [InlineData("ver")]
    [InlineData("SHIPS")]
    public void Only_tables_reach_the_disk(string name)
    {
        Assert.Throws<ArgumentException>(() => Open(packaged: 1).Save(name, Blob(2, "new")));
        Assert.Equal(["ver"], Directory.GetFiles(_folder, "*", SearchOption.AllDirectories).Select(Path.GetFileName));
    }

    [Theory]
    [InlineData("1.3.7")]
    [InlineData(null)]
    public void Another_version_of_the_program_starts_from_its_own_tables(string? version)
    {
        Open(packaged: 1).Save("ships", Blob(9, "old"));
        if (version == null) File.Delete(Path.Combine(_folder, "cfgdata", "ver"));
        Assert.Equal(1, Open(packaged: 1, version ?? App).Find("ships")!.Version);
        Assert.Equal(version ?? App, File.ReadAllText(Path.Combine(_folder, "cfgdata", "ver")));
    }

    [Fact]
    public void Every_table_is_packaged()
    {
        Assert.Equal(112, CfgMgr.TableNames.Count);
        Assert.All(CfgMgr.TableNames, name => Assert.True(CfgMgr.GetTableVersion(name) >= 1));
    }

    [Theory]
    [InlineData("languages_Thai", "language_name", "Thai", "ไทย")]
    [InlineData("ships", 5, "Id", 5)]
    [InlineData("ships", 999, "Id", "Key不存在")]
    [InlineData("Ships", 5, "Id", null)]
    public void Values_are_found_by_names(string table, object record, string property, object? value) =>
        Assert.Equal(value, CfgMgr.GetConfigValue(table, record, property));

    TableStore Open(int packaged, string version = App) => new(["ships"], _ => Blob(packaged, "packaged"), Key, new TableCache(_folder, version));

    /// <summary>Of two rows with one key the later counts.</summary>
    static byte[] Blob(int version, string name) => new Config.TableCipher(Key).Encipher(new Config.ships
    {
        Version = version,
        Records = { new Config.ships.Types.Record { Id = 1, Name = "first" }, new Config.ships.Types.Record { Id = 1, Name = name } },
    }.ToByteArray());
}
