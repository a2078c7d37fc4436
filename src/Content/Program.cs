using Content;
using Google.Protobuf;

// Content FOLDER OUTPUT KEY: checks the folder content/ and writes each table as the game reads it.
if (args is not [var content, var output, var key])
{
    Console.Error.WriteLine("usage: Content FOLDER OUTPUT KEY");
    return 2;
}

var faults = new Faults();
var tables = ConfigReflection.Descriptor.MessageTypes.Select(type => new TableFile(Path.Combine(content, "tables"), type, faults)).ToArray();
var texts = Language.All.Select(language => new TextFile(Path.Combine(content, "texts"), language, faults)).ToArray();
foreach (var language in texts) tables.Single(table => table.Name == "languages_" + language.Language.Name).Fill(language.Texts);
if (faults.Count > 0) return 1;

var cipher = new TableCipher(key);
Directory.CreateDirectory(Path.Combine(output, "Configs"));
foreach (var table in tables) File.WriteAllBytes(Path.Combine(output, "Configs", table.Name), cipher.Encipher(table.Table.ToByteArray()));
File.WriteAllLines(Path.Combine(output, "TableNames"), tables.Select(table => table.Name));
return 0;
