namespace Korvane;

/// <summary>Ships sunk by each team. There is no clock: the first to have enough wins.</summary>
public sealed class DeathMatchUI : ModePlate
{
    Number _self, _enemy;

    /// <summary>The own team's.</summary>
    public required Text TeamKill1 { get; init; }

    public required Text TeamKill2 { get; init; }

    public override Routine PresentEnd(bool isWon, Msg.GameOver result) => PresentScore(TeamKill1, TeamKill2, isWon, result);

    protected override void OnFrame()
    {
        var info = BattleInfo.Ins;
        int team = info.MyInfo.TeamID == 1 ? 1 : 2;
        _self.Write(TeamKill1, info.TeamKillNum[team]);
        _enemy.Write(TeamKill2, info.TeamKillNum[3 - team]);
    }
}
