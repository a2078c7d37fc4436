namespace Korvane;

public sealed class MyClanBattleChat : ChatLine
{
    public long RoomId { get; set; }

    public static MyClanBattleChat ParseFrom(global::Msg.ClanBattleChat chat) => new()
    {
        Id = chat.Id,
        SenderId = chat.SenderID,
        Msg = chat.Msg,
        SendAt = GameData.TimeAgo(chat.SendAt),
        RoomId = chat.RoomId,
    };
}
