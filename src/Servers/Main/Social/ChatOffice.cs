using Msg;

namespace Korvane;

/// <summary>What was last said to everybody.</summary>
sealed class WorldChatRecord
{
    public List<WorldChatLine> Lines { get; set; } = [];
}

sealed class WorldChatLine
{
    public WorldChat Chat { get; set; } = new();
    public DateTime At { get; set; }
}

/// <summary>World chat: a line reaches everybody who is there, its author too, and stays for a while. Rivals talk now and then, and answer players.</summary>
sealed class ChatOffice : Office
{
    const int Kept = 100, Before = 4, InSight = 6, LongestName = 32, Pause = 40;       // beats between two things that rivals have to say, on average
    const double Beat = 10;     // s
    const int Silence = 86400;  // s

    readonly WorldChatRecord _record;
    long _last;
    double _waited;

    public ChatOffice(MainServer server) : base(server)
    {
        var shelf = server.Archive.Open<WorldChatRecord>("chat");
        if (shelf.All.Count == 0) shelf.Add("world", new WorldChatRecord());
        _record = shelf.All[0];
        // Clients know a line by its number, whatever the clock says.
        _last = Lines.Select(line => line.Chat.Id).Append(new DateTimeOffset(Calendar.Now).ToUnixTimeSeconds()).Max();
        On<WorldChatTalkR>(Talk);
        On<WorldChatListR>((_, _) =>
        {
            if (!Lines.Any(line => Calendar.Since(line.At) < Silence)) Begin();
            return new WorldChatListA { Chats = { Lines.Select(Aged) } };
        });
    }

    List<WorldChatLine> Lines => _record.Lines;

    public void Advance(double seconds)
    {
        _waited += seconds;
        if (_waited < Beat) return;
        _waited = 0;
        if (Server.Accounts.All.Any(player => player.Caller != null) && Server.People.AnyRival(Dice) is { } rival) Live(rival);
    }

    /// <summary>Whoever comes after a long silence finds that others were there before him.</summary>
    void Begin()
    {
        var (talk, rivals) = (ServerRules.Of.Bots.Talk.ToArray(), Server.People.Rivals.All.ToArray());
        Dice.Shuffle(talk);
        Dice.Shuffle(rivals);
        for (int i = 0; i < Before; i++)
        {
            var rival = Server.People.Find(rivals[i].Id)!;
            Keep(new WorldChat { SenderID = rival.Id, Msg = rival.SayKey(talk[i]) }, Calendar.Now.AddMinutes(7 * (i - Before)));
        }
    }

    void Live(Person rival)
    {
        var rules = ServerRules.Of.Bots;
        if (Lines.LastOrDefault() is { } last && Server.Accounts.Find(last.Chat.SenderID) is { } player)
        {
            if (Dice.Next(3) > 0) Tell(rival, rival.SayKey(Dice.Pick(rules.Answers.Where(IsNew))), player.Info.Name);
        }
        else if (Dice.Next(Pause) == 0) Tell(rival, rival.SayKey(Dice.Pick(rules.Talk.Where(IsNew))));
    }

    /// <summary>Nobody repeats what still stands on the screen.</summary>
    bool IsNew(string words) => !Lines.TakeLast(InSight).Any(line => line.Chat.Msg.Contains(words, StringComparison.Ordinal));

    WorldChatTalkA Talk(Account me, WorldChatTalkR said)
    {
        var who = Server.People.Of(me);
        if (who.Say(said.Msg) is { } words) Tell(who, words, said.ReplyName.Length > LongestName ? "" : said.ReplyName);
        return new WorldChatTalkA();
    }

    void Tell(Person who, string words, string to = "") =>
        Server.Tell(Keep(new WorldChat { SenderID = who.Id, ReplyName = to, Msg = words }, Calendar.Now));

    WorldChat Keep(WorldChat line, DateTime at)
    {
        line.Id = ++_last;
        Lines.Add(new WorldChatLine { Chat = line, At = at });
        if (Lines.Count > Kept) Lines.RemoveAt(0);
        return line;
    }

    WorldChat Aged(WorldChatLine line)
    {
        var chat = line.Chat.Clone();
        chat.SendAt = Calendar.Since(line.At);
        return chat;
    }
}
