using System.Numerics;

namespace Desktop;

/// <summary>A view as the shaders need it: left-handed, looking along +z when nothing is turned.</summary>
public sealed class Lens
{
    const float Near = 0.5f, Far = 12000;

    public Lens(View view, float aspect, Vector2 shift = default)
    {
        Eye = view.Eye;
        Ahead = Vector3.Normalize(view.Target - view.Eye);
        var right = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, Ahead));
        var turn = Quaternion.CreateFromAxisAngle(Ahead, -float.DegreesToRadians(view.Roll));
        right = Vector3.Transform(right, turn);
        var up = Vector3.Cross(Ahead, right);

        float tall = MathF.Tan(float.DegreesToRadians(view.Angle) / 2), wide = tall * aspect;
        (Right, Up) = (right * wide, up * tall);
        var look = new Matrix4x4(
            right.X, up.X, Ahead.X, 0, right.Y, up.Y, Ahead.Y, 0, right.Z, up.Z, Ahead.Z, 0,
            -Vector3.Dot(right, Eye), -Vector3.Dot(up, Eye), -Vector3.Dot(Ahead, Eye), 1);
        Matrix = look * new Matrix4x4(
            1 / wide, 0, 0, 0, 0, 1 / tall, 0, 0, shift.X, shift.Y, (Far + Near) / (Far - Near), 1, 0, 0, -2 * Far * Near / (Far - Near), 0);
    }

    public Vector3 Eye { get; }
    public Vector3 Ahead { get; }

    /// <summary>From the middle to the right and to the upper edge of the picture, one unit ahead.</summary>
    public Vector3 Right { get; }
    public Vector3 Up { get; }

    public Matrix4x4 Matrix { get; }

    /// <summary>Whether anything of a ball lies within the picture.</summary>
    public bool Sees(Vector3 middle, float radius)
    {
        var from = middle - Eye;
        float ahead = Vector3.Dot(from, Ahead);
        return ahead > -radius && Beside(Right) && Beside(Up);

        bool Beside(Vector3 edge)
        {
            float length = edge.Length();
            return MathF.Abs(Vector3.Dot(from, edge)) / length < ahead * length + radius * MathF.Sqrt(1 + length * length);
        }
    }

    public void Set(GpuProgram program)
    {
        program.Set("camera", Matrix);
        program.Set("eye", Eye);
        program.Set("ahead", Ahead);
        program.Set("right", Right);
        program.Set("up", Up);
    }
}
