using Msg;

namespace Korvane;

/// <summary>The clans that were there before the first player came. Their members are rivals.</summary>
static class FirstClans
{
    const int FreeRivals = 4;       // one in so many belongs to no clan

    public static IEnumerable<Clan> Make(Rivals rivals, Calendar calendar)
    {
        string[] names = ServerRules.Of.Clans.Names, abouts = ServerRules.Of.Clans.Abouts;
        // The good ones keep together, so there is a clan for every league.
        var members = rivals.All.Where(rival => rival.Id % FreeRivals != 0).OrderByDescending(rival => rival.Score).ToArray();
        foreach (var (i, crew) in members.Chunk((members.Length + names.Length - 1) / names.Length).Index())
        {
            int lowest = crew.Min(member => member.Score);
            var clan = new Clan
            {
                Day = calendar.Day,
                Info = new ClanData
                {
                    Tag = $"K{101 + i}", Name = names[i], Description = abouts[i % abouts.Length], Region = crew[0].Region, Icon = 1 + i * 7 % ClanCharter.Emblems, Lv = Math.Max(1, (names.Length - i) / 2),
                    Condition = i % 3 == 1 ? ClanCharter.OnApproval : ClanCharter.Open,
                    RequireScoreIdx = Config.arena.All.Count(row => row.Score <= lowest),
                    Fund = 500 * (names.Length - i), Prestige = 40 * (names.Length - i),
                },
                Members = [.. crew.Select(member => new ClanMember { Id = member.Id, SignedOn = HasSigned(member.Id, calendar.Day) ? calendar.Day : 0 })],
            };
            (clan.Members[0].Job, clan.Members[1].Job, clan.Members[2].Job) = (ClanJob.Leader, ClanJob.DeputyLeader, ClanJob.Elders);
            int week = crew.Sum(member => member.WeekScore);
            (clan.Info.DonateWeekly, clan.Info.Donations) = (week, week * 3);
            yield return clan;
        }
    }

    /// <summary>Already on the first day.</summary>
    static bool HasSigned(long rival, int day) => new Random((int)rival * 7919 + day).NextDouble() < Rivals.Zeal(rival);
}
