namespace Korvane.Tests;

public sealed class ReconnectionTests : IDisposable
{
    readonly Sailor _sailor = new();

    public void Dispose() => _sailor.Dispose();

    [Fact]
    public void In_the_menu_everything_is_renewed_behind_a_spinner()
    {
        _sailor.Login();
        _sailor.Run(3);
        GameData.AllShips.Clear();
        MainClient.Ins!.Disconnect();
        _sailor.Run(0.1);
        Assert.True(MenuMgr.Ins!.Loading.Node.Active);

        _sailor.Until(() => !MenuMgr.Ins!.Loading.Node.Active);
        Assert.Equal(("menu1", true, 15), (_sailor.World.Scenes.Name, GameData.HasChannelLogin, GameData.AllShips.Count));
    }

    [Fact]
    public void After_ten_tries_the_login_says_what_is_wrong()
    {
        _sailor.Login();
        _sailor.Run(3);
        _sailor.Servers.Faults.Add("main", Fault.Cut, 1000);
        MainClient.Ins!.Disconnect();
        _sailor.Until(() => _sailor.World.Scenes.Name == "login", 30);
        _sailor.Until(() => _sailor.Obstacle == "NetWorkTipsPanel");
    }

    [Fact]
    public void A_request_ends_with_its_connection_and_so_does_who_awaits_it()
    {
        _sailor.Login();
        _sailor.Run(3);
        _sailor.Servers.Faults.Add("LeagueMembersA", Fault.Lose);
        bool isFree = false;
        async Routine Look()
        {
            try
            {
                await MainClient.Ins!.GetLeagueMembers();
            }
            finally
            {
                isFree = true;
            }
        }
        var look = Look();
        _sailor.Do(look);
        _sailor.Run(10);
        Assert.False(isFree);
        _sailor.Until(() => isFree, 10);
        Assert.True(look.WasStopped);
    }

    [Fact]
    public void Whoever_signs_in_elsewhere_keeps_the_account()
    {
        _sailor.Login();
        _sailor.Run(3);
        using var other = new Stranger(_sailor.Servers.Ports.Main);
        other.SignIn(Device.Id);
        _sailor.Until(() => GameData.OtherLogin);
        _sailor.Run(3);
        Assert.Equal("[[other_login_prompt]]", _sailor.Find<PromptDialogMgr>()?.ContentText.Value);
        _sailor.AnswerPrompt();
        _sailor.Until(() => _sailor.World.Scenes.Name == "login");
    }

    /// <summary>Another client of the same server.</summary>
    sealed class Stranger : IDisposable
    {
        readonly TCPClientEx _line = new();

        public Stranger(int port) => _line.BeginConnect(System.Net.IPAddress.Loopback, port);

        public void SignIn(string device) => _line.Send(Common.PackMsg(new Msg.DeviceLoginR { DeviceId = device, Uuid = device }));

        public void Dispose() => _line.Disconnect();
    }
}
