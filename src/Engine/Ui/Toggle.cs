using System.Numerics;

namespace Engine;

/// <summary>Is on or off; a click turns it over.</summary>
public sealed class Toggle : Component, IClick
{
    const float SlideTime = 0.05f;

    bool _isOn;
    Job? _slide;

    /// <summary>Setting it is silent: only the player raises <see cref="Changed"/>.</summary>
    public bool IsOn
    {
        get => _isOn;
        set
        {
            // What hears of a click may set what it has just heard: the knob slides on.
            if (value == _isOn) return;
            _slide?.Stop();
            _isOn = value;
            ShowState();
        }
    }

    public bool Interactable { get; set; } = true;

    /// <summary>Shown while it is on, or while it is off.</summary>
    public Node? On { get; set; }
    public Node? Off { get; set; }

    /// <summary>Slides from end to end of its parent.</summary>
    public Node? Knob { get; set; }

    public event Action<bool>? Changed;

    void IClick.OnClick(Pointer pointer)
    {
        if (!Interactable) return;
        _slide?.Stop();
        _isOn = !_isOn;
        if (Knob == null) ShowState();
        else _slide = Play(Slide(Knob));
        Changed?.Invoke(_isOn);
    }

    protected override void OnCreated() => ShowState();

    async Routine Slide(Node knob)
    {
        float from = knob.Place.AnchorMin.X, to = _isOn ? 1 : 0;
        await knob.Animate(SlideTime, () => t => MoveTo(knob, float.Lerp(from, to, t))).Eased(Ease.Linear).InRealTime();
        ShowState();
    }

    void ShowState()
    {
        if (On != null) On.Active = _isOn;
        if (Off != null) Off.Active = !_isOn;
        if (Knob != null) MoveTo(Knob, _isOn ? 1 : 0);
    }

    static void MoveTo(Node knob, float part) =>
        knob.Place = knob.Place with { AnchorMin = new(part, 0.5f), AnchorMax = new(part, 0.5f), Offset = Vector2.Zero };
}
