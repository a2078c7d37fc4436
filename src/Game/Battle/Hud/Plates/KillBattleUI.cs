namespace Korvane;

/// <summary>Ships sunk by each team.</summary>
public sealed class KillBattleUI : RacePlate
{
    Number _self, _enemy;

    public required Text SelfKillsText { get; init; }
    public required Text EnemyKillsText { get; init; }

    public override Routine PresentEnd(bool isWon, Msg.GameOver result) => PresentScore(SelfKillsText, EnemyKillsText, isWon, result);

    protected override void ShowScore()
    {
        var info = BattleInfo.Ins;
        bool isFirst = info.MyInfo.TeamID == 1;
        _self.Write(SelfKillsText, isFirst ? info.Team1KillCout : info.Team2KillCout);
        _enemy.Write(EnemyKillsText, isFirst ? info.Team2KillCout : info.Team1KillCout);
    }
}
