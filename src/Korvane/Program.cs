using Korvane;

Terminal.Join();
var line = CommandLine.Parse(args);
if (line.Fault != null)
{
    Console.Error.WriteLine($"{line.Fault} See --help.");
    return 2;
}
if (line.Help)
{
    CommandLine.Explain(Console.Out);
    return 0;
}

Log.Received += (text, trace, kind) =>
{
    if (kind != LogKind.Info || line.Bot) Console.Error.WriteLine(trace == "" ? $"{kind}: {text}" : $"{kind}: {text}\n{trace}");
};

try
{
    return Run(line);
}
catch (StartFault fault)
{
    return fault.Tell(line);
}
catch (FolderInUse folder)
{
    return new StartFault("game_runs", "", folder.Message).Tell(line);
}
catch (Exception e) when (e is IOException or UnauthorizedAccessException)      // a folder or file of the command line
{
    return new StartFault(null, "", e.Message).Tell(line);
}

// Whatever knows the window library is a class of its own: a run without a window never touches one, and never loads it.
static int Run(CommandLine line) => line switch
{
    { Servers: true } => ServersAlone.Run(),
    { Bot: true } => BotRun.Run(),
    { Soak: > 0 } => SoakRun.Run(line),
    { List: true } => StageRun.List(),
    { Pilot: not null } => PilotRun.Run(line),
    { Stage: not null } => StageRun.Run(line),
    _ => GameRun.Run(line),
};
