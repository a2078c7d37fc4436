using Msg;

namespace Korvane;

/// <summary>
/// Leads the player from a cold start to his lists and into the next scene. Whatever fails on the way is tried again by itself,
/// while a panel says what holds him up.
/// </summary>
public sealed partial class LoginMgr : Component
{
    /// <summary>Seconds until a server that said no is asked again.</summary>
    const float AskAgain = 3;

    /// <summary>So many lost connections in a row are more than a hiccup.</summary>
    const int Patience = 3;

    /// <summary>None while the player has to say first that he wants to come in.</summary>
    Job? _login;

    int _losses;
    bool _staysOld, _isThere;

    public required Voyage Slider { get; init; }

    /// <summary>What is going on.</summary>
    public required LanguageLabel TipsText { get; init; }

    /// <summary>There is a newer version. The first button leads to it, the second one plays on.</summary>
    public required Node UpgradePanel { get; init; }

    public required LanguageLabel UpdateTips { get; init; }
    public required Button Btn1 { get; init; }
    public required Button Btn2 { get; init; }

    public required Node MaintainingText { get; init; }

    /// <summary>No server answers.</summary>
    public required Node NetWorkTipsPanel { get; init; }

    /// <summary>Where dialogs stand.</summary>
    public required Node C { get; init; }

    static MainClient Client => MainClient.Ins!;

    public void TryAgin()
    {
        SoundMgr.Play("ButtonOn");
        _losses = 0;
        Show(null);
        Restart();
    }

    public void Exit()
    {
        SoundMgr.Play("ButtonOff");
        App.Ins?.Quit();
    }

    public void OnGoToShop()
    {
        SoundMgr.Play("ButtonOn");
        App.GoToOther();
    }

    /// <summary>Plays on with this version.</summary>
    public void Cancel()
    {
        SoundMgr.Play("ButtonOff");
        _staysOld = true;
        Show(null);
    }

    protected override void OnStarted()
    {
        Client.OnDisconnected += OnDisconnect;
        PVPClient.Ins?.Disconnect();        // the battle that he has left waits for nobody: others sail his ship, and the bots if he did
        bool isElsewhere = GameData.OtherLogin;
        GameData.InitMain();
        SoundMgr.StopMusic();
        SoundMgr.StopAll();
        // Both devices would take the account from each other for ever.
        if (isElsewhere) ShowTxDialog("[[other_login_prompt]]");
        else _login = Run(IELogin());
    }

    protected override void OnDestroyed()
    {
        if (MainClient.Ins is { } client) client.OnDisconnected -= OnDisconnect;
    }

    void OnDisconnect()
    {
        if (_login == null) return;     // he reads why he is not in
        if (++_losses >= Patience) Show(NetWorkTipsPanel);
        Restart();
    }

    void Restart()
    {
        _isThere = false;
        _login?.Stop();
        _login = Run(IELogin(0.5f));
    }

    async Routine IELogin(float wait = 0)
    {
        await Wait.RealSeconds(wait);
        Client.ReSetNetTimeOut(toLong: true);
        _stage = 0;
        await FindServers();
        await Client.Connect();
        if (!Client.Connected) return;    // the loss has started it again

        await ICheckWait();
        if (await Client.VerConfig() != VerConfigA.Types.Rlt.Success)
        {
            ShowUpgrade(isOld: true, App.HasStore);
            return;
        }
        await UpdateTables();
        bool isIn = await SignIn();
        if (isIn) await LoadPlayer();
        Client.ReSetNetTimeOut(toLong: false);
        if (isIn) await LeadOn();
    }

    /// <summary>Where the main server is, and whether it is open for this version. New packs are fetched on the way.</summary>
    async Routine FindServers()
    {
        var updates = UpdateClient.Ins!;
        Tell("[[login_tips1]]");
        await Ask(updates.IVerHost, _ => null);
        await updates.IStoreURL();
        await updates.ICheckVersion();
        await Ask(updates.ICheckObsolete, state => state == 1 || _staysOld && state == 2 ? null : ShowUpgrade(isOld: state == 0, App.HasStore));
        Tell("[[login_tips6]]", () => updates.Percent);
        await updates.ICheckAsset();
        App.Ins!.LoadPatch();
        Tell("[[login_tips1]]");
        await Ask(updates.ICheckAlive, state => state == 0 ? MaintainingText : null);
    }

    /// <summary>Asks until nothing holds the player up.</summary>
    /// <param name="obstacle">The panel that says why an answer does.</param>
    async Routine Ask(Func<Routine<int>> question, Func<int, Node?> obstacle)
    {
        while (true)
        {
            int answer = await question();
            var panel = answer == UpdateClient.NoAnswer ? NetWorkTipsPanel : obstacle(answer);
            if (panel != null || _losses < Patience) Show(panel);
            if (panel == null) return;
            await Wait.RealSeconds(AskAgain);
        }
    }

    async Routine UpdateTables()
    {
        _stage = 0.2f;
        Tell("[[login_tips3]]", () => Client.Percent);
        await Client.UpdateTable();
        _stage = 0.5f;
        Tell("[[login_tips4]]");
    }

    /// <summary>False: the server refuses him, and says why.</summary>
    async Routine<bool> SignIn()
    {
        bool isFirst = GameData.LoginType == LoginTypes.None;
        string? refusal = await Client.SignIn();
        if (isFirst) Client.LookForAccount();
        if (refusal == null) return true;
        ShowTxDialog(refusal);
        return false;
    }

    async Routine LoadPlayer()
    {
        await Client.GetSetting();
        _stage = 0.6f;
        await Client.GetPlayerInfo();
        _stage = 0.7f;
        Client.ReportLogin();
        await Client.LoadLists();
        ADUtil.Init((await Client.GetChestAdChannel(GetChestAdChannelR.Types.AdPos.GetGem)).Channels);
        _stage = 0.8f;
        Tell("[[login_tips5]]");
        _losses = 0;
        Show(null);

        GameData.IsRelogin = false;
        _isThere = true;
    }

    /// <summary>By way of the terms, if he has not accepted them yet.</summary>
    async Routine LeadOn()
    {
        if (GameData.LoadUserProtocolState()) await IToNextScene();
        else if (!C.All<ProtocolMgr>().Any()) Open<ProtocolMgr>().Init(this);
    }
}
