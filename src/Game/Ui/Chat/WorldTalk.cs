namespace Korvane;

/// <summary>What is said to everybody, as far as the player wants to hear it.</summary>
static class WorldTalk
{
    /// <summary>How <see cref="GameData.ChatIgnoreType"/> chooses: all but some regions, or the own one alone.</summary>
    public const int AllBut = 1, OwnRegion = 2;

    /// <summary>The oldest first.</summary>
    public static IEnumerable<(MyWorldChat Chat, ChatText Said)> Read() =>
        from chat in GameData.WorldChats.Values
        let said = ChatText.Read(chat.Msg)
        where said != null && IsHeard(chat.SenderId, said.Value.Region)
        orderby chat.SendAt, chat.Id
        select (chat, said.Value);

    /// <summary>Whether the player sees this line: only then it is news.</summary>
    public static bool IsHeard(this MyWorldChat chat) => ChatText.Read(chat.Msg) is { } said && IsHeard(chat.SenderId, said.Region);

    /// <summary>One always hears oneself, and nobody whom one has reported.</summary>
    static bool IsHeard(long sender, string region)
    {
        if (GameData.MyPlayerInfo is not { } me) return false;      // his record is still on its way
        if (sender == me.Id) return true;
        if (GameData.SilencedPlayers.Contains(sender)) return false;
        return GameData.ChatIgnoreType == AllBut ? !GameData.ChatIgnoreCountries.Contains(region) : region == me.Region;
    }

    /// <summary>Angle brackets become stars, so that no reader takes them for markup.</summary>
    public static string Tame(string words) => words.Replace('<', '*').Replace('>', '*');
}
