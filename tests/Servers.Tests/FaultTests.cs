using System.Net;
using System.Text;
using Msg;

namespace Korvane.Tests;

public class FaultTests
{
    [Theory]
    [InlineData("delay", true, 0, true, false)]
    [InlineData("lose", false, 0, true, false)]
    [InlineData("cut", false, 0, false, false)]
    [InlineData("garble", false, 1, true, false)]
    [InlineData("refuse", true, 0, true, true)]
    public void An_answer_fails_as_planned_and_the_next_one_doesnt(string fault, bool comes, int unreadable, bool connected, bool isEmpty)
    {
        using var harbour = new Harbour(settings => settings.Faults = "PlayerInfoA:" + fault);
        var client = harbour.SignIn();
        client.Send(new PlayerInfoR());
        harbour.Advance(1);
        Assert.Equal(isEmpty, client.Hear<PlayerInfoA>() is { Player: null });
        harbour.Advance(2);
        Assert.Equal(comes && !isEmpty, client.Hear<PlayerInfoA>() != null);
        Assert.Equal((unreadable, connected), (client.Unreadable, client.Connected));
        if (connected) Assert.NotNull(client.Ask<PlayerInfoA>(new PlayerInfoR()).Player);
    }

    [Fact]
    public void A_server_can_turn_clients_away()
    {
        using var harbour = new Harbour(settings => settings.Faults = "main:refuse");
        var turnedAway = harbour.Connect(harbour.Servers.Ports.Main);
        harbour.Advance(1);
        Assert.False(turnedAway.Connected);
        harbour.SignIn();
    }

    [Theory]
    [InlineData("AllShipsA:cut, check_alive:Delay,battle:lose", true)]
    [InlineData("", true)]
    [InlineData("GetAllShipsA:cut", false)]
    [InlineData("AllShipsR:cut", false)]        // the question
    [InlineData("AllShipsA:burn", false)]
    [InlineData("AllShipsA:7", false)]
    [InlineData("AllShipsA", false)]
    public void Only_what_there_is_can_be_planned(string plan, bool isUnderstood) => Assert.Equal(isUnderstood, new Faults().Add(plan));

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_cant_be_understood_is_cut_off(bool inBattle)
    {
        using var harbour = new Harbour();
        var client = inBattle ? harbour.Connect(harbour.Servers.Ports.Battle) : harbour.SignIn();
        client.Send([.. Common.PackMsg(inBattle ? new Ready { PlayerID = 1001 } : new ClanTalkR { Msg = "Ahoy" }), 0xff]);
        harbour.Advance(1);
        Assert.False(client.Connected);
    }

    [Fact]
    public void Who_says_less_than_a_message_is_cut_off()
    {
        using var harbour = new Harbour();
        var client = harbour.SignIn();
        client.Send([0]);
        harbour.Advance(1);
        Assert.False(client.Connected);
    }

    [Fact]
    public void Who_only_holds_lines_keeps_nobody_out()
    {
        using var harbour = new Harbour();
        for (int i = 0; i < 300; i++) harbour.Connect(harbour.Servers.Ports.Main);
        harbour.Advance(1);
        harbour.SignIn();
    }

    /// <summary>Over real sockets, on the servers' own thread.</summary>
    [Theory]
    [InlineData("ver_host:Android:136", "127.0.0.2")]       // where he has found this one, the others are too
    [InlineData("check_version:Android:136:0", "\0")]
    [InlineData("check_alive:136", "\u0001")]
    [InlineData("store_url:Android", "")]
    public void The_update_server_answers(string question, string answer)
    {
        using var servers = LocalServers.Start(new() { Data = "", Port = 0, Listen = IPAddress.Any });
        string? heard = null;
        var line = new TCPClientEx { OnMsgReceived = body => heard = Encoding.UTF8.GetString(body) };
        line.OnResult = connected => line.Send(Encoding.UTF8.GetBytes(question));
        line.BeginConnect(IPAddress.Parse("127.0.0.2"), servers.Ports.Update);
        for (int i = 0; i < 500 && heard == null; i++)
        {
            Thread.Sleep(10);
            line.Update();
        }
        line.Disconnect();
        Assert.Equal(answer, heard);
    }
}
