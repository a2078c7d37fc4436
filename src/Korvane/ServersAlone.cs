namespace Korvane;

/// <summary>The local servers without a game, until somebody ends them.</summary>
static class ServersAlone
{
    const int Look = 500;       // ms

    public static int Run()
    {
        using var end = new ManualResetEventSlim();
        using var signals = new EndSignals(end.Set);
        using var servers = Home.StartServers();
        Console.WriteLine("ready");
        while (!end.Wait(Look))
            if (servers.Fault is { } fault) throw Home.NotKept(fault);
        return 0;
    }
}
