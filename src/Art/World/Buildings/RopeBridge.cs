using System.Numerics;

namespace Art;

/// <summary>Boards on two ropes. It holds if one does not ask.</summary>
public static class RopeBridge
{
    public static Shape Between(Vector3 from, Vector3 to)
    {
        var along = Vector3.Normalize((to - from) with { Y = 0 });
        var aside = new Vector3(along.Z, 0, -along.X) * 2.2f;
        float heading = float.RadiansToDegrees(MathF.Atan2(along.X, along.Z)), sag = Vector3.Distance(from, to) * 0.16f;
        var way = Curve.Rope(from, to, sag, Math.Max(4, (int)(Vector3.Distance(from, to) / 2.6f)));
        var boards = way.Select(p => Shape.Box(4.6f, 0.5f, 1.7f, 0).Turn(y: heading).Move(p).Paint(Palette.WoodLight));
        var up = new Vector3(0, 3, 0);
        var ropes = new[] { aside, -aside }.SelectMany(side => new[] { Shape.Tube([.. way.Select(p => p + side + up)], 0.3f, 4), Post(from + side), Post(to + side) }).Select(s => s.Paint(Palette.Wood));
        return Shape.Join([.. boards, .. ropes]);

        Shape Post(Vector3 foot) => Shape.Tube([foot - up, foot + up * 1.3f], 0.5f, 5);
    }
}
