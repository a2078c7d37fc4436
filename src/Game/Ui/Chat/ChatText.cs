using System.Globalization;

namespace Korvane;

/// <summary>What somebody has said in any chat: "region,score,name,words", where the words may hold commas.</summary>
/// <param name="Region">Empty in the short form "name,words", which only says who spoke.</param>
/// <param name="Score">-1 in the short form.</param>
public readonly record struct ChatText(string Region, int Score, string Name, string Words)
{
    const int Fields = 4;

    /// <summary>Lines are read again whenever something changes, but a broken one is told of once.</summary>
    static readonly HashSet<string> _broken = [];

    /// <summary>Null for what is no such line.</summary>
    /// <param name="mayBeShort">Clans use both forms.</param>
    public static ChatText? Read(string text, bool mayBeShort = false)
    {
        string[] parts = text.Split(',', Fields);
        if (parts.Length < 2 || parts[0] == "") return null;
        if (parts.Length < Fields) return mayBeShort ? new("", -1, parts[0], text[(parts[0].Length + 1)..]) : null;
        if (int.TryParse(parts[1], NumberStyles.None, CultureInfo.InvariantCulture, out int score)) return new(parts[0], score, parts[2], parts[3].Heard());
        if (_broken.Add(text)) AnalyticsMediator.SendMyErr("ChatFormErr:" + text);
        return null;
    }

    /// <summary>Begun in Hebrew or Arabic letters, whomever it answers.</summary>
    public bool RunsLeftwards => Words.FirstOrDefault(char.IsLetter) is >= '\u0590' and < '\u0900';

    /// <summary>The league in which the speaker sails. Who isn't told apart counts as the reader's equal.</summary>
    public int League => Score < 0 ? GameData.MyArenaLv() : GameData.GetArenaLvByScore(Score);

    public string Flag => ShipResources.FlagSpr(GameData.GetFalgName(Region == "" ? GameData.MyPlayerInfo!.Region : Region));

    /// <summary>Today the hour, before that the day.</summary>
    public static string TimeOf(DateTimeOffset sent) => sent.Date == GameData.Now.Date ? $"{sent:HH:mm}" : Dates.Day(sent);
}
