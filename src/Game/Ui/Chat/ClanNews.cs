using System.Globalization;
using Msg;

namespace Korvane;

/// <summary>
/// An event of the clan: "region,score,name" and what belongs to its kind. A short form leaves out region and score.
/// </summary>
/// <param name="By">Who has removed him.</param>
/// <param name="Job">His new one, or 0.</param>
/// <param name="IsSad">He has gone, or fallen.</param>
public readonly record struct ClanNews(string Key, string Region, int Score, string Name, string By = "", int Job = 0, bool IsSad = false)
{
    public int League => Score < 0 ? GameData.MyArenaLv() : GameData.GetArenaLvByScore(Score);
    public string Flag => ShipResources.FlagSpr(GameData.GetFalgName(Region));

    /// <summary>Null for a line of another kind, or without a name.</summary>
    public static ClanNews? Read(MyClanChat chat)
    {
        string[] all = chat.Msg.Split(',');
        int own = chat.MsgType switch { ClanChatType.CctChangeJob => 2, ClanChatType.CctJoin or ClanChatType.CctLeave or ClanChatType.CctExpel => 1, _ => 0 };
        if (own == 0 || all[0] == "") return null;
        bool isLong = all.Length >= own + 2 && int.TryParse(all[1], NumberStyles.None, CultureInfo.InvariantCulture, out _);
        string[] parts = isLong ? all[2..] : all;
        int score = isLong ? int.Parse(all[1], CultureInfo.InvariantCulture) : -1;
        var news = new ClanNews("[[one_join_guild]]", isLong ? all[0] : "", score, parts[0]);
        return chat.MsgType switch
        {
            ClanChatType.CctLeave => news with { Key = "[[one_quite_guild]]", IsSad = true },
            // Who has done it may be missing.
            ClanChatType.CctExpel => news with { Key = parts.Length > 1 ? "[[one_removed_guild]]" : "[[one_quite_guild]]", By = parts.ElementAtOrDefault(1) ?? "", IsSad = true },
            ClanChatType.CctChangeJob when parts.Length > 1 && parts[1] is [>= '1' and <= '4' and var job] =>
                news with { Key = "[[one_guild_job_change]]", Job = job - '0', IsSad = parts.ElementAtOrDefault(2) == "0" },
            ClanChatType.CctChangeJob => null,
            _ => news,
        };
    }
}
