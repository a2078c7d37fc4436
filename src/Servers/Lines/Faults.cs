using Google.Protobuf.Reflection;
using Msg;

namespace Korvane;

/// <summary>
/// Answers that shall fail. An answer is named as in the protocol ("PlayerInfoA"), on the update server by its question
/// ("check_alive"); "update", "main" and "battle" name the servers themselves, which then turn new clients away.
/// </summary>
public sealed class Faults
{
    const double Late = 2;
    const byte Endless = 0xff;      // the beginning of a number that never ends

    readonly Lock _lock = new();
    readonly List<(string Answer, Fault Fault)> _planned = [];
    readonly List<(double Wait, TCPClientEx Line, byte[] Body)> _late = [];
    readonly SortedSet<string> _answered = [];

    /// <summary>What has been answered so far, and so could fail the next time.</summary>
    public IReadOnlyCollection<string> Answered => _answered;

    /// <summary>Whether it is to fail the next time.</summary>
    public bool IsPlanned(string answer) => _planned.Exists(plan => plan.Answer == answer);

    /// <summary>How many have come to pass.</summary>
    public int Struck { get; private set; }

    /// <summary>Lets the next answers of that name fail.</summary>
    public void Add(string answer, Fault fault, int times = 1)
    {
        lock (_lock) _planned.AddRange(Enumerable.Repeat((answer, fault), times));
    }

    /// <summary>The same from a setting: "PlayerInfoA:cut,check_alive:delay". False where it names an answer or a fault that there isn't.</summary>
    public bool Add(string plan)
    {
        foreach (string entry in plan.Split(',', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
            if (entry.Split(':') is [var answer, var name] && Exists(answer) && Enum.TryParse<Fault>(name, ignoreCase: true, out var fault) && Enum.IsDefined(fault)) Add(answer, fault);
            else return false;
        return true;
    }

    /// <summary>A message whose name ends with R is a client's request.</summary>
    static bool Exists(string answer) =>
        answer is "update" or "main" or "battle" || UpdateServer.Answers(answer) || !answer.EndsWith('R') && MsgReflection.Descriptor.FindTypeByName<MessageDescriptor>(answer) != null;

    internal bool WillRefuse(string answer)
    {
        lock (_lock) return _planned.Find(plan => plan.Answer == answer).Fault == Fault.Refuse;
    }

    internal Fault? Take(string answer)
    {
        lock (_lock)
        {
            _answered.Add(answer);
            int next = _planned.FindIndex(plan => plan.Answer == answer);
            if (next < 0) return null;
            var fault = _planned[next].Fault;
            _planned.RemoveAt(next);
            Struck++;
            return fault;
        }
    }

    /// <summary>Sends an answer, or does to it what was planned.</summary>
    /// <param name="head">How much of the body tells what it is; that much is left when the content goes.</param>
    internal void Send(TCPClientEx line, string answer, byte[] body, int head)
    {
        switch (Take(answer))
        {
            case null: Pass(line, body); break;
            case Fault.Delay: _late.Add((Late, line, body)); break;
            case Fault.Cut: line.Disconnect(); break;
            case Fault.Refuse: Pass(line, body[..head]); break;
            case Fault.Garble: Pass(line, [.. body.AsSpan(0, head), Endless]); break;
        }
    }

    /// <summary>On a line nothing overtakes: what follows something late comes after it.</summary>
    void Pass(TCPClientEx line, byte[] body)
    {
        if (_late.Count > 0 && HeldUp(line) is > 0 and var wait) _late.Add((wait, line, body));
        else line.Send(body);
    }

    double HeldUp(TCPClientEx line) => _late.FindLast(late => late.Line == line).Wait;

    internal void Advance(double seconds)
    {
        for (int i = 0; i < _late.Count; i++)
        {
            var (wait, line, body) = _late[i];
            _late[i] = (wait - seconds, line, body);
            if (wait > seconds) continue;
            _late.RemoveAt(i--);
            line.Send(body);
        }
    }
}
