using Msg;

namespace Korvane.Tests;

/// <summary>Who is asked for a video, and when it has earned its reward.</summary>
public sealed class VideoTests : IDisposable
{
    readonly ScriptedServer _server = new();
    readonly Network _network = new();

    public VideoTests() => ADUtil.Begin(_network);

    public void Dispose() => _server.Dispose();

    /// <summary>Networks by their numbers; 1 and 2 are ones that this client does not have.</summary>
    [Theory]
    [InlineData("", true, false)]
    [InlineData("1,2", true, false)]
    [InlineData("1,2,7", true, true)]
    [InlineData("7", false, false)]
    public void A_video_is_ready_when_somebody_who_is_asked_has_one(string channels, bool hasVideo, bool isReady)
    {
        _network.IsReady = hasVideo;
        ADUtil.Init(Channels(channels));
        Assert.Equal(isReady, ADUtil.IsReady());
    }

    /// <summary>What the network tells, and whether the reward may be claimed then.</summary>
    [Theory]
    [InlineData("shown,rewarded,closed", true)]
    [InlineData("shown,closed", false)]
    [InlineData("failed", false)]
    public void Only_who_watches_to_the_end_is_rewarded(string events, bool isRewarded)
    {
        ADUtil.Init(Channels("1,7"));
        var watching = ADUtil.Watch(GetChestAdChannelR.Types.AdPos.GetGem, ScriptedServer.Client.Node);
        _server.Ask(watching, new GetChestAdChannelA { Channels = { Channels("7") } });
        Assert.True(watching.IsRunning);
        GameData.HasChannelLogin = true;
        foreach (string happening in events.Split(',')) _network.Tell(happening);
        for (int i = 0; i < 5; i++) _server.Run();
        Assert.Equal((false, isRewarded, "7"), (watching.IsRunning, watching.Result, _network.Places));
    }

    /// <summary>The player signs in twice: the service is started once, and what it tells is handed on once.</summary>
    [Fact]
    public void The_network_hears_what_has_led_the_player_here()
    {
        var guide = new Guide();
        AttributionMediator.Service = guide;
        AttributionMediator.Init();
        AttributionMediator.Init();
        AttributionMediator.Service = null;
        guide.Tell("a friend", "korvane://bay");
        Assert.Equal((1, "a friend korvane://bay "), (guide.Starts, _network.Heard));
    }

    static AdChannel[] Channels(string ids) => [.. ids.Split(',', StringSplitOptions.RemoveEmptyEntries).Select(id => new AdChannel { ChannelId = int.Parse(id), UnitId = id })];

    sealed class Network : IVideos
    {
        public bool IsReady { get; set; } = true;
        public string Places { get; private set; } = "";
        public string Heard { get; private set; } = "";

        public event Action? Shown, ShowFailed, Rewarded, Closed, Lost;

        public void Start(string appId) => Lost?.Invoke();

        public void Show(string unitId) => Places += unitId;

        public void Converted(string data) => Heard += data + " ";

        public void Opened(string link) => Heard += link + " ";

        public void Tell(string happening) => (happening switch { "shown" => Shown, "failed" => ShowFailed, "rewarded" => Rewarded, _ => Closed })?.Invoke();
    }

    sealed class Guide : IAttribution
    {
        public int Starts { get; private set; }

        public event Action<string>? Converted, Opened;

        public void Start() => Starts++;

        public void Happened(string what, IReadOnlyDictionary<string, string> values) { }

        public void Tell(string data, string link)
        {
            Converted?.Invoke(data);
            Opened?.Invoke(link);
        }
    }
}
