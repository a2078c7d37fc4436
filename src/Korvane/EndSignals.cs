using System.Runtime.InteropServices;

namespace Korvane;

/// <summary>Lets the program end in its own way, with all saved, when the system or a console asks it to.</summary>
sealed class EndSignals : IDisposable
{
    readonly PosixSignalRegistration[] _signals;

    public EndSignals(Action end) => _signals =
    [
        .. new[] { PosixSignal.SIGINT, PosixSignal.SIGTERM, PosixSignal.SIGHUP }.Select(signal => PosixSignalRegistration.Create(signal, context =>
        {
            context.Cancel = true;
            end();
        })),
    ];

    public void Dispose()
    {
        foreach (var signal in _signals) signal.Dispose();
    }
}
