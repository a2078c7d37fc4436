namespace Desktop;

/// <summary>A camera as the shaders need it: left-handed, looking along +z when nothing is turned.</summary>
public readonly struct Lens
{
    const float Near = 0.5f, Far = 12000;

    static readonly Sight[] _nothing = new Sight[Camera.MostKept];

    /// <param name="shift">Moves the picture by a part of a pixel, for pictures that are put together of several.</param>
    public Lens(Camera camera, float aspect, Vector2 shift = default)
    {
        var node = camera.Node;
        Eye = node.Position;
        var turn = node.Rotation;
        Vector3 right = Vector3.Transform(Vector3.UnitX, turn), up = Vector3.Transform(Vector3.UnitY, turn);
        Ahead = Vector3.Transform(Vector3.UnitZ, turn);

        float tall = camera.HalfHeight, wide = tall * aspect;
        (Right, Up) = (right * wide, up * tall);
        var look = new Matrix4x4(
            right.X, up.X, Ahead.X, 0, right.Y, up.Y, Ahead.Y, 0, right.Z, up.Z, Ahead.Z, 0,
            -Vector3.Dot(right, Eye), -Vector3.Dot(up, Eye), -Vector3.Dot(Ahead, Eye), 1);
        Matrix = look * (camera.FlatHeight == null
            ? new Matrix4x4(1 / wide, 0, 0, 0, 0, 1 / tall, 0, 0, shift.X, shift.Y, (Far + Near) / (Far - Near), 1, 0, 0, -2 * Far * Near / (Far - Near), 0)
            : new Matrix4x4(1 / wide, 0, 0, 0, 0, 1 / tall, 0, 0, 0, 0, 2 / (Far - Near), 0, shift.X, shift.Y, -(Far + Near) / (Far - Near), 1));
        IsFlat = camera.FlatHeight != null;
        Kept = camera.Kept;
    }

    public Vector3 Eye { get; private init; }
    public Vector3 Ahead { get; private init; }

    /// <summary>From the middle to the right and to the upper edge of the picture, one unit ahead.</summary>
    public Vector3 Right { get; private init; }
    public Vector3 Up { get; private init; }

    /// <summary>How high the horizon lies in the picture, -1 to 1, or beyond.</summary>
    public float Horizon => -Ahead.Y / Up.Y;

    /// <summary>From the world to the picture, -1 to 1.</summary>
    public Matrix4x4 Matrix { get; private init; }

    /// <inheritdoc cref="Camera.Kept"/>
    public Sight[] Kept { get; private init; }

    bool IsFlat { get; }

    /// <summary>What calm water shows at each point of this picture: seen from as far below, and nothing of what is under water.</summary>
    public Lens Mirrored()
    {
        var view = Matrix4x4.CreateScale(1, -1, 1) * Matrix;
        // The nearest that is drawn is the water itself.
        (view.M13, view.M23, view.M33, view.M43) = (-view.M14, 1 - view.M24, -view.M34, -view.M44);
        return this with { Matrix = view, Eye = Flip(Eye), Kept = _nothing, Ahead = Flip(Ahead), Right = Flip(Right), Up = Flip(Up) };

        static Vector3 Flip(Vector3 way) => way with { Y = -way.Y };
    }

    /// <summary>Whether anything of a ball lies within the picture.</summary>
    public bool Sees(Vector3 middle, float radius)
    {
        if (IsFlat) return true;
        var from = middle - Eye;
        float ahead = Vector3.Dot(from, Ahead);
        return ahead > -radius && Beside(from, ahead, radius, Right) && Beside(from, ahead, radius, Up);

        static bool Beside(Vector3 from, float ahead, float radius, Vector3 edge)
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
