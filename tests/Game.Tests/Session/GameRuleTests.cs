/*
 * Checks rules that GameData works out from its static state, the configuration tables and the
 * clock. Tests fill in the state a rule reads, such as ships, crew or campaign progress, and ask
 * for the result. The fixture supplies Noon as the present moment.
 */
namespace Korvane.Tests;

public class GameRuleTests : SessionFixture
{
    /// <summary>
    /// 86399 is the last second without a day. 90061 is 86400 + 3600 + 60 + 1, hence one day and
    /// 01:01:01. The no-break space keeps day and time on one line.
    /// </summary>
    [Theory]
    [InlineData(59, "00:00:59")]
    [InlineData(86399, "23:59:59")]
    [InlineData(86400, "1d\u00A000:00:00")]
    [InlineData(90061, "1d\u00A001:01:01")]
    public void Countdowns_have_days_when_they_need_them(int seconds, string text) => Assert.Equal(text, GameData.GetRemainingTime(seconds));

    /// <summary>
    /// Fractions round up, so 0.2 seconds still count as 1, and a moment that has passed gives 0
    /// instead of a negative number.
    /// </summary>
    [Theory]
    [InlineData(0.2, 1)]
    [InlineData(5, 5)]
    [InlineData(-3, 0)]
    public void A_started_second_counts(double ahead, int seconds) => Assert.Equal(seconds, GameData.GetNowTimeSpanSec(Noon.AddSeconds(ahead)));

    /// <summary>A letter of last autumn is read in winter, and an event begins in spring.</summary>
    [Theory]
    [InlineData(-130, 14)]
    [InlineData(-1, 13)]
    [InlineData(60, 14)]
    public void Clocks_that_change_in_between_change_no_time(int days, int hour)
    {
        // Paris is one hour ahead of UTC in winter and two in summer. The offset must be that of
        // the day asked for: today's would give 13 in each of the three cases.
        GameData.Start(new Clock { Wall = new Stopped("Europe/Paris") });
        Assert.Equal(hour, GameData.TimeIn(days * 86400).Hour);
    }

    /// <summary>
    /// Attribute 1 loses the noise behind 1.5, attribute 6 is shown as a reduction though its value
    /// is positive, and 23 gives no text.
    /// </summary>
    [Theory]
    [InlineData(1, "1.50000001", "+1.5%")]
    [InlineData(3, "2", "+2m/s")]
    [InlineData(4, "30", "+30m")]
    [InlineData(6, "0.5", "-0.5s")]
    [InlineData(15, "1", "+1s")]
    [InlineData(16, "0.003", "+50")]
    [InlineData(16, "0", "+0")]
    [InlineData(23, "1", "")]
    public void Crew_cards_tell_what_they_add(int attr, string value, string text) => Assert.Equal(text, GameData.GetCrewAttrStr(attr, value));

    [Fact]
    public void Every_league_begins_at_its_own_score()
    {
        // Reaching a league's score exactly is enough to be in it. A score below the lowest still
        // gives league 1.
        foreach (var arena in Config.arena.All) Assert.Equal(arena.Lv, GameData.GetArenaLvByScore(arena.Score));
        Assert.Equal(1, GameData.GetArenaLvByScore(-5));
    }

    [Fact]
    public void A_match_that_runs_goes_before_the_next_one()
    {
        var soon = new MyActiveMatchInfo { NextBeginTime = Noon.AddHours(1), SettlementTime = Noon.AddDays(1) };
        var sooner = new MyActiveMatchInfo { NextBeginTime = Noon.AddMinutes(1), SettlementTime = Noon.AddDays(1) };
        // This one would begin first, but its settlement is already reached, so it is passed over.
        var settled = new MyActiveMatchInfo { NextBeginTime = Noon, SettlementTime = Noon };
        GameData.ActiveMatchList.AddRange([soon, settled, sooner]);
        Assert.Same(sooner, GameData.GetNeerActiveMatch());

        // A CurEndTime still ahead marks a match as running, and it wins over the earlier start of
        // the others.
        var running = new MyActiveMatchInfo { CurEndTime = Noon.AddSeconds(1) };
        GameData.ActiveMatchList.Add(running);
        Assert.Same(running, GameData.GetNeerActiveMatch());
    }

    /// <summary>A bond rises when all its partners have reached the next step. Who isn't built yet helps nobody, though she has a level.</summary>
    [Fact]
    public void A_bond_grows_with_the_other_ships()
    {
        var ship = Config.ships.All[0];
        var bond = Config.yoke_skill.Of(ship.YokeSkillId);
        Assert.Equal(0, GameData.GetYokeSkillLevel(ship.Id));
        // Entry 2 of the bond names the partners, separated by colons, and the level they need.
        // Each partner gets exactly that level, so the bond stands at 2.
        foreach (string partner in bond.YokeShips[2].Split(':')) GameData.AllShips[int.Parse(partner)] = new() { Builded = true, Lv = int.Parse(bond.YokeShipsLv[2].Split(':')[0]) };
        Assert.Equal(2, GameData.GetYokeSkillLevel(ship.Id));
        // A single partner one level short takes the bond back to 1, and the same partner unbuilt
        // takes it to 0: the weakest partner decides.
        GameData.AllShips.GetAt(0).Value.Lv--;
        Assert.Equal(1, GameData.GetYokeSkillLevel(ship.Id));
        GameData.AllShips.GetAt(0).Value.Builded = false;
        Assert.Equal(0, GameData.GetYokeSkillLevel(ship.Id));
    }

    /// <summary>Places are ten a colour; the formation holds a card of the first one.</summary>
    [Theory]
    [InlineData(2, 2, true)]
    [InlineData(1, 2, false)]
    [InlineData(2, 1, false)]
    public void A_free_place_and_a_spare_card_call_for_the_player(int owned, int open, bool calls)
    {
        var sailor = Config.sailor.All.First(row => row.Color == 1);
        GameData.MyPlayerInfo = new() { NowShip = 1, CrewOpenState = [open, 0, 0] };
        GameData.AllShips[1] = new() { CrewFromIndex = 1 };
        GameData.CrewList[sailor.Id] = new() { Id = sailor.Id, OwnNum = owned };
        // One card of the sailor is in the formation. Owning 2 leaves one to spare and 2 open
        // places leave one free; with 1 of either there is nothing to do.
        GameData.CrewFormList.Add(new() { FormStr = $"{sailor.Id},0,0" });
        Assert.Equal(calls, GameData.CheckHasActiveCrew());
    }

    /// <summary>A chapter that lies behind the player counts as cleared to its end.</summary>
    [Theory]
    [InlineData(0, 99, false)]
    [InlineData(99, 0, true)]
    [InlineData(99, 99, false)]
    public void Rewards_of_the_campaign_wait_until_they_are_taken(int best, int takenInFirst, bool waits)
    {
        GameData.PveInfo = new() { PveIndex = 2, BestSubIndex = best };
        // The player is in chapter 2, so chapter 1 counts as 99. In the first case it is taken and
        // chapter 2 has reached 0, so nothing waits; in the second chapter 1 has 0 taken of 99; in
        // the third both chapters are taken to 99.
        GameData.PveRewardReceiveIndex = [takenInFirst, best == 99 && takenInFirst == 99 ? 99 : 0];
        Assert.Equal(waits, GameData.CheckPveCanReveice());
    }
}
