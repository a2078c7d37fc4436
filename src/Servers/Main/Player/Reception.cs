using Google.Protobuf;
using Msg;

namespace Korvane;

/// <summary>What a client asks before the server knows who he is, and the sign-in itself.</summary>
sealed class Reception(MainServer server)
{
    /// <summary>The answer, or null when this is none of the reception's business.</summary>
    public IMessage? Answer(Caller caller, MsgType type, byte[] body, ref Account? me)
    {
        switch (type)
        {
            case MsgType.TheVerConfigR: return new VerConfigA { Rlt = VerConfigA.Types.Rlt.Success };
            case MsgType.TheQueuingR: return new QueuingA();        // there is always room
            case MsgType.TheTableR: return Tables(Common.UnpackMsg<TableR>(body));
            case MsgType.TheDeviceLoginR:
                var device = Common.UnpackMsg<DeviceLoginR>(body);
                if (device.DeviceId == "" && device.Uuid == "") return new DeviceLoginA();
                me = server.Accounts.Enter(device.DeviceId, device.Uuid, account => PlayerOffice.Welcome(account, device.Region, server.Settings.Lesson));
                SignIn(me, caller, device.Reconn);
                return new DeviceLoginA { Success = true, Memory = me.Memory };
            case MsgType.TheChannelLoginR:
                var bound = Common.UnpackMsg<ChannelLoginR>(body);
                me = server.Accounts.FindBound(bound.ChannelType, bound.ChannelToken);
                if (me == null) return new ChannelLoginA { FailReason = "No player here has bound this account." };
                SignIn(me, caller, bound.Reconn);
                return new ChannelLoginA { Success = true, Memory = me.Memory };
            default: return null;
        }
    }

    /// <summary>A player is in one place at a time: whoever signs in last stays.</summary>
    /// <param name="isBack">The client has lost its connection, and may sit in a battle that has ended meanwhile.</param>
    void SignIn(Account me, Caller caller, bool isBack)
    {
        if (me.Caller is { } other && other != caller) other.Send(new OtherLogin());
        (me.Caller, me.Origin) = (caller, caller.Origin);
        PlayerOffice.Complete(me);
        me.LeftAt = server.Calendar.Now;
        if (!isBack && me.Result is { Mgo.IsTraining: true }) me.DropResult();      // nobody comes back for that
        if (isBack && me.Result is { } missed) caller.Send(missed.Mgo);
        server.Came(me);
    }

    /// <summary>Sends the tables of which this client has an older copy, each once, however often he asks.</summary>
    static TableA Tables(TableR held)
    {
        var answer = new TableA();
        foreach (var (name, version) in held.TableNames.Zip(held.OldVersions).DistinctBy(asked => asked.First))
        {
            var rlt = !CfgMgr.ContainsTable(name) ? TableA.Types.Rlt.NoTable
                : version < CfgMgr.GetTableVersion(name) ? TableA.Types.Rlt.NeedUpdate
                : TableA.Types.Rlt.HasLatest;
            answer.Rlts.Add(rlt);
            answer.TableNames.Add(name);
            answer.ByteDatas.Add(rlt == TableA.Types.Rlt.NeedUpdate
                ? ByteString.CopyFrom(new Config.TableCipher(CfgMgr.Key).Encipher(CfgMgr.GetTable(name).ToByteArray()))
                : ByteString.Empty);
        }
        return answer;
    }
}
