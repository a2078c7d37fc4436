namespace Korvane;

/// <summary>Two teams collect stars: who has enough of them, and more than the others, must keep them for a while.</summary>
public sealed class PVPMgrStar : PVPMgr
{
    readonly Dictionary<long, int> _playerStars = [];

    /// <summary>Stars on the sea, by the server's ids.</summary>
    public OrderedDictionary<long, Star> Stars { get; } = [];

    /// <summary>Seconds that the leading team must still hold out.</summary>
    public float LastDown { get; private set; }

    /// <summary>How many stars a player carries.</summary>
    public int StarsOf(long playerId) => _playerStars.GetValueOrDefault(playerId);

    public int GetStarNum(int teamId)
    {
        int sum = 0;
        foreach (var player in Info.Players)
            if (player.TeamID == teamId) sum += StarsOf(player.Id);
        return sum;
    }

    public int GetSelfStarNum() => StarsOf(Info.MyInfo.Id);

    public override int Advise()
    {
        int team = Info.MyInfo.TeamID, own = GetStarNum(team);
        if (own > GetStarNum(3 - team) && own >= CfgMgr.GetTable<Config.mode5_config>().Row.TeamFull) return 3;
        return GetSelfStarNum() >= 2 ? 2 : 1;
    }

    protected override AIControllerBase MakePilot() => new StarAIController();

    protected override void HearServer(MsgHandlers server)
    {
        base.HearServer(server);
        server.On<Msg.StarsSync>(this, OnMsgStarsSync);
        server.On<Msg.StarProcess>(this, news => LastDown = news.LastDown);
        server.On<Msg.PickStar>(this, OnMsgPickStar);
    }

    /// <summary>The list of stars is always whole; players who are not named keep what they have.</summary>
    void OnMsgStarsSync(Msg.StarsSync news)
    {
        foreach (var (player, count) in news.Players.Zip(news.Counts)) _playerStars[player] = count;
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
