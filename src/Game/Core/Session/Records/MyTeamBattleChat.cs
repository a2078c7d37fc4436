namespace Korvane;

public sealed class MyTeamBattleChat : ChatLine
{
    public long RoomId { get; set; }

    public static MyTeamBattleChat ParseFrom(global::Msg.TeamBattleChat chat) => new()
    {
        Id = chat.Id,
        SenderId = chat.SenderID,
        Msg = chat.Msg,
        SendAt = GameData.TimeAgo(chat.SendAt),
        RoomId = chat.RoomId,
    };
}
