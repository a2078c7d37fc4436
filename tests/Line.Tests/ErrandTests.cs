using System.Reflection;
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;
using Msg;

namespace Korvane.Tests;

/// <summary>Whoever loses his line before he has his answer has, sees and can do in the end what a twin has whose line held.</summary>
public class ErrandTests
{
    static readonly Dictionary<string, Errand> _errands =
        ((Errand[])[.. HarbourErrands.All, .. ShipyardErrands.All, .. ClanErrands.All, .. CompanyErrands.All]).ToDictionary(errand => errand.Answer),
        _departures = CompanyErrands.Departures.ToDictionary(errand => errand.Answer);

    /// <summary>Random numbers, seconds from some moment that has passed, offers that take turns, and what nobody reads.</summary>
    static readonly Regex _own = new(@"^(Revision|IsRelogin|PVPServerPort|BPInfo\.receiveProgress|AnniversaryInfo\.hasExchangeNum|MyPlayerInfo\.OnlineHookTime|BattleChests\.\d\.OpenNeed) "
        + @"|(Time|Seconds|Left|members\[\d+\]\.state) = \d+$|\.Orders\[|/PromotionBtn/");

    /// <summary>What a line that comes back brings along. Screens ask for it when they open.</summary>
    static readonly Regex _renewed = new(@"^(OwnClan|TempClan)\.(donat|members\[\d+\]\.contribution)|^(MyClan\.lv|NewGuidMessageTypes.*|PveInfo\.(pveRewardProcess|fmRewardSelfRank)"
        + @"|MyPlayerInfo\.(TodayDonateClanToken|ClanBoss\w+)|ActiveMatchList\[0\]\.SelfRank) |\.(sendAt|GotOn) = ");

    /// <summary>The way back takes some seconds.</summary>
    static readonly Regex _seconds = new(@"(?<=\d\d:\d\d):\d\d");

    static readonly JsonSerializerOptions _form = new() { Converters = { ProtocolForm.Readable } };

    public static TheoryData<string> Answers => [.. _errands.Keys];
    public static TheoryData<string> Departures => [.. _departures.Keys];

    [Theory, MemberData(nameof(Answers))]
    public void What_is_asked_for_comes_once_though_the_line_is_cut(string answer)
    {
        var errand = _errands[answer];
        string[] held = Run(errand), cut = Run(errand, Fault.Cut);
        string[] differences = [.. held.Except(cut).Select(fact => $"held: {fact}"), .. cut.Except(held).Select(fact => $"cut:  {fact}")];
        Assert.True(differences is [], string.Join('\n', differences));
    }

    /// <summary>Another battle would cost him this one's score, and the others their mate.</summary>
    [Theory, MemberData(nameof(Departures))]
    public void Whose_line_is_cut_as_he_sets_out_comes_into_that_battle(string answer)
    {
        var errand = _departures[answer];
        using Sailor sailor = new(Set);
        Bring(sailor, errand);
        sailor.Servers.Faults.Add(answer, Fault.Cut);
        errand.Go(sailor);
        Room? battle = null;
        sailor.Until(() => (battle = sailor.Servers.FindBattle(GameData.MyPlayerInfo!.Id)) != null);
        sailor.Until(() => PVPMgr.Ins.Exists(), 15);
        Assert.Equal((battle!.Id, false), (GameData.RoomID, sailor.Servers.Faults.IsPlanned(answer)));
    }

    static void Set(Settings settings) => (settings.Purchases, settings.BattleSeconds) = (true, 20);

    /// <summary>Home, with all that he needs.</summary>
    static void Bring(Sailor sailor, Errand errand)
    {
        sailor.Wall.Advance(errand.Days * 86_400);
        sailor.Before(new RefreshDailyTaskR(), new RefreshShopR(), new GetBattlePassInfoR(), new GetActiveInfoR());
        var me = sailor.Servers.Accounts.All.Single();
        me.Guides.Add(Guides.Naming);
        me.InvitedOn = sailor.Servers.Main.Calendar.Day;
        (me.Info.Lv, me.Info.Score, me.Info.BestScore, me.Info.Gold, me.Info.Gem) = (20, 3000, 3000, 100_000, 10_000);
        errand.Before?.Invoke(me);
        if (errand.Clan != null)
        {
            sailor.JoinClan();
            sailor.Servers.Settle(me.Id);
            errand.Clan(sailor.Servers.Main.Clans.Of(me.Id)!);
        }
        sailor.Arrive();
    }

    /// <returns>What there is to tell of the player in the end.</returns>
    static string[] Run(Errand errand, Fault? fault = null)
    {
        using Sailor sailor = new(Set);
        Bring(sailor, errand);
        if (fault != null) sailor.Servers.Faults.Add(errand.Answer, fault.Value);
        string[] before = [.. Kept()];
        errand.Go(sailor);
        sailor.Until(() => sailor.Servers.Faults.Answered.Contains(errand.Answer), otherwise: "Nobody has asked for it.");
        HashSet<string?> told = [];
        for (double seconds = 0; seconds < errand.Afterwards; seconds += 0.5)
        {
            sailor.Run(0.5);
            told.Add(sailor.Find<TextTipsMgr>()?.Label.Value);
        }
        if (!errand.IsPassing) Assert.NotEqual(before, Kept());        // else a refusal would do
        Assert.False(sailor.Servers.Faults.IsPlanned(errand.Answer));
        sailor.Servers.Main.Snapshot(sailor.Servers.Accounts.All[0]);       // his record tells his clan only then
        string[] facts =
        [
            .. Kept(),
            .. typeof(GameData).GetProperties(BindingFlags.Public | BindingFlags.Static).SelectMany(part => Facts(part.Name, part.GetValue(null))),
            .. sailor.World.Root.All<Text>().Where(text => text.Node.IsShown).Select(text => $"{text.Node} says {_seconds.Replace(text.Content, "")}"),
            .. told.Select(tip => $"He is told {tip}"),
            .. Hand.Reachable(sailor.World).Select(button => $"{button.Node} can be pressed"),
        ];
        return [.. facts.Where(fact => !_own.IsMatch(fact) && !_renewed.IsMatch(fact))];

        IEnumerable<string> Kept() => Facts("account", sailor.Servers.Accounts.All).Concat(Facts("clan", sailor.Servers.Main.Clans.All)).Where(fact => !fact.Contains("LeftAt"));
    }

    /// <summary>All that a record holds, a line each.</summary>
    static IEnumerable<string> Facts(string name, object? record) => Facts(name, JsonSerializer.SerializeToNode(record, _form));

    static IEnumerable<string> Facts(string name, JsonNode? node) => node switch
    {
        null => [],
        JsonObject parts => parts.SelectMany(part => Facts($"{name}.{part.Key}", part.Value)),
        JsonArray items => items.SelectMany((item, i) => Facts($"{name}[{i}]", item)),
        _ => [$"{name} = {Rounded(node)}"],
    };

    static string Rounded(JsonNode value) => value.GetValueKind() == JsonValueKind.String && DateTime.TryParse($"{value}", out var date) ? $"{date.AddMinutes(30):yyyy-MM-dd HH}" : $"{value}";
}
