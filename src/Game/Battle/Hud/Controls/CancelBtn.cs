namespace Korvane;

/// <summary>Shown while a weapon is held: who lets go over it does not fire.</summary>
public sealed class CancelBtn : Component, IHover
{
    public required Image Icon { get; init; }

    /// <summary>The control that is held.</summary>
    public Button? Btn { get; set; }

    /// <summary>The finger is over it.</summary>
    public bool IsCancel { get; private set; }

    public void SetCancel(bool isCancel)
    {
        IsCancel = isCancel;
        Icon.Sprite = isCancel ? "Skin/CancelOver" : "Skin/Cancel";
    }

    public void OnEnter(Pointer pointer) => SetCancel(true);
    public void OnExit(Pointer pointer) => SetCancel(false);

    protected override void OnShown() => SetCancel(false);
}
