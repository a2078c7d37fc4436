namespace Korvane;

/// <summary>Second page after a battle: the best player's name and figures before the winners' ships.</summary>
public sealed class GameOverPanel3 : ResultPage
{
    Playing? _sound;

    public required Text Name { get; init; }

    /// <summary>Behind the name, in the colour of his side.</summary>
    public required Image Ribbon { get; init; }

    public required Text Kill { get; init; }
    public required Text Damage { get; init; }
    public required Text Score { get; init; }

    /// <summary>A free for all gives places instead.</summary>
    public required Node ScoreText { get; init; }

    public override void GameOver(Msg.GameOver mgo)
    {
        bool isAlone = GameData.Mode == Modes.FreeForAll;
        if (isAlone && mgo.Records.FirstOrDefault(record => record.Score == 1) is { } first) mgo.MvpID = first.PlayerID;
        ScoreText.Active = !isAlone;
        if (BattleInfo.Ins.PlayerMap.TryGetValue(mgo.MvpID, out var best))
            (Name.Content, Ribbon.Sprite) = (best.Name.Plain(), best.TeamID == BattleInfo.Ins.MyInfo.TeamID ? "Skin/RibbonBlue" : "Skin/Ribbon");
        if (mgo.Records.FirstOrDefault(record => record.PlayerID == mgo.MvpID) is { } record)
            (Kill.Content, Damage.Content, Score.Content) = ($"{record.Kills}", BattleFigures.Thousands(record.Dps), BattleFigures.Score(record.Score));
        _sound = SoundMgr.Play("MVP");
        Run(Present());
    }

    public override void Continue()
    {
        base.Continue();
        _sound?.Stop();
    }

    /// <summary>Waits until the camera has come down to the ship. Until then a second click of the last page finds no button.</summary>
    async Routine Present()
    {
        var group = Get<Group>();
        (group.Alpha, group.TakesTouches) = (0, false);
        await Wait.Seconds(0.8f);
        group.TakesTouches = true;
        await group.FadeTo(1, 0.4f);
    }
}
