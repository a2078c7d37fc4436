using Msg;

namespace Korvane;

/// <summary>The player himself: how he begins, his name, and the snapshot that every menu reads.</summary>
sealed class PlayerOffice : Office
{
    const int LongestName = 20;
    const string Logout = "Logout";

    public PlayerOffice(MainServer server) : base(server)
    {
        On<PlayerInfoR>((me, _) => new PlayerInfoA { Player = server.Snapshot(me), GuideSteps = string.Join(',', GuidesOf(me).Except(me.Guides)) });
        On<RenameR>(Rename);
        On<CompleteGuideR>((me, ask) =>
        {
            me.Guides.Add(ask.GuideId);
            return new CompleteGuideA { Ok = true };
        });
        On<CompleteGuideStepR>((me, ask) =>
        {
            me.GuideStep = ask.Step;
            return new CompleteGuideStepA { Ok = true };
        });
        On<PlayUpgradeAnimR>(ShowLevelUp);
        On<ToRateR>(Rate);
        On<ChannelBindR>((me, ask) =>
        {
            // With an account of somebody else he goes on as that one.
            return new ChannelBindA { NeedReLogin = ask.ChannelType != Logout && !server.Accounts.Bind(me, ask.ChannelType, ask.ChannelToken) };
        });
        On<ChannelValidR>(Recognise);
        server.OnSnapshot += (_, player) =>
        {
            player.WeekRankEnd = player.SeasonEnd = Calendar.WeekEnds;
            player.GiftRefreshTime = player.ClanNextRefreshTime = Calendar.DayEnds;
        };
    }

    /// <summary>Who came when there were no lessons needs none. Others learn one thing at a time, and sail in between.</summary>
    static IEnumerable<int> GuidesOf(Account me) =>
        me.IsPupil ? ServerRules.Of.Welcome.Guides.Take(me.Info.FightTimes + 1).SelectMany(guides => guides) : [Guides.Naming];

    /// <summary>What somebody has who has just come.</summary>
    /// <param name="lesson">The form of his first lesson; 0 for none at all.</param>
    public static void Welcome(Account me, string region, int lesson)
    {
        me.IsPupil = lesson > 0;
        var start = Config.player_init.Row;
        me.Info = new Player
        {
            Id = me.Id,
            Name = start.Name,
            Region = Config.country.Find(region) == null ? "" : region,
            Gold = start.Gold,
            Gem = start.Gem,
            Lv = 1,
            NewFightCnt = me.IsPupil ? 0 : Trainings.Done,
            GuideMode = lesson,
            NextRateWinCnt = Config.game_config.Row.RateWinCnt,
        };
        Complete(me);
        FleetOffice.Welcome(me);
    }

    /// <summary>Tables grow. Whoever comes back has what a new player would find: new ships, captains, skins and places.</summary>
    public static void Complete(Account me)
    {
        FleetOffice.Complete(me);
        CrewOffice.Complete(me);
    }

    RenameA Rename(Account me, RenameR ask)
    {
        var price = Config.rename_cost.Row;
        int cost = me.Info.RenameTimes > price.Times ? price.Cost : 0;
        string name = ask.Name.Trim();
        // Some come from where no flag is known, and may stay there.
        bool isPlace = ask.Region == me.Info.Region || Config.country.Find(ask.Region) != null;
        var rlt = name.Length is 0 or > LongestName || name.Any(char.IsControl) || !isPlace
            ? RenameA.Types.Rlt.ErrIllegal
            : cost > me.Info.Gem ? RenameA.Types.Rlt.ErrNotEnoughGem
            : RenameA.Types.Rlt.Success;
        if (rlt == RenameA.Types.Rlt.Success)
        {
            (me.Info.Name, me.Info.Region) = (name, ask.Region);
            me.Info.RenameTimes++;
            me.Guides.Add(Guides.Naming);
            me.Info.Gem -= cost;
        }
        return new RenameA { Rlt = rlt, Gem = me.Info.Gem };
    }

    /// <summary>An outside account that is nobody else's is his: the client signs in with it from now on.</summary>
    ChannelValidA Recognise(Account me, ChannelValidR ask)
    {
        if (Server.Accounts.FindBound(ask.ChannelType, ask.ChannelToken) is { } other && other != me)
            return new ChannelValidA { IsOther = true, Name = other.Info.Name, Score = other.Info.Score };
        if (ask.ChannelToken != "") Server.Accounts.Bind(me, ask.ChannelType, ask.ChannelToken);
        return new ChannelValidA();
    }

    static PlayUpgradeAnimA ShowLevelUp(Account me, PlayUpgradeAnimR ask)
    {
        if (ask.IsLvUp) me.Info.IsLvUp = 0;
        else me.Info.IsNewUpgrade = false;
        return new PlayUpgradeAnimA { Ok = true };
    }

    /// <summary>Who says yes is not asked again.</summary>
    static ToRateA Rate(Account me, ToRateR answer)
    {
        me.Info.NextRateWinCnt = answer.ToRate ? 0 : me.Info.WinTimes + Config.game_config.Row.RateWinCntAdd;
        return new ToRateA { NextRateWinCnt = me.Info.NextRateWinCnt };
    }
}
