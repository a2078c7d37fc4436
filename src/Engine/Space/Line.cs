using System.Numerics;

namespace Engine;

/// <summary>A band through some points of its node's space. Arrows on it run towards its end.</summary>
public sealed class Line : Component, ISeaPaint
{
    /// <summary>May be changed in every frame.</summary>
    public List<Vector3> Points { get; } = [];

    public float Width { get; set; } = 1;
    public Color Color { get; set; } = Color.White;
    public Pattern Pattern { get; set; }

    /// <summary>Metres that its pattern has moved on.</summary>
    public float Offset { get; set; }

    /// <summary>Lies down instead of turning to the eye.</summary>
    public bool IsFlat { get; set; } = true;

    public uint Layer { get; set; } = 1;

    void ISeaPaint.Paint(ISeaBrush brush, Vector3 eye)
    {
        if (Points.Count < 2) return;
        brush.Begin(2, Pattern);
        var last = Node.ToWorld(Points[0]);
        float along = -Offset;
        for (int i = 0; i < Points.Count; i++)
        {
            var at = Node.ToWorld(Points[i]);
            var way = i + 1 < Points.Count ? Node.ToWorld(Points[i + 1]) - at : at - last;
            along += Vector3.Distance(at, last);
            last = at;
            var aside = Vector3.Cross(IsFlat ? Vector3.UnitY : eye - at, way);
            if (aside.LengthSquared() < 1e-9f) continue;
            aside = Vector3.Normalize(aside) * Width / 2;
            brush.Point(at - aside, new(-1, along), Color);
            brush.Point(at + aside, new(1, along), Color);
        }
    }

    protected override void OnShown() => World.Seen.Paint.Add(this);

    protected override void OnHidden() => World.Seen.Paint.Remove(this);
}
