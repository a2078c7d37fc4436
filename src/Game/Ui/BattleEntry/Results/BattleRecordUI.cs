namespace Korvane;

/// <summary>One player of two teams.</summary>
public sealed class BattleRecordUI : RecordRow
{
    public required Text KillNum { get; init; }
    public required Text BeKillNum { get; init; }
    public required Text DamageNum { get; init; }
    public required Text BeDamageNum { get; init; }
    public required Text Score { get; init; }
    public required Image Flag { get; init; }

    /// <summary>The crown of a team's best player.</summary>
    public required Node MvpImg { get; init; }

    public void ShowRecord(Msg.BattleRecord record, PVPPlayer player)
    {
        (KillNum.Content, BeKillNum.Content) = ($"{record.Kills}", $"{record.Bekills}");
        (DamageNum.Content, BeDamageNum.Content) = (BattleFigures.Thousands(record.Dps), BattleFigures.Thousands(record.BeDamage));
        Score.Content = BattleFigures.Score(record.Score);
        Flag.Sprite = ShipResources.FlagSpr(GameData.GetFalgName(player.Region));
    }

    public void ShowMVP()
    {
        BG.Sprite += "Best";
        Run(Crown());
    }

    async Routine Crown()
    {
        await Wait.Frame;
        (MvpImg.Active, MvpImg.Scale) = (true, 2);
        await MvpImg.ScaleTo(1, 0.5f).Eased(Ease.Linear);
    }
}
