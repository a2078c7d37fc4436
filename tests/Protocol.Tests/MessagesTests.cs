using Google.Protobuf;
using Msg;

namespace Korvane.Tests;

public class MessagesTests
{
    [Fact]
    public void Every_message_stands_at_the_place_that_its_id_names()
    {
        var ids = MsgTypeReflection.Descriptor.EnumTypes[0].Values;
        foreach (var id in ids)
        {
            Assert.Equal(id.Name, "The" + Messages.Find(id.Number)?.Name);
            Assert.Equal(id.Number, (int)Messages.TypeOf(Messages.New(id.Number)!));
        }
        Assert.Null(Messages.Find(ids.Count));
    }

    [Fact]
    public void A_payload_is_the_id_and_the_message()
    {
        Assert.Equal("C600", Convert.ToHexString(Common.PackMsg(new AIHR())));
        Assert.Equal("00000801", Convert.ToHexString(Common.PackMsg(new Ping { Time1 = 1 })));

        var payload = Common.PackMsg(new Ready { PlayerID = 70000 });
        Assert.Equal((int)MsgType.TheReady, Common.UnpackMsgType(payload));
        Assert.Equal(70000, Common.UnpackMsg<Ready>(payload).PlayerID);
        Assert.Equal(new Ready { PlayerID = 70000 }, Messages.Unpack(payload));
    }

    [Fact]
    public void What_others_write_is_read_within_limits()
    {
        byte[] newer = [0, 0, .. new Ping { Time1 = 5 }.ToByteArray(), 0xF8, 0x07, 1];
        Assert.Equal(new Ping { Time1 = 5 }.ToByteArray(), Common.UnpackMsg<Ping>(newer).ToByteArray());

        byte[] groups = [.. Enumerable.Repeat<byte>(0x7B, 80), .. Enumerable.Repeat<byte>(0x7C, 80)];
        Assert.Throws<InvalidProtocolBufferException>(() => Common.UnpackMsg<Ping>([0, 0, .. groups]));
        Assert.Throws<InvalidProtocolBufferException>(() => Common.UnpackMsg<Ping>([0, 0, 8]));
    }
}
