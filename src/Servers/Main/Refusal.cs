using Google.Protobuf;
using Google.Protobuf.Reflection;
using Msg;

namespace Korvane;

/// <summary>What a request gets that nobody can answer: nothing has happened. Since clients take over totals from any answer, it has those.</summary>
static class Refusal
{
    /// <summary>Totals by their names in answers. Others of these names ("gold" of a chest) count only with a success.</summary>
    static readonly Dictionary<string, Func<Account, object>> Totals = new()
    {
        ["gold"] = me => me.Info.Gold, ["curGold"] = me => me.Info.Gold,
        ["gem"] = me => me.Info.Gem, ["curGem"] = me => me.Info.Gem, ["diamond"] = me => me.Info.Gem,
        ["playerLv"] = me => me.Info.Lv, ["playerExp"] = me => me.Info.Exp,
        ["crewToken"] = me => me.Info.CrewToken, ["clanToken"] = me => me.Info.ClanToken, ["curClanToken"] = me => me.Info.ClanToken,
        ["seasonToken"] = me => me.Info.SeasonToken, ["curShipPartsToken"] = me => me.Info.ShipPartsToken, ["curCaptainPartsToken"] = me => me.Info.CaptainPartsToken,
        ["curScore"] = me => me.PassScore, ["curSocre"] = me => me.TaskScore, ["curWeeklySocre"] = me => me.WeeklyTaskScore,
    };

    /// <summary>Null for what isn't a request.</summary>
    public static IMessage? Of(MsgType request, Account? me)
    {
        if (Messages.Find((int)request) is not { } asked || !asked.Name.EndsWith('R')) return null;
        if (asked.File.FindTypeByName<MessageDescriptor>(asked.Name[..^1] + "A") is not { } kind) return null;
        var answer = Messages.New(kind.Index)!;
        foreach (var field in kind.Fields.InDeclarationOrder().Where(field => !field.IsRepeated))
            if (field.Name == "rlt") field.Accessor.SetValue(answer, Other(field.EnumType));
            else if (me != null && Totals.TryGetValue(field.Name, out var total)) field.Accessor.SetValue(answer, Convert.ChangeType(total(me), field.Accessor.GetValue(answer).GetType()));
        return answer;
    }

    /// <summary>A refusal without a reason. Mostly it is the first result, but in some messages that one means success.</summary>
    static int Other(EnumDescriptor results) => results.Values.First(value => value.Name is "Other" or "Err_Other").Number;
}
