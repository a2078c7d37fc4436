using Msg;

namespace Korvane;

/// <summary>Videos that pay for being watched. The server says for each place which networks are asked, the first choice first.</summary>
public static class ADUtil
{
    /// <summary>Numbers of networks that this client does not have.</summary>
    const int First = 1, Second = 2;

    static readonly Dictionary<int, ADBase> _ads = [];
    static IReadOnlyList<AdChannel> _order = [];
    static IVideos _network = null!;

    /// <summary>Whose turn it is to fetch a video ahead.</summary>
    static int _loadIndex;

    /// <summary>With the network that the platform has. What was known of another is forgotten.</summary>
    public static void Begin(IVideos network)
    {
        (_network, _order, _loadIndex) = (network, [], 0);
        _ads.Clear();
    }

    /// <summary>Hands on to the network what it may want to know of the player.</summary>
    public static void Tell(Action<IVideos> tell) => Outside.Tell(() => tell(_network));

    public static bool IsReady() => Ready() != null;

    /// <summary>From now on these networks are asked.</summary>
    public static void Init(IReadOnlyList<AdChannel> channels)
    {
        foreach (var channel in channels)
        {
            if (!_ads.TryGetValue(channel.ChannelId, out var ad))
                _ads[channel.ChannelId] = ad = channel.ChannelId is First or Second ? new AbsentChannel() : new AdRewardMgr(_network);
            ad.Init(channel.AppId);
        }
        _order = [.. channels];
        Load();
    }

    /// <summary>
    /// Lets the player watch a video, behind the spinner of who asks. True: he has watched it to its end, and may have his reward. If there is
    /// none, he is told so.
    /// </summary>
    /// <param name="where">Where he is told; in the menu it knows by itself.</param>
    public static async Routine<bool> Watch(GetChestAdChannelR.Types.AdPos pos, Node? where = null)
    {
        SoundMgr.Play(IsReady() ? "ButtonOn" : "ErrorSound");
        bool? isWatched = IsReady() ? null : false, hasOpened = isWatched;
        if (isWatched == null)
        {
            var channels = (await MainClient.Ins!.GetChestAdChannel(pos)).Channels;
            ShowAd(channels, () => isWatched = true, isOpen => hasOpened = isOpen, () => isWatched ??= false);
            await Outside.Ask(Outcome(), false);
            if (isWatched == null) hasOpened ??= false;
        }
        if (hasOpened == false) TextTipsMgr.Create(where ?? MenuMgr.Ins!.MainCanvas, "[[ad_loading_tips]]", []);
        if (isWatched != true) return false;
        // It may have led him out of the game for a while.
        await Wait.Until(() => MainClient.Ins is { Connected: true } && GameData.HasChannelLogin);
        return true;

        async Routine<bool> Outcome()
        {
            await Wait.Until(() => isWatched != null || hasOpened == false);
            return true;
        }
    }

    /// <param name="channels">Who is asked the next time.</param>
    static void ShowAd(IReadOnlyList<AdChannel> channels, Action complete, Action<bool> opened, Action closed)
    {
        if (Ready() is { } channel)
        {
            var ad = _ads[channel.ChannelId];
            (ad.CompleteCallback, ad.ShowResultCallback, ad.ClosedCallback) = (complete, opened, closed);
            ad.ShowAd(channel.UnitId);
        }
        else opened(false);
        if (channels.Count > 0) Init(channels);
        _loadIndex = 0;
        Load();
    }

    static AdChannel? Ready() => _order.FirstOrDefault(channel => _ads[channel.ChannelId].IsReady(channel.UnitId));

    /// <summary>Fetches a video from the first that has none. Who has nothing to offer hands on to the next.</summary>
    static void Load()
    {
        while (_loadIndex < _order.Count && (_order[_loadIndex].ChannelId == First || _ads[_order[_loadIndex].ChannelId].IsReady(_order[_loadIndex].UnitId))) _loadIndex++;
        if (_loadIndex >= _order.Count) return;
        var next = _order[_loadIndex];
        _ads[next.ChannelId].LoadFailedCallback = LoadNext;
        _ads[next.ChannelId].LoadAd(next.UnitId);
    }

    static void LoadNext()
    {
        _loadIndex++;
        Load();
    }
}
