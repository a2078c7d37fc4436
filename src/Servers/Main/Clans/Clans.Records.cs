using Msg;

namespace Korvane;

/// <summary>Clans as the protocol's records show them.</summary>
sealed partial class Clans
{
    public ClanData Full(Clan clan)
    {
        var data = clan.Info.Clone();
        data.Members.AddRange(clan.Members.Select(member => Row(member, member.Earned)).OfType<Player4Clan>());
        data.Score = data.Members.Sum(member => member.Score);
        return data;
    }

    public ShortClanData Short(Clan clan) => new()
    {
        Tag = clan.Info.Tag, Name = clan.Info.Name, Region = clan.Info.Region, Condition = clan.Info.Condition, RequireScoreIdx = clan.Info.RequireScoreIdx,
        Icon = clan.Info.Icon, MemberNum = clan.Members.Count, Description = clan.Info.Description, Lv = clan.Info.Lv,
    };

    public Player4Clan? Row(ClanMember member, int earned)
    {
        if (Row(member.Id) is not { } row) return null;
        (row.ClanJob, row.Contribution, row.HasSign) = (member.Job, earned, member.SignedOn == _server.Calendar.Day);
        return row;
    }

    /// <summary>Somebody who isn't a member, or not yet.</summary>
    public Player4Clan? Row(long id) => _server.People.Find(id) is not { } who ? null : new Player4Clan
    {
        Id = id, Name = who.Name, Score = who.Score, Region = who.Region, State = who.State,
    };

    public InviteInfo Invitation(Clan clan) => new()
    {
        ClanTag = clan.Info.Tag, ClanName = clan.Info.Name, ClanRegion = clan.Info.Region, MemberNum = clan.Members.Count, ClanIcon = clan.Info.Icon,
        ClanLv = clan.Info.Lv,
    };

    /// <summary>The clans by what they have done in this week or season.</summary>
    public IReadOnlyList<ClanData4Rank> Ranking(Func<Clan, int> points)
    {
        var rows = All.Select(clan => new ClanData4Rank
        {
            Tag = clan.Info.Tag, Name = clan.Info.Name, Region = clan.Info.Region, WeekScore = points(clan), MemberNum = clan.Members.Count,
            Icon = clan.Info.Icon, Lv = clan.Info.Lv,
        }).OrderByDescending(row => row.WeekScore).ToList();
        for (int i = 0; i < rows.Count; i++) rows[i].Rank = i + 1;
        return rows;
    }

    /// <summary>What a player's own record says of his clan.</summary>
    public void Dress(Player player, long id)
    {
        var clan = Of(id);
        (player.ClanTag, player.ClanName, player.Icon, player.ClanLv) = (clan?.Info.Tag ?? "", clan?.Info.Name ?? "", clan?.Info.Icon ?? 0, clan?.Info.Lv ?? 0);
        player.ClanJob = clan?.Member(id)?.Job ?? ClanJob.None;
    }
}
