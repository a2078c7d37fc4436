namespace Korvane;

/// <summary>
/// The ways to the screen where a battle is prepared, and back. The screens that it was opened from stay hidden behind it.
/// </summary>
public sealed partial class MenuMgr
{
    public void ChangeToBattleReady(bool fromGuild, bool isSelfCreate, bool fromTeam)
    {
        string? origin = fromGuild ? "GuildPanel" : fromTeam ? "TeamBattlePanel" : null;
        Play(PrepareBattle(origin, ready =>
        {
            if (fromGuild) ready.FromGuild(isSelfCreate);
            else if (fromTeam) ready.FromTeamIn();
        }));
    }

    public void ChangeToBattleReady4Boss()
    {
        if (CanTouch) Play(PrepareBattle("BossBattlePanel", ready => ready.FromGuildBoss()));
    }

    public void ChangeToBattleReady4Pve()
    {
        if (CanTouch) Play(PrepareBattle("PvePanel", ready => ready.FromPveIn()));
    }

    public void ChangeToBattleReady4ActiveMatch(MyActiveMatchInfo match)
    {
        if (CanTouch) Play(PrepareBattle("ActiveMatchDetailPanel", ready => ready.FromActiveMatch(match)));
    }

    public void ChangeToBattleReady4Training() => Play(PrepareBattle(null, ready => ready.FromTrainingIn()));

    public void BackGuild() => BackTo("GuildPanel");
    public void BackPve() => BackTo("PvePanel");
    public void BackActiveMatch() => BackTo("ActiveMatchDetailPanel");
    public void BackTeam() => BackTo("TeamBattlePanel");
    public void BackBossBattle() => BackTo("BossBattlePanel");

    /// <param name="force">Even while rewards fly.</param>
    public void ChangeToBossBattle(bool force)
    {
        if (CanTouch || force) Play(GetBossInfo());
    }

    /// <summary>To the clan's boss, wherever the player is.</summary>
    public void FromGuildToBossBattle(Msg.GetClanBossInfoA a) => ForceOpen<BossBattleSceneMgr>(boss =>
    {
        TopPanel.Active = false;
        boss.Init(a);
        Opened<GuildSceneMgr>()?.Node.Destroy();
        CloseAdventure(boss.Node);
    });

    async Routine PrepareBattle(string? origin, Action<BattleReadySceneMgr> setUp) => await ToWholeScreen("BattleReadyPanel", screen =>
    {
        if (origin != null)
            foreach (var covered in OtherLayer.Children.Where(other => other != screen)) covered.Active = false;
        setUp(screen.Get<BattleReadySceneMgr>());
        CameraChange();
        LetCaptainTalk();
        CloseAdventure(screen);
        CloseModeChoice(screen);
    });

    void BackTo(string origin)
    {
        if (OpenScreen(origin) == null) return;
        CapainCanTouch = false;
        Resources.UnloadUnusedAssets();
        TopPanel.Active = origin is not ("TeamBattlePanel" or "BossBattlePanel");
        QuietCaptain();
        CameraReset();
        // In their order, so that the latest is in front again, with a stage of its own perhaps.
        foreach (var covered in OtherLayer.Children) covered.Active = true;
    }

    async Routine GetBossInfo()
    {
        var a = await Busy(MainClient.Ins!.GetClanBossInfo());
        if (a.Rlt == Msg.GetClanBossInfoA.Types.Rlt.Success) FromGuildToBossBattle(a);
    }
}
