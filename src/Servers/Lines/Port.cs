namespace Korvane;

/// <summary>Where one of the servers listens, and the clients that are connected there.</summary>
sealed class Port(string name, FrameListener listener, Faults faults) : IDisposable
{
    /// <summary>Who calls very often must not keep those waiting who are here.</summary>
    const int MostNew = 20;

    /// <summary>Each holds two threads. Friends are never so many.</summary>
    const int MostCallers = 200;

    readonly List<Caller> _callers = [];

    /// <summary>What is said during <see cref="Do"/>.</summary>
    List<Action>? _unsaid;

    public int Number => listener.Port;

    /// <summary>Messages: who sends without a pause must not keep the others waiting. A client that sails all bots has many to send.</summary>
    public int MostInTurn { get; set; } = 50;

    /// <summary>Meets a new client before he is heard.</summary>
    public Action<Caller>? OnCall { get; set; }

    public void Update(double seconds)
    {
        for (int i = 0; i < MostNew && listener.Accept() is { } line; i++)
        {
            // Who only holds a line makes room for who may have something to say.
            if (_callers.Count == MostCallers && _callers.Find(caller => !caller.HasSpoken) is { } silent)
            {
                silent.Close();
                _callers.Remove(silent);
            }
            if (faults.Take(name) != null || _callers.Count == MostCallers)
            {
                line.Disconnect();
                continue;
            }
            var caller = new Caller(line, this);
            _callers.Add(caller);
            OnCall?.Invoke(caller);
        }
        foreach (var caller in _callers) caller.Update(seconds);
        _callers.RemoveAll(caller => caller.IsGone);
    }

    /// <summary>Does something of which callers may be told. They hear of it once it is done, and of what has failed not at all.</summary>
    public bool Do(Func<bool> act)
    {
        var unsaid = _unsaid = [];
        try
        {
            if (!act()) return false;
        }
        finally
        {
            _unsaid = null;
        }
        unsaid.ForEach(say => say());
        return true;
    }

    /// <summary>It is planned so, and the request is not to be done.</summary>
    public bool WillRefuse(string request) => faults.WillRefuse(request[..^1] + "A");

    /// <inheritdoc cref="Faults.Send"/>
    public void Send(TCPClientEx line, string answer, byte[] body, int head)
    {
        if (_unsaid != null) _unsaid.Add(() => faults.Send(line, answer, body, head));
        else faults.Send(line, answer, body, head);
    }

    public void Dispose()
    {
        listener.Dispose();
        foreach (var caller in _callers) caller.Close();
    }
}
