using System.Numerics;
using Korvane;

string? Value(string option) => Array.IndexOf(args, option) is >= 0 and var at && at + 1 < args.Length ? args[at + 1] : null;

if (args.Contains("--list")) return StageRun.List();
var size = (Value("--size") ?? "1280x720").Split('x').Select(float.Parse).ToArray();
return StageRun.Run(Value("--stage") ?? "OpenSea", Value("--picture"), new Vector2(size[0], size[1]), Value("--language"), Value("--quality") is { } level ? int.Parse(level) : null);
