using static Engine.Place;

namespace Korvane;

/// <summary>A line of advice for modes that a player may not know. The mode's manager says which one fits.</summary>
public sealed class BattleGuideTipsUI : Component
{
    /// <summary>Seconds in which it can be read and followed.</summary>
    const float Stay = 12;

    int _state;
    Job? _rest;

    public required Sentence Tips { get; init; }
    public required Group Look { get; init; }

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
        string mode = GameData.Mode == Modes.Escort ? $"battle3_team{BattleInfo.Ins.MyInfo.TeamID}" : "battle5";
        Tips.Say($"[[{mode}_guide_tips{state}]]");
        _rest?.Stop();
        _rest = Run(Rest());
    }

    async Routine Rest()
    {
        Look.Alpha = 1;
        await Wait.RealSeconds(Stay + Math.Max(0, (float)(BattleInfo.Ins.BeginTime - Time.Real)));
        await Look.FadeTo(0, 0.5f);
    }

    [Template("Scenes/BattleGuildeTipsPanel")]
    static Node Build()
    {
        var (tips, look) = (new Sentence(30), new Group { TakesTouches = false });
        // Where else it says who sank whom: nothing is fought over there.
        return new Node("BattleGuildeTipsPanel", Fill)
        {
            look, new BattleGuideTipsUI { Tips = tips, Look = look }, Sentence.Build("Tips", Box(400, 56).On(TopRight).At(-36, -112), tips, "Skin/Notice"),
        };
    }
}
