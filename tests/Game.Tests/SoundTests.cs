using System.Text.RegularExpressions;

namespace Korvane.Tests;

public partial class SoundTests
{
    /// <summary>The list names families such as "KillSound{1..5}"; "{n}" is the size class of a ship.</summary>
    [Fact]
    public void Every_sound_of_the_list_and_of_the_code_is_made()
    {
        var listed = Repository.List("sounds").SelectMany(row => Expand(row[0]));
        var played = Repository.Code("Game")
            .SelectMany(file => Played().Matches(File.ReadAllText(file)).Select(id => id.Groups[1].Value));
        Assert.Empty(listed.Concat(played).Except(Sounds.Ids));
    }

    static IEnumerable<string> Expand(string id)
    {
        var numbers = Numbers().Match(id);
        if (!numbers.Success) return [id];
        var range = numbers.Groups[1].Value == "n"
            ? Config.ships.All.Select(ship => ship.ShipSize).Distinct()
            : Enumerable.Range(1, int.Parse(numbers.Groups[1].ValueSpan[3..]));
        return range.Select(number => Numbers().Replace(id, $"{number}"));
    }

    [GeneratedRegex("""\{(n|1\.\.\d+)\}""")]
    private static partial Regex Numbers();

    [GeneratedRegex("(?:SoundMgr\\.(?:Play|PlayMusic|IsPlaying|Stop)|BattleFx\\.Play)\\(\"(\\w+)\"")]
    private static partial Regex Played();
}
