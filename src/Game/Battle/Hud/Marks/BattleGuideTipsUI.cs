namespace Korvane;

/// <summary>A line of advice for modes that a player may not know. Each mode that gives some keeps the state up to date.</summary>
public sealed class BattleGuideTipsUI : Component
{
    int _state = 1;

    public required LanguageLabel TipsText { get; init; }

    /// <summary>Which advice, from 1.</summary>
    public int State
    {
        get => _state;
        set
        {
            if (value == _state) return;
            _state = value;
            ChangeTips();
        }
    }

    protected override void OnStarted() => ChangeTips();

    void ChangeTips()
    {
        string mode = GameData.Mode == 3 ? $"battle3_team{BattleInfo.Ins.MyInfo.TeamID}" : "battle5";
        TipsText.Value = $"[[{mode}_guide_tips{_state}]]";
    }
}
