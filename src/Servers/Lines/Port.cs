namespace Korvane;

/// <summary>Where one of the servers listens, and the clients that are connected there.</summary>
sealed class Port(string name, FrameListener listener, Faults faults) : IDisposable
{
    readonly List<Caller> _callers = [];

    public int Number => listener.Port;

    /// <summary>Meets a new client before he is heard.</summary>
    public Action<Caller>? OnCall { get; set; }

    public void Update()
    {
        while (listener.Accept() is { } line)
        {
            if (faults.Take(name) != null)
            {
                line.Disconnect();
                continue;
            }
            var caller = new Caller(line, faults);
            _callers.Add(caller);
            OnCall?.Invoke(caller);
        }
        foreach (var caller in _callers) caller.Update();
        _callers.RemoveAll(caller => caller.IsGone);
    }

    public void Dispose()
    {
        listener.Dispose();
        foreach (var caller in _callers) caller.Close();
    }
}
