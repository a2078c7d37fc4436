namespace Korvane.Tests;

/// <summary>Two whole clients on the same servers, and what becomes of one when the other is gone.</summary>
public sealed class TogetherTests : PairFixture
{
    [Fact]
    public void They_found_a_clan_talk_help_each_other_and_fight_side_by_side()
    {
        GuildSceneMgr.Open();
        Ada.Press("[[clan_found]]");
        Ada.Until(() => Ada.Find<EditGuildInfoDialogMgr>() != null);
        Ada.Run(1);
        Ada.Find<EditGuildInfoDialogMgr>()!.NameInput.Content = "Night Owls";
        Ada.Press("[[clan_found]]");
        Ada.Until(() => GameData.MyPlayerInfo!.ClanName == "Night Owls");

        Bob.Do(GuildSceneMgr.Open);
        Until(() => Mate.World.Root.All<SearchMgr>().Any(search => search.Node.IsShown));
        Ada.Run(1);
        Bob.Do(() =>
        {
            var search = Mate.World.Root.All<SearchMgr>().Single();
            search.NameInput.Content = "Night Owls";
            search.Search(recommend: false);
        });
        Until(() => GameData.Clans.Count == 1 && Hand.Press(Mate.World, "[[join]]"));
        Until(() => GameData.MyPlayerInfo!.ClanName == "Night Owls" && GuildChatMgr.Ins is { Node.IsShown: true });

        Bob.Do(() => Mate.World.Root.All<ChatInput>().First(input => input.Node.IsShown).Field.Content = "Evening, <b>all</b>");
        Until(() => Hand.Press(Mate.World, "[[sent_message]]"));
        Ada.Until(() => Ada.World.Root.All<ChatTextItemUI>().Any(line => line.Node.IsShown && line is { Name: "Bob", Str: "Evening, <b>all</b>" }));

        int had = GameData.AllShips[1].CannonPices;
        Ada.Press("[[clan_ask]]");
        Ada.Press("[[cannon]]");
        Until(() => Hand.Press(Mate.World, "[[clan_requests]]"));
        Until(() => Hand.Press(Mate.World, "[[clan_request_give]]"));
        Ada.Until(() => GameData.AllShips[1].CannonPices > had);

        Gather();
        Ada.Press("[[go]]");
        UntilBothFight();
        long bob = Bob.Ask(() => GameData.MyPlayerInfo!.Id);
        Ada.Until(() => PVPMgr.Ins.Ships.TryGetValue(bob, out var ship) && ship.Body.Team == Team.Own);
    }

    [Fact]
    public void The_leader_sees_the_clans_score_follow_who_comes_and_goes()
    {
        JoinBobsClan();
        Bob.Do(() => Hand.Do(Mate.World, MainClient.Ins!.ClanData(GameData.MyPlayerInfo!.ClanTag)));
        Until(() => GameData.OwnClan is { Members.Count: 2, Score: 600 });
        Ada.Do(MainClient.Ins!.LeaveClan());
        Until(() => GameData.OwnClan is { Members.Count: 1, Score: 300 });
        var clan = GameData.Clans[0];
        Ada.Do(MainClient.Ins.ApplyJoinClan(clan.Tag, clan.Name, clan.Icon));
        Until(() => GameData.OwnClan is { Members.Count: 2, Score: 600 });
    }

    [Fact]
    public void A_member_can_leave_when_the_leader_is_gone()
    {
        JoinBobsClan();
        Bob.Dispose();
        GuildSceneMgr.Open();
        Ada.Press("[[clan_ours]]");
        Ada.Press("[[quite]]");
        Ada.Press("[[yes]]");
        Ada.Until(() => GameData.MyPlayerInfo!.ClanTag == "");
        Ada.Press("[[clan_found]]");
    }

    [Fact]
    public void A_battle_room_ends_with_its_host_and_leaves_nobody_behind()
    {
        JoinBobsClan();
        Bob.Do(() => Hand.Do(Mate.World, MainClient.Ins!.CreateClanMatchRoom(1)));
        GuildSceneMgr.OpenRoom(0);
        Ada.Press("[[join]]");
        Ada.Until(() => GuildBattleMgr.FindOwnRoom() != null);
        Bob.Dispose();
        Ada.Until(() => GuildBattleMgr.FindOwnRoom() == null);
        Assert.Equal("[[bad_room]]", TextTipsMgr.Ins?.Label.Value);
        Ada.Press("[[clan_room_open]]");
        Ada.Press("[[ready]]");
        Ada.Until(() => GuildBattleMgr.FindOwnRoom() != null);
    }

    [Fact]
    public void Who_was_away_for_too_long_hears_that_he_has_lost_his_place_in_the_clan_s_room()
    {
        JoinBobsClan();
        Bob.Do(() => Hand.Do(Mate.World, MainClient.Ins!.CreateClanMatchRoom(1)));
        GuildSceneMgr.OpenRoom(0);
        Ada.Press("[[join]]");
        Ada.Until(() => GuildBattleMgr.FindOwnRoom() != null);
        Ada.Run(1);
        MainClient.Ins!.Disconnect();
        Ada.Servers.Advance(0.1);
        Ada.Idle(TimeSpan.FromSeconds(40));
        Ada.Until(() => TextTipsMgr.Ins is { Label.Value: "[[team_destroy_tips]]" }, 10);
        Assert.True(Bob.Ask(() => GuildBattleMgr.FindOwnRoom() != null));
    }

    [Fact]
    public void Whose_clan_fought_while_he_was_away_sees_how_it_went()
    {
        Settings.Run.BattleSeconds = 10;
        JoinBobsClan();
        Bob.Do(() => Hand.Do(Mate.World, MainClient.Ins!.CreateClanMatchRoom(1)));
        GuildSceneMgr.OpenRoom(0);
        Ada.Press("[[join]]");
        Ada.Until(() => GuildBattleMgr.FindOwnRoom() != null);
        Ada.Servers.Faults.Add("DeviceLoginA", Fault.Lose);
        MainClient.Ins!.Disconnect();
        Ada.Servers.Advance(0.1);
        Bob.Do(() => Hand.Do(Mate.World, MainClient.Ins!.StartClanMatch(GuildBattleMgr.FindOwnRoom()!.Id, false)));
        Until(() => PVPMgr.Ins is { Result: not null });
        Ada.Until(() => Ada.Find<ResultPage>() != null, 30);
    }

    [Fact]
    public void Nobody_waits_in_a_team_for_whose_program_has_begun_anew()
    {
        MenuMgr.Ins!.ChangeToTeamBattle();
        Ada.Until(() => TeamBattleMgr.Ins != null);
        Bob.Ask<long, bool>(room => { Hand.Do(Mate.World, MainClient.Ins!.JoinTeamBattle(room)); return true; }, TeamBattleMgr.Ins!.RoomId);
        Ada.Until(() => TeamBattleMgr.Ins.Players.Count == 2);
        Bob.Do(() => Mate.World.Scenes.Load("login"));
        Ada.Until(() => TeamBattleMgr.Ins.Players.Count == 1, 20);
    }

    [Fact]
    public void A_line_that_is_lost_while_the_battle_loads_is_found_again()
    {
        Ada.GoToBattle();
        Ada.Until(() => BattleInfo.Ins.Exists() && BattleInfo.Ins.RoomID != 0);
        Ada.Run(1);
        PVPClient.Ins!.Disconnect();
        Ada.Until(() => PVPMgr.Ins.Exists());
        Ada.Until(() => PVPClient.Ins!.Connected, 10);
    }

    /// <summary>The room is open, but its answer is lost.</summary>
    [Fact]
    public void A_cut_line_leaves_nobody_before_a_room_that_is_open()
    {
        JoinBobsClan();
        GuildSceneMgr.OpenRoom(0);
        Ada.Press("[[clan_room_open]]");
        Ada.Until(() => BattleReadySceneMgr.Ins.Exists());
        Ada.Servers.Faults.Add("CreateClanMatchRoomA", Fault.Cut);
        Ada.Press("[[ready]]");
        Ada.Until(() => GuildBattleMgr.FindOwnRoom() != null && !BattleReadySceneMgr.Ins.Exists());
    }

    [Fact]
    public void Who_is_a_friend_no_longer_vanishes_from_the_list_at_once()
    {
        long ada = GameData.MyPlayerInfo!.Id;
        Ada.Do(Ask(Bob.Ask(() => GameData.MyPlayerInfo!.Id)));
        Until(() => GameData.ApplyMakeFriendsList.Count == 1);
        Bob.Ask<long, bool>(id => { Hand.Do(Mate.World, Agree(id)); return true; }, ada);
        Ada.Until(() => GameData.MyFriends.Count == 1);
        Bob.Ask<long, bool>(id => { Hand.Do(Mate.World, MainClient.Ins!.DelFriend(id)); return true; }, ada);
        Ada.Until(() => GameData.MyFriends.Count == 0 && GameData.NewFriendMessage.Count == 0);

        static async Routine Ask(long id) => await MainClient.Ins!.MakeFriends(id);
        static async Routine Agree(long id) => await MainClient.Ins!.DealMakeFriendsApply(id, agree: true);
    }

    [Fact]
    public void Who_chooses_another_ship_stays_in_the_clan_s_room()
    {
        JoinBobsClan();
        Bob.Do(() => Hand.Do(Mate.World, MainClient.Ins!.CreateClanMatchRoom(1)));
        GuildSceneMgr.OpenRoom(0);
        Ada.Press("[[join]]");
        Ada.Press("[[change]]");
        Ada.Until(() => BattleReadySceneMgr.Ins?.CurSelectedItem != null);
        Ada.Until(() => !NoticeMgr.Ins.Exists());
        Ada.World.Input.PressBack();
        Ada.Run(2);
        Assert.NotNull(GuildBattleMgr.FindOwnRoom());
        Ada.Servers.Faults.Add("ChangeBattleShipAndCapA", Fault.Cut);
        Ada.Press("[[ready]]");
        Ada.Until(() => GuildBattleMgr.FindOwnRoom()?.PlayerStates.ContainsValue(RoomMates.Changed) == true && !BattleReadySceneMgr.Ins.Exists());
    }

    [Fact]
    public void Who_stays_fights_on_without_a_mate()
    {
        JoinBobsClan();
        Gather();
        Ada.Press("[[go]]");
        UntilBothFight();
        Bob.Dispose();
        Ada.Until(() => PVPMgr.Ins is { Result: not null }, 120);
    }

    /// <summary>The tries go on: whoever waits is in the battle again when the servers are.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_has_lost_the_servers_may_wait_or_go_home(bool isPatient)
    {
        Settings.Run.BattleSeconds = 300;
        JoinBobsClan();
        Gather();
        Ada.Press("[[go]]");
        UntilBothFight();
        Ada.Run(5);
        foreach (string server in (string[])["battle", "main", "update"]) Ada.Servers.Faults.Add(server, Fault.Cut, isPatient ? 70 : 1000);
        PVPClient.Ins!.Disconnect();
        MainClient.Ins!.Disconnect();
        Ada.Run(50);
        Assert.Null(Ada.Find<PromptDialogMgr>());
        Ada.Until(() => Ada.Find<PromptDialogMgr>()?.ContentText.Value == "[[no_harbour]]", 20);
        if (isPatient)
        {
            Ada.Until(() => Ada.Find<PromptDialogMgr>() == null && !PVPMgr.Ins.WaitReconnectResult, 30);
            return;
        }
        Ada.Press("[[ok]]");
        Ada.Until(() => Ada.Obstacle == "NetWorkTipsPanel", 60);
    }

    /// <summary>Each loses the line for a moment, first Bob, then Ada, who sails the bots until then.</summary>
    [Fact]
    public void Both_see_the_same_battle_whatever_they_have_missed()
    {
        FightForAWhile();
        Bob.Do(() => PVPClient.Ins!.Disconnect());
        Ada.Run(10);
        Compare();
        PVPClient.Ins!.Disconnect();
        Ada.Run(10);
        Assert.True(Bob.Ask(() => BattleInfo.Ins.IsAIHolder));
        Compare();

        void Compare() => Ada.Until(() => IsSame(Sea(), Bob.Ask(Sea)), 10, "They see another sea.");
        static bool IsSame(string ada, string bob)
        {
            var (hers, his) = (ada.Split(' '), bob.Split(' '));
            return hers.Length == his.Length && hers.Zip(his).All(pair => int.TryParse(pair.First, out int x) && int.TryParse(pair.Second, out int y) ? Math.Abs(x - y) < 8 : pair.First == pair.Second);
        }
    }

    /// <summary>A bot has emptied the launchers of her ship meanwhile.</summary>
    [Fact]
    public void Whose_line_is_back_launches_torpedoes_that_the_others_see()
    {
        FightForAWhile();
        Ada.Servers.Faults.Add("battle", Fault.Cut, 3);
        PVPClient.Ins!.Disconnect();
        long ada = GameData.MyPlayerInfo!.Id;
        Ada.Until(() => Seen().Length > 0);
        Ada.Until(() => !PVPMgr.Ins.WaitReconnectResult);
        Ada.Run(0.5);
        int[] old = Seen();
        PVPClient.Ins.Send(PVPMgr.Ins.MyShipControl.GetSyncTorpedoFire(default));
        Ada.Run(0.5);
        Assert.Equal(PVPMgr.Ins.MyShipControl.TorpedoBullets.Keys.Order(), Seen().Except(old).Order());

        int[] Seen() => Bob.Ask<long, int[]>(id => [.. PVPMgr.Ins.Ships[id].TorpedoBullets.Keys], ada);
    }

    /// <summary>Ada's other machine may take a while to follow, or ask her something first.</summary>
    [Fact]
    public void Who_signs_in_elsewhere_leaves_the_bots_to_those_who_fight_on()
    {
        FightForAWhile();
        using var other = new Stranger(Ada.Servers.Ports.Main);
        other.SignIn(Device.Id);
        Ada.Until(() => Ada.World.Scenes.Name == "login");
        Ada.Run(1);
        Assert.True(Bob.Ask(() => BattleInfo.Ins.IsAIHolder));
    }

    /// <summary>Ada sails the bots, and battle is joined.</summary>
    void FightForAWhile()
    {
        Settings.Run.BattleSeconds = 90;
        JoinBobsClan();
        Gather();
        Ada.Press("[[go]]");
        UntilBothFight();
        Ada.Until(() => BattleInfo.Ins.IsAIHolder);
        Ada.Run(20);
    }

    /// <summary>What a client knows: places in metres, and names of all else.</summary>
    static string Sea() => string.Join(' ', PVPMgr.Ins.Ships.Values
        .SelectMany(ship => new[] { $"{(int)ship.Node.Position.X}", $"{(int)ship.Node.Position.Z}", $"hp{ship.CurHP}", $"{ship.Die}" })
        .Concat(PVPMgr.Ins.Items.Keys.Select(id => $"item{id}")));

    /// <summary>Ada's, at the very moment in which she starts.</summary>
    [Theory]
    [MemberData(nameof(MenuFaultTests.Every), MemberType = typeof(MenuFaultTests))]
    public void A_bad_line_keeps_nobody_out_of_the_battle(Fault fault)
    {
        JoinBobsClan();
        Gather();
        Ada.Servers.Faults.Add("NotifyStartClanMatch", fault);
        Ada.Press("[[go]]");
        UntilBothFight(120);
    }

    /// <summary>He vanishes from her room, or from his own with her in it.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_team_without_a_mate_is_no_trap(bool isBobHost)
    {
        if (isBobHost)
        {
            Bob.Do(() => MenuMgr.Ins!.ChangeToTeamBattle());
            Until(() => TeamBattleMgr.Ins is { Players.Count: 1 });
            Bob.Ask<long, bool>(ada => { MenuMgr.Ins!.Play(TeamBattleMgr.Invite(ada)); return true; }, GameData.MyPlayerInfo!.Id);
            Ada.Press("[[team_invited_yes]]");
            Ada.Press("[[ready]]");
            Ada.Until(() => TeamBattleMgr.Ins!.States.Count == 2 && !TeamBattleMgr.Ins.States.ContainsValue(false));
            Bob.Dispose();
            Ada.Until(() => !TeamBattleMgr.Ins.Exists() && MenuMgr.Msm is { Node.IsShown: true });
            return;
        }
        MenuMgr.Ins!.ChangeToTeamBattle();
        Ada.Until(() => TeamBattleMgr.Ins is { Players.Count: 1 });
        MenuMgr.Ins.Play(TeamBattleMgr.Invite(Bob.Ask(() => GameData.MyPlayerInfo!.Id)));
        Until(() => Hand.Press(Mate.World, "[[team_invited_yes]]"));
        Ada.Until(() => TeamBattleMgr.Ins!.Players.Count == 2);
        Bob.Dispose();
        Ada.Until(() => TeamBattleMgr.Ins!.Players.Count == 1);
        Ada.Press("[[go]]");
        Ada.Until(() => PVPMgr.Ins.Exists());
    }

    [Fact]
    public void Who_waits_alone_in_her_own_room_comes_over_into_a_friend_s()
    {
        MenuMgr.Ins!.ChangeToTeamBattle();
        Ada.Until(() => TeamBattleMgr.Ins is { Players.Count: 1 });
        Bob.Do(() => MenuMgr.Ins!.ChangeToTeamBattle());
        Until(() => TeamBattleMgr.Ins is { Players.Count: 1 });
        Bob.Ask<long, bool>(ada => { MenuMgr.Ins!.Play(TeamBattleMgr.Invite(ada)); return true; }, GameData.MyPlayerInfo!.Id);
        Ada.Press("[[team_invited_yes]]");
        Ada.Run(3);
        Assert.Equal(Bob.Ask(() => TeamBattleMgr.Ins!.RoomId), TeamBattleMgr.Ins?.RoomId);
        Assert.False(TeamBattleMgr.Ins!.IsHost);
        Ada.Press("[[ready]]");
    }

    /// <summary>Ada opens a room and Bob comes, with another choice of ship.</summary>
    void Gather()
    {
        GuildSceneMgr.OpenRoom(0);
        Ada.Press("[[clan_room_open]]");
        Ada.Press("[[ready]]");
        Ada.Until(() => GuildBattleMgr.FindOwnRoom() != null);
        Bob.Do(() => GuildSceneMgr.OpenRoom(0));
        Until(() => Hand.Press(Mate.World, "[[join]]"));
        Until(() => Hand.Press(Mate.World, "[[change]]"));
        Until(() => Hand.Press(Mate.World, "[[ready]]"));
        Ada.Until(() => GuildBattleMgr.FindOwnRoom() is { Players.Count: > 1 } room && room.PlayerStates.ContainsValue(RoomMates.Changed));
    }
}
