namespace Korvane;

/// <summary>The local servers without a game, until somebody ends them.</summary>
static class ServersAlone
{
    public static int Run()
    {
        using var end = new ManualResetEventSlim();
        using var signals = new EndSignals(end.Set);
        using var servers = Home.StartServers();
        Console.WriteLine("ready");
        end.Wait();
        return 0;
    }
}
