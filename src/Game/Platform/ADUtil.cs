namespace Korvane;

/// <summary>Videos that pay for being watched. Where nobody offers any, none is ever ready.</summary>
public static class ADUtil
{
    /// <summary>A platform that shows them sets it.</summary>
    public static IVideos? Service { get; set; }

    public static bool IsReady() => Service is { IsReady: true };

    /// <summary>Gets ready whoever may show some, in the order in which they are to be asked.</summary>
    public static void Init(IReadOnlyList<Msg.AdChannel> channels) => Service?.Init(channels);

    /// <param name="channels">Who may show one, the first choice first.</param>
    /// <param name="complete">It was watched to its end.</param>
    /// <param name="opened">Whether one has begun.</param>
    public static void ShowAd(IReadOnlyList<Msg.AdChannel> channels, Action complete, Action<bool> opened)
    {
        if (Service == null) opened(false);
        else Service.Show(channels, complete, opened);
    }
}
