namespace Korvane;

/// <summary>A service that counts what happens in the game: what <see cref="AnalyticsMediator"/> tells it.</summary>
public interface IAnalytics
{
    /// <summary>Something was bought for money.</summary>
    void Business(string currency, int cents, string itemType, string itemId, string cartType, string receipt, string signature);

    /// <summary>One good of the game was spent on another.</summary>
    void Spent(string currency, float amount, string itemType, string itemId);

    void Happened(string what);

    void Failed(string what);
}
