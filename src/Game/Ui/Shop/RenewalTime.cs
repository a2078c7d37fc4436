namespace Korvane;

/// <summary>Says how long it is until the shop has new goods, in one sentence, so that every language has its own order.</summary>
sealed class RenewalTime : Component
{
    int _written = -1;

    public required Text Line { get; init; }

    protected override void OnFrame()
    {
        int left = GameData.GetNowTimeSpanSec(GameData.ShopRefreshTime);
        if (left == _written) return;
        _written = left;
        Line.Content = $"{LanguagesTool.GetString("refresh_time")}  {GameData.GetRemainingTime(left)}";
        LanguagesTool.Dress(Line);
    }
}
