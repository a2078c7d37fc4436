using Google.Protobuf;

namespace Korvane;

/// <summary>What is said in a room. Who has lost his line hears it once more when he is back, since he may have missed some of it.</summary>
sealed class RoomTalk
{
    const int Kept = 50;

    readonly Queue<Func<IMessage>> _lines = [];

    /// <param name="line">Makes it, as old as it is by then.</param>
    public IMessage Add(Func<IMessage> line)
    {
        _lines.Enqueue(line);
        if (_lines.Count > Kept) _lines.Dequeue();
        return line();
    }

    public void Repeat(Account to)
    {
        foreach (var line in _lines) to.Caller?.Send(line());
    }
}
