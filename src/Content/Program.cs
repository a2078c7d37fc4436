using Content;
using Google.Protobuf;

// Content FOLDER OUTPUT checks the folder content/ and writes each table as the game reads it, enciphered with TABLE_KEY.
// Content FOLDER --json OUTPUT writes them for people and scripts, every value in full.
var (content, output, isJson) = args switch
{
    [var from, "--json", var to] => (Path.GetFullPath(from), to, true),
    [var from, var to] => (Path.GetFullPath(from), to, false),
    _ => throw new ArgumentException("usage: Content FOLDER OUTPUT | Content FOLDER --json OUTPUT"),
};

var faults = new ContentFaults();
var texts = Language.All.Select(language => new TextFile(Path.Combine(content, "texts"), language, faults)).ToArray();
var tables = ConfigReflection.Descriptor.MessageTypes.Select(type => new TableFile(Path.Combine(content, "tables"), type, faults)).ToArray();

var english = texts.Single(text => text.Language == Language.English);
var book = new Book(tables, english);
Action[] checks =
[
    new TextChecks(texts, new TextNeeds(Path.Combine(content, "texts", "texts.tsv"), faults)).Run,
    new RowChecks(book).Run, new ShipChecks(book).Run, new FleetChecks(book).Run, new CaptainChecks(book).Run, new BattleChecks(book).Run,
    new CampaignChecks(book).Run, new IslandChecks(book).Run, new PlayerChecks(book).Run, new ShopChecks(book).Run, new RewardChecks(book).Run,
    new ClanChecks(book).Run, new WordChecks(book).Run,
    () => faults.Read<Reaches>(Path.Combine(content, "reaches.json")),
    new ServerChecks(Path.Combine(content, "tables", "server.json"), book, faults).Run,
    new HullChecks(Path.Combine(content, "ships.json"), book, faults).Run,
    new MapChecks(Path.Combine(content, "maps"), book, faults).Run,
];
foreach (var check in checks)
{
    try
    {
        check();
    }
    catch (Exception) when (faults.Count > 0)
    {
        // It stumbled over what was told already, such as a missing row.
    }
}
if (faults.Count > 0) return 1;

foreach (var language in texts) tables.Single(table => table.Name == "languages_" + language.Language.Name).Fill(language.Completed(english), language.Version);

if (isJson)
{
    Directory.CreateDirectory(output);
    var inFull = new JsonFormatter(JsonFormatter.Settings.Default.WithFormatDefaultValues(true).WithPreserveProtoFieldNames(true));
    foreach (var table in tables) File.WriteAllText(Path.Combine(output, table.Name + ".json"), inFull.Format(table.Table));
    return 0;
}

var cipher = new TableCipher(Environment.GetEnvironmentVariable("TABLE_KEY")!);
Directory.CreateDirectory(Path.Combine(output, "Configs"));
foreach (var table in tables) File.WriteAllBytes(Path.Combine(output, "Configs", table.Name), cipher.Encipher(table.Table.ToByteArray()));
File.WriteAllLines(Path.Combine(output, "TableNames"), tables.Select(table => table.Name));
return 0;
