using Google.Protobuf;

namespace Korvane;

/// <summary>
/// What is said in a room. Who has lost his line hears it once more when he is back, since he may have missed some of it, but nothing
/// that was said before he came in.
/// </summary>
sealed class RoomTalk
{
    const int Kept = 50;

    readonly Dictionary<long, Queue<Func<IMessage>>> _heard = [];

    public void Admit(long id) => _heard[id] = [];

    /// <param name="line">Makes it, as old as it is by then.</param>
    public IMessage Add(Func<IMessage> line)
    {
        foreach (var lines in _heard.Values)
        {
            lines.Enqueue(line);
            if (lines.Count > Kept) lines.Dequeue();
        }
        return line();
    }

    public void Repeat(Account to)
    {
        foreach (var line in _heard[to.Id]) to.Caller?.Send(line());
    }
}
