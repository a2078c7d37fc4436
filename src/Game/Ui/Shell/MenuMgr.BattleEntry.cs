namespace Korvane;

/// <summary>
/// The ways to a battle, and to the screen where one is prepared. That lies over the one that it was opened from, and leads back there.
/// </summary>
public sealed partial class MenuMgr
{
    /// <summary>A battle has ended without the player while he is here.</summary>
    public bool HasNewResult { get; private set; }

    public void ShowResult()
    {
        HasNewResult = false;
        Run(GoToBattle());
    }

    /// <summary>To the battle that waits for the player, or to the end of one that went on without him. False if there is neither.</summary>
    public async Routine<bool> GoToBattle(bool guild = false)
    {
        if (MainClient.Ins is not { } client) return false;
        if (await Busy(client.InBattle())) GameData.SetBattleKind(guild: guild);
        else if (!await Busy(client.HasResult())) return false;
        World.Scenes.Load("loading");
        return true;
    }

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
