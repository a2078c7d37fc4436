using Msg;

namespace Korvane.Tests;

/// <summary>A scripted client's place in a battle.</summary>
sealed class Seat
{
    public const float X = 12, Z = -300;

    readonly long _id;

    public Seat(Harbour harbour, int port, long id)
    {
        _id = id;
        Line = harbour.Join(port);
        Begin = Line.Ask<Begin>(new Ready { PlayerID = id });
    }

    public Client Line { get; }
    public Begin Begin { get; }

    /// <summary>The first transform tells the server that the scene runs.</summary>
    public void Sail(float x = X, float z = Z) => Line.Send(new SyncTrans { PlayerID = _id, PosX = x, PosZ = z });
}
