using System.Globalization;

namespace Korvane;

/// <summary>
/// What the clan's chat tells of a battle room: "room,state" and its host's name while it is open, later the regions and names of its
/// players by turns. The number alone takes it back.
/// </summary>
/// <param name="Host">Only of an open room.</param>
public readonly record struct RoomNews(long Room, RoomState State, string Host, IReadOnlyList<(string Region, string Name)> Players)
{
    public override string ToString() => State switch
    {
        RoomState.Withdrawn => $"{Room}",
        RoomState.Open => $"{Room},{(int)State},{Host}",
        _ => string.Join(',', [$"{Room}", $"{(int)State}", .. Players.Select(player => $"{player.Region},{player.Name}")]),
    };

    public static RoomNews? Read(string text)
    {
        string[] parts = text.Split(',');
        if (!long.TryParse(parts[0], NumberStyles.None, CultureInfo.InvariantCulture, out long room)) return null;
        if (parts.Length == 1) return new(room, RoomState.Withdrawn, "", []);
        if (parts[1] is not [>= '0' and <= '3' and var state]) return null;
        bool isOpen = state == '2';
        return new(room, (RoomState)(state - '0'), isOpen ? parts.ElementAtOrDefault(2) ?? "" : "",
            isOpen ? [] : [.. parts.Skip(2).Chunk(2).Where(pair => pair.Length == 2).Select(pair => (pair[0], pair[1]))]);
    }
}
