using Msg;

namespace Korvane;

/// <summary>Gifts of new players and of the festival that opens each season, and word of all that is on.</summary>
sealed class EventOffice : Office
{
    const int NewPlayerDays = 30, NoFestival = -1;

    readonly FairOffice _fairs;

    public EventOffice(MainServer server, FairOffice fairs) : base(server)
    {
        _fairs = fairs;
        On<GetActiveInfoR>(Show);
        On<ReceiveNewSignR>((me, ask) =>
        {
            var rows = Config.new_sign.All;
            bool isDue = me.NewSigns < rows.Count && me.NewSignedOn != Calendar.Day;
            if (isDue)
            {
                var row = rows[me.NewSigns++];
                me.NewSignedOn = Calendar.Day;
                Gifts.Give(me, Prize.Of(row));
            }
            return new ReceiveNewSignA { Success = isDue, NewSignIndex = me.NewSigns, NewSignNextTime = Next(me.NewSignedOn) };
        });
        On<ReceiveTimeLimitSignR>((me, ask) =>
        {
            var rows = Config.time_limit_sign.All;
            bool isDue = IsFestival(me) && me.FestivalSigns < rows.Count && me.FestivalSignedOn != Calendar.Day;
            if (isDue)
            {
                var row = rows[me.FestivalSigns++];
                me.FestivalSignedOn = Calendar.Day;
                Gifts.Give(me, Prize.Of(row));
            }
            return new ReceiveTimeLimitSignA { Success = isDue, SignIndex = IsFestival(me) ? me.FestivalSigns : NoFestival, SignNextTime = Next(me.FestivalSignedOn) };
        });
        On<ReceiveNewPlayerScoreRewardR>(RewardScore);
        On<ExchangeCdkeyR>((me, ask) => new ExchangeCdkeyA { Rlt = Redeem(me, ask.Cdkey.Trim().ToUpperInvariant()) });
        server.OnSnapshot += (_, player) => player.IsHoliday = Calendar.FestivalEnds > 0;
        server.OnCame += me =>
        {
            if (me.FirstDay == default) me.FirstDay = Calendar.Now;
        };
    }

    int Next(int signedOn) => signedOn == Calendar.Day ? Calendar.DayEnds : 0;

    int NewPlayerLeft(Account me) => Calendar.Until(me.FirstDay.AddDays(NewPlayerDays));

    /// <summary>Whether the festival runs; a new one begins with its first gift.</summary>
    bool IsFestival(Account me)
    {
        if (me.FestivalSeason != Calendar.Season) (me.FestivalSeason, me.FestivalSigns) = (Calendar.Season, 0);
        return Calendar.FestivalEnds > 0;
    }

    GetActiveInfoA Show(Account me, GetActiveInfoR ask)
    {
        var answer = new GetActiveInfoA { NewSignIndex = me.NewSigns, NewSignNextTime = Next(me.NewSignedOn) };
        if (IsFestival(me))
            answer.TimeLimitsign = new TimeLimitSign
            {
                TimeLimitSignIndex = me.FestivalSigns, TimeLimitSignNextTime = Next(me.FestivalSignedOn),
                TimeLimitSignTime = Calendar.Period(0, Korvane.Calendar.FestivalDays),
            };
        _fairs.Show(me, answer);
        if (NewPlayerLeft(me) > 0 && me.ScoreRewards < Config.new_player_score.All.Count)
            answer.NewPlayerActive = new NewPlayerScoreActive { ReceiveIndex = me.ScoreRewards, EndTime = NewPlayerLeft(me) };
        return answer;
    }

    ReceiveNewPlayerScoreRewardA RewardScore(Account me, ReceiveNewPlayerScoreRewardR ask)
    {
        var answer = new ReceiveNewPlayerScoreRewardA { Rlt = ReceiveNewPlayerScoreRewardA.Types.Rlt.ErrBadIndex };
        var rows = Config.new_player_score.All;
        if (ask.Index == me.ScoreRewards + 1 && ask.Index <= rows.Count && me.Info.BestScore >= rows[ask.Index - 1].NeedScore && NewPlayerLeft(me) > 0)
        {
            var row = rows[me.ScoreRewards++];
            answer.Rlt = ReceiveNewPlayerScoreRewardA.Types.Rlt.Success;
            answer.Pices.AddRange(Gifts.Give(me, Prize.Of(row), Dice).Pices);
        }
        answer.ReceiveIndex = me.ScoreRewards;
        return answer;
    }

    /// <summary>A code works once for each player; its gems come by mail.</summary>
    ExchangeCdkeyA.Types.Rlt Redeem(Account me, string code)
    {
        if (!ServerRules.Of.Events.GiftCodes.TryGetValue(code, out int gems)) return ExchangeCdkeyA.Types.Rlt.ErrInvalid;
        if (!me.GiftCodes.Add(code)) return ExchangeCdkeyA.Types.Rlt.ErrRepeated;
        var mail = new Mail
        {
            Id = me.NextNumber(), Title = "[[settings_gift_code]]", Content = "[[mail_code_text]]",
            Rewards = { new MailReward { RewardType = MailRewardType.Gem, Num = gems } },
        };
        me.Mails.Add(mail);
        me.MailTimes[mail.Id] = Calendar.Now;
        me.Caller?.Send(mail);
        return ExchangeCdkeyA.Types.Rlt.Success;
    }
}
