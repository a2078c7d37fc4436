namespace Korvane;

/// <summary>The ways to the screen where a battle is prepared. It lies over the one that it was opened from, and leads back there.</summary>
public sealed partial class MenuMgr
{
    public void ChangeToBattleReady(bool fromGuild, bool isSelfCreate, bool fromTeam) => Prepare(ready =>
    {
        if (fromGuild) ready.FromGuild(isSelfCreate);
        else if (fromTeam) ready.FromTeamIn();
    });

    public void ChangeToBattleReady4Training() => Prepare(ready => ready.FromTrainingIn());

    public void ChangeToBattleReady4Boss()
    {
        if (CanTouch) Prepare(ready => ready.FromGuildBoss());
    }

    public void ChangeToBattleReady4Pve()
    {
        if (CanTouch) Prepare(ready => ready.FromPveIn());
    }

    public void ChangeToBattleReady4ActiveMatch(MyActiveMatchInfo match)
    {
        if (CanTouch) Prepare(ready => ready.FromActiveMatch(match));
    }

    /// <param name="force">Even while rewards fly.</param>
    public void ChangeToBossBattle(bool force)
    {
        if (CanTouch || force) Play(GetBossInfo());
    }

    /// <summary>To the clan's boss, wherever the player is.</summary>
    public void FromGuildToBossBattle(Msg.GetClanBossInfoA a) => ForceOpen<BossBattleSceneMgr>(boss =>
    {
        boss.Init(a);
        Opened<GuildSceneMgr>()?.Node.Destroy();
        CloseAdventure();
    });

    void Prepare(Action<BattleReadySceneMgr> setUp) => ForceOpen<BattleReadySceneMgr>(ready =>
    {
        CloseAdventure();
        CloseModeChoice();
        setUp(ready);
    });

    async Routine GetBossInfo()
    {
        var a = await Busy(MainClient.Ins!.GetClanBossInfo());
        if (a.Rlt == Msg.GetClanBossInfoA.Types.Rlt.Success) FromGuildToBossBattle(a);
    }
}
