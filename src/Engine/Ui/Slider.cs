using System.Numerics;

namespace Engine;

/// <summary>A value between two ends that the finger moves along its node.</summary>
public sealed class Slider : Component, IPress, IDrag
{
    float _min, _max = 1, _value;

    /// <summary>Moves in steps of one.</summary>
    public bool Whole { get; init; }

    public bool Interactable { get; set; } = true;

    /// <summary>Filled up to the value.</summary>
    public Image? Bar { get; set; }

    /// <summary>Moved to the value along its parent.</summary>
    public Node? Knob { get; set; }

    /// <summary>Kept between the ends. Any change raises <see cref="Changed"/>, whoever makes it.</summary>
    public float Value
    {
        get => _value;
        set
        {
            value = Math.Clamp(Whole ? MathF.Round(value) : value, _min, _max);
            bool isNew = value != _value;
            _value = value;
            ShowValue();
            if (isNew) Changed?.Invoke(value);
        }
    }

    public event Action<float>? Changed;

    public void SetRange(float min, float max)
    {
        (_min, _max) = (min, Math.Max(min, max));
        Value = _value;
    }

    bool IDrag.Wants(Vector2 way) => MathF.Abs(way.X) > MathF.Abs(way.Y);

    void IPress.OnPress(Pointer pointer) => Follow(pointer);

    void IDrag.OnDrag(Pointer pointer) => Follow(pointer);

    protected override void OnCreated() => ShowValue();

    float Part => _max > _min ? (_value - _min) / (_max - _min) : 0;

    void Follow(Pointer pointer)
    {
        if (!Interactable) return;
        var track = Knob?.Parent ?? Node;
        float x = track.ToLocal(Node.FindAbove<Canvas>()!.ToWorld(pointer.Position)).X;
        Value = float.Lerp(_min, _max, x / track.Width + track.Place.Pivot.X);
    }

    void ShowValue()
    {
        if (Bar != null) Bar.Fill = Part;
        if (Knob != null) Knob.Place = Knob.Place with { AnchorMin = new(Part, 0.5f), AnchorMax = new(Part, 0.5f), Offset = Vector2.Zero };
    }
}
