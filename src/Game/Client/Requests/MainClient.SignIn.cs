using Msg;

namespace Korvane;

/// <summary>Into the server, by the device or by an account that is bound to the player.</summary>
public sealed partial class MainClient
{
    bool _isQueued;

    /// <summary>Seconds that the player has to wait for a place; 0 is none.</summary>
    public async Routine<int> CheckQueuing(long playerId)
    {
        int seconds = (await DoRequest<QueuingA>(new QueuingR { PlayerID = playerId })).Second;
        _isQueued = seconds > 0;
        return seconds;
    }

    /// <summary>Whether this version may play. Who stands in the queue hears of it when it is his turn.</summary>
    public async Routine<VerConfigA.Types.Rlt> VerConfig() => (await DoRequest<VerConfigA>(new VerConfigR(), isPatient: _isQueued)).Rlt;

    public async Routine<DeviceLoginA> DeviceLogin(string dvId, string uuid, string region)
    {
        var a = await DoRequest<DeviceLoginA>(new DeviceLoginR { DeviceId = dvId, Uuid = uuid, Region = region, Reconn = TakeReconnect() });
        if (a.Success) (GameData.HasChannelLogin, Memory) = (true, a.Memory);
        return a;
    }

    /// <param name="type">"GP" or "FB".</param>
    /// <param name="id">The account there.</param>
    public async Routine<ChannelLoginA> ChannelLogin(string type, string id, string region)
    {
        var a = await DoRequest<ChannelLoginA>(new ChannelLoginR { ChannelType = type, ChannelToken = id, Region = region, Reconn = TakeReconnect() });
        if (a.Success) (GameData.HasChannelLogin, Memory) = (true, a.Memory);
        return a;
    }

    /// <summary>Binds an account to the player. True if he has to sign in again.</summary>
    public async Routine<bool> ChannelBind(string type, string id) =>
        (await DoRequest<ChannelBindA>(new ChannelBindR { ChannelType = type, ChannelToken = id })).NeedReLogin;

    /// <summary>
    /// Asks whether an account already belongs to another player. If not, it signs this player in from now on; if so, he may
    /// change over later.
    /// </summary>
    public async Routine ChannelValid(string type, string id)
    {
        var a = await DoRequest<ChannelValidA>(new ChannelValidR { ChannelType = type, ChannelToken = id });
        if (!a.IsOther) GameData.SaveLoginInfo(LoginTypes.GooglePlayGames, GooglePlugin.GetUid(), GooglePlugin.GetName());
        GameData.SetOtherAccout(a.IsOther, a.IsOther ? a.Name : "", a.IsOther ? a.Score : 0);
    }

    /// <summary>After the first sign-in: looks beside the game whether the platform knows the player by an account.</summary>
    public void LookForAccount() => Play(FindAccount());

    async Routine FindAccount()
    {
        if (await GooglePlugin.LoginIn()) await ChannelValid("GP", GooglePlugin.GetUid());
        else if (GameData.LoginType == LoginTypes.None) GameData.SaveLoginInfo(LoginTypes.Device, "", "");
    }

    /// <summary>Only the first sign-in after a loss says that it is one.</summary>
    static bool TakeReconnect()
    {
        bool isReconnect = GameData.Reconnect;
        GameData.Reconnect = false;
        return isReconnect;
    }
}
