namespace Korvane;

/// <summary>Where ship, captain and crew for a battle are chosen. It knows from where it was opened, and leads back there.</summary>
public sealed class BattleReadySceneMgr : Component, ISingle<BattleReadySceneMgr>
{
    public static BattleReadySceneMgr? Ins => ISingle<BattleReadySceneMgr>.Ins;

    public bool FromMenu { get; private set; } = true;
    public bool FromBoss { get; private set; }
    public bool FromTeam { get; private set; }
    public bool FromPve { get; private set; }
    public bool FromTraining { get; private set; }

    /// <summary>The player opens the clan's room himself.</summary>
    public bool IsSelfCreate { get; private set; }

    public MyActiveMatchInfo? ActiveMatchInfo { get; private set; }

    public void FromGuild(bool isSelfCreate) => (FromMenu, IsSelfCreate) = (false, isSelfCreate);
    public void FromTeamIn() => (FromMenu, FromTeam) = (false, true);
    public void FromGuildBoss() => (FromMenu, FromBoss) = (false, true);
    public void FromPveIn() => (FromMenu, FromPve) = (false, true);
    public void FromActiveMatch(int index) => (FromMenu, ActiveMatchInfo) = (false, GameData.ActiveMatchList[index]);
    public void FromTrainingIn() => (FromMenu, FromTraining) = (false, true);
}
