using System.Reflection;
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;

namespace Korvane.Tests;

/// <summary>Whoever loses his line before he has his answer has, sees and can do in the end what a twin has whose line held.</summary>
public class ErrandTests
{
    /// <summary>Enough for the way back, and for all that the screens do then.</summary>
    const double Afterwards = 5;

    static readonly Dictionary<string, Errand> _errands = HarbourErrands.All.Concat(CompanyErrands.All).ToDictionary(errand => errand.Answer);

    /// <summary>What is another one after each loss, and nobody sees.</summary>
    static readonly string[] _ownToEach = [nameof(GameData.Revision), nameof(GameData.IsRelogin)];

    /// <summary>The protocol's seconds from some moment that has passed.</summary>
    static readonly Regex _countdown = new(@"(Time|Seconds|members\[\d+\]\.state) = \d+$");

    static readonly JsonSerializerOptions _form = new() { Converters = { ProtocolForm.Readable } };

    public static TheoryData<string> Answers => [.. _errands.Keys];

    [Theory, MemberData(nameof(Answers))]
    public void What_is_asked_for_comes_once_though_the_line_is_cut(string answer)
    {
        var errand = _errands[answer];
        string[] held = Run(errand), cut = Run(errand, Fault.Cut);
        string[] differences = [.. held.Except(cut).Select(fact => $"held: {fact}"), .. cut.Except(held).Select(fact => $"cut:  {fact}")];
        Assert.True(differences is [], string.Join('\n', differences));
    }

    /// <returns>What there is to tell of the player in the end.</returns>
    static string[] Run(Errand errand, Fault? fault = null)
    {
        using var sailor = new Sailor(settings => settings.Purchases = true);
        var me = sailor.Servers.Accounts.Enter(Device.Id, Device.Id, me => PlayerOffice.Welcome(me, "GB", lesson: 0));
        me.Guides.Add(Guides.Naming);
        (me.Info.Lv, me.Info.Score, me.Info.BestScore, me.Info.Gold, me.Info.Gem) = (20, 3000, 3000, 100_000, 10_000);
        errand.Before?.Invoke(me);
        if (errand.Clan != null)
        {
            sailor.JoinClan();
            errand.Clan(sailor.Servers.Main.Clans.Of(me.Id)!);
        }
        sailor.Arrive();
        if (fault != null) sailor.Servers.Faults.Add(errand.Answer, fault.Value);
        errand.Go(sailor);
        sailor.Run(Afterwards);
        Assert.Contains(errand.Answer, sailor.Servers.Faults.Answered);
        Assert.False(sailor.Servers.Faults.IsPlanned(errand.Answer));
        return
        [
            .. Facts("account", sailor.Servers.Accounts.All), .. Facts("clan", sailor.Servers.Main.Clans.All),
            .. typeof(GameData).GetProperties(BindingFlags.Public | BindingFlags.Static).Where(part => !_ownToEach.Contains(part.Name)).SelectMany(part => Facts(part.Name, part.GetValue(null))),
            .. sailor.World.Root.All<Text>().Where(text => text.Node.IsShown).Select(text => $"{text.Node} says {text.Content}"),
            .. Hand.Reachable(sailor.World).Select(button => $"{button.Node} can be pressed"),
        ];
    }

    /// <summary>All that a record holds, a line each.</summary>
    static IEnumerable<string> Facts(string name, object? record) =>
        Facts(JsonSerializer.SerializeToNode(record, _form)).Select(fact => name + fact).Where(fact => !_countdown.IsMatch(fact));

    static IEnumerable<string> Facts(JsonNode? node) => node switch
    {
        null => [],
        JsonObject parts => parts.SelectMany(part => Facts(part.Value)),
        JsonArray items => items.SelectMany(Facts),
        _ => [$"{node.GetPath()[1..]} = {Rounded(node)}"],
    };

    /// <summary>The way back takes some seconds, by which dates differ.</summary>
    static string Rounded(JsonNode value) => value.GetValueKind() == JsonValueKind.String && DateTime.TryParse($"{value}", out var date) ? $"{date.AddSeconds(30):g}" : $"{value}";
}
