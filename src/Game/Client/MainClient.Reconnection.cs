using Msg;

namespace Korvane;

/// <summary>
/// What happens when the line is lost. In a battle the player only signs in again; in the menu all that he sees is renewed too;
/// the scenes that sign in by themselves are told, and a tutorial needs no server.
/// </summary>
public sealed partial class MainClient
{
    const int MaxTries = 10;

    /// <summary>Seconds behind a spinner after which the login takes over, which can say what is wrong.</summary>
    const double LongestReconnection = 60;

    /// <summary>The line was lost since the player's lists were loaded: what came meanwhile is not in them.</summary>
    bool _hasMissed;

    int _tries;
    double _lostAt;
    Job? _reconnection;

    /// <summary>A lost line is coming back, or all that the player sees is being renewed.</summary>
    public bool IsReturning => _reconnection is { IsRunning: true };

    /// <summary>Signed in, and nothing was missed.</summary>
    public bool IsUpToDate => GameData.HasChannelLogin && !_hasMissed;

    /// <summary>How a reconnection has ended; if not well, why. Who hears it leads the player on; otherwise he signs in anew.</summary>
    public event Action<bool, string>? ReconnectEndCallback;

    /// <summary>Begins to reconnect, or begins again.</summary>
    public void StartMainReconnect() => Restart(IMainReconnect());

    /// <summary>Signs the player in by the account that is bound to him, or else by his device.</summary>
    /// <returns>Why he is refused; null if he is not.</returns>
    public async Routine<string?> SignIn()
    {
        if (GameData.LoginType > LoginTypes.Device && GameData.LoginId != "")
        {
            var account = await ChannelLogin(GameData.LoginType == LoginTypes.Facebook ? "FB" : "GP", GameData.LoginId, Device.Country);
            return account.Success ? null : account.FailReason;
        }
        var device = await DeviceLogin(Device.Id, Device.Id, Device.Country);
        return device.Success ? null : device.FailReason;
    }

    /// <summary>Reports that the player is there, and that he left the last time. What he has paid for meanwhile is taken up.</summary>
    public void ReportLogin()
    {
        IapMediater.Ins?.InitializePurchasing();
        PlayerActionToS(GameData.IsRelogin ? PlayAcionType.ReLogin : PlayAcionType.Login);
        if (!GameData.LoadExit()) return;
        PlayerActionToS(PlayAcionType.Exit);
        GameData.SaveExit(0);
    }

    protected override void OnLost()
    {
        GameData.HasChannelLogin = false;
        _hasMissed = true;
        if (GameData.OtherLogin)
        {
            GiveUp();
            return;
        }
        if (!GameData.Reconnect) Log.Warn("与主服务器断开连接");        // once, not at each try to bring it back
        GameData.Reconnect = GameData.IsRelogin = true;
        RaiseDisconnected();

        string scene = World.Scenes.Name;
        if (scene is "login" or "to_menu" || scene.Contains("battle") && GameData.IsGuide) GiveUp();
        else if (scene.Contains("battle")) Restart(Reconnect());
        else StartMainReconnect();
    }

    void GoToLogin() => World.Scenes.Load("login");

    void Restart(Routine reconnection)
    {
        _reconnection?.Stop();
        _reconnection = Run(reconnection);
    }

    /// <summary>What was lost in the old scene is the new scene's matter, unless that is the menu. The login knows no player who could be told anything.</summary>
    void ChangeScene(string old, string scene)
    {
        _tries = 0;
        if (scene == "login") GiveUp();
        if (scene != "menu1")
        {
            _reconnection?.Stop();
            ReSetNetTimeOut(toLong: false);
        }
        if (GameData.OtherLogin) return;
        if (scene.Contains("battle") && !GameData.IsGuide && !GameData.HasChannelLogin) Restart(Reconnect());
        if (scene == "menu1" && _hasMissed) StartMainReconnect();
    }

    /// <summary>One try. A new loss starts the next one.</summary>
    async Routine IMainReconnect()
    {
        if (++_tries == 1) _lostAt = Time.Real;
        if (_tries > MaxTries || Time.Real > _lostAt + LongestReconnection)
        {
            GoToLogin();
            return;
        }
        if (_tries > 1) await Wait.RealSeconds(1);
        ReSetNetTimeOut(toLong: true);
        MenuMgr.Ins?.ShowLoading(true);

        if (!await IsServerOpen())
        {
            StartMainReconnect();
            return;
        }
        await Connect();
        if (!Connected) return;
        if (await CheckQueuing(GameData.MyPlayerInfo?.Id ?? 0) > 0 || await VerConfig() != VerConfigA.Types.Rlt.Success)
        {
            GoToLogin();
            return;
        }
        if (await SignIn() is { } refusal)
        {
            _tries = 0;
            ReSetNetTimeOut(toLong: false);
            if (ReconnectEndCallback == null) GoToLogin();
            else ReconnectEndCallback(false, refusal);
            return;
        }
        GameData.IsMaintaining &= GameData.SysMaintainTime > GameData.Now;      // that is why the line was lost, and it is over
        await AskAgain();
        await GetSetting();
        await GetPlayerInfo();
        ReportLogin();
        await Wait.All(LoadLists(), UpdateTable());

        (_reconnection, _tries) = (null, 0);
        MenuMgr.Ins?.ShowLoading(false);
        Log.Info("重连完成");
        ReSetNetTimeOut(toLong: false);
        ReconnectEndCallback?.Invoke(true, "");
    }

    static async Routine<bool> IsServerOpen()
    {
        var updates = UpdateClient.Ins!;
        await updates.IVerHost();
        await updates.IStoreURL();
        if (await updates.ICheckObsolete() < 1) return false;
        await updates.ICheckAsset();
        return await updates.ICheckAlive() > 0;
    }

    /// <summary>During a battle, without end: its result comes on this line.</summary>
    async Routine Reconnect()
    {
        if (_tries > 1) await Wait.RealSeconds(1);
        _tries++;
        await Connect();
        if (!Connected) return;
        if (await SignIn() != null)
        {
            Restart(Reconnect());
            return;
        }
        _tries = 0;
        await AskAgain();
    }
}
