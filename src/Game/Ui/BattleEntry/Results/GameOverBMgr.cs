namespace Korvane;

/// <summary>Shows the result of a battle that ended while the player was away.</summary>
public sealed class GameOverBMgr : Component, ISingle<GameOverBMgr>
{
    public static GameOverBMgr? Ins => ISingle<GameOverBMgr>.Ins;

    public required Node GameOverShips { get; init; }
    public required GameOverUI GameOverUI { get; init; }

    /// <summary>Looks at the sea.</summary>
    public required Node View { get; init; }

    public void GameOver(Msg.GameOver mgo)
    {
        GameOverUI.Node.Active = true;
        GameOverUI.GameOver(mgo);
        PlaceWinners(mgo);
        GameData.GameOverDataTmp = null;
        MainClient.Ins?.SendCheckGameOverN(mgo);
    }

    protected override void OnStarted()
    {
        if (GameData.GameOverDataTmp is not { Mgo: { } mgo } result) return;
        var info = BattleInfo.Ins;
        info.ClearPlayers();
        foreach (var player in result.Players) info.AddPlayer(PVPPlayer.Parse(player));
        info.ProcessingData();
        GameOver(mgo);
    }

    protected override void OnStep()
    {
        if (GameOverShips.IsShown) GameOverShips.Turn(-Time.StepLength);
    }

    void PlaceWinners(Msg.GameOver mgo)
    {
        int next = 2;
        foreach (var player in BattleInfo.Ins.Players.Where(player => player.TeamID == mgo.WinTeam))
        {
            if (GameOverShips.Get("Pos").Find($"{(player.Id == mgo.MvpID ? 1 : next++)}") is not { } place) continue;
            var ship = ResultShips.Make(player, isAfloat: false);
            place.Add(ship);
            var size = ship.Get<Body>().Skeleton;
            ship.LocalPosition = new(0, 0, 5 - (size.High.Z - size.Low.Z) / 2);
        }
    }
}
