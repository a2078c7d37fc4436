using Msg;

namespace Korvane;

/// <summary>What others do in the clan's battle rooms.</summary>
public sealed partial class MainClient
{
    public event Action<MyClanMatchRoom>? OnClanMatchRoom;
    public event Action<MyClanBattleChat>? OnClanBattleChat;

    void HearClanRooms()
    {
        _pushes.On<ClanBattleChat>(this, chat => OnClanBattleChat?.Invoke(MyClanBattleChat.ParseFrom(chat)));
        _pushes.On<ClanMatchRoom>(this, room =>
        {
            var mine = GameData.ClanMatchRooms[room.RoomId] = MyClanMatchRoom.ParseFrom(room);
            OnClanMatchRoom?.Invoke(mine);
        });
        _pushes.On<ClanMatchRoomPlayerIn>(this, change =>
        {
            if (!GameData.ClanMatchRooms.TryGetValue(change.RoomId, out var room)) return;
            room.Players.Add(change.Player);
            room.PlayerStates[change.Player.Id] = RoomMates.Ready;
        });
        _pushes.On<NotifyStartChangeBattleShipAndCap>(this, change =>
        {
            if (GameData.ClanMatchRooms.TryGetValue(change.RoomId, out var room)) room.PlayerStates[change.PlayerId] = RoomMates.Choosing;
        });
        _pushes.On<NotifyChangeBattleShipAndCap>(this, change =>
        {
            if (!GameData.ClanMatchRooms.TryGetValue(change.RoomId, out var room)) return;
            room.SetPlayer(change.Player);
            room.PlayerStates[change.Player.Id] = RoomMates.Changed;
        });
        _pushes.On<ClanMatchRoomPlayerOut>(this, change =>
        {
            if (!GameData.ClanMatchRooms.TryGetValue(change.RoomId, out var room)) return;
            bool isCreator = room.Players.FirstOrDefault()?.Id == change.PlayerId;
            if (isCreator)
            {
                GameData.ClanMatchRooms.Remove(change.RoomId);
                BattleReadySceneMgr.Ins?.DestroyById(change.RoomId);
                long me = GameData.MyPlayerInfo!.Id;
                if (change.PlayerId != me && room.GetPlayerById(me) != null) MenuMgr.Ins?.ShowTips("[[bad_room]]");
            }
            else
            {
                room.Players.RemoveAll(player => player.Id == change.PlayerId);
                room.PlayerStates.Remove(change.PlayerId);
            }
        });
    }
}
