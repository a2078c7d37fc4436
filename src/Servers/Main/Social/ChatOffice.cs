using Msg;

namespace Korvane;

/// <summary>World chat: a line reaches everybody who is there, its author too, and stays for a while.</summary>
sealed class ChatOffice : Office
{
    const int Kept = 100;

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
        if (Server.People.Of(me).Say(said.Msg) is not { } words) return new WorldChatTalkA();
        var line = new WorldChat { Id = ++_last, SenderID = me.Id, ReplyName = said.ReplyName, Msg = words };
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
