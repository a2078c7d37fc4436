using Msg;

namespace Korvane;

/// <summary>Finding, founding and changing clans.</summary>
sealed class RegisterOffice : Office
{
    const int LongestText = 200, Recommended = 20;

    public RegisterOffice(MainServer server) : base(server)
    {
        On<ClanInfoR>((_, ask) => Clans.Find(ask.ClanTag) is { } clan ? new ClanInfoA { Success = true, ClanData = Clans.Full(clan) } : new ClanInfoA());
        On<SearchClanR>((me, ask) => new SearchClanA { Clans = { Search(me, ask).Select(Clans.Short) } });
        On<TopClanListR>((_, _) => new TopClanListA { Clans = { Clans.All.OrderByDescending(clan => clan.Info.Donations).Take(Recommended).Select(Clans.Full) } });
        On<CreateClanR>((me, ask) => new CreateClanA { Rlt = Found(me, ask), Player = server.Snapshot(me) });
        On<EditClanR>((me, ask) => new EditClanA { Rlt = Edit(me, ask) });
        On<RenameGuildR>((me, ask) => new RenameGuildA { Rlt = Rename(me, ask.Name.Trim()), Gem = me.Info.Gem });
        server.OnSnapshot += (me, player) =>
        {
            Clans.Dress(me.Info, me.Id);
            Clans.Dress(player, me.Id);
        };
    }

    Clans Clans => Server.Clans;

    IEnumerable<Clan> Search(Account me, SearchClanR ask)
    {
        int most = ask.MaxClanMemberNum > 0 ? ask.MaxClanMemberNum : int.MaxValue;
        string name = ask.ClanName.Trim();
        return Clans.All.Where(clan => ask.IsRecommend
            ? clan.Welcomes(me.Info.Score)
            : (clan.Info.Name.Contains(name, StringComparison.OrdinalIgnoreCase) || clan.Info.Tag.Equals(name, StringComparison.OrdinalIgnoreCase))
                && clan.Members.Count >= ask.MinClanMemberNum && clan.Members.Count <= most
                && (ask.MinClanScore <= 0 || Clans.Full(clan).Score >= ask.MinClanScore));
    }

    CreateClanA.Types.Rlt Found(Account me, CreateClanR ask)
    {
        if (Clans.Of(me.Id) != null) return CreateClanA.Types.Rlt.ErrInClanAlready;
        if (!IsName(ask.Name.Trim())) return CreateClanA.Types.Rlt.ErrSensitive;
        if (!Fits(ask.Region, ask.Condition, ask.RequireScoreIdx, ask.Description, ask.Icon)) return CreateClanA.Types.Rlt.Other;
        if (me.Info.Gem < Clan.Rules.CreatePrice) return CreateClanA.Types.Rlt.ErrNotEnoughGold;
        me.Info.Gem -= Clan.Rules.CreatePrice;
        me.Info.JoinClanTimes++;
        Clans.Found(new ClanData
        {
            Name = ask.Name.Trim(), Region = ask.Region, Condition = ask.Condition, RequireScoreIdx = ask.RequireScoreIdx, Description = Person.Plain(ask.Description),
            Icon = ask.Icon, Lv = 1,
        }, me.Id);
        return CreateClanA.Types.Rlt.Success;
    }

    EditClanA.Types.Rlt Edit(Account me, EditClanR ask)
    {
        if (Clans.OwnedBy(me.Id) is not { } clan) return EditClanA.Types.Rlt.ErrLimited;
        if (!Fits(ask.Region, ask.Condition, ask.RequireScoreIdx, ask.Description, ask.Icon)) return EditClanA.Types.Rlt.Other;
        // A new name has a price and comes by another way.
        (clan.Info.Region, clan.Info.Condition, clan.Info.RequireScoreIdx) = (ask.Region, ask.Condition, ask.RequireScoreIdx);
        (clan.Info.Description, clan.Info.Icon) = (Person.Plain(ask.Description), ask.Icon);
        TellChange(clan);
        return EditClanA.Types.Rlt.Success;
    }

    RenameGuildA.Types.Rlt Rename(Account me, string name)
    {
        if (Clans.OwnedBy(me.Id) is not { } clan) return RenameGuildA.Types.Rlt.Other;
        if (!IsName(name)) return RenameGuildA.Types.Rlt.ErrIllegal;
        if (me.Info.Gem < Clan.Rules.RenamePrice) return RenameGuildA.Types.Rlt.ErrNotEnoughGem;
        me.Info.Gem -= Clan.Rules.RenamePrice;
        clan.Info.Name = name;
        TellChange(clan);
        return RenameGuildA.Types.Rlt.Success;
    }

    void TellChange(Clan clan)
    {
        Clans.Tell(clan, new NotifyEditClan
        {
            Name = clan.Info.Name, Region = clan.Info.Region, Condition = clan.Info.Condition, RequireScoreIdx = clan.Info.RequireScoreIdx,
            Description = clan.Info.Description, Icon = clan.Info.Icon,
        });
    }

    static bool IsName(string name) => name.Length is > 0 and <= ClanCharter.LongestName && !name.Any(char.IsControl);

    static bool Fits(string region, int condition, int league, string text, int icon) =>
        (region == "" || Config.country.Find(region) != null) && condition is >= ClanCharter.Open and <= ClanCharter.Closed
        && league >= 1 && league <= Config.arena.All.Count && text.Length <= LongestText && icon is >= 1 and <= ClanCharter.Emblems;
}
