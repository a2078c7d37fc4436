using Msg;

namespace Korvane;

/// <summary>World chat: a line reaches everybody who is there, its author too, and stays for a while. Rivals talk now and then, and answer players.</summary>
sealed class ChatOffice : Office
{
    const int Kept = 100, Before = 4, InSight = 6, LongestName = 32, Pause = 40;       // beats between two things that rivals have to say, on average
    const double Beat = 10;     // s

    readonly List<(WorldChat Line, DateTime At)> _lines = [];
    long _last;
    double _waited;

    public ChatOffice(MainServer server) : base(server)
    {
        _last = new DateTimeOffset(Calendar.Now).ToUnixTimeSeconds();
        On<WorldChatTalkR>(Talk);
        On<WorldChatListR>((_, _) =>
        {
            if (_lines.Count == 0) Begin();
            return new WorldChatListA { Chats = { _lines.Select(line => Aged(line.Line, line.At)) } };
        });
    }

    public void Advance(double seconds)
    {
        _waited += seconds;
        if (_waited < Beat) return;
        _waited = 0;
        if (Server.Accounts.All.Any(player => player.Caller != null) && Server.People.AnyRival(Dice) is { } rival) Live(rival);
    }

    /// <summary>Whoever comes first finds that others were there before him. They have the same numbers all day, so one has read them once.</summary>
    void Begin()
    {
        var dice = new Random(Calendar.Day);
        var (talk, rivals) = (ServerRules.Of.Bots.Talk.ToArray(), Server.People.Rivals.All.ToArray());
        dice.Shuffle(talk);
        dice.Shuffle(rivals);
        for (int i = 0; i < Before; i++)
        {
            var rival = Server.People.Find(rivals[i].Id)!;
            _lines.Add((new WorldChat { Id = Calendar.Day * Before + i, SenderID = rival.Id, Msg = rival.SayKey(talk[i]) }, Calendar.Now.AddMinutes(7 * (i - Before))));
        }
    }

    void Live(Person rival)
    {
        var rules = ServerRules.Of.Bots;
        if (_lines.LastOrDefault().Line is { } last && Server.Accounts.Find(last.SenderID) is { } player)
        {
            if (Dice.Next(3) > 0) Tell(rival, rival.SayKey(Dice.Pick(rules.Answers.Where(IsNew))), player.Info.Name);
        }
        else if (Dice.Next(Pause) == 0) Tell(rival, rival.SayKey(Dice.Pick(rules.Talk.Where(IsNew))));
    }

    /// <summary>Nobody repeats what still stands on the screen.</summary>
    bool IsNew(string words) => !_lines.TakeLast(InSight).Any(line => line.Line.Msg.Contains(words, StringComparison.Ordinal));

    WorldChatTalkA Talk(Account me, WorldChatTalkR said)
    {
        var who = Server.People.Of(me);
        if (who.Say(said.Msg) is { } words) Tell(who, words, said.ReplyName.Length > LongestName ? "" : said.ReplyName);
        return new WorldChatTalkA();
    }

    void Tell(Person who, string words, string to = "")
    {
        var line = new WorldChat { Id = ++_last, SenderID = who.Id, ReplyName = to, Msg = words };
        _lines.Add((line, Calendar.Now));
        if (_lines.Count > Kept) _lines.RemoveAt(0);
        Server.Tell(line);
    }

    WorldChat Aged(WorldChat line, DateTime at)
    {
        line.SendAt = Calendar.Since(at);
        return line;
    }
}
