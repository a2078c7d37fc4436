using Msg;

namespace Korvane;

/// <summary>Who sails in a battle: players as they are, and rivals, whose ships and skill are made to match them.</summary>
sealed class Crews(Random dice, Rivals rivals)
{
    const long FirstStranger = 1L << 40;     // far from every player's number
    const int Resting = 9;      // as many as one battle takes
    const int Alike = 8;        // one of so many, so that it is not always the same whom one meets

    /// <summary>Who has sailed goes to the end and rests, so that nobody is twice in a battle.</summary>
    readonly List<long> _bots = [.. Rivals.Ids];
    long _strangers = FirstStranger;

    public static PVPPlayer Player(Account me, int ship, int captain, DateTime now)
    {
        var (sailed, commander) = (me.Ship(ship)!, me.Captain(captain));
        return new PVPPlayer
        {
            Id = me.Id, Name = me.Info.Name, Score = me.Info.Score, BestScore = me.Info.BestScore, Region = me.Info.Region, Lv = me.Info.Lv,
            FightTimes = me.Info.FightTimes, ClanTag = me.Info.ClanTag, ClanName = me.Info.ClanName, ClanLv = me.Info.ClanLv, ClanIcon = me.Info.Icon,
            ShipCfgId = sailed.CfgId, ShipLv = sailed.Lv, ShipGrade = sailed.Grade, CaptainCfgId = captain, CaptainLv = commander?.Lv ?? 1,
            ArmorBuilded = sailed.ArmorActive, CannonBuilded = sailed.CannonActive, TorpedoBuilded = sailed.TorpedoActive, HornsBuiled = sailed.HornsActive,
            ShipArmorSkin = sailed.ArmorSkin, ShipCannonSkin = sailed.CannonSkin, ShipSailSkin = sailed.SailSkin, ShipHornsSkin = sailed.HornsSkin,
            CoatingId = me.Coatings.GetValueOrDefault(ship) > now ? sailed.CoatingId : 0,
            Crews = me.Info.CrewForms[Math.Clamp(sailed.CrewFormIndex, 1, me.Info.CrewForms.Count) - 1].FormStr,
            YokeSkillId = Config.ships.Of(ship).YokeSkillId, YokeSkillLv = FleetBonds.Level(Config.ships.Of(ship).YokeSkillId, partner => me.Ship(partner) is { Builded: true } sailing ? sailing.Lv : 0), EnemyAIDamage = 1, GemPicks = me.GemPicks,
        };
    }

    /// <summary>One of the made-up rivals, who sails beside the players who know him.</summary>
    public PVPPlayer Rival(PlayerPublish who)
    {
        Rest(who.Id);
        return new PVPPlayer
        {
            Id = who.Id, IsAI = true, Name = who.Name, Region = who.Region, Lv = who.Lv, Score = who.Score, BestScore = who.BestScore,
            ClanTag = who.ClanTag, ClanName = who.ClanName, ClanLv = who.ClanLv, ClanIcon = who.ClanIcon, ShipCfgId = who.NowShip, ShipLv = who.ShipLv,
            ShipGrade = who.ShipGrade, CaptainCfgId = who.NowCaptain, CaptainLv = who.CaptainLv, YokeSkillId = Config.ships.Of(who.NowShip).YokeSkillId, EnemyAIDamage = 1,
        };
    }

    /// <summary>A bot client sails as somebody like the others, under a number of his own.</summary>
    public PVPPlayer Stranger(int league, int score)
    {
        var stranger = Bot(league, score, int.MaxValue, 1);
        (stranger.Id, stranger.IsAI) = (++_strangers, false);
        return stranger;
    }

    /// <summary>
    /// A bot for a league. In a player's first battles bots are beginners too. He bears the name of a rival who stands about where he
    /// fights, so that who makes friends with him finds him there.
    /// </summary>
    /// <param name="fights">How many battles the player has behind him who is to enjoy this one.</param>
    /// <param name="isAdmitted">Which ships sail; null for all that the league knows.</param>
    /// <param name="home">Whose members stay at home.</param>
    public PVPPlayer Bot(int league, int score, int fights, float damage, Func<Config.ships.Types.Record, bool>? isAdmitted = null, Clan? home = null)
    {
        var level = Config.matching.Of(league);
        var ship = dice.Pick(Config.ships.All.Where(isAdmitted ?? (row => row.UnlockArena <= league)));
        var captain = dice.Pick(Config.captains.All.Where(row => row.UnlockArena <= league));
        int lv = ship.Quality switch { 1 => level.OrdinaryLevel, 2 => level.RareLevel, 3 => level.EpicLevel, _ => level.LegendLevel };
        int captainLv = dice.Next(level.CaptainsLevel[0], level.CaptainsLevel[1] + 1);
        if (fights < ServerRules.Of.Welcome.KillRaces) (lv, captainLv) = (Math.Min(lv, fights + 1), 1);
        int strength = Math.Max(0, score + dice.Next(level.MatchRangeMin, level.MatchRangeMax + 1));
        var who = dice.Pick(_bots.SkipLast(Resting).Where(id => home?.Member(id) == null).Select(rival => rivals.Find(rival)!).OrderBy(rival => Math.Abs(rival.Score - strength)).Take(Alike));
        Rest(who.Id);
        return new PVPPlayer
        {
            Id = who.Id, IsAI = true, Name = who.Name, Region = who.Region, Lv = Math.Max(1, league * 3), Score = strength, BestScore = score,
            ShipCfgId = ship.Id, ShipLv = lv, ShipGrade = Config.ships_exp.Of(lv).NeedQLv,
            CaptainCfgId = captain.Id, CaptainLv = captainLv, YokeSkillId = ship.YokeSkillId, EnemyAIDamage = damage,
        };
    }

    void Rest(long bot)
    {
        if (_bots.Remove(bot)) _bots.Add(bot);
    }
}
