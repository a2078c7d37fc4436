namespace Desktop;

/// <summary>A model on the graphics card; all bodies of that model share it. Far away it is simpler, and at last one shape at rest.</summary>
sealed class Figure : IDisposable
{
    /// <summary>In lengths of the model itself, so that a gull and an island lose detail when they look equally small.</summary>
    const float Near = 1.5f, Far = 2.9f, FarAtLow = 1.9f, Farther = 1.85f;

    readonly Geometry[][] _near, _middle;
    readonly Geometry[] _far, _hint;
    readonly Skeleton _skeleton;
    readonly Matrix4x4[] _places;
    readonly float _size;

    public Figure(Skeleton skeleton, Form form)
    {
        _skeleton = skeleton;
        _size = skeleton.Size;
        Reach = 1.1f * Vector3.Max(Vector3.Abs(skeleton.Low), Vector3.Abs(skeleton.High)).Length();
        (_near, _middle) = (Array.ConvertAll(form.Near, Load), Array.ConvertAll(form.Middle, Load));
        (_far, _hint) = (Load(form.Far), Load(form.Hint));
        _places = new Matrix4x4[skeleton.Bones.Length];
        Marks = new SeaMarks(skeleton);
    }

    /// <summary>However its parts are turned, it stays within this distance of its origin.</summary>
    public float Reach { get; }

    /// <summary>What it leaves on the water around it.</summary>
    public SeaMarks Marks { get; }

    /// <param name="origin">The body's place in the world.</param>
    /// <param name="far">How far away it is seen, in its own measure; 0 asks for every detail.</param>
    public void Draw(GpuProgram program, Body body, in Matrix4x4 origin, float far, Quality quality)
    {
        float atRest = (quality == Quality.Low ? FarAtLow : Far) * _size;
        if (far > atRest && _far.Length > 0)
        {
            program.Set("model", _skeleton.Afloat < 0 ? origin : body.Parts[_skeleton.Afloat].Matrix);
            Draw(far > atRest * Farther ? _hint : _far);
            return;
        }
        var detail = far > Near * _size ? _middle : _near;
        for (int i = 0; i < _places.Length; i++)
        {
            int parent = _skeleton.Bones[i].Parent;
            _places[i] = body.Parts[i].LocalMatrix * (parent < 0 ? origin : _places[parent]);
            if (detail[i].Length == 0 || !body.Parts[i].IsShown) continue;
            program.Set("model", _places[i]);
            Draw(detail[i]);
        }
    }

    /// <summary>One page of an effect.</summary>
    public void DrawPage(GpuProgram program, int page, in Matrix4x4 place)
    {
        program.Set("model", place);
        Draw(_near[page]);
    }

    public void Dispose()
    {
        foreach (var part in (Geometry[][])[.. _near, .. _middle, _far, _hint])
            foreach (var piece in part) piece.Dispose();
        Marks.Dispose();
    }

    static void Draw(Geometry[] pieces)
    {
        foreach (var piece in pieces) piece.Draw();
    }

    static Geometry[] Load(Mesh[] meshes) => Array.ConvertAll(meshes, mesh => Geometry.Of(mesh));
}
