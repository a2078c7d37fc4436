using System.Numerics;

namespace Engine;

/// <summary>A mark that lies on the water and rides the waves with it: rings of areas, arrows, the way of a torpedo.</summary>
public sealed class SeaMark(Pattern pattern) : Component, ISeaPaint
{
    const int MostCells = 14;
    const float Cell = 6, Above = 0.35f;

    /// <summary>From side to side, and ahead.</summary>
    public Vector2 Size { get; set; } = new(10, 10);

    public Color Color { get; set; } = Color.White;

    /// <summary>Metres that its arrows have moved on.</summary>
    public float Offset { get; set; }

    public uint Layer { get; set; } = 1;

    void ISeaPaint.Paint(ISeaBrush brush, Vector3 eye)
    {
        int across = Math.Clamp((int)(Size.X / Cell), 1, MostCells), along = Math.Clamp((int)(Size.Y / Cell), 1, MostCells);
        brush.Begin(across + 1, pattern);
        for (int row = 0; row <= along; row++)
            for (int column = 0; column <= across; column++)
            {
                Vector2 map = new(2f * column / across - 1, 2f * row / along - 1);
                var at = Node.ToWorld(new(map.X * Size.X / 2, 0, map.Y * Size.Y / 2));
                at.Y = World.Sea.Height(at) + Above;
                if (pattern == Pattern.Arrows) map.Y = (map.Y + 1) * Size.Y / 2 - Offset;
                brush.Point(at, map, Color);
            }
    }

    protected override void OnShown() => World.Seen.Paint.Add(this);

    protected override void OnHidden() => World.Seen.Paint.Remove(this);
}
