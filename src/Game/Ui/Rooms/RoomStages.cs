using Msg;

namespace Korvane;

/// <summary>Where friends gather for a battle.</summary>
static class RoomStages
{
    static void SetOut()
    {
        ClanStages.SetOut();
        (string Name, string Region, int Score, int State)[] friends = [("Barnaby", "CA", 402, 0), ("Lulu", "BE", 815, 0), ("Aykut", "TR", 960, -1), ("Petra", "CZ", 1288, -2), ("Finn", "FI", 877, 3000), ("Somchai", "TH", 1502, 259_200)];
        foreach (var (i, friend) in friends.Index())
            GameData.MyFriends[200 + i] = new MyFriend { Id = 200 + i, Name = friend.Name, Region = friend.Region, Score = friend.Score, State = friend.State };
    }

    [Template("Stages/TeamRoom")]
    static Node Room() => Stage.Menu(SetOut, menu => menu.Open<TeamBattleMgr>(room =>
    {
        room.Init((new JoinTeamBattleRoomA { Players = { ClanStages.Fighter(2), ClanStages.Fighter(0), ClanStages.Fighter(1), ClanStages.Fighter(3) }, States = "1,1,1,0" }, 1));
        room.Hear(new MyTeamBattleChat { Id = 1, RoomId = 1, SenderId = 100, Msg = "IN,902,Mira,Who takes the left side?", SendAt = GameData.Now });
        room.Hear(new MyTeamBattleChat { Id = 2, RoomId = 1, SenderId = 101, Msg = "IE,548,Old Tom,I do. My gun only points there.", SendAt = GameData.Now });
    }));

    [Template("Stages/TeamInvited")]
    static Node Invited() => Stage.Menu(SamplePlayer.SetOut, menu => menu.Show<InviteJoinTeamDialogMgr>().Init(new NotifyInviteJoinTeamBattleRoom { RoomId = 1, PlayerName = "Old Tom" }));

    [Template("Stages/TeamAsked")]
    static Node Asked() => Stage.Menu(SamplePlayer.SetOut, menu => menu.Show<ApplyJoinTeamDialogMgr>().Init(7, "Aykut"));
}
