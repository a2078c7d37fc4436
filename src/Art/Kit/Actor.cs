using System.Numerics;

namespace Art;

/// <summary>A model on the scene. Many actors may share one model.</summary>
public sealed class Actor(Model model)
{
    public Model Model => model;
    public Vector3 At { get; set; }

    /// <summary>In degrees: 0 looks along +z, 90 along +x.</summary>
    public float Heading { get; set; }

    /// <summary>Rides the waves. Islands and things on land do not.</summary>
    public bool Floats { get; set; } = true;

    public Matrix4x4 Place(float time, float swell)
    {
        var turn = Matrix4x4.CreateFromQuaternion(Shape.Turned(0, Heading, 0));
        return turn * (Floats ? Ride(time, swell) : Matrix4x4.CreateTranslation(At));
    }

    /// <summary>A long hull bridges the short waves, so it feels only the mean under bow, stern and sides.</summary>
    Matrix4x4 Ride(float time, float swell)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(Heading));
        Vector2 ahead = new Vector2(sin, cos) * 15, right = new Vector2(cos, -sin) * 6;
        float Sea(Vector2 from) => Waves.Height(At.X + from.X, At.Z + from.Y, time, swell);
        float bow = Sea(ahead), stern = Sea(-ahead), starboard = Sea(right), port = Sea(-right);

        var up = Vector3.Normalize(new Vector3(0, 1, 0)
            - new Vector3(ahead.X, 0, ahead.Y) * ((bow - stern) / 2 / 225 * 0.7f) - new Vector3(right.X, 0, right.Y) * ((starboard - port) / 2 / 36 * 0.4f));
        var lean = Matrix4x4.CreateFromAxisAngle(Vector3.Normalize(Vector3.Cross(Vector3.UnitY, up) + new Vector3(1e-6f, 0, 0)), MathF.Acos(Math.Min(1, up.Y)));
        return lean * Matrix4x4.CreateTranslation(At + new Vector3(0, (bow + stern + starboard + port) / 4, 0));
    }
}
