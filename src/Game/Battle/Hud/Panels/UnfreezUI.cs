namespace Korvane;

/// <summary>The seconds that the ship still lies in ice. Towards the end the ice on the controls thaws.</summary>
public sealed class UnfreezUI : Component
{
    Number _shown;

    public required Text NumText { get; init; }

    public float Num { get; set; }

    protected override void OnLateFrame()
    {
        Num = Math.Max(0, PVPMgr.Ins.MyShipControl.FrozenDur);
        _shown.Write(NumText, (int)MathF.Ceiling(Num));
        if (Num < 2) BattleUI.Ins!.SetFrozenUIA(Num * 0.35f + 0.3f);
    }
}
