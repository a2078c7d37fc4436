using Msg;

namespace Korvane;

/// <summary>
/// Rooms in which players gather for a battle: those of the clan, and those that a player opens for friends. What others do
/// there, and the battle itself, comes unasked.
/// </summary>
public sealed partial class MainClient
{
    /// <summary>The clan's rooms.</summary>
    public async Routine SearchClanMatchRoom()
    {
        var a = await DoRequest<SearchClanMatchRoomA>(new SearchClanMatchRoomR());
        GameData.ClanMatchRooms.Clear();
        foreach (var room in a.Rooms) GameData.ClanMatchRooms[room.RoomId] = MyClanMatchRoom.ParseFrom(room);
    }

    public async Routine<bool> CreateClanMatchRoom(int mode) =>
        (await DoRequest<CreateClanMatchRoomA>(new CreateClanMatchRoomR { Type = mode })).IsSucessful;

    public async Routine<JoinClanMatchRoomA.Types.Rlt> JoinClanMatchRoom(long id) =>
        (await DoRequest<JoinClanMatchRoomA>(new JoinClanMatchRoomR { RoomId = id })).Rlt;

    public async Routine<bool> LeaveClanMatchRoom(long id) =>
        (await DoRequest<LeaveClanMatchRoomA>(new LeaveClanMatchRoomR { RoomId = id })).IsSuccessful;

    /// <summary>The player goes to choose his ship and captain for a room.</summary>
    public async Routine StartChangeBattleShipAndCap(long id) =>
        await DoRequest<StartChangeBattleShipAndCapA>(new StartChangeBattleShipAndCapR { RoomId = id });

    /// <summary>He has chosen.</summary>
    public async Routine<ChangeBattleShipAndCapA> EndChangeBattleShipAndCap(long id) =>
        await DoRequest<ChangeBattleShipAndCapA>(new ChangeBattleShipAndCapR { RoomId = id });

    public async Routine StartClanMatch(long id, bool isLimit) =>
        await DoRequest<StartClanMatchA>(new StartClanMatchR { RoomId = id, IsLimit = isLimit });

    /// <summary>Talks in the clan's room that is chosen.</summary>
    public async Routine ClanBattleTalk(string msg) =>
        await DoRequest<ClanBattleChatTalkA>(new ClanBattleChatTalkR { Msg = msg, RoomId = GameData.ClanMatchRoomId });

    public async Routine<CreateTeamBattleRoomA> CreateTeamBattle() => await DoRequest<CreateTeamBattleRoomA>(new CreateTeamBattleRoomR());

    public async Routine<JoinTeamBattleRoomA> JoinTeamBattle(long roomId) =>
        await DoRequest<JoinTeamBattleRoomA>(new JoinTeamBattleRoomR { RoomId = roomId });

    public async Routine<bool> LeaveTeamBattleRoom(long roomId) =>
        (await DoRequest<LeaveTeamBattleRoomA>(new LeaveTeamBattleRoomR { RoomId = roomId })).IsSuccessful;

    /// <summary>Asks to be let into a friend's room.</summary>
    public async Routine<ApplyJoinTeamBattleRoomA.Types.Rlt> ApplyJoinTeamBattleRoom(long playerId) =>
        (await DoRequest<ApplyJoinTeamBattleRoomA>(new ApplyJoinTeamBattleRoomR { PlayerId = playerId })).Rlt;

    public async Routine<InviteJoinTeamBattleRoomA.Types.Rlt> InviteJoinTeamBattleRoom(long playerId) =>
        (await DoRequest<InviteJoinTeamBattleRoomA>(new InviteJoinTeamBattleRoomR { PlayerId = playerId })).Rlt;

    public async Routine ChangeTeamBattleState(bool isReady, long roomId) =>
        await DoRequest<ChangeTeamBattleStateA>(new ChangeTeamBattleStateR { IsReady = isReady, RoomId = roomId });

    public async Routine<StartTeamBattleA.Types.Rlt> StartTeamBattle(long roomId) =>
        (await DoRequest<StartTeamBattleA>(new StartTeamBattleR { RoomId = roomId })).Rlt;

    public async Routine<CheckTeamBattleStateA> CheckTeamBattleState(long roomId) =>
        await DoRequest<CheckTeamBattleStateA>(new CheckTeamBattleStateR { RoomId = roomId });

    public async Routine TeamBattleTalk(string msg, long roomId) =>
        await DoRequest<TeamBattleChatTalkA>(new TeamBattleChatTalkR { Msg = msg, RoomId = roomId });
}
