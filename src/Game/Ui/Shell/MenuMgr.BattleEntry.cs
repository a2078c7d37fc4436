namespace Korvane;

/// <summary>
/// The ways to the screen where a battle is prepared, and back. The screen that it was opened from stays hidden behind it.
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

    /// <param name="index">The match's place in <see cref="GameData.ActiveMatchList"/>.</param>
    public void ChangeToBattleReady4ActiveMatch(int index)
    {
        if (CanTouch) Play(PrepareBattle("ActiveMatchDetailPanel", ready => ready.FromActiveMatch(index)));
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
        OpenScreen("GuildPanel")?.Destroy();
        CloseAdventure(boss.Node);
    });

    async Routine PrepareBattle(string? origin, Action<BattleReadySceneMgr> setUp) => await ToScreen("BattleReadyPanel", screen =>
    {
        if (origin != null && OpenScreen(origin) is { } covered) covered.Active = false;
        setUp(screen.Get<BattleReadySceneMgr>());
        CameraChange();
        LetCaptainTalk();
        CloseAdventure(screen);
        CloseModeChoice(screen);
    }, showTop: false);

    void BackTo(string origin)
    {
        if (OpenScreen(origin) is not { } screen) return;
        CapainCanTouch = false;
        Resources.UnloadUnusedAssets();
        TopPanel.Active = origin is not ("TeamBattlePanel" or "BossBattlePanel");
        QuietCaptain();
        CameraReset();
        screen.Active = true;       // with a stage of its own, perhaps
    }

    async Routine GetBossInfo()
    {
        var a = await Busy(MainClient.Ins!.GetClanBossInfo());
        if (a.Rlt == Msg.GetClanBossInfoA.Types.Rlt.Success) FromGuildToBossBattle(a);
    }
}
