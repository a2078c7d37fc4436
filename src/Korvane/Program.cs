using Desktop;
using Engine;

string? Value(string option) => Array.IndexOf(args, option) is >= 0 and var at && at + 1 < args.Length ? args[at + 1] : null;

var world = new World { Failed = Console.Error.WriteLine };
world.Templates.AddFrom(typeof(Program).Assembly);
world.Scenes.Load("Stages/" + (Value("--stage") ?? "OpenSea"));

var picture = Value("--picture");
using var window = new Window(world, "Korvane", 1900, 1060, hidden: picture != null);
if (picture != null) Png.Save(window.Picture(seconds: 8), picture);
else window.Run();
