namespace Korvane;

/// <summary>An advertising network: what <see cref="AdRewardMgr"/> needs of it.</summary>
public interface IVideos
{
    bool IsReady { get; }

    /// <param name="appId">The game's key there.</param>
    void Start(string appId);

    /// <summary>Shows one. What happens then is told by the events, in their order.</summary>
    /// <param name="unitId">The place in the game that shows it.</param>
    void Show(string unitId);

    event Action? Shown, ShowFailed;

    /// <summary>It was watched long enough; then it was closed, by its end or by the player.</summary>
    event Action? Rewarded, Closed;

    /// <summary>There is none any more.</summary>
    event Action? Lost;

    /// <summary>The player has bought something. Only networks that choose their videos by it need to hear so; nor do others need the next two.</summary>
    void Bought(decimal price, string currency) { }

    /// <inheritdoc cref="IAttribution.Converted"/>
    void Converted(string data) { }

    /// <inheritdoc cref="IAttribution.Opened"/>
    void Opened(string link) { }
}
