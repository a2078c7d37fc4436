using Msg;

namespace Korvane;

/// <summary>World chat: a line reaches everybody who is there, its author too, and stays for a while.</summary>
sealed class ChatOffice : Office
{
    const int Kept = 100, Longest = 200;

    readonly List<(WorldChat Line, DateTime At)> _lines = [];
    long _last;

    public ChatOffice(MainServer server) : base(server)
    {
        _last = new DateTimeOffset(Calendar.Now).ToUnixTimeSeconds();
        On<WorldChatTalkR>(Talk);
        On<WorldChatListR>((_, _) => new WorldChatListA { Chats = { _lines.Select(line => Aged(line.Line, line.At)) } });
    }

    WorldChatTalkA Talk(Account me, WorldChatTalkR said)
    {
        string text = said.Msg.Trim();
        if (text.Length is 0 or > Longest) return new WorldChatTalkA();
        // Clients cut a line at its first three commas.
        var line = new WorldChat
        {
            Id = ++_last, SenderID = me.Id, ReplyName = said.ReplyName,
            Msg = $"{(me.Info.Region == "" ? "NAN" : me.Info.Region)},{me.Info.Score},{me.Info.Name.Replace(',', ' ')},{text}",
        };
        _lines.Add((line, Calendar.Now));
        if (_lines.Count > Kept) _lines.RemoveAt(0);
        Server.Tell(line);
        return new WorldChatTalkA();
    }

    WorldChat Aged(WorldChat line, DateTime at)
    {
        line.SendAt = Calendar.Since(at);
        return line;
    }
}
