using Google.Protobuf;
using Google.Protobuf.Reflection;
using Msg;

namespace Korvane;

/// <summary>What a request gets that nobody can answer: nothing has happened. Since clients take over totals from any answer, it has those.</summary>
static class Refusal
{
    /// <summary>
    /// Totals by their names in answers; where a name means something else in one of them, with the answer's before it. Others of these names
    /// ("gold" of a chest) count only with a success.
    /// </summary>
    static readonly Dictionary<string, Func<Account, object>> _totals = new()
    {
        ["gold"] = me => me.Info.Gold, ["curGold"] = me => me.Info.Gold,
        ["gem"] = me => me.Info.Gem, ["curGem"] = me => me.Info.Gem, ["diamond"] = me => me.Info.Gem,
        ["playerLv"] = me => me.Info.Lv, ["playerExp"] = me => me.Info.Exp,
        ["crewToken"] = me => me.Info.CrewToken, ["curToken"] = me => me.Info.SkinToken,
        ["clanToken"] = me => me.Info.ClanToken, ["curClanToken"] = me => me.Info.ClanToken, ["curContributeScore"] = me => me.Info.ClanToken,
        ["seasonToken"] = me => me.Info.SeasonToken, ["curShipPartsToken"] = me => me.Info.ShipPartsToken, ["curCaptainPartsToken"] = me => me.Info.CaptainPartsToken,
        ["curScore"] = me => me.PassScore, ["curSocre"] = me => me.TaskScore, ["curWeeklySocre"] = me => me.WeeklyTaskScore,
        ["adGemRemainingTimes"] = me => Config.other.Row.AdGemTimes - me.VideoRewards,
        ["newSignIndex"] = me => me.NewSigns, ["ReceiveSignA.signIndex"] = me => me.Info.SignIndex, ["ReceiveTimeLimitSignA.signIndex"] = me => me.FestivalSigns,
        ["receiveIndex"] = me => me.ScoreRewards,
    };

    static readonly Dictionary<string, Func<ClanData, object>> _clanTotals = new()
    {
        ["curFund"] = clan => clan.Fund, ["curfund"] = clan => clan.Fund, ["curPrestige"] = clan => clan.Prestige,
        ["ClanLvUpA.curToken"] = clan => clan.Token, ["ExchangeClanTokenA.curClanToken"] = clan => clan.Token, ["ExchangeClanPrestigeA.curClanToken"] = clan => clan.Token,
    };

    /// <summary>Null for what isn't a request.</summary>
    /// <param name="clan">His.</param>
    public static IMessage? Of(MsgType request, Account? me, ClanData? clan)
    {
        if (Messages.Find((int)request) is not { } asked || !asked.Name.EndsWith('R')) return null;
        if (asked.File.FindTypeByName<MessageDescriptor>(asked.Name[..^1] + "A") is not { } kind) return null;
        var answer = Messages.New(kind.Index)!;
        foreach (var field in kind.Fields.InDeclarationOrder().Where(field => !field.IsRepeated))
            if (field.Name == "rlt") field.Accessor.SetValue(answer, Other(field.EnumType));
            else if ((Find(_clanTotals, field, clan) ?? Find(_totals, field, me)) is { } total) field.Accessor.SetValue(answer, Convert.ChangeType(total, field.Accessor.GetValue(answer).GetType()));
        return answer;
    }

    static object? Find<T>(Dictionary<string, Func<T, object>> totals, FieldDescriptor field, T? whose) where T : class =>
        whose != null && (totals.GetValueOrDefault($"{field.ContainingType.Name}.{field.Name}") ?? totals.GetValueOrDefault(field.Name)) is { } total ? total(whose) : null;

    /// <summary>A refusal without a reason. Mostly it is the first result, but in some messages that one means success.</summary>
    static int Other(EnumDescriptor results) => results.Values.First(value => value.Name is "Other" or "Err_Other").Number;
}
