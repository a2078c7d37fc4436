using Msg;

namespace Korvane.Tests;

public class LoginTests
{
    [Fact]
    public void Every_request_has_an_answer()
    {
        using var harbour = new Harbour();
        var client = harbour.SignIn();
        var messages = MsgReflection.Descriptor.MessageTypes;
        foreach (var asked in messages.Where(message => message.Name.EndsWith('R') && message.Name is not ("AIHR" or "BattleRecordsR" or "JoinMatchR")))
        {
            if (messages.FirstOrDefault(message => message.Name == asked.Name[..^1] + "A") is not { } answer) continue;
            client.Forget();
            client.Send(Messages.New(asked.Index)!);
            harbour.Advance(0.3);
            Assert.True(client.Heard(answer), answer.Name);
        }
    }

    [Fact]
    public void A_new_player_has_what_the_menu_needs()
    {
        using var harbour = new Harbour();
        var client = harbour.SignIn();
        Assert.Equal(VerConfigA.Types.Rlt.Success, client.Ask<VerConfigA>(new VerConfigR()).Rlt);
        var me = client.Ask<PlayerInfoA>(new PlayerInfoR()).Player;
        var ships = client.Ask<AllShipsA>(new AllShipsR()).Ships;
        var captains = client.Ask<AllCaptainsA>(new AllCaptainsR()).Captains;

        Assert.True(me.Id > 1000);
        Assert.Equal("DE", me.Region);
        Assert.All(new[] { me.WeekRankEnd, me.SeasonEnd, me.SeasonEndTime, me.ClanNextRefreshTime }, time => Assert.True(time > 0));
        Assert.NotEmpty(me.CrewForms);
        Assert.Equal((15, 16), (ships.Count, captains.Count));
        var ship = ships.Single(ship => ship.Builded);
        Assert.Equal((me.NowShip, me.NowCaptain), (ship.CfgId, ship.NowCaptain));
        Assert.True(captains.Single(captain => captain.Onwed).CfgId == me.NowCaptain);
        Assert.All(ships, entry => Assert.True(entry.Lv > 0 && entry.Grade > 0));

        var shop = client.Ask<RefreshShopA>(new RefreshShopR());
        Assert.True(shop.NextRefreshSeconds > 0 && shop.Chests.Count > 0);
        Assert.True(client.Ask<RefreshDailyTaskA>(new RefreshDailyTaskR()).NextRefreshTime > 0);
    }

    /// <summary>He comes from a place without a flag.</summary>
    [Fact]
    public void A_new_player_is_asked_for_his_name_until_he_has_one()
    {
        using var harbour = new Harbour();
        var client = harbour.Connect(harbour.Servers.Ports.Main);
        client.Ask<DeviceLoginA>(new DeviceLoginR { DeviceId = "device", Region = "??" });
        Assert.Equal("2", client.Ask<PlayerInfoA>(new PlayerInfoR()).GuideSteps);
        Assert.Equal(RenameA.Types.Rlt.Success, client.Ask<RenameA>(new RenameR { Name = "Rusk", Region = "" }).Rlt);
        Assert.Equal("", client.Ask<PlayerInfoA>(new PlayerInfoR()).GuideSteps);
    }

    [Fact]
    public void A_player_is_one_for_each_device_and_in_one_place_at_a_time()
    {
        using var harbour = new Harbour();
        var first = harbour.SignIn();
        long id = first.AskId();
        Assert.NotEqual(id, harbour.SignIn("other device").AskId());

        Assert.Equal(id, harbour.SignIn().AskId());
        Assert.NotNull(first.Hear<OtherLogin>());
        Assert.Null(first.Ask<PlayerInfoA>(new PlayerInfoR()).Player);
    }

    [Fact]
    public void A_bound_account_signs_the_same_player_in_and_nobody_else()
    {
        using var harbour = new Harbour();
        var first = harbour.SignIn();
        long id = first.AskId();
        var line = harbour.Connect(harbour.Servers.Ports.Main);
        var bound = new ChannelLoginR { ChannelType = "GP", ChannelToken = "someone" };
        Assert.False(line.Ask<ChannelLoginA>(bound).Success);

        first.Ask<ChannelBindA>(new ChannelBindR { ChannelType = "GP", ChannelToken = "someone" });
        Assert.True(line.Ask<ChannelLoginA>(bound).Success);
        Assert.Equal(id, line.AskId());

        // An account that signs in on a device is bound to its player unless it is somebody else's.
        var other = harbour.SignIn("other");
        Assert.True(other.Ask<ChannelValidA>(new ChannelValidR { ChannelType = "GP", ChannelToken = "someone" }).IsOther);
        Assert.True(other.Ask<ChannelBindA>(new ChannelBindR { ChannelType = "GP", ChannelToken = "someone" }).NeedReLogin);
        var free = new ChannelLoginR { ChannelType = "GP", ChannelToken = "someone new" };
        Assert.False(other.Ask<ChannelValidA>(new ChannelValidR { ChannelType = free.ChannelType, ChannelToken = free.ChannelToken }).IsOther);
        Assert.True(harbour.Connect(harbour.Servers.Ports.Main).Ask<ChannelLoginA>(free).Success);
        Assert.False(harbour.Connect(harbour.Servers.Ports.Main).Ask<ChannelLoginA>(new ChannelLoginR { ChannelType = "GP" }).Success);
    }

    [Fact]
    public void Who_signs_in_as_somebody_else_has_left_his_first_account()
    {
        using var harbour = new Harbour();
        var line = harbour.SignIn();
        Assert.True(line.Ask<DeviceLoginA>(new DeviceLoginR { DeviceId = "other" }).Success);
        harbour.SignIn();
        Assert.Null(line.Hear<OtherLogin>());
        Assert.NotNull(line.Ask<PlayerInfoA>(new PlayerInfoR()).Player);
    }

    [Fact]
    public void Progress_outlives_the_servers()
    {
        string folder = Directory.CreateTempSubdirectory("servers").FullName;
        try
        {
            using (var harbour = new Harbour(settings => settings.Data = folder))
                Assert.Equal(RenameA.Types.Rlt.Success, harbour.SignIn().Ask<RenameA>(new RenameR { Name = "Nine, Knots", Region = "FR" }).Rlt);
            using (var harbour = new Harbour(settings => settings.Data = folder))
            {
                var client = harbour.SignIn();
                var me = client.Ask<PlayerInfoA>(new PlayerInfoR()).Player;
                Assert.Equal(("Nine, Knots", "FR", 1), (me.Name, me.Region, me.RenameTimes));
                Assert.Equal(15, client.Ask<AllShipsA>(new AllShipsR()).Ships.Count);
            }
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    [Fact]
    public void A_ping_is_answered_once()
    {
        using var harbour = new Harbour();
        var client = harbour.SignIn();
        var answer = client.Ask<Ping>(new Ping { Time1 = 5 });
        Assert.Equal(5, answer.Time1);
        client.Send(answer);
        harbour.Advance(1);
        Assert.Null(client.Hear<Ping>());
    }
}
