using System.Numerics;

namespace Art;

/// <summary>The planes of all faces that have met in a place, summed up: enough to tell how far a point is from them.</summary>
struct Planes
{
    double _xx, _xy, _xz, _yy, _yz, _zz, _x, _y, _z, _one, _weight;

    /// <param name="normal">The longer it is, the more the plane counts.</param>
    /// <param name="isLine">Whether it only makes a move dearer.</param>
    public void Add(Vector3 normal, Vector3 at, bool isLine = false)
    {
        double weight = normal.Length();
        if (weight == 0) return;
        double x = normal.X / weight, y = normal.Y / weight, z = normal.Z / weight, away = -(x * at.X + y * at.Y + z * at.Z);
        (_xx, _xy, _xz, _yy, _yz, _zz) = (_xx + weight * x * x, _xy + weight * x * y, _xz + weight * x * z, _yy + weight * y * y, _yz + weight * y * z, _zz + weight * z * z);
        (_x, _y, _z, _one) = (_x + weight * x * away, _y + weight * y * away, _z + weight * z * away, _one + weight * away * away);
        if (!isLine) _weight += weight;
    }

    public void Add(in Planes other)
    {
        (_xx, _xy, _xz, _yy, _yz, _zz) = (_xx + other._xx, _xy + other._xy, _xz + other._xz, _yy + other._yy, _yz + other._yz, _zz + other._zz);
        (_x, _y, _z, _one, _weight) = (_x + other._x, _y + other._y, _z + other._z, _one + other._one, _weight + other._weight);
    }

    /// <summary>The mean square of its distances.</summary>
    public readonly float Away(Vector3 from)
    {
        double x = from.X, y = from.Y, z = from.Z;
        double sum = _xx * x * x + _yy * y * y + _zz * z * z + 2 * (_xy * x * y + _xz * x * z + _yz * y * z + _x * x + _y * y + _z * z) + _one;
        return _weight > 0 ? (float)Math.Max(0, sum / _weight) : 0;
    }
}
