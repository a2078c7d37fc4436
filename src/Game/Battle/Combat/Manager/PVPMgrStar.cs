namespace Korvane;

/// <summary>Two teams collect stars: who has enough of them, and more than the others, must keep them for a while.</summary>
public sealed class PVPMgrStar : PVPMgr
{
    /// <summary>Stars on the sea, by the server's ids.</summary>
    public OrderedDictionary<long, Star> Stars { get; } = [];

    public override string Cargo => "Icon/star";

    public int GetStarNum(int teamId) => Info.CarriedBy(teamId);
    public int GetSelfStarNum() => Info.Carried.GetValueOrDefault(Info.MyInfo.Id);

    public override int Advise()
    {
        int team = Info.MyInfo.TeamID, own = GetStarNum(team);
        if (own > GetStarNum(3 - team) && own >= Config.mode5_config.Row.TeamFull) return 3;
        return GetSelfStarNum() >= 2 ? 2 : 1;
    }

    protected override AIControllerBase MakePilot() => new StarAIController();

    protected override void HearServer(MsgHandlers server)
    {
        base.HearServer(server);
        server.On<Msg.StarsSync>(this, OnMsgStarsSync);
        server.On<Msg.StarProcess>(this, news => Info.EndTime = news.LastDown);
        server.On<Msg.PickStar>(this, OnMsgPickStar);
    }

    /// <summary>The list of stars is always whole; players who are not named keep what they have.</summary>
    void OnMsgStarsSync(Msg.StarsSync news)
    {
        foreach (var (player, count) in news.Players.Zip(news.Counts)) Info.Carried[player] = count;
        foreach (var (id, star) in Stars.Where(star => news.Stars.All(listed => listed.StarID != star.Key)).ToArray())
        {
            star.Node.Destroy();
            Stars.Remove(id);
        }
        foreach (var listed in news.Stars)
        {
            if (Stars.ContainsKey(listed.StarID)) continue;
            var star = BattleResources.Ins.GetIns("Items/Star").Get<Star>();
            star.Init(listed.X, listed.Z);
            Stars.Add(listed.StarID, star);
        }
    }

    void OnMsgPickStar(Msg.PickStar news)
    {
        if (Ships.TryGetValue(news.PlayerID, out var ship) && Stars.Remove(news.StarID, out var star)) star.BeCatche(ship);
    }
}
