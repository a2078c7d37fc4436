using System.Security.Cryptography;
using System.Text;

namespace Korvane.Tests;

public sealed class UpdateClientTests : IDisposable
{
    readonly DirectoryInfo _data = Directory.CreateTempSubdirectory();
    readonly ECDsa _publisher = ECDsa.Create(ECCurve.NamedCurves.nistP256);
    readonly FrameListener _listener = FrameListener.OpenInMemory();
    readonly Queue<byte[]> _replies = [];
    readonly List<string> _questions = [];
    readonly World _world = new();
    TCPClientEx? _line;

    public UpdateClientTests()
    {
        Settings.Run = new Settings { Data = _data.FullName, UpdateKey = Convert.ToBase64String(_publisher.ExportSubjectPublicKeyInfo()) };
        Startup.Begin(_world);
        GameConfig.UpdateServerPort = _listener.Port;
    }

    public void Dispose()
    {
        Startup.End(_world);
        _listener.Dispose();
        Settings.Run = new Settings();
        GameConfig.UseServers("127.0.0.1", ServerPorts.Usual);
        _data.Delete(recursive: true);
    }

    [Fact]
    public void Data_packs_come_until_none_is_newer()
    {
        Reply(Data(5), Data(7), [0]);
        Ask(UpdateClient.Ins!.ICheckVersion());
        Assert.Equal(["check_version:Android:136:0", "check_version:Android:136:5", "check_version:Android:136:7"], _questions);
        Assert.Equal(7, App.Ins!.DataVersion);
    }

    [Fact]
    public void A_pack_that_brings_nothing_newer_is_the_last()
    {
        Reply(Data(5), Data(5), Data(5), Data(5));
        Ask(UpdateClient.Ins!.ICheckVersion());
        Assert.Equal(2, _questions.Count);
    }

    [Fact]
    public void Assets_have_their_version_from_the_client()
    {
        Reply(PackWriter.Pack(_publisher, [("bundles/spring", new byte[9])]));
        Ask(UpdateClient.Ins!.ICheckAsset());
        Assert.Equal("check_asset:Android:136:2018", Assert.Single(_questions));
        Assert.True(File.Exists(App.Ins!.AssetDir + "bundles/spring"));
        Assert.NotEqual("2018", App.Ins.AssetVersion);
    }

    [Fact]
    public void What_nobody_has_signed_leaves_no_trace()
    {
        Reply(new byte[300]);
        Ask(UpdateClient.Ins!.ICheckAsset());
        Assert.False(Directory.Exists(App.Ins!.AssetDir));
    }

    [Theory]
    [InlineData("02", 2)]
    [InlineData("00", 0)]
    [InlineData("", 0)]
    [InlineData(null, UpdateClient.NoAnswer)]
    public void The_state_is_the_first_byte(string? reply, int state)
    {
        if (reply != null) Reply(Convert.FromHexString(reply));
        var question = UpdateClient.Ins!.ICheckObsolete();
        Ask(question);
        Assert.Equal(state, question.Result);
    }

    byte[] Data(int version) => PackWriter.Pack(_publisher, [("ver", Encoding.UTF8.GetBytes($"{App.Version}:{version}"))]);

    void Reply(params byte[][] replies)
    {
        foreach (var reply in replies) _replies.Enqueue(reply);
    }

    void Ask(Routine question)
    {
        _world.Root.Add(new Node("Asker") { new Asker(question) });
        Assert.True(SpinWait.SpinUntil(() =>
        {
            if (_listener.Accept() is { } line) (_line = line).OnMsgReceived = Answer;
            _line?.Update();
            _world.Run(0.02f);
            return !question.IsRunning;
        }, TimeSpan.FromSeconds(20)));
    }

    /// <summary>Who has nothing to say ends the conversation.</summary>
    void Answer(byte[] question)
    {
        _questions.Add(Encoding.UTF8.GetString(question));
        if (_replies.TryDequeue(out var reply)) _line!.Send(reply);
        else _line!.Disconnect();
    }

    sealed class Asker(Routine question) : Component
    {
        protected override void OnCreated() => Run(question);
    }
}
