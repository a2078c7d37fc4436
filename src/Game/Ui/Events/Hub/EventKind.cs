namespace Korvane;

/// <summary>An event that the harbour can have: what it is called, when it is on, and when something waits there.</summary>
/// <param name="Title">A key. Some titles have a place for the time, which is shown below instead.</param>
/// <param name="Panel">Its template, both on the page of events and in a dialog of its own.</param>
/// <param name="About">The time that it takes, or how far it is.</param>
sealed record EventKind(string Title, string Icon, string Panel, Func<bool> IsOn, Func<bool> IsDue, Func<string> About)
{
    public static readonly EventKind
        NewSign = new("new_sign_title", "gift", "NewSignPanel", () => GameData.NewSignIndex <= LastWelcomeDay, () => Due.NewSign,
            () => LanguagesTool.ConvertKey("events_day_of", $"{Math.Min(GameData.NewSignIndex, LastWelcomeDay) + 1}", $"{LastWelcomeDay + 1}")),
        Festival = new("time_limit_sign_title", "calendar", "TimeLimitSignPanel",
            () => GameData.TimeLimitSignIndex is >= 0 and < FestivalDays, () => Due.Festival, () => GameData.TimeLimitSignTimeStr),
        TopUp = new("top_up_short_title", "gems", "TopUpPanel",
            () => GameData.TopUpHasReceivedState.Count > 0 && ShopSceneMgr.IsUnlocked, GameData.TopUpCanReceive, () => GameData.TopUpTimeStr),
        Score = new("new_player_score_title", "trophy", "NewPlayerScorePanel", () => GameData.NewPlayerScoreReceiveIndex >= 0 && GameData.NewPlayerScoreEndTime > GameData.Now
            && GameData.NewPlayerScoreReceiveIndex < Config.new_player_score.All.Count, () => Due.ScoreReward, () => GameData.GetRemainingTime(GameData.GetNowTimeSpanSec(GameData.NewPlayerScoreEndTime))),
        Anniversary = new("anniversary_title", "anniversary-token", "AnniversaryPanel",
            () => GameData.AnniversaryInfo != null, () => Due.Anniversary, () => GameData.AnniversaryInfo?.ActiveTime ?? ""),
        SkinTokens = new("give_skin_token_short_title", "skin-token", "GiveSkinTokenPanel",
            () => GameData.SkinTokenActiveInfo != null, () => Due.SkinTokens, () => GameData.SkinTokenActiveInfo?.ActiveTime ?? ""),
        OwnPack = new("customize_pack_title", "chest-3", "CustomizePackPanel",
            () => GameData.CustomizePackInfo != null, () => false, () => GameData.CustomizePackInfo?.ActiveTime ?? "");

    /// <summary>In the order in which the page lists them.</summary>
    public static readonly IReadOnlyList<EventKind> All = [NewSign, Festival, TopUp, Score, Anniversary, SkinTokens, OwnPack];

    const int LastWelcomeDay = Due.SignDays, FestivalDays = Due.SignDays;

    public string Name => LanguagesTool.ConvertKey(Title, "").Trim();

    /// <summary>The event's picture, as large as its place allows.</summary>
    public Node Open(Node place)
    {
        var panel = Resources.Load("Scenes/" + Panel)!;
        place.Add(panel);
        panel.Scale = Math.Min(1, Math.Min(place.Width / panel.Width, place.Height / panel.Height));
        return panel;
    }
}
