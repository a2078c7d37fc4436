/*
 * Stands in for a battle server by answering the client from memory. Join points the client at the
 * in-memory port and connects it; OnFrame takes in one player and updates the connection, whose
 * messages go to Answer. Most orders are simply sent back as news, stamped with the battle's time.
 */
using Google.Protobuf;

namespace Korvane;

/// <summary>In the battle server's place: whatever the player orders happens.</summary>
sealed class Echo : Component
{
    readonly FrameListener _port = FrameListener.OpenInMemory();
    TCPClientEx? _player;
    long _lastPing;

    /// <summary>The answer to who asks for the score board.</summary>
    public required Func<Msg.BattleRecordsA> Records { get; init; }

    public async Routine Join()
    {
        PVPClient.Ins!.Disconnect();
        (GameData.PVPServerHost, GameData.PVPServerPort) = ("127.0.0.1", _port.Port);
        await PVPClient.Ins.Connect();
    }

    protected override void OnFrame()
    {
        // Only the first connection is taken: _player is not cleared again.
        if (_player == null && _port.Accept() is { } player)
        {
            _player = player;
            player.OnMsgReceived = Answer;
        }
        _player?.Update();
    }

    protected override void OnDestroyed() => _port.Dispose();

    void Answer(byte[] body)
    {
        switch (Messages.Unpack(body))
        {
            case Msg.Ping ping:
                if (ping.Time1 != _lastPing) _player!.Send(body);     // what comes back a second time is enough
                _lastPing = ping.Time1;
                break;
            case Msg.SendBattleQuickMsg said: Tell(new Msg.BattleQuickMsg { Id = said.Id, Type = said.Type, Index = said.Index }); break;
            case Msg.BattleRecordsR: Tell(Records()); break;
            case Msg.SyncTrans or Msg.SyncLock: break;
            // Found by field name, so a message without sendTime gets no answer here. The cast
            // matters, as the accessor takes a boxed long and no double.
            case { } order when order.Descriptor.FindFieldByName("sendTime") is { } sent:
                sent.Accessor.SetValue(order, (long)(GameData.Now - GameData.SubTime).TotalMilliseconds);
                Tell(order);
                break;
        }
    }

    void Tell(IMessage news) => _player!.Send(Common.PackMsg(news));
}
