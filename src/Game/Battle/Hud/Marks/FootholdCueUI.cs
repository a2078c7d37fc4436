namespace Korvane;

/// <summary>Shows where the stronghold is, and who is taking it.</summary>
public sealed class FootholdCueUI : GoalPointer
{
    const float Lift = 125;

    StrongholdUI? _plate;

    /// <summary>Shown once somebody has taken it.</summary>
    public required Node FlagOk { get; init; }

    /// <summary>A copy of the plate's.</summary>
    public required Image FlagProcess { get; init; }

    /// <inheritdoc cref="FlagProcess"/>
    public required Image Tip { get; init; }

    protected override void Show()
    {
        _plate ??= BattleUI.Ins?.BaseUI.All<StrongholdUI>().FirstOrDefault();
        if (_plate == null) return;
        (FlagProcess.Fill, FlagProcess.Color, Tip.Color) = (_plate.FlagProcess.Fill, _plate.FlagProcess.Color, _plate.FlagProcess.Color);
        bool isTaken = Math.Abs(BattleInfo.Ins.StrongholdProcess) == 100;
        if (FlagOk.Active != isTaken) FlagOk.Active = isTaken;
        PointAt(BattleInfo.Ins.StrongholdPos, Lift);
    }
}
