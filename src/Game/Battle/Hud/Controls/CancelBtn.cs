namespace Korvane;

/// <summary>Shown while a weapon is held: a finger that lets go over it does not fire.</summary>
public sealed class CancelBtn : Component, IHover
{
    readonly HashSet<ShipButton> _held = [];
    readonly HashSet<Pointer> _over = [];

    public required Image Icon { get; init; }

    /// <param name="isHeld">Whether a finger holds it that can still leave it at that.</param>
    public void OfferTo(ShipButton weapon, bool isHeld)
    {
        if (isHeld) _held.Add(weapon);
        else _held.Remove(weapon);
        Node.Active = _held.Count > 0;
    }

    public bool IsUnder(Pointer? finger) => finger != null && _over.Contains(finger);

    public void OnEnter(Pointer pointer)
    {
        _over.Add(pointer);
        Show();
    }

    public void OnExit(Pointer pointer)
    {
        _over.Remove(pointer);
        Show();
    }

    protected override void OnShown()
    {
        _over.Clear();
        Show();
    }

    void Show() => Icon.Sprite = _over.Count > 0 ? "Skin/CancelOver" : "Skin/Cancel";
}
