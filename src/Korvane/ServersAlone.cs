using System.Runtime.InteropServices;

namespace Korvane;

/// <summary>The local servers without a game, until somebody ends them.</summary>
static class ServersAlone
{
    public static int Run()
    {
        using var end = new ManualResetEventSlim();
        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, End);
        using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, End);
        using var servers = Home.StartServers();
        Console.WriteLine("ready");
        end.Wait();
        return 0;

        void End(PosixSignalContext signal)
        {
            signal.Cancel = true;
            end.Set();
        }
    }
}
