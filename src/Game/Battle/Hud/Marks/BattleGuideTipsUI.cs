using static Engine.Place;

namespace Korvane;

/// <summary>A line of advice for modes that a player may not know. The mode's manager says which one fits.</summary>
public sealed class BattleGuideTipsUI : Component
{
    int _state;

    public required Sentence Tips { get; init; }

    protected override void OnStarted() => Show(1);

    protected override void OnLateFrame()
    {
        if (!BattleInfo.Ins.GameOver) Show(PVPMgr.Ins.Advise());
    }

    /// <param name="state">Which advice, from 1.</param>
    void Show(int state)
    {
        if (state == _state) return;
        _state = state;
        string mode = GameData.Mode == Modes.HuSong ? $"battle3_team{BattleInfo.Ins.MyInfo.TeamID}" : "battle5";
        Tips.Say($"[[{mode}_guide_tips{state}]]");
    }

    [Template("Scenes/BattleGuildeTipsPanel")]
    static Node Build()
    {
        var tips = new Sentence(30);
        return new Node("BattleGuildeTipsPanel", Fill) { new BattleGuideTipsUI { Tips = tips }, Sentence.Build("Tips", Area(760, 866, 400, 56, Bottom), tips, "Skin/Notice") };
    }
}
