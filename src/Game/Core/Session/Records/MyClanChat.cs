namespace Korvane;

/// <summary>Its text has fields between commas, other ones for each kind.</summary>
public sealed class MyClanChat : ChatLine
{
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
