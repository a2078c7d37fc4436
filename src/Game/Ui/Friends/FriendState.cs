namespace Korvane;

/// <summary>Where a friend is, in words and in a colour.</summary>
/// <param name="Values">For the words.</param>
public readonly record struct FriendState(string Words, Color Colour, params string[] Values)
{
    const int Day = 86400, LongestTold = 7;

    static readonly Color[] _colours = [Palette.Confirm.Lighter(0.35f), Palette.Own, Palette.Warn.Lighter(0.25f)];

    /// <param name="state">0 he is there, -1 in a team's room, -2 busy; above it the seconds since he was there.</param>
    public static FriendState Of(int state) => state switch
    {
        <= 0 => new($"[[friend_state{Math.Min(-state, _colours.Length - 1) + 1}]]", _colours[Math.Min(-state, _colours.Length - 1)]),
        < Day => new("[[offline1]]", Palette.ParchmentShade),
        _ => new("[[offline2]]", Palette.ParchmentShade, $"{Math.Clamp(state / Day, 1, LongestTold)}"),
    };

    public void ShowOn(PlayerLine line) => line.Say(Words, Colour, Values);

    /// <summary>Who is there comes first, the busiest of all at the top; then the better ones.</summary>
    public static IEnumerable<MyFriend> Sorted(IEnumerable<MyFriend> friends) => friends.OrderBy(friend => Math.Min(0, friend.State)).ThenByDescending(friend => friend.Score);
}
