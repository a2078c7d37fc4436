using Msg;

namespace Korvane;

/// <summary>What a result means for a player beside the usual pay.</summary>
delegate void Settlement(Account me, BattleRecord record, bool won, bool isBest);

/// <summary>What a battle pays. The result stays here until the client has shown it, however long that takes.</summary>
sealed class ResultOffice : Office
{
    const int RememberedResults = 4, HonouredPlaces = 3;

    readonly ChestOffice _chests;
    readonly TaskOffice _tasks;
    readonly PassOffice _pass;
    readonly RankOffice _ranks;
    readonly AdventureOffice _adventures;
    readonly AdOffice _videos;
    readonly FairOffice _fairs;

    public ResultOffice(MainServer server, ChestOffice chests, TaskOffice tasks, PassOffice pass, AdOffice videos, FairOffice fairs) : base(server)
    {
        (_chests, _tasks, _pass, _videos, _fairs, _ranks, _adventures) = (chests, tasks, pass, videos, fairs, new RankOffice(server), new AdventureOffice(server));
        On<CheckGameOverR>((me, _) => me.Result ?? new CheckGameOverA());
        On<CheckGameOverN>((me, _) =>
        {
            me.DropResult();
            server.Battles.Dismiss(me.Id);
            return null;
        });
    }

    /// <param name="settle">Called for each player who has stayed.</param>
    public void Settle(Room room, GameOver over, IReadOnlyList<Account> players, Settlement? settle = null)
    {
        // Bot clients have no other connection on which they could hear of the end.
        foreach (var fighter in room.Fighters)
            if (players.All(player => player.Id != fighter.Id)) fighter.Caller?.Close();
        foreach (var me in players)
        {
            var own = over.Clone();
            // With the pay, so that nobody finds gold of which he was never told.
            bool isPaid = Server.Archive.Do(() =>
            {
                Settle(me, room, own, settle);
                Keep(me, room, own);
            });
            if (isPaid) me.Caller?.Send(own);
            else Report(me, room, over.Clone());        // even if the pay goes wrong the battle must end for him
        }
    }

    /// <summary>Tells a player how his battle has ended, as soon as he is there to hear it.</summary>
    public void Report(Account me, Room room, GameOver over)
    {
        Keep(me, room, over);
        Server.Archive.Save();
        me.Caller?.Send(over);
    }

    static void Keep(Account me, Room room, GameOver over) =>
        me.AddResult(new CheckGameOverA { Mgo = over, Players = { room.Fighters.Select(fighter => fighter.Info) } });

    void Settle(Account me, Room room, GameOver over, Settlement? settle)
    {
        var fighter = room.Find(me.Id)!;
        bool hasLeft = fighter.IsMissing;
        bool isAlone = room.Mode == Modes.FreeForAll;
        bool won = !hasLeft && (isAlone ? fighter.Record.Score <= HonouredPlaces : fighter.Team == over.WinTeam);
        // In a free for all the first three may feel as winners.
        if (isAlone && won) over.WinTeam = fighter.Team;
        var record = over.Records.First(record => record.PlayerID == me.Id);
        bool isBest = over.MvpID == me.Id;
        Pay(me, room, fighter, record, won, hasLeft, isBest);
        if (!hasLeft) settle?.Invoke(me, record, won, isBest);
    }

    void Pay(Account me, Room room, Fighter fighter, BattleRecord record, bool won, bool hasLeft, bool isBest)
    {
        var rules = ServerRules.Of.Rewards;
        int league = Growth.League(me), score = won ? rules.ScoreWin : -Math.Min(me.Info.Score, rules.ScoreDefeat[league]);
        record.Cup = score;
        if (hasLeft)
        {
            Growth.GainScore(me, score);
            return;
        }
        var pay = Config.arena.Of(league);
        var level = Config.player_lv.Of(me.Info.Lv);
        bool isPaidAsWon = won || me.Info.FightTimes < ServerRules.Of.Welcome.BattlesPaidAsWon;
        float share = isPaidAsWon ? 1 : rules.DefeatShare;
        float honour = won && isBest ? Config.game_config.Row.MvpRewardRate : 1;

        record.RewardGold = (int)(pay.GoldReward * share * honour);
        record.Exp = won ? level.WinExp : level.ScoreExp;
        record.BpScore = won ? rules.PassWin : rules.PassDefeat;
        me.Info.Gold += record.RewardGold;
        record.HasExtraReward = _videos.Offer(me, record.RewardGold);
        Train(me, fighter, record, (int)(pay.ShipExp * share));
        PickGems(me, record);
        Count(me, record, won, isBest);
        // Without pieces gold buys nothing, so who loses gets chests too, only fewer.
        bool bringsChest = isPaidAsWon || (me.Info.FightTimes - me.Info.WinTimes) % ServerRules.Of.Chests.AfterDefeats == 0;
        if (bringsChest && _chests.Win(me, won, isBest) is { } chest) (record.ChestId, record.ChestLv) = (chest.Quality, chest.Arena);

        _pass.Renew(me);
        me.PassScore += record.BpScore;
        if (won) me.Info.SeasonToken += rules.SeasonTokensWin;
        _fairs.CountBattle(me, won);
        _tasks.CountBattle(me, fighter.Info, record, won);
        _adventures.CountBattle(me, room, fighter.Info, record, won, isBest);
        _ranks.Count(me, score);
        Growth.GainExp(me, record.Exp);
        Growth.GainScore(me, score);
    }

    static void Train(Account me, Fighter fighter, BattleRecord record, int exp)
    {
        var ship = me.Ship(fighter.Info.ShipCfgId)!;
        if (!ship.Builded) return;      // lent to him for an event
        FleetOffice.Train(ship, exp);
        (record.ShipExp, record.NowShipLv) = (exp, ship.Lv);
    }

    void PickGems(Account me, BattleRecord record)
    {
        if (me.GemDay != Calendar.Day) (me.GemDay, me.GemPicks) = (Calendar.Day, 0);
        me.GemPicks += record.ItemGemPick;
        me.Info.Gem += record.ItemGemValue;
        record.TodayGemPick = me.GemPicks;
        if (record.ItemGemPick > 0) record.AddGemByItem = record.ItemGemValue;
    }

    void Count(Account me, BattleRecord record, bool won, bool isBest)
    {
        me.Info.FightTimes++;
        me.Info.KillCount += record.Kills;
        me.Info.OnceKill = Math.Max(me.Info.OnceKill, record.Kills);
        if (isBest) me.Info.MvpTimes++;
        if (won) me.Info.WinTimes++;
        me.Results = (me.Results + (won ? 'W' : 'L'))[^Math.Min(RememberedResults, me.Results.Length + 1)..];
        if (won) Server.Done(me, DailyTasks.Win);
        Server.Done(me, DailyTasks.Sink, record.Kills);
    }
}
