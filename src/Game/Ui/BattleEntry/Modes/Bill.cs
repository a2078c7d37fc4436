namespace Korvane;

/// <summary>A bill on the wall. While its battle is locked, it says what opens it.</summary>
public sealed class Bill : Component
{
    public required Image Picture { get; init; }
    public required Image Pins { get; init; }
    public required Button Btn { get; init; }

    /// <summary>What opens it, with its padlock.</summary>
    public required Node LockView { get; init; }

    public required LanguageLabel UnlockText { get; init; }
    public required Node Dot { get; init; }

    public bool IsLocked { get; private set; }

    public void Lock(bool isLocked, string opensAt)
    {
        IsLocked = isLocked;
        UnlockText.UpdateParams(opensAt);
        LockView.Active = isLocked;
        Picture.Material = Pins.Material = isLocked ? "grey" : null;
        Btn.Interactable = !isLocked;
    }
}
