using Msg;

namespace Korvane;

/// <summary>Who was away reads on the board what happened to him meanwhile. Clients remember by the number what they have read.</summary>
sealed class NoticeOffice : Office
{
    const int Kept = 3, KeptDays = 7, MostNames = 12;

    public NoticeOffice(MainServer server) : base(server) => On<NoticeRecordsR>((me, _) =>
    {
        me.News.RemoveAll(news => news.At < Calendar.Now.AddDays(-KeptDays));
        return new NoticeRecordsA { Notices = { me.News.Select(Show) } };
    });

    /// <summary>Tells it at once, or keeps it for his return.</summary>
    public void Tell(Account me, NoticeType type, string text)
    {
        if (me.Caller is { } caller) caller.Send(new Notice { MsgType = type, Msg = text });
        else if (Read(type, text) is { } what) Keep(me, type, what);
    }

    /// <summary>What is worth telling later: the rest can be seen in the clan.</summary>
    static string? Read(NoticeType type, string text) => type switch
    {
        NoticeType.NtBeDonated => text.Split(',', 3)[2],
        NoticeType.NtClanInvite => text[(text.IndexOf(',') + 1)..text.LastIndexOf(',')],      // a clan's name may have commas
        NoticeType.NtChangeJob or NoticeType.NtClanExpel => text,
        _ => null,
    };

    /// <summary>One notice of each kind. New news in it make it a new one, which gathers the pieces that have come since he left.</summary>
    void Keep(Account me, NoticeType type, string what)
    {
        var before = me.News.Find(news => news.Type == type);
        if (before != null) me.News.Remove(before);
        bool isGathered = type == NoticeType.NtBeDonated && before?.At >= me.LeftAt;
        me.News.Insert(0, new News { Id = me.NextNumber(), Type = type, At = Calendar.Now, What = [.. isGathered ? before!.What : [], what] });
        if (me.News.Count > Kept) me.News.RemoveAt(Kept);
    }

    Notice Show(News news)
    {
        string what = Plain(news.What[^1]);
        var (title, text) = news.Type switch
        {
            NoticeType.NtBeDonated => ("[[notice_pieces]]", string.Join(", ", news.What.CountBy(Plain).TakeLast(MostNames).Select(from => $"{from.Key}: {from.Value}"))),
            NoticeType.NtClanInvite => ("[[notice_joined]]", what),
            NoticeType.NtChangeJob => ("[[notice_job]]", $"[[guild_job{what}]]"),
            _ => ("[[home_clan]]", "[[fired_notice]]"),
        };
        return new Notice { Id = news.Id, MsgType = news.Type, Sender = title, Msg = text, SendAt = Calendar.Since(news.At) };
    }

    /// <summary>The board reads keys and colours, which no name may bring.</summary>
    static string Plain(string name) => name.Replace('<', '‹').Replace("[[", "[");
}
