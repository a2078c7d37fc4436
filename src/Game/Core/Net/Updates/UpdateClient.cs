using System.Text;

namespace Korvane;

/// <summary>
/// Asks the update server, each question on a connection of its own and one at a time: where the main server is, whether this
/// version may play, and for packs of newer data and assets.
/// </summary>
public sealed class UpdateClient : Component, ISingle<UpdateClient>
{
    /// <summary>A question's result when the server cannot be reached or says nothing.</summary>
    public const int NoAnswer = -1;

    const string Platform = GameConfig.TestPlatform;

    static string Version => GameConfig.UpdateVersion;

    /// <summary>Seconds after which a server that does not take the call is given up, and one that says nothing. An answer that has begun may take its time.</summary>
    const float CallPatience = 10, Patience = 30;

    TCPClientEx? _line;
    byte[]? _reply;
    bool _isAway;

    public static UpdateClient? Ins => ISingle<UpdateClient>.Ins;

    /// <summary>How much of a pack has arrived.</summary>
    public int Percent => _line?.Percent ?? 0;

    /// <summary>1 when the server has named the main server, which counts from then on; 0 when it names none.</summary>
    public async Routine<int> IVerHost()
    {
        var reply = await AskOnce($"ver_host:{Platform}:{Version}");
        if (reply is not { Length: > 1 }) return reply == null ? NoAnswer : 0;
        GameConfig.MainServerHost = Encoding.UTF8.GetString(reply);
        return 1;
    }

    /// <summary>1 when the server has a link to newer versions.</summary>
    public async Routine<int> IStoreURL()
    {
        var reply = await AskOnce($"store_url:{Platform}");
        if (reply is not { Length: > 0 }) return reply == null ? NoAnswer : 0;
        GameData.StoreURL = Encoding.UTF8.GetString(reply);
        return 1;
    }

    /// <summary>0 this version is too old, 1 it may play, 2 it may but there is a newer one.</summary>
    public Routine<int> ICheckObsolete() => AskState($"check_obsolete:{Version}", "版本过时", "正常", "可以更新");

    /// <summary>0 the servers are closed for maintenance, 1 they are open.</summary>
    public Routine<int> ICheckAlive() => AskState($"check_alive:{Version}", "维护中", "正常");

    /// <summary>Fetches data packs, one after another, until there is none that is newer than the last.</summary>
    public async Routine ICheckVersion()
    {
        var app = App.Ins!;
        try
        {
            if (!await Connect()) return;
            while (true)
            {
                int version = app.DataVersion;
                var pack = await Ask($"check_version:{Platform}:{Version}:{version}");
                if (pack is not { Length: > 1 } || !await Install(pack, app.UpdatePath, ver => App.DataVersionIn(ver) > version)) return;
                Log.Info($"热更数据版本：{app.DataVersion}");
            }
        }
        finally
        {
            Close();
        }
    }

    /// <summary>Fetches the pack of assets if there is a newer one.</summary>
    public async Routine ICheckAsset()
    {
        var app = App.Ins!;
        var pack = await AskOnce($"check_asset:{Platform}:{Version}:{app.AssetVersion}");
        if (pack is { Length: <= 1 }) Log.Info("没有需要热更的资源");
        else if (pack != null && await Install(pack, app.AssetDir, ver => ver == "" || ver == App.Version, App.Version)) Log.Info("热更资源成功");
    }

    protected override void OnDestroyed() => Close();

    /// <param name="meanings">What the log says about the states from 0 on.</param>
    async Routine<int> AskState(string question, params string[] meanings)
    {
        if (await AskOnce(question) is not { } reply) return NoAnswer;
        int state = reply.FirstOrDefault();
        if (state < meanings.Length) Log.Info(meanings[state]);
        return state;
    }

    async Routine<byte[]?> AskOnce(string question)
    {
        try
        {
            return await Connect() ? await Ask(question) : null;
        }
        finally
        {
            Close();
        }
    }

    /// <summary>A server that stays away is told of once, however often it is called.</summary>
    async Routine<bool> Connect()
    {
        bool wasAway = _isAway;
        _isAway = !await Call();
        if (_isAway && !wasAway) Log.Warn($"连接更新服务器失败：{GameConfig.UpdateServerHost}");
        return !_isAway;
    }

    async Routine<bool> Call()
    {
        if (await NameLookup.Find(GameConfig.UpdateServerHost) is not { } addresses) return false;
        Log.Info("开始连接到更新服务器");
        bool? isConnected = null;
        var line = _line = new TCPClientEx
        {
            OnResult = result => isConnected = result,
            OnMsgReceived = reply => _reply = reply,
        };
        line.BeginConnect(addresses, GameConfig.UpdateServerPort);
        double until = Time.Real + CallPatience;
        await Wait.Until(() => Pump(line) && (isConnected != null || Time.Real > until));
        return isConnected == true;
    }

    /// <summary>Null if the connection ends without a reply.</summary>
    async Routine<byte[]?> Ask(string question)
    {
        if (_line is not { } line) return null;     // the game has been closed meanwhile
        Log.Info("更新：" + question);
        _reply = null;
        line.Send(Encoding.UTF8.GetBytes(question));

        double until = Time.Real + Patience;
        await Wait.Until(() => Pump(line) && (_reply != null || !line.Connected || Time.Real > until && !line.IsReceiving));
        if (_reply == null) Log.Warn("The update server has given no whole answer.");
        return _reply;
    }

    /// <summary>Unpacks beside the game, which goes on meanwhile.</summary>
    /// <param name="isMeant">
    /// Whether a pack that says this of itself is for this program and newer than what is here. The signature alone does not tell:
    /// an old pack has one too.
    /// </param>
    /// <param name="version">What is noted as the folder's version, if the pack brings none.</param>
    static async Routine<bool> Install(byte[] bytes, string folder, Func<string, bool> isMeant, string? version = null)
    {
        var work = Task.Run(() =>
        {
            if (UpdatePack.Open(bytes, Settings.Run.UpdateKey) is not { } pack) return "The publisher has not signed it.";
            if (!isMeant(pack.ReadVersion())) return $"It is no newer, or for another program: \"{pack.ReadVersion()}\".";
            pack.Install(folder, version);
            return null;
        });
        await Wait.Until(() => work.IsCompleted);
        string? refusal = work.Exception?.InnerException!.Message ?? work.Result;
        if (refusal != null) Log.Warn("The update cannot be installed. " + refusal);
        return refusal == null;
    }

    static bool Pump(TCPClientEx line)
    {
        line.Update();
        return true;
    }

    void Close()
    {
        if (_line == null) return;
        _line.Disconnect();
        _line = null;
        Log.Info("断开更新服连接");
    }
}
