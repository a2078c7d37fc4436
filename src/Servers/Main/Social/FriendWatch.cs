using Msg;

namespace Korvane;

/// <summary>Lets friends and clan mates see who comes, goes, fights, or waits for a battle.</summary>
sealed class FriendWatch(MainServer server, FriendOffice friends)
{
    const double Beat = 2;      // s

    /// <summary>When the servers start nobody is there, so whoever comes before the first look is news too.</summary>
    readonly Dictionary<long, (int Presence, int State, int Score)> _seen = server.Accounts.All.ToDictionary(me => me.Id, me => (1, 1, me.Info.Score));

    double _waited;

    public void Advance(double seconds)
    {
        _waited += seconds;
        if (_waited < Beat) return;
        _waited = 0;
        var there = server.Accounts.All.Where(me => me.Caller != null).ToArray();
        foreach (long id in server.Accounts.All.Select(me => me.Id).Concat(there.SelectMany(Acquaintances)).Distinct().ToArray())
            if (server.People.Find(id) is { } who) Look(who, there);
    }

    IEnumerable<long> Acquaintances(Account me) =>
        me.Friends.Select(friend => friend.Id).Concat(server.Clans.Of(me.Id)?.Members.Select(member => member.Id) ?? []);

    void Look(Person who, Account[] there)
    {
        // How long somebody has been away is no news.
        var now = (Math.Min(1, who.State), Math.Min(1, friends.State(who)), who.Score);
        if (_seen.TryGetValue(who.Id, out var before) && before != now)
        {
            foreach (var me in there) friends.TellChange(me, who);
            if (server.Clans.Of(who.Id) is { } clan)
                server.Clans.Tell(clan, new NotifyClanMemberOnOff
                {
                    PlayerId = who.Id, State = who.State > 0 ? ClanPresence.Gone : who.State == Person.InBattle ? ClanPresence.Fighting : ClanPresence.Here,
                }, except: who.Id);
        }
        _seen[who.Id] = now;
    }
}
