using Msg;

namespace Korvane.Tests;

/// <summary>Two whole clients on the same servers, and what becomes of one when the other is gone.</summary>
public sealed class TogetherTests : IDisposable
{
    readonly Sailor _ada = new(settings => settings.BattleSeconds = 20);
    readonly Mate _bob;

    public TogetherTests()
    {
        _bob = _ada.Meet();
        Admit(Device.Id, "Ada");
        Admit("mate", "Bob");
        _ada.Login();
        _bob.Do(() => Mate.World.Scenes.Load("login"));
        Until(() => Mate.World.Root.All<ProtocolMgr>().Any() || Mate.World.Scenes.Name == "menu1");
        _bob.Do(() => Mate.World.Root.All<ProtocolMgr>().FirstOrDefault()?.Continue());
        Until(() => Mate.World.Scenes.Name == "menu1");
        _ada.Run(3);
        Hand.DismissGreetings();
        _bob.Do(Hand.DismissGreetings);
        _ada.Run(1);
    }

    public void Dispose() => _ada.Dispose();

    void Admit(string device, string name) => _ada.Servers.Admit(device,
        new Player { Name = name, Region = "GB", Lv = 6, Score = 300, BestScore = 300, Gold = 5000, Gem = 500, NowShip = 1, NowCaptain = 1, NewFightCnt = 4, FightTimes = 50 },
        [new Ship { CfgId = 1, Builded = true, Lv = 3, Grade = 1, NowCaptain = 1, CannonPices = 5 }], [new Msg.Captain { CfgId = 1, Lv = 1, Onwed = true }]);

    /// <summary>Until it is so with Bob.</summary>
    void Until(Func<bool> isSo) => _ada.Until(() => _bob.Ask(isSo), otherwise: "Bob still waits.");

    [Fact]
    public void They_found_a_clan_talk_help_each_other_and_fight_side_by_side()
    {
        GuildSceneMgr.Open();
        _ada.Press("[[clan_found]]");
        _ada.Until(() => _ada.Find<EditGuildInfoDialogMgr>() != null);
        _ada.Run(1);
        _ada.Find<EditGuildInfoDialogMgr>()!.NameInput.Content = "Night Owls";
        _ada.Press("[[clan_found]]");
        _ada.Until(() => GameData.MyPlayerInfo!.ClanName == "Night Owls");

        _bob.Do(GuildSceneMgr.Open);
        Until(() => Mate.World.Root.All<SearchMgr>().Any(search => search.Node.IsShown));
        _ada.Run(1);
        _bob.Do(() =>
        {
            var search = Mate.World.Root.All<SearchMgr>().Single();
            search.NameInput.Content = "Night Owls";
            search.Search(recommend: false);
        });
        Until(() => GameData.Clans.Count == 1 && Hand.Press(Mate.World, "[[join]]"));
        Until(() => GameData.MyPlayerInfo!.ClanName == "Night Owls" && GuildChatMgr.Ins is { Node.IsShown: true });

        _bob.Do(() => Mate.World.Root.All<ChatInput>().First(input => input.Node.IsShown).Field.Content = "Evening, <b>all</b>");
        Until(() => Hand.Press(Mate.World, "[[sent_message]]"));
        _ada.Until(() => _ada.World.Root.All<ChatTextItemUI>().Any(line => line.Node.IsShown && line is { Name: "Bob", Str: "Evening, <b>all</b>" }));

        int had = GameData.AllShips[1].CannonPices;
        _ada.Press("[[clan_ask]]");
        _ada.Press("[[cannon]]");
        Until(() => Hand.Press(Mate.World, "[[clan_requests]]"));
        Until(() => Hand.Press(Mate.World, "[[clan_request_give]]"));
        _ada.Until(() => GameData.AllShips[1].CannonPices > had);

        Gather();
        _ada.Press("[[go]]");
        _ada.Until(() => PVPMgr.Ins.Exists() && _bob.Ask(() => PVPMgr.Ins.Exists()));
        long bob = _bob.Ask(() => GameData.MyPlayerInfo!.Id);
        _ada.Until(() => PVPMgr.Ins.Ships.TryGetValue(bob, out var ship) && ship.Body.Team == Team.Own);
    }

    [Fact]
    public void A_member_can_leave_when_the_leader_is_gone()
    {
        JoinBobsClan();
        _bob.Dispose();
        GuildSceneMgr.Open();
        _ada.Press("[[clan_ours]]");
        _ada.Press("[[quite]]");
        _ada.Press("[[yes]]");
        _ada.Until(() => GameData.MyPlayerInfo!.ClanTag == "");
        _ada.Press("[[clan_found]]");
    }

    [Fact]
    public void A_battle_room_ends_with_its_host_and_leaves_nobody_behind()
    {
        JoinBobsClan();
        _bob.Do(() => Hand.Do(Mate.World, MainClient.Ins!.CreateClanMatchRoom(1)));
        GuildSceneMgr.OpenRoom(0);
        _ada.Press("[[join]]");
        _ada.Until(() => GuildBattleMgr.FindOwnRoom() != null);
        _bob.Dispose();
        _ada.Until(() => GuildBattleMgr.FindOwnRoom() == null);
        _ada.Press("[[clan_room_open]]");
        _ada.Press("[[ready]]");
        _ada.Until(() => GuildBattleMgr.FindOwnRoom() != null);
    }

    [Fact]
    public void Who_stays_fights_on_without_a_mate()
    {
        JoinBobsClan();
        Gather();
        _ada.Press("[[go]]");
        _ada.Until(() => PVPMgr.Ins.Exists() && _bob.Ask(() => PVPMgr.Ins.Exists()));
        _bob.Dispose();
        _ada.Until(() => PVPMgr.Ins is { Result: not null }, 120);
    }

    /// <summary>Ada's, at the very moment in which she starts.</summary>
    [Theory]
    [MemberData(nameof(MenuFaultTests.Every), MemberType = typeof(MenuFaultTests))]
    public void A_bad_line_keeps_nobody_out_of_the_battle(Fault fault)
    {
        JoinBobsClan();
        Gather();
        _ada.Servers.Faults.Add("NotifyStartClanMatch", fault);
        _ada.Press("[[go]]");
        _ada.Until(() => PVPMgr.Ins.Exists() && _bob.Ask(() => PVPMgr.Ins.Exists()), 120);
    }

    /// <summary>He vanishes from her room, or from his own with her in it.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_team_without_a_mate_is_no_trap(bool isBobHost)
    {
        if (isBobHost)
        {
            _bob.Do(() => MenuMgr.Ins!.ChangeToTeamBattle());
            Until(() => TeamBattleMgr.Ins is { Players.Count: 1 });
            _bob.Ask<long, bool>(ada => { MenuMgr.Ins!.Play(TeamBattleMgr.Invite(ada)); return true; }, GameData.MyPlayerInfo!.Id);
            _ada.Press("[[team_invited_yes]]");
            _ada.Press("[[ready]]");
            _ada.Until(() => TeamBattleMgr.Ins!.States.Count == 2 && !TeamBattleMgr.Ins.States.ContainsValue(false));
            _bob.Dispose();
            _ada.Until(() => !TeamBattleMgr.Ins.Exists() && MenuMgr.Msm is { Node.IsShown: true });
            return;
        }
        MenuMgr.Ins!.ChangeToTeamBattle();
        _ada.Until(() => TeamBattleMgr.Ins is { Players.Count: 1 });
        MenuMgr.Ins.Play(TeamBattleMgr.Invite(_bob.Ask(() => GameData.MyPlayerInfo!.Id)));
        Until(() => Hand.Press(Mate.World, "[[team_invited_yes]]"));
        _ada.Until(() => TeamBattleMgr.Ins!.Players.Count == 2);
        _bob.Dispose();
        _ada.Until(() => TeamBattleMgr.Ins!.Players.Count == 1);
        _ada.Press("[[go]]");
        _ada.Until(() => PVPMgr.Ins.Exists());
    }

    void JoinBobsClan()
    {
        _bob.Do(() => Hand.Do(Mate.World, MainClient.Ins!.CreateClan("Night Owls", "GB", "", 1, 1, 12)));
        Until(() => GameData.MyPlayerInfo!.ClanTag != "");
        _ada.Do(Join());
        _ada.Until(() => GameData.MyPlayerInfo!.ClanTag != "");

        static async Routine Join()
        {
            await MainClient.Ins!.SearchClan("Night Owls", 1, 40, 0, recommend: false);
            await MainClient.Ins.ApplyJoinClan(GameData.Clans[0].Tag, GameData.Clans[0].Name, GameData.Clans[0].Icon);
        }
    }

    /// <summary>Ada opens a room and Bob comes, with another choice of ship.</summary>
    void Gather()
    {
        GuildSceneMgr.OpenRoom(0);
        _ada.Press("[[clan_room_open]]");
        _ada.Press("[[ready]]");
        _ada.Until(() => GuildBattleMgr.FindOwnRoom() != null);
        _bob.Do(() => GuildSceneMgr.OpenRoom(0));
        Until(() => Hand.Press(Mate.World, "[[join]]"));
        Until(() => Hand.Press(Mate.World, "[[change]]"));
        Until(() => Hand.Press(Mate.World, "[[ready]]"));
        _ada.Until(() => GuildBattleMgr.FindOwnRoom() is { Players.Count: > 1 } room && room.PlayerStates.ContainsValue(MyClanMatchRoom.Changed));
    }
}
