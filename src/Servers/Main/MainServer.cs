using Google.Protobuf;
using Msg;

namespace Korvane;

/// <summary>
/// Accounts, economy and matchmaking. Every request "…R" has its answer "…A": the one that an office gives, otherwise a
/// <see cref="Refusal"/>. So no client ever waits in vain.
/// </summary>
sealed class MainServer
{
    const double SaveEvery = 2;     // seconds, for what happens without the players

    /// <summary>Seconds of silence after which a player is gone, for his friends too. A program that is only busy is back long before.</summary>
    const double Patience = 60;

    static readonly TimeSpan _clockSlack = TimeSpan.FromMinutes(1);

    readonly Dictionary<MsgType, Func<Account, byte[], IMessage?>> _rules = [];
    readonly Port _port;
    readonly Reception _reception;
    readonly TaskOffice _tasks;
    readonly IdleOffice _idle;
    readonly MatchOffice _matches;
    readonly ChatOffice _chat;
    readonly FriendOffice _friends;
    readonly FriendWatch _lookout;
    readonly NoticeOffice _notices;
    readonly TeamRoomOffice _teams;
    readonly ClanRoomOffice _clanRooms;
    readonly ClanLife _clanLife;
    double _unsaved;
    DateTime _latest;

    public MainServer(Port port, BattleServer battles, Settings settings, TimeProvider wall, Random dice)
    {
        _port = port;
        Settings = settings;
        Calendar = new Calendar(wall);
        Archive = new Archive(settings.Data);
        Accounts = new Accounts(Archive);
        Dice = dice;
        Battles = battles;
        battles.OriginOf = id => Accounts.Find(id)?.Origin;
        People = new People(this);
        Clans = new Clans(this);
        _reception = new Reception(this);

        _ = new PlayerOffice(this);
        _ = new FleetOffice(this);
        _ = new CaptainOffice(this);
        _ = new CrewOffice(this);
        _ = new WardrobeOffice(this);
        var chests = new ChestOffice(this);
        var gifts = new GiftOffice(this);
        var promotions = new PromotionOffice(this);
        _ = new ShopOffice(this, gifts, promotions);
        _tasks = new TaskOffice(this);
        _ = new AchievementOffice(this);
        _idle = new IdleOffice(this);
        var pass = new PassOffice(this);
        var fairs = new FairOffice(this);
        _ = new PurchaseOffice(this, new VipOffice(this), pass, promotions, fairs);
        _ = new SeasonOffice(this);
        _ = new EventOffice(this, fairs);
        _ = new SignOffice(this);
        _ = new CampaignOffice(this);
        _ = new MailOffice(this);
        _chat = new ChatOffice(this);
        _friends = new FriendOffice(this);
        _lookout = new FriendWatch(this, _friends);
        var videos = new AdOffice(this);
        _ = new ReportOffice(this);
        _notices = new NoticeOffice(this);

        var matches = new Matchmaker(this, new ResultOffice(this, chests, _tasks, pass, videos, fairs));
        _matches = new MatchOffice(this, matches);
        _teams = new TeamRoomOffice(this, matches);
        _matches.OnCancel = _teams.Cancel;
        var events = new EventMatchOffice(this, matches);

        _ = new RegisterOffice(this);
        _ = new MemberOffice(this);
        _ = new ClanShopOffice(this);
        _clanRooms = new ClanRoomOffice(this, matches, events);
        _clanLife = new ClanLife(this, new MeansOffice(this), new ClanChatOffice(this), new BossOffice(this), _clanRooms);
        _latest = Accounts.All.Select(account => account.LeftAt).DefaultIfEmpty().Max();
        port.OnCall = Welcome;
        port.MostInTurn = 10;       // requests cost more than a battle's news
    }

    public Settings Settings { get; }
    public Calendar Calendar { get; }
    public Archive Archive { get; }
    public Accounts Accounts { get; }
    public Random Dice { get; }
    public BattleServer Battles { get; }

    public People People { get; }
    public Clans Clans { get; }

    /// <summary>Completes the snapshot of a player with the times that an office keeps.</summary>
    public event Action<Account, Player>? OnSnapshot;

    /// <summary>Somebody has signed in.</summary>
    public event Action<Account>? OnCame;

    /// <summary>Somebody has got an answer, and with it perhaps another ship or name.</summary>
    public event Action<Account>? OnServed;

    /// <summary>
    /// How a request is answered. The rule changes accounts and clans as it likes: all of it is saved before anybody hears of it, and none
    /// of it stays when the rule throws.
    /// </summary>
    public void On<TAsk>(Func<Account, TAsk, IMessage?> rule) where TAsk : IMessage, new() =>
        _rules[Messages.TypeOf<TAsk>()] = (me, body) => rule(me, Common.UnpackMsg<TAsk>(body));

    public Player Snapshot(Account me)
    {
        var player = me.Info.Clone();
        OnSnapshot?.Invoke(me, player);
        return player;
    }

    /// <summary>Somebody has done something that a daily task may ask for.</summary>
    public void Done(Account me, int task, int times = 1) => _tasks.Count(me, task, times);

    public void Came(Account me) => OnCame?.Invoke(me);

    /// <summary>Tells somebody what others have done to him.</summary>
    public void Notify(Account me, NoticeType type, string text) => _notices.Tell(me, type, text);

    /// <summary>Tells something to everybody who is there.</summary>
    public void Tell(IMessage message)
    {
        foreach (var account in Accounts.All) account.Caller?.Send(message);
    }

    public void Advance(double seconds)
    {
        HeedClock();
        foreach (var account in Accounts.All)
            if (account.Caller is { Silence: > Patience } silent) silent.Close();
        _matches.Advance(seconds);
        _teams.Advance(seconds);
        _chat.Advance(seconds);
        _friends.Advance(seconds);
        _lookout.Advance(seconds);
        _clanLife.Advance(seconds);
        _idle.Advance(seconds);
        _unsaved += seconds;
        if (_unsaved < SaveEvery) return;
        _unsaved = 0;
        Archive.Save();
    }

    /// <summary>A clock that was wrong and is set right must not lock what waits for its time.</summary>
    void HeedClock()
    {
        var now = Calendar.Now;
        if (_latest - now > _clockSlack) Archive.SetBack(_latest - now, now);
        _latest = now;
    }

    void Welcome(Caller caller)
    {
        Account? me = null;
        caller.OnBody = body =>
        {
            if (me?.Caller != caller) me = null;        // he has signed in elsewhere
            var type = (MsgType)Common.UnpackMsgType(body);
            if (type == MsgType.ThePing)
            {
                caller.Answer(Common.UnpackMsg<Ping>(body));
                return;
            }
            long number = Common.UnpackNumber(body);
            if (me?.Recall(number) is { } given)
            {
                caller.Send(given);
                return;
            }

            IMessage? answer = null;
            var before = me;
            if (!_port.Do(() => Archive.Do(() => answer = Answer(caller, type, body, ref me)))) (me, answer) = (before, Refuse(type, before));
            if (before != me) Part(before);       // he has signed in as somebody else
            if (answer != null)
            {
                byte[] said = Common.PackMsg(answer);
                me?.Remember(number, said);
                caller.Send(said);
            }
            if (me != null) OnServed?.Invoke(me);
        };
        caller.OnGone = () => Part(me);

        void Part(Account? who)
        {
            if (who?.Caller != caller) return;
            (who.Caller, who.LeftAt) = (null, Calendar.Now);
        }
    }

    IMessage? Answer(Caller caller, MsgType type, byte[] body, ref Account? me) =>
        _reception.Answer(caller, type, body, ref me) is { } welcome ? welcome
        : me != null && _rules.TryGetValue(type, out var rule) && !_port.WillRefuse(Messages.Find((int)type)!.Name) ? rule(me, body)
        : Refuse(type, me);

    IMessage? Refuse(MsgType type, Account? me) => Refusal.Of(type, me, me == null ? null : Clans.Of(me.Id)?.Info);
}
