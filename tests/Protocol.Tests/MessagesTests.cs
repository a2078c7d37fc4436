using Msg;

namespace Korvane.Tests;

public class MessagesTests
{
    [Fact]
    public void Every_message_stands_at_the_place_that_its_id_names()
    {
        var ids = MsgTypeReflection.Descriptor.EnumTypes[0].Values;
        foreach (var id in ids) Assert.Equal(id.Name, "The" + Messages.Find(id.Number)?.Name);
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
}
