namespace Korvane;

public sealed class MyNotice
{
    public long Id { get; set; }
    public global::Msg.NoticeType MsgType { get; set; }
    public string Msg { get; set; } = "";
    public DateTimeOffset SendAt { get; set; }
    public string Sender { get; set; } = "";

    public static MyNotice ParseFrom(global::Msg.Notice notice) => new()
    {
        Id = notice.Id,
        MsgType = notice.MsgType,
        Msg = notice.Msg,
        SendAt = GameData.TimeAgo(notice.SendAt),
        Sender = notice.Sender,
    };
}
