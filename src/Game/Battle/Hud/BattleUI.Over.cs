namespace Korvane;

/// <summary>The end of a battle: the score plate grows to the middle, the number that decided swells, and the result follows.</summary>
public sealed partial class BattleUI
{
    /// <summary>Seconds in which the boss or the player's ship is seen to sink.</summary>
    const float BossEnd = 3;

    /// <summary>Not every kind of battle has all of them.</summary>
    static readonly string[] _cornerButtons = ["SettingBtn", "RankBtn", "CloseBtn"];

    bool _isBossTold;

    public void ShowGameOver(Msg.GameOver mgo)
    {
        ClearAway();
        if (BaseUI.Find("TipsBg") is { } tips) tips.Active = false;
        foreach (var tip in TipsPos.Children) tip.Destroy();
        Play(ScorePlate is { } plate ? Present(plate, mgo) : Hand(mgo));
    }

    /// <summary>Each mode brings its own.</summary>
    ModePlate? ScorePlate => BaseUI.All<ModePlate>().FirstOrDefault();

    async Routine Present(ModePlate plate, Msg.GameOver mgo)
    {
        _ = BaseUI.Get<Image>().FadeTo(0.5f, 0.8f);
        _ = plate.Node.SlideYTo(-390, 1.2f);
        plate.PrepareEnd();
        await plate.Node.ScaleTo(1.5f, 1.2f);
        await plate.PresentEnd(mgo.WinTeam == BattleInfo.Ins.MyInfo.TeamID, mgo);
        await Hand(mgo);
    }

    async Routine Hand(Msg.GameOver mgo)
    {
        _ = BaseUI.Get<Image>().FadeTo(0, 0.3f);
        BaseUI.Active = false;
        ShowPanel(GameOverUI);
        GameOverUI.GameOver(mgo);
        await Wait.Frame;
    }

    void ClearAway()
    {
        if (GuildTips.Exists()) GuildTips.Active = false;
        ShowCorner(false);
        ControlUI.Node.Active = false;
        foreach (var open in (IEnumerable<Component>)[.. Node.All<ScoreBoard>(), .. Node.All<BaseDialog>()]) open.Node.Destroy();
        ShowPanel(null);
    }

    void ShowCorner(bool isShown)
    {
        foreach (string name in _cornerButtons)
            if (Node.Find(name) is { } button) button.Active = isShown;
    }

    /// <summary>
    /// The clan's boss is fought without the battle server: the main server is told of the damage, and answers with the record. It shows
    /// once the player has seen who goes down, or at once when the time is up.
    /// </summary>
    async Routine TellBossDamage(MainClient client)
    {
        ClearAway();
        int damage = BattleInfo.Ins.Damage2Boss;
        double seen = Time.Now + (ShipBoss.Ins!.Die || MyShip!.Die ? BossEnd : 0);
        var record = await client.Insist(main => main.GetChallengeBossRecord(damage));
        await Wait.Until(() => Time.Now >= seen);
        ShowBossRecord(record, damage);
    }

    internal void ShowBossRecord(Msg.GetChallengeBossRecordA record, int damage)
    {
        SetControlsSeen(false);
        Node.Get("BossTitleUI").Active = false;
        var dialog = Resources.Load<BossBattleRecordMgr>();
        Node.Add(dialog.Node);
        dialog.Init(record, damage);
    }
}
