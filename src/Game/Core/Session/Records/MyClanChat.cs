namespace Korvane;

/// <summary>Its text has fields between commas, other ones for each kind.</summary>
public sealed class MyClanChat
{
    public long Id { get; set; }
    public long SenderId { get; set; }
    public string Msg { get; set; } = "";
    public DateTimeOffset SendAt { get; set; }
    public global::Msg.ClanChatType MsgType { get; set; }

    public static MyClanChat ParseFrom(global::Msg.ClanChat chat) => new()
    {
        Id = chat.Id,
        SenderId = chat.SenderID,
        Msg = chat.Msg,
        SendAt = GameData.TimeAgo(chat.SendAt),
        MsgType = chat.MsgType,
    };
}
