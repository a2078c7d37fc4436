namespace Korvane;

/// <summary>A bot of the stronghold, and of every mode without one of its own.</summary>
public sealed class AIController : AIControllerBase
{
    const int Spread = 75;

    static Config.ai_other.Types.Record Late => Config.ai_other.Row;

    protected override Vector3 GetTPos1() => GameData.IsGuide ? BattleInfo.Ins.StrongholdPos : NearStronghold();

    /// <summary>Towards the end, in good company, everybody wants the stronghold.</summary>
    protected override Vector3 GetTPos2()
    {
        var info = BattleInfo.Ins;
        if (info.MyInfo.Score < Late.SeizeProcessScore || Math.Max(info.Team1Process, info.Team2Process) < Late.SeizeProcess) return TPos;
        Skill = Skill with { Heads = 100 };
        return NearStronghold();
    }

    protected override Vector3 GetTPos() => GameData.Mode switch
    {
        Modes.Stronghold when GameData.IsGuide => BattleInfo.Ins.StrongholdPos + new Vector3(GameRandom.Range(0, 120), 0, GameRandom.Range(0, 120)),
        Modes.Stronghold => Draws(Skill.Heads) || !IsHeld() ? NearStronghold() : NearestItem() ?? RandomPoint(),
        _ => TPos,
    };

    /// <summary>A side that is about to win against a single person takes its time.</summary>
    protected override bool CheckCanSpeedup()
    {
        var info = BattleInfo.Ins;
        if (!base.CheckCanSpeedup()) return false;
        if (info.RealCnt != 1) return true;
        if (Math.Min(info.Team1Process, info.Team2Process) >= Late.AiWeane2) return false;
        return (Ship.Info.TeamID == 1 ? info.Team1Process : info.Team2Process) < Late.AiWeaken1;
    }

    /// <summary>Its side has the stronghold, and nobody is taking it away.</summary>
    bool IsHeld()
    {
        var info = BattleInfo.Ins;
        int team = Ship.Info.TeamID;
        return info.StrongholdState == team && (info.StrongholdIn == team || info.StrongholdIn == 3) && Math.Abs(info.StrongholdProcess) is 0 or 100;
    }

    static Vector3 NearStronghold() => BattleInfo.Ins.StrongholdPos + Aside(Spread);
}
