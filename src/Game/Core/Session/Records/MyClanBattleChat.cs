namespace Korvane;

public sealed class MyClanBattleChat
{
    public long Id { get; set; }
    public long SenderId { get; set; }
    public string Msg { get; set; } = "";
    public DateTimeOffset SendAt { get; set; }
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
