using Google.Protobuf;
using Google.Protobuf.Reflection;
using Msg;

namespace Korvane;

/// <summary>
/// Accounts, economy and matchmaking. Every request "…R" has its answer "…A": the one that an office gives, otherwise an
/// empty one, which mostly means "refused" and never leaves a client waiting.
/// </summary>
sealed class MainServer
{
    const double SaveEvery = 2;     // seconds

    readonly Dictionary<MsgType, Func<Account, byte[], IMessage?>> _rules = [];
    readonly Reception _reception;
    double _unsaved;

    public MainServer(Port port, BattleServer battles, ServerSettings settings, Random dice)
    {
        Calendar = new Calendar(settings.Wall);
        Accounts = new Accounts(settings.Folder);
        Dice = dice;
        Battles = battles;
        _reception = new Reception(this);
        _ = new PlayerOffice(this);
        port.OnCall = Welcome;
    }

    public Calendar Calendar { get; }
    public Accounts Accounts { get; }
    public Random Dice { get; }
    public BattleServer Battles { get; }

    public void On<TAsk>(Func<Account, TAsk, IMessage?> rule) where TAsk : IMessage, new() =>
        _rules[Messages.TypeOf<TAsk>()] = (me, body) => rule(me, Common.UnpackMsg<TAsk>(body));

    public void Advance(double seconds)
    {
        _unsaved += seconds;
        if (_unsaved < SaveEvery) return;
        _unsaved = 0;
        Save();
    }

    public void Save() => Accounts.Save();

    void Welcome(Caller caller)
    {
        Account? me = null;
        caller.OnBody = body =>
        {
            if (me?.Caller != caller) me = null;        // he has signed in elsewhere
            var type = (MsgType)Common.UnpackMsgType(body);
            if (type == MsgType.ThePing)
                caller.Answer(Common.UnpackMsg<Ping>(body));
            else if (_reception.Answer(caller, type, body, ref me) is { } welcome)
                caller.Send(welcome);
            else if (me != null && _rules.TryGetValue(type, out var rule))
            {
                me.IsChanged = true;
                if (rule(me, body) is { } answer) caller.Send(answer);
            }
            else if (EmptyAnswer((int)type) is { } empty)
                caller.Send(empty);
        };
        caller.OnGone = () =>
        {
            if (me?.Caller == caller) me.Caller = null;
        };
    }

    static IMessage? EmptyAnswer(int request)
    {
        if (Messages.Find(request) is not { } asked || !asked.Name.EndsWith('R')) return null;
        var answer = asked.File.FindTypeByName<MessageDescriptor>(asked.Name[..^1] + "A");
        return answer == null ? null : Messages.New(answer.Index);
    }
}
