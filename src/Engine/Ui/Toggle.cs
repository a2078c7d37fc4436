namespace Engine;

/// <summary>Is on or off; a click turns it over.</summary>
public sealed class Toggle : Component, IClick
{
    bool _isOn;

    /// <summary>Setting it is silent: only the player raises <see cref="Changed"/>.</summary>
    public bool IsOn
    {
        get => _isOn;
        set
        {
            _isOn = value;
            ShowState();
        }
    }

    public bool Interactable { get; set; } = true;

    /// <summary>Shown while it is on, or while it is off.</summary>
    public Node? On { get; set; }
    public Node? Off { get; set; }

    public event Action<bool>? Changed;

    void IClick.OnClick(Pointer pointer)
    {
        if (!Interactable) return;
        IsOn = !IsOn;
        Changed?.Invoke(IsOn);
    }

    protected override void OnCreated() => ShowState();

    void ShowState()
    {
        if (On != null) On.Active = _isOn;
        if (Off != null) Off.Active = !_isOn;
    }
}
