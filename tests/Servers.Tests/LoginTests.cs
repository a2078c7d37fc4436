using Msg;

namespace Korvane.Tests;

public class LoginTests
{
    [Fact]
    public void Every_request_has_an_answer()
    {
        using var servers = LocalServers.Start(new() { InMemory = true });
        var client = new Client(servers, servers.Ports.Main);
        Assert.True(client.Ask<DeviceLoginA>(new DeviceLoginR { DeviceId = "device", Uuid = "one" }).Success);
        foreach (var asked in MsgReflection.Descriptor.MessageTypes.Where(message => message.Name.EndsWith('R')))
        {
            string answer = asked.Name[..^1] + "A";
            if (MsgReflection.Descriptor.MessageTypes.FirstOrDefault(message => message.Name == answer) is not { } awaited) continue;
            if (asked.Name is "AIHR" or "BattleRecordsR" or "JoinMatchR") continue;
            client.Forget();
            client.Send(Messages.New(asked.Index)!);
            servers.Advance(0.1);
            servers.Advance(0.1);
            Assert.True(client.Heard(awaited), answer);
        }
    }
}
