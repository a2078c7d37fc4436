using Msg;

namespace Korvane;

/// <summary>Brings players together, and leads those back who have lost their battle.</summary>
sealed class MatchOffice : Office
{
    const int Most = 10;

    readonly List<(Account Me, double Waited)> _waiting = [];
    readonly Matchmaker _matches;

    public MatchOffice(MainServer server, Matchmaker matches) : base(server)
    {
        _matches = matches;
        On<JoinMatchR>((me, _) =>
        {
            if (me.Info.NowCaptain != 0 && _waiting.TrueForAll(entry => entry.Me != me)) _waiting.Add((me, 0));
            return null;        // the answer comes with the battle
        });
        On<CancelBattleR>((me, ask) => new CancelBattleA
        {
            Rlt = _waiting.RemoveAll(entry => entry.Me == me) > 0 || OnCancel(me, ask.RoomId)
                ? CancelBattleA.Types.Rlt.Success : CancelBattleA.Types.Rlt.ErrHasMatched,
        });
        On<InBattleR>(FindBattle);
        On<BeginTrainingR>(Train);
        On<JoinNewFightMatchR>((me, _) =>
        {
            var room = matches.Train(me);
            return new JoinNewFightMatchA { PvpHost = me.Caller!.Host, PvpPort = matches.Port, Mode = room.Mode, MapId = room.Map.Id, RoomId = room.Id };
        });
        server.Battles.Hire = () => matches.Open([], null);
        server.OnSnapshot += (me, player) => player.IsNewEscortMode = Matchmaker.HasNewMode(me);
    }

    /// <summary>Lets the host of a team take its start back.</summary>
    public Func<Account, long, bool> OnCancel { get; set; } = (_, _) => false;

    public void Advance(double seconds)
    {
        _waiting.RemoveAll(entry => entry.Me.Caller == null);
        for (int i = 0; i < _waiting.Count; i++) _waiting[i] = (_waiting[i].Me, _waiting[i].Waited + seconds);
        var next = _waiting.Find(entry => entry.Waited >= Patience(entry.Me) || Fitting(entry.Me).Count >= Wanted(entry.Me));
        if (next.Me != null) Match(next.Me);
    }

    /// <summary>How long the server looks for people before bots fill the match. Who is alone on it has nobody to wait for.</summary>
    int Patience(Account me)
    {
        bool alone = Server.Accounts.All.All(other => other == me || other.Caller == null);
        return Config.matching_time.All.Last(row => row.Id == 1 || !alone && me.Info.Score >= row.Score).WaitTimeLimit;
    }

    /// <summary>With how many people a battle begins at once.</summary>
    static int Wanted(Account me)
    {
        var rules = Config.game_config.Row;
        int at = rules.MatchingPalyerScore.Count(score => me.Info.Score >= score);
        return Math.Max(2, rules.MatchingPalyerCount[Math.Min(at, rules.MatchingPalyerCount.Count - 1)]);
    }

    /// <summary>The waiting players who are about as good as he.</summary>
    List<Account> Fitting(Account me)
    {
        var range = Config.matching.Of(Growth.League(me));
        return [.. _waiting.Select(entry => entry.Me)
            .Where(other => other == me || other.Info.Score - me.Info.Score is var far && far >= range.MatchRangeMin && far <= range.MatchRangeMax)
            .Take(Most)];
    }

    void Match(Account first)
    {
        var players = Fitting(first);
        _waiting.RemoveAll(entry => players.Contains(entry.Me));
        var room = _matches.Open(players, first);
        foreach (var player in players) _matches.Call(player, room);
    }

    /// <summary>Who asks is not in his battle. A practice ends with that: it counts for nothing, and nobody has to go back there.</summary>
    InBattleA FindBattle(Account me, InBattleR ask)
    {
        if (Server.Battles.Find(me.Id) is not { } room) return new InBattleA();
        if (!room.IsTraining) return new InBattleA { PvpHost = me.Caller!.Host, PvpPort = _matches.Port, Mode = room.Mode, MapId = room.Map.Id, RoomId = room.Id };
        room.Leave(room.Find(me.Id)!);
        return new InBattleA();
    }

    BeginTrainingA Train(Account me, BeginTrainingR ask)
    {
        // Here the player may try what he does not have yet.
        if (me.Ship(ask.ShipId) == null || me.Captain(ask.CaptainId) == null) return new BeginTrainingA();
        var room = _matches.Practise(me, ask.ShipId, ask.CaptainId);
        return new BeginTrainingA { PvpHost = me.Caller!.Host, PvpPort = _matches.Port, Mode = room.Mode, MapId = room.Map.Id, RoomId = room.Id };
    }
}
