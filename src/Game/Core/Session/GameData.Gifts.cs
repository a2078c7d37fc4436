namespace Korvane;

/// <summary>Three free chests come one after another; then a new day brings the next three.</summary>
public static partial class GameData
{
    public const int Gifts = 3;

    static readonly int[] _giftChests = [1, 9, 10];

    /// <summary>The next one, from 1; past the last, all are taken until the day is over.</summary>
    public static int GiftStep => MyPlayerInfo is not { } me ? 1 : me.GiftProcess > Gifts && me.GiftRefreshTime <= Now ? 1 : Math.Clamp(me.GiftProcess, 1, Gifts + 1);

    /// <summary>When there is something to take again.</summary>
    public static DateTimeOffset GiftTime => GiftStep switch
    {
        1 => default,
        <= Gifts => MyPlayerInfo!.LastDaily.AddSeconds(Config.game_config.Row.GiftDur),
        _ => MyPlayerInfo!.GiftRefreshTime,
    };

    public static bool IsGiftDue => MyPlayerInfo != null && GiftStep <= Gifts && GiftTime <= Now;

    /// <summary>Its row in the table of chests.</summary>
    public static int GiftChest(int step) => _giftChests[Math.Clamp(step, 1, Gifts) - 1];
}
