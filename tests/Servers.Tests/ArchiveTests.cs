using System.Text.Json.Nodes;
using Msg;

namespace Korvane.Tests;

/// <summary>What a player has achieved outlives whatever happens to the program, its files and its rules.</summary>
public sealed class ArchiveTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("servers").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    Harbour Open() => new(settings => settings.Data = _folder);

    string Record => Path.Combine(_folder, "players", "1001.json");

    /// <summary>The servers that start after these have died just now.</summary>
    Harbour Next()
    {
        string copy = Path.Combine(_folder, "copy");
        foreach (string file in Directory.GetFiles(_folder, "*", SearchOption.AllDirectories).Where(file => !file.EndsWith(".lock")))
        {
            string there = Path.Combine(copy, Path.GetRelativePath(_folder, file));
            Directory.CreateDirectory(Path.GetDirectoryName(there)!);
            File.Copy(file, there);
        }
        return new(settings => settings.Data = copy);
    }

    static Player Look(Client client) => client.Ask<PlayerInfoA>(new PlayerInfoR()).Player;

    static void Rename(Client client, string name) =>
        Assert.Equal(RenameA.Types.Rlt.Success, client.Ask<RenameA>(new RenameR { Name = name, Region = "FR" }).Rlt);

    [Fact]
    public void What_was_confirmed_is_kept_when_the_program_dies()
    {
        using var dying = Open();
        var client = dying.SignIn();
        Rename(client, "Nine, Knots");
        Found(dying, client);
        client.Ask<WorldChatTalkA>(new WorldChatTalkR { Msg = "Ahoy" });
        using var after = Next();
        client = after.SignIn();
        var me = Look(client);
        Assert.Equal(("Nine, Knots", "FR", "Testers", ClanJob.Leader), (me.Name, me.Region, me.ClanName, me.ClanJob));
        Assert.Contains(client.Ask<WorldChatListA>(new WorldChatListR()).Chats, chat => chat.Msg.EndsWith(",Ahoy"));
    }

    /// <summary>Whichever file can't be written as the program dies.</summary>
    [Theory]
    [InlineData("begun", 1000, "")]
    [InlineData("players/1001.json", 900, "Testers")]
    [InlineData("clans/K111.json", 900, "Testers")]
    public void A_clan_and_its_price_are_kept_together(string closed, int gems, string name)
    {
        using var dying = Open();
        var client = dying.SignIn();
        dying.Servers.Accounts.All[0].Info.Gem = 1000;
        Look(client);
        Directory.CreateDirectory(Path.Combine(_folder, closed + ".new"));     // in the way of the next version
        Found(dying, client);
        using var after = Next();
        var me = Look(after.SignIn());
        Assert.Equal((gems, name), (me.Gem, me.ClanName));
    }

    /// <summary>Whenever the program dies at the end of a battle, nobody finds gold of which he was never told.</summary>
    [Fact]
    public void A_battle_and_its_pay_are_kept_together()
    {
        using var dying = new Harbour(settings => (settings.Data, settings.BattleSeconds) = (_folder, 5));
        var client = dying.SignIn();
        var battle = new Seat(dying, client.Ask<JoinMatchA>(new JoinMatchR()).PvpPort, client.AskId());
        battle.Sail();
        while (client.Hear<GameOver>() == null) dying.Advance(0.1);
        foreach (string version in new[] { Record, Record + ".old" })
        {
            var record = JsonNode.Parse(File.ReadAllText(version))!;
            Assert.Equal(record["Info"]!["fightTimes"] != null, record["Result"] != null);
        }
    }

    static void Found(Harbour harbour, Client client)
    {
        harbour.Servers.Accounts.All[0].Info.Gem = 1000;
        var answer = client.Ask<CreateClanA>(new CreateClanR { Name = "Testers", Region = "DE", Condition = 1, RequireScoreIdx = 1, Icon = 3 });
        Assert.Equal((CreateClanA.Types.Rlt.Success, "K111"), (answer.Rlt, answer.Player.ClanTag));
    }

    [Theory]
    [InlineData("{ \"Id\": 1001, \"Info\": ")]
    [InlineData("{}")]
    public void A_damaged_record_is_replaced_by_the_one_before_and_the_player_hears_of_it(string damaged)
    {
        using (var harbour = Open())
        {
            var client = harbour.SignIn();
            Rename(client, "First");
            Rename(client, "Second");
        }
        File.WriteAllText(Record, damaged);
        using (var harbour = Open())
        {
            harbour.Advance(0.1);
            using (var after = Next()) Assert.Contains(Look(after.SignIn()).Name, new[] { "First", "Second" });
            var client = harbour.SignIn();
            Assert.Contains(Look(client).Name, new[] { "First", "Second" });
            Assert.Single(client.Ask<MailRecordsA>(new MailRecordsR()).Mails, mail => mail.Title == "[[mail_mended_title]]");
            Assert.Single(client.Ask<MailRecordsA>(new MailRecordsR()).Mails, mail => mail.Title == "[[mail_mended_title]]");
        }
        foreach (string file in Directory.GetFiles(Path.GetDirectoryName(Record)!)) File.WriteAllText(file, "\0\0\0");
        using (var harbour = Open())
        {
            var client = harbour.SignIn();
            Assert.Equal("Captain", Look(client).Name);
            Assert.Contains(client.Ask<MailRecordsA>(new MailRecordsR()).Mails, mail => mail.Title == "[[mail_mended_title]]");
        }
    }

    /// <summary>A start on a full disk leaves it there, half done; the player goes on all the same.</summary>
    [Fact]
    public void What_could_not_be_ended_takes_nothing_newer_back()
    {
        using (var harbour = Open()) Rename(harbour.SignIn(), "First");
        string content = Convert.ToBase64String(File.ReadAllBytes(Record)), hindrance = Path.Combine(_folder, "clans", "7.json");
        File.WriteAllText(Path.Combine(_folder, "begun"), $$"""{"players/1001.json":"{{content}}","clans/7.json":null}""");
        Directory.CreateDirectory(hindrance);
        using (var harbour = Open()) Rename(harbour.SignIn(), "Second");
        Directory.Delete(hindrance);
        using (var harbour = Open()) Assert.Equal("Second", Look(harbour.SignIn()).Name);
    }

    [Fact]
    public void What_could_not_be_written_is_written_later()
    {
        using (var harbour = Open())
        {
            var client = harbour.SignIn();
            Directory.CreateDirectory(Record + ".new");     // in the way of the next version
            Rename(client, "Patient");
            Directory.Delete(Record + ".new");
            harbour.Advance(3);
            Assert.Contains("Patient", File.ReadAllText(Record));
        }
    }

    [Fact]
    public void Records_that_cant_be_opened_dont_end_the_program()
    {
        File.WriteAllText(Path.Combine(_folder, "players"), "");       // where a folder should be
        using var servers = LocalServers.Start(new() { Data = _folder, Port = 0 });
        Assert.True(SpinWait.SpinUntil(() => servers.Fault != null, TimeSpan.FromSeconds(20)));
    }

    /// <summary>He who serves the others signs in with the first of them.</summary>
    [Fact]
    public void Friends_find_one_another_when_the_servers_start_again()
    {
        using (var before = Open())
        {
            var (he, she) = (before.SignIn(), before.SignIn("other"));
            he.Ask<MakeFriendA>(new MakeFriendR { Id = 1002 });
            she.Ask<DealMakeFriendApplyA>(new DealMakeFriendApplyR { PlayerId = 1001, IsApproved = true });
        }
        using var after = Open();
        var first = after.SignIn();
        Assert.True(first.Ask<GetFriendsListA>(new GetFriendsListR()).Friends.Single().State > Presence.Here);
        after.SignIn("other");
        Assert.Equal(Presence.Here, first.Next<NotifyFriendStateChange>().State);
    }

    [Fact]
    public void Only_one_program_keeps_its_progress_in_a_folder()
    {
        using (Open()) Assert.Throws<FolderInUse>(Open);
        var ending = Open();
        using var end = new Timer(_ => ending.Dispose(), null, 300, Timeout.Infinite);
        using (Open()) { }      // it waits for the one that is just ending
    }

    /// <summary>Tables have grown since the save was written, and somebody has had his hands on it.</summary>
    [Fact]
    public void An_old_record_gets_what_is_new()
    {
        using (var harbour = Open()) harbour.SignIn();
        var record = JsonNode.Parse(File.ReadAllText(Record))!;
        record["Ships"]!.AsArray().RemoveAt(14);
        record["Captains"]!.AsArray().RemoveAt(15);
        record["Skins"] = null;
        record["Crew"] = null;
        record["ExpPackages"] = new JsonArray(4);
        record["Info"]!["crewForms"]!.AsArray().RemoveAt(2);
        File.WriteAllText(Record, record.ToJsonString());

        using (var harbour = Open())
        {
            var client = harbour.SignIn();
            var me = harbour.Servers.Accounts.All.Single();
            Assert.Equal((15, 16, 3), (me.Ships.Count, me.Captains.Count, Look(client).CrewForms.Count));
            Assert.Equal("4,0,0", Look(client).ExpPackageNums);
            Assert.NotEmpty(client.Ask<AllShipSkinsA>(new AllShipSkinsR()).ShipSkins);
            Assert.Empty(client.Ask<GetCrewInfoA>(new GetCrewInfoR()).Crews);
        }
    }

    [Fact]
    public void A_rule_that_throws_answers_with_what_is_there_and_keeps_nothing_half_done()
    {
        using var harbour = new Harbour();
        var client = harbour.SignIn();
        var me = harbour.Servers.Accounts.All.Single();
        (me.Info.Gold, me.Info.Gem, me.PassRewards) = (500, 70, []);
        int clans = harbour.Servers.Main.Clans.All.Count;
        harbour.Servers.Main.On<RecruitCrewR>((me, _) =>
        {
            (me.Info.Gold, me.PassRewards) = (0, new int[5]);
            me.Ships.Clear();
            harbour.Servers.Main.Clans.Found(new ClanData { Name = "Half" }, me.Id);
            me.Caller!.Send(new Notice());
            throw new InvalidOperationException("on purpose");
        });
        var answer = client.Ask<RecruitCrewA>(new RecruitCrewR { RecruitType = 1 });
        Assert.Equal((RecruitCrewA.Types.Rlt.Other, 500, 70), (answer.Rlt, answer.Gold, answer.Gem));
        Assert.Null(client.Hear<Notice>());
        Assert.Equal((500, 15, 0, clans), (me.Info.Gold, me.Ships.Count, me.PassRewards.Length, harbour.Servers.Main.Clans.All.Count));

        client.Ask<QuickJoinClanA>(new QuickJoinClanR());
        var clan = harbour.Servers.Main.Clans.Of(me.Id)!.Info;
        (me.Info.SkinToken, clan.Fund, clan.Token) = (9, 800, 7);
        harbour.Servers.Main.On<ReceiveGiveSkinTokenR>((_, _) => throw new InvalidOperationException("on purpose"));
        harbour.Servers.Main.On<ClanLvUpR>((_, _) => throw new InvalidOperationException("on purpose"));
        var lvUp = client.Ask<ClanLvUpA>(new ClanLvUpR());
        Assert.Equal((9, 800, 7), (client.Ask<ReceiveGiveSkinTokenA>(new ReceiveGiveSkinTokenR()).CurToken, lvUp.Curfund, lvUp.CurToken));

        harbour.Servers.Main.On<QuickJoinClanR>((_, _) => throw new InvalidOperationException("on purpose"));
        Assert.Equal(QuickJoinClanA.Types.Rlt.ErrOther, client.Ask<QuickJoinClanA>(new QuickJoinClanR()).Rlt);
    }
}
