using System.Numerics;
using System.Runtime.CompilerServices;

namespace Art;

/// <summary>One piece of clay. Make it around the origin, then turn and move it; or draw a limb from place to place.</summary>
public readonly record struct Lump
{
    enum Form { Ellipsoid, Box, Ring, Limb }

    readonly Form _form;
    readonly Vector3 _size;
    readonly float _round, _end;

    Lump(Form form, Vector3 size, float round = 0, float end = 0) =>
        (_form, _size, _round, _end, Turned, Color) = (form, size, round, end, Quaternion.Identity, Palette.Wood);

    public Vector3 At { get; init; }
    public Quaternion Turned { get; init; }
    public Color Color { get; init; }
    public Finish Finish { get; init; }

    public static Lump Ball(float radius) => new(Form.Ellipsoid, new(radius));
    public static Lump Ellipsoid(float x, float y, float z) => new(Form.Ellipsoid, new(x, y, z));

    /// <summary>Full sizes; the rounding takes nothing away from them.</summary>
    public static Lump Box(float x, float y, float z, float round = 0.05f) => new(Form.Box, new Vector3(x, y, z) / 2 - new Vector3(round), round);

    /// <summary>Lies flat around the y axis.</summary>
    public static Lump Ring(float radius, float thickness) => new(Form.Ring, new(radius, 0, 0), thickness);

    /// <summary>From one place to another, as thick as said at each end: arms, legs, tails, horns.</summary>
    public static Lump Limb(Vector3 from, Vector3 to, float radius, float? endRadius = null) =>
        new(Form.Limb, to - from, radius, endRadius ?? radius) { At = from };

    public Lump Move(float x, float y, float z) => this with { At = At + new Vector3(x, y, z) };
    public Lump Turn(float x = 0, float y = 0, float z = 0) => this with { Turned = Shape.Turned(x, y, z) * Turned, At = Vector3.Transform(At, Shape.Turned(x, y, z)) };
    public Lump Paint(Color colour, Finish finish = default) => this with { Color = colour, Finish = finish };

    public Lump Mirror() => _form == Form.Limb
        ? new(Form.Limb, Vector3.Transform(_size, Turned) * new Vector3(-1, 1, 1), _round, _end) { At = At with { X = -At.X }, Color = Color, Finish = Finish }
        : this with { At = At with { X = -At.X }, Turned = new(Turned.X, -Turned.Y, -Turned.Z, Turned.W) };

    /// <summary>How far a place is from the surface, negative inside.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public float Distance(Vector3 place)
    {
        var p = Vector3.Transform(place - At, Quaternion.Conjugate(Turned));
        switch (_form)
        {
            case Form.Ellipsoid:
                float stretched = (p / _size).Length();
                return stretched < 0.001f ? -Least(_size) : stretched * (stretched - 1) / (p / (_size * _size)).Length();
            case Form.Box:
                var beyond = Vector3.Abs(p) - _size;
                return Vector3.Max(beyond, Vector3.Zero).Length() + Math.Min(0, Math.Max(beyond.X, Math.Max(beyond.Y, beyond.Z))) - _round;
            case Form.Ring:
                float around = MathF.Sqrt(p.X * p.X + p.Z * p.Z) - _size.X;
                return MathF.Sqrt(around * around + p.Y * p.Y) - _round;
            default:
                // The nearest of the balls between the ends lies farther towards the thicker end, the farther out the place is.
                float length = _size.Length();
                var ahead = _size / length;
                float along = Vector3.Dot(p, ahead), away = (p - ahead * along).Length(), slope = Math.Clamp((_round - _end) / length, -0.99f, 0.99f);
                float at = Math.Clamp((along - away * slope / MathF.Sqrt(1 - slope * slope)) / length, 0, 1);
                return (p - _size * at).Length() - float.Lerp(_round, _end, at);
        }
    }

    /// <summary>A ball around the lump.</summary>
    internal (Vector3 Middle, float Radius) Reach() => _form switch
    {
        Form.Limb => (At + Vector3.Transform(_size / 2, Turned), _size.Length() / 2 + Math.Max(_round, _end)),
        Form.Ellipsoid => (At, Math.Max(_size.X, Math.Max(_size.Y, _size.Z))),
        _ => (At, _size.Length() + _round),
    };

    static float Least(Vector3 v) => Math.Min(v.X, Math.Min(v.Y, v.Z));
}
