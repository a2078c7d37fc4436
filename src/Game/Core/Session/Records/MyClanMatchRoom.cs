namespace Korvane;

/// <summary>A room in which clan members gather for a battle.</summary>
public sealed class MyClanMatchRoom
{
    public long Id { get; set; }
    public int Mode { get; set; }
    public int MapType { get; set; }
    public DateTimeOffset CreateTime { get; set; }
    public List<Msg.Player4ClanMatch> Players { get; set; } = [];

    /// <summary>By player: one of <see cref="RoomMates"/>.</summary>
    public Dictionary<long, int> PlayerStates { get; set; } = [];

    public static MyClanMatchRoom ParseFrom(Msg.ClanMatchRoom room) => new()
    {
        Id = room.RoomId,
        Mode = room.Type,
        MapType = room.Mode,
        CreateTime = GameData.TimeAgo(room.CreateAt),
        Players = [.. room.Players],
        PlayerStates = room.Players.Zip(CommaList.Ints(room.PlayersStatus)).ToDictionary(pair => pair.First.Id, pair => pair.Second),
    };

    public Msg.Player4ClanMatch? GetPlayerById(long playerId) => Players.Find(player => player.Id == playerId);

    public bool IsReady(long playerId) => PlayerStates.GetValueOrDefault(playerId) is RoomMates.Ready or RoomMates.Changed;

    /// <summary>Until when it waits for its battle; a clan event that is over closes it sooner.</summary>
    public DateTimeOffset End
    {
        get
        {
            var end = CreateTime.AddSeconds(Config.clan.Row.BattleRoomDur);
            return GameData.ClanEvent is { } match && match.CurEndTime < end ? match.CurEndTime : end;
        }
    }

    public static bool IsOpen(long room) => GameData.ClanMatchRooms.TryGetValue(room, out var known) && GameData.GetNowTimeSpanSec(known.End) >= 1;

    /// <summary>Renews what is known of someone in the room.</summary>
    public void SetPlayer(Msg.Player4ClanMatch player)
    {
        int at = Players.FindIndex(one => one.Id == player.Id);
        if (at >= 0) Players[at] = player;
    }
}
