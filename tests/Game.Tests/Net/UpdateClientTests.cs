/*
 * Plays the update server for UpdateClient and checks what its questions install. A test queues
 * replies with Reply, then Ask starts a question in a world node and Run steps the world until the
 * question ends. On the way Answer notes what was asked and sends the next reply, or hangs up when
 * the queue is empty. Settings, ports and App.Ins are static, so the constructor points them at
 * this test and Dispose puts settings and servers back.
 */
using System.Net;
using System.Net.Sockets;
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
        // The packs are signed by _publisher, so its public half must be the update key before
        // start-up; with another key the client would refuse them.
        Settings.Run = new Settings { Data = _data.FullName, UpdateKey = Convert.ToBase64String(_publisher.ExportSubjectPublicKeyInfo()) };
        Startup.Begin(_world);
        GameConfig.UpdateServerPort = _listener.Port;
    }

    public void Dispose()
    {
        // The world ends before the listener and the folder go, as the running client uses both.
        Startup.End(_world);
        _listener.Dispose();
        Settings.Run = new Settings();
        GameConfig.UseServers("127.0.0.1", default);
        _data.Delete(recursive: true);
    }

    [Fact]
    public void Data_packs_come_until_none_is_newer()
    {
        // The version last installed goes into the next question: 0, then 5, then 7. The single
        // zero byte is no pack and ends the round.
        Reply(Data(5), Data(7), [0]);
        Ask(UpdateClient.Ins!.ICheckVersion());
        Assert.Equal(["check_version:Android:136:0", "check_version:Android:136:5", "check_version:Android:136:7"], _questions);
        Assert.Equal(7, App.Ins!.DataVersion);
    }

    [Fact]
    public void A_pack_that_brings_nothing_newer_is_the_last()
    {
        // Four packs wait but two questions are asked: the first lifts the version from 0 to 5,
        // the second brings 5 again, and that stops the loop. Without this stop a server that
        // repeats itself would keep the client busy.
        Reply(Data(5), Data(5), Data(5), Data(5));
        Ask(UpdateClient.Ins!.ICheckVersion());
        Assert.Equal(2, _questions.Count);
    }

    /// <summary>An old pack is signed too, and so is one for another program.</summary>
    [Theory]
    [InlineData("1.3.6:4")]
    [InlineData("1.3.5:9")]
    [InlineData("nothing")]
    public void Only_newer_data_for_this_program_is_installed(string ver)
    {
        // Version 5 is in place first, so 1.3.6:4 is older, 1.3.5:9 is higher but meant for
        // another program version, and "nothing" has no version to read. In each case lua/old.lua
        // must not appear.
        Reply(Data(5), Pack(("ver", ver), ("lua/old.lua", "")), [0]);
        Ask(UpdateClient.Ins!.ICheckVersion());
        Assert.Equal((5, false), (App.Ins!.DataVersion, File.Exists(App.Ins.UpdatePath + "lua/old.lua")));

        Reply(Pack(("ver", ver), ("old", "")));
        Ask(UpdateClient.Ins!.ICheckAsset());
        Assert.False(Directory.Exists(App.Ins.AssetDir));
    }

    [Fact]
    public void Assets_have_their_version_from_the_client()
    {
        // This pack has no ver entry, so the new AssetVersion cannot come from it.
        Reply(PackWriter.Pack(_publisher, [("bundles/spring", new byte[9])]));
        Ask(UpdateClient.Ins!.ICheckAsset());
        Assert.Equal("check_asset:Android:136:2018", Assert.Single(_questions));
        Assert.True(File.Exists(App.Ins!.AssetDir + "bundles/spring"));
        Assert.NotEqual("2018", App.Ins.AssetVersion);
    }

    /// <summary>Half of a pack has come; the rest needs another minute.</summary>
    [Fact]
    public void A_slow_download_may_take_its_time()
    {
        using var server = new TcpListener(IPAddress.Loopback, 0);
        server.Start();
        GameConfig.UpdateServerPort = ((IPEndPoint)server.LocalEndpoint).Port;
        // Random bytes don't shrink if they are compressed, so half of the frame is still a large
        // piece.
        byte[] pack = Frame.Pack(PackWriter.Pack(_publisher, [("bundles/spring", RandomNumberGenerator.GetBytes(100_000))]));
        var download = UpdateClient.Ins!.ICheckAsset();
        _world.Root.Add(new Node("Asker") { new Asker(download) });
        Socket? line = null;
        // Pending is asked first because AcceptSocket would block, and the world that has to make
        // the connection would stand still.
        Run(() => server.Pending() && (line = server.AcceptSocket()) != null);
        line!.Send(pack.AsSpan(0, pack.Length / 2));
        // Some of the first half must have been read before the minute starts; otherwise the test
        // would time the connecting, not a download under way.
        Run(() => UpdateClient.Ins.Percent > 0);
        // Sixty steps of one second pass in the world without a byte arriving, and the question
        // must still be running afterwards to take the rest.
        for (int i = 0; i < 60; i++) _world.Run(1);
        line.Send(pack.AsSpan(pack.Length / 2));
        Run(() => !download.IsRunning);
        line.Dispose();
        Assert.True(File.Exists(App.Ins!.AssetDir + "bundles/spring"));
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
        // An empty reply is an answer and gives 0. With null nothing is queued, Answer hangs up,
        // and the result is NoAnswer.
        if (reply != null) Reply(Convert.FromHexString(reply));
        var question = UpdateClient.Ins!.ICheckObsolete();
        Ask(question);
        Assert.Equal(state, question.Result);
    }

    /// <summary>
    /// Data(5) holds the single entry ver with the text 1.3.6:5, program version before data
    /// version.
    /// </summary>
    byte[] Data(int version) => Pack(("ver", $"{App.Version}:{version}"));

    byte[] Pack(params (string Name, string Content)[] files) => PackWriter.Pack(_publisher, files.Select(file => (file.Name, Encoding.UTF8.GetBytes(file.Content))));

    void Reply(params byte[][] replies)
    {
        foreach (var reply in replies) _replies.Enqueue(reply);
    }

    void Ask(Routine question)
    {
        _world.Root.Add(new Node("Asker") { new Asker(question) });
        Run(() =>
        {
            // The handler is set before Update, so the first message on a new line finds it. A
            // later connection takes the place of the earlier one.
            if (_listener.Accept() is { } line) (_line = line).OnMsgReceived = Answer;
            _line?.Update();
            return !question.IsRunning;
        });
    }

    /// <summary>
    /// The limit of 20 seconds is real time, so a question that hangs fails the test. World time
    /// moves just 0.0001 a step, which gives the connection many turns while timers in the game
    /// hardly advance.
    /// </summary>
    void Run(Func<bool> until) => Assert.True(SpinWait.SpinUntil(() =>
    {
        _world.Run(0.0001f);
        return until();
    }, TimeSpan.FromSeconds(20)));

    /// <summary>Who has nothing to say ends the conversation.</summary>
    void Answer(byte[] question)
    {
        _questions.Add(Encoding.UTF8.GetString(question));
        if (_replies.TryDequeue(out var reply)) _line!.Send(reply);
        else _line!.Disconnect();
    }

    sealed class Asker(Routine question) : Component
    {
        /// <summary>
        /// Run is the one inherited from Component, which drives the routine as the world steps,
        /// not the Run of the tests.
        /// </summary>
        protected override void OnCreated() => Run(question);
    }
}
