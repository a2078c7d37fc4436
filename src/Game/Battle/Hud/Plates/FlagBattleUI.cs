namespace Korvane;

/// <summary>Flags that each team carries, the player's own, and the time that is left.</summary>
public sealed class FlagBattleUI : RacePlate
{
    Number _self, _enemy, _mine;

    public required Text SelfFlagsText { get; init; }
    public required Text EnemyFlagsText { get; init; }
    public required Text MyFlagsText { get; init; }

    public override Routine PresentEnd(bool isWon, Msg.GameOver result) => PresentScore(SelfFlagsText, EnemyFlagsText, isWon, result);

    protected override void ShowScore()
    {
        var info = BattleInfo.Ins;
        _self.Write(SelfFlagsText, info.CarriedBy(info.MyInfo.TeamID));
        _enemy.Write(EnemyFlagsText, info.CarriedBy(3 - info.MyInfo.TeamID));
        _mine.Write(MyFlagsText, info.Carried.GetValueOrDefault(info.MyInfo.Id));
    }
}
