using Content;
using Google.Protobuf;

// Content FOLDER OUTPUT KEY: checks the folder content/ and writes each table as the game reads it.
if (args is not [var content, var output, var key])
{
    Console.Error.WriteLine("usage: Content FOLDER OUTPUT KEY");
    return 2;
}

var faults = new Faults();
var texts = Language.All.Select(language => new TextFile(Path.Combine(content, "texts"), language, faults)).ToArray();
var tables = ConfigReflection.Descriptor.MessageTypes.Select(type => new TableFile(Path.Combine(content, "tables"), type, faults)).ToArray();
foreach (var language in texts) tables.Single(table => table.Name == "languages_" + language.Language.Name).Fill(language.Texts);
if (faults.Count > 0) return 1;

var book = new Book(tables, texts.Single(text => text.Language == Language.English));
Check[] checks =
[
    new RowChecks(book), new ShipChecks(book), new FleetChecks(book), new CaptainChecks(book), new BattleChecks(book), new CampaignChecks(book),
    new IslandChecks(book), new PlayerChecks(book), new ShopChecks(book), new RewardChecks(book), new ClanChecks(book),
];
foreach (var check in checks) check.Run();
new HullChecks(Path.Combine(content, "ships.json"), book, faults).Run();
new MapChecks(Path.Combine(content, "maps"), book, faults).Run();
if (faults.Count > 0) return 1;

var cipher = new TableCipher(key);
Directory.CreateDirectory(Path.Combine(output, "Configs"));
foreach (var table in tables) File.WriteAllBytes(Path.Combine(output, "Configs", table.Name), cipher.Encipher(table.Table.ToByteArray()));
File.WriteAllLines(Path.Combine(output, "TableNames"), tables.Select(table => table.Name));
return 0;
