namespace Korvane;

/// <summary>Two teams catch flags: who carries more of them when the time is up wins.</summary>
public sealed class PVPMgrFlag : PVPMgr
{
    /// <summary>Flags on the sea, by the server's ids.</summary>
    public OrderedDictionary<int, Flag> Flags { get; } = [];

    public override string Cargo => "Icon/flag-free";

    protected override AIControllerBase MakePilot() => new FlagAIController();

    protected override void HearServer(MsgHandlers server)
    {
        base.HearServer(server);
        server.On<Msg.GrabFlagProcess>(this, OnMsgGrabFlagProcess);
        server.On<Msg.GenerateFlag>(this, OnMsgGenerateFlag);
        server.On<Msg.DropFlag>(this, OnMsgDropFlag);
        server.On<Msg.ReturnFlag>(this, OnMsgReturnFlag);
        server.On<Msg.PickFlagA>(this, OnMsgPickFlagA);
    }

    /// <summary>Whoever comes back is told of every flag anew.</summary>
    protected override void OnDisconnectDo()
    {
        base.OnDisconnectDo();
        if (Info.GameOver) return;
        foreach (var flag in Flags.Values) flag.Node.Destroy();
        Flags.Clear();
    }

    void OnMsgGrabFlagProcess(Msg.GrabFlagProcess news)
    {
        Log.Info($"FlagProcess:{news}");
        (Info.FlagProcess, Info.EndTime) = (news, news.Countdown);
    }

    void OnMsgGenerateFlag(Msg.GenerateFlag news)
    {
        Log.Info($"旗子生成{news}");
        Raise(news.Flag);
    }

    void OnMsgDropFlag(Msg.DropFlag news)
    {
        foreach (var flag in news.Flags) Raise(flag);
        Info.Carried[news.PlayerId] = 0;
    }

    void OnMsgReturnFlag(Msg.ReturnFlag news)
    {
        if (Flags.TryGetValue(news.Flag.Id, out var flag)) flag.Info = news.Flag;
    }

    /// <summary>Also tells somebody who comes back how many each player carries: no flag lies there then.</summary>
    void OnMsgPickFlagA(Msg.PickFlagA news)
    {
        Log.Info($"收到PickFlagA{news}");
        if (Flags.Remove(news.FlagId, out var flag))
        {
            BattleFx.Show("Particles/Splash", flag.Node.Position, BattleFx.Splashes);
            flag.Node.Destroy();
        }
        Info.Carried[news.PlayerId] = news.OwnFlagCnt;
    }

    void Raise(Msg.Flag news)
    {
        if (Flags.Remove(news.Id, out var former)) former.Node.Destroy();
        var flag = BattleResources.Ins.GetIns("Items/Flag").Get<Flag>();
        flag.Info = news;
        Flags.Add(news.Id, flag);
    }
}
