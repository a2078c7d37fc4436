namespace Korvane;

/// <summary>First page after a battle of two teams: both in line, bow to bow, and between them how it ended.</summary>
public sealed class GameOverPanel2 : RecordsPage
{
    const float LongestStep = 165, RoomForRows = 660;

    public required LanguageLabel LeftResult { get; init; }
    public required LanguageLabel RightResult { get; init; }

    /// <summary>What both teams have reached, in modes that count it.</summary>
    public required Node Score { get; init; }

    public required Text Score1 { get; init; }
    public required Text Score2 { get; init; }

    /// <summary>The light that turns behind a victory.</summary>
    public required Node Light { get; init; }

    /// <summary>How the player's score has changed.</summary>
    public required Node CupPanel { get; init; }

    public required Text CupPanelText { get; init; }
    public required CupAnimMgr CAM { get; init; }

    /// <summary>The big trophy is shown before its figure settles at the foot.</summary>
    public bool NeedScoreAnim { get; private set; }

    static PVPPlayer Me => BattleInfo.Ins.MyInfo;

    protected override bool MayShare => base.MayShare && (CupPanel.Active || !NeedScoreAnim);

    public override void GameOver(Msg.GameOver mgo)
    {
        if (GameData.IsPractice) Node.Get("Share").Active = ProsecutionBtn.Active = false;
        var seen = mgo.Records.Where(record => BattleInfo.Ins.PlayerMap.ContainsKey(record.PlayerID))
            .Select(record => (Record: record, Player: BattleInfo.Ins.PlayerMap[record.PlayerID])).ToLookup(entry => entry.Player.TeamID == Me.TeamID);
        // Whatever positions the server names, every player has a line of his own.
        float step = Math.Min(LongestStep, RoomForRows / Math.Max(1, Math.Max(seen[true].Count(), seen[false].Count())));
        foreach (var team in seen)
            foreach (var (line, (record, player)) in team.OrderBy(entry => entry.Player.PosIdx).Index())
                Show(record, player, mgo, team.Key ? -1 : 1, line, step);
        ShowScore(mgo);
        ShowResult(mgo.WinTeam == Me.TeamID);
        Run(Present());
    }

    void Show(Msg.BattleRecord record, PVPPlayer player, Msg.GameOver mgo, int side, int line, float step)
    {
        var row = Add<BattleRecordUI>(RecordRows.OfTeam(side), side, line, step);
        row.ShowPlayer(player, mgo.RoomId, mayMakeFriends: !GameData.IsPractice);
        row.ShowRecord(record, player);
        if (player.Id == mgo.MvpID || player.Id == mgo.MvpIDOfLose) row.ShowMVP();
        if (player.Id != Me.Id) return;
        CupPanelText.Content = CAM.Num.Content = BattleFigures.Change(record.Cup);
        NeedScoreAnim = !GameData.IsTraning2 && (record.MatchScore == -1 || record.Cup != 0);
    }

    void ShowScore(Msg.GameOver mgo)
    {
        Score.Active = GameData.Mode is Modes.Stronghold or Modes.Stars or Modes.KillRace;
        var (team1, team2) = Me.TeamID == 1 ? (mgo.Team1, mgo.Team2) : (mgo.Team2, mgo.Team1);
        (Score1.Content, Score2.Content) = ($"{team1}", $"{team2}");
        // The winner's hundred may not look smaller than what the others have.
        if (Math.Max(team1, team2) >= 100) Score1.FontSize = Score2.FontSize = 56;
    }

    void ShowResult(bool isWon)
    {
        (LeftResult.Value, RightResult.Value) = isWon ? ("[[win]]", "[[lose]]") : ("[[lose]]", "[[win]]");
        CAM.Show(isWon);
        Light.Active = isWon;
    }

    async Routine Present()
    {
        _ = Light.RollBy(-360, 7.2f).Eased(Ease.Linear).Looping(Loop.Onward);
        await Open();
        if (NeedScoreAnim) await CAM.PlayAnim(CupPanel);
        CAM.Node.Destroy();
    }
}
