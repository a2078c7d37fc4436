namespace Korvane;

/// <summary>What a platform does for <see cref="ADUtil"/>.</summary>
public interface IVideos
{
    bool IsReady { get; }

    /// <inheritdoc cref="ADUtil.Init"/>
    void Init(IReadOnlyList<Msg.AdChannel> channels);

    /// <inheritdoc cref="ADUtil.ShowAd"/>
    void Show(IReadOnlyList<Msg.AdChannel> channels, Action complete, Action<bool> opened);
}
