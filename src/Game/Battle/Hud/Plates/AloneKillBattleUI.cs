namespace Korvane;

/// <summary>In the free for all: the player's place, and how many he has sunk.</summary>
public sealed class AloneKillBattleUI : RacePlate
{
    Number _kills, _rank;

    public required Text SelfRankText { get; init; }
    public required Text SelfKillsText { get; init; }

    public required Node RankBtn { get; init; }

    public void ShowRank()
    {
        if (BattleInfo.Ins.AloneItems.Count == 0) return;
        SoundMgr.Play("ButtonOn");
        BattleUI.Ins!.Node.Add(Resources.Load<KillModeRankMgr>().Node);
    }

    public override void PrepareEnd() => RankBtn.Active = false;

    public override Routine PresentEnd(bool isWon, Msg.GameOver result) =>
        Swell(SelfRankText, result.Records.FirstOrDefault(record => record.PlayerID == BattleInfo.Ins.MyInfo.Id) is { } own ? $"{own.Score:0}" : null);

    protected override void ShowScore()
    {
        var info = BattleInfo.Ins;
        _kills.Write(SelfKillsText, info.Team1KillCout);
        _rank.Write(SelfRankText, info.Team2KillCout);
    }
}
