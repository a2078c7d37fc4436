using System.Numerics;

namespace Engine;

/// <summary>A fading ribbon along the way that its node has come.</summary>
public sealed class Trail : Component, ISeaPaint
{
    const int Most = 40;

    readonly (Vector3 At, float Time)[] _way = new (Vector3, float)[Most];
    int _next, _count;
    float _now;

    /// <summary>So long it is.</summary>
    public float Seconds { get; set; } = 0.8f;

    /// <summary>At the node; it narrows to nothing.</summary>
    public float Width { get; set; } = 1;

    public Color Color { get; set; } = Color.White;

    /// <summary>Off, it grows no longer and what is there fades.</summary>
    public bool IsOn { get; set; } = true;

    public uint Layer { get; set; } = 1;

    void ISeaPaint.Paint(ISeaBrush brush, Vector3 eye)
    {
        if (_count == 0) return;
        brush.Begin(2, Pattern.Plain);
        var last = Node.Position;
        for (int i = IsOn ? -1 : 0; i < _count; i++)
        {
            var (at, time) = i < 0 ? (last, _now) : _way[(_next - 1 - i + Most) % Most];
            var before = i + 1 < _count ? _way[(_next - 2 - i + 2 * Most) % Most].At : at + (at - last);
            float left = 1 - (_now - time) / Seconds;
            var aside = Vector3.Cross(eye - at, before - at);
            last = at;
            if (left <= 0) break;
            if (aside.LengthSquared() < 1e-9f) continue;
            aside = Vector3.Normalize(aside) * Width * left / 2;
            var color = Color with { A = Color.A * left };
            brush.Point(at - aside, new(-1, 0), color);
            brush.Point(at + aside, new(1, 0), color);
        }
    }

    protected override void OnShown()
    {
        _count = 0;
        World.Seen.Paint.Add(this);
    }

    protected override void OnHidden() => World.Seen.Paint.Remove(this);

    protected override void OnLateFrame()
    {
        _now += Time.Delta;
        if (!IsOn || (_count > 0 && _now - _way[(_next - 1 + Most) % Most].Time < Seconds / (Most - 2))) return;
        _way[_next] = (Node.Position, _now);
        _next = (_next + 1) % Most;
        _count = Math.Min(_count + 1, Most);
    }
}
