namespace Korvane;

/// <summary>Its text is "region,score,name,words".</summary>
public sealed class MyWorldChat : ChatLine
{
    public string ReplyName { get; set; } = "";

    public static MyWorldChat ParseFrom(global::Msg.WorldChat chat) => new()
    {
        Id = chat.Id,
        SenderId = chat.SenderID,
        Msg = chat.Msg,
        SendAt = GameData.TimeAgo(chat.SendAt),
        ReplyName = chat.ReplyName,
    };
}
