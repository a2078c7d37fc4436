namespace Desktop;

/// <summary>A model on the graphics card; all bodies of that model share it. Far away it is simpler, and at last one shape at rest.</summary>
sealed class Figure : IDisposable
{
    /// <summary>In lengths of the model itself, so that a gull and an island lose detail when they look equally small.</summary>
    const float Near = 1.5f, Far = 2.4f, FarAtLow = 1.9f;

    /// <summary>As <see cref="ModelForm.Farther"/>: what is a little simpler far away is hardly seen, but saves time.</summary>
    const float FartherAtLow = 1.6f;

    /// <summary>How detailed a shadow has to be from afar.</summary>
    const int InShadow = 1;

    readonly Geometry[][][] _parts;
    readonly Geometry[][] _whole;

    /// <summary>Pages of an effect that nobody has seen yet. They come to the graphics card one by one: all at once would be felt.</summary>
    readonly Mesh[][][] _unseen = [];

    readonly Skeleton _skeleton;
    readonly Matrix4x4[] _places;
    readonly float _size;

    public Figure(Skeleton skeleton, ModelForm form)
    {
        _skeleton = skeleton;
        _size = skeleton.Size;
        var corner = Vector3.Max(Vector3.Abs(skeleton.Low), Vector3.Abs(skeleton.High));
        Reach = 1.1f * corner.Length();
        Bulk = new(new Vector2(corner.X, corner.Z).Length(), skeleton.High.Y);
        Box = new(skeleton.Low, skeleton.High);
        if (skeleton.Film == null) _parts = Array.ConvertAll(form.Parts, static parts => Array.ConvertAll(parts, Load));
        else (Pages, _unseen, _parts) = (Array.ConvertAll(form.Parts[0], Box.Around), form.Parts, Array.ConvertAll(form.Parts, static pages => new Geometry[pages.Length][]));
        _whole = Array.ConvertAll(form.Whole, Load);
        _places = new Matrix4x4[skeleton.Bones.Length];
        Marks = new SeaMarks(skeleton);
    }

    /// <summary>However its parts are turned, it stays within this distance of its origin.</summary>
    public float Reach { get; }

    /// <summary>How far it goes from its origin on the map, and upwards.</summary>
    public Vector2 Bulk { get; }

    /// <summary>The box around it, and around each page of an effect, in its own space.</summary>
    public Box Box { get; }
    public Box[] Pages { get; } = [];

    /// <summary>What it leaves on the water around it.</summary>
    public SeaMarks Marks { get; }

    /// <param name="origin">The body's place in the world.</param>
    /// <param name="far">How far away it is seen, in its own measure; 0 asks for every detail.</param>
    public void Draw(GpuProgram program, Body body, in Matrix4x4 origin, float far, Quality quality)
    {
        int step = Step(far, quality) - _parts.Length;
        if (step >= 0 && _whole.Length > 0 && !body.IsPosed) DrawWhole(program, body, origin, Math.Min(step, _whole.Length - 1));
        else DrawParts(program, body, origin, _parts[Math.Min(step + _parts.Length, _parts.Length - 1)]);
    }

    /// <param name="isNear">Whether the camera looks at it or is beside it. The simpler shape stands out before the walls, and would lay them in its shade.</param>
    public void DrawShadow(GpuProgram program, Body body, in Matrix4x4 origin, Quality quality, bool isNear)
    {
        if (quality == Quality.Photo || isNear || _whole.Length == 0) DrawParts(program, body, origin, _parts[0]);
        else DrawWhole(program, body, origin, InShadow);
    }

    /// <summary>One page of an effect. It is gone before anybody looks closely, so only photos show every detail.</summary>
    public void DrawPage(GpuProgram program, int page, in Matrix4x4 place, float far, Quality quality)
    {
        program.Set("model", place);
        int step = Math.Min(Step(far, quality) + (quality == Quality.Photo ? 0 : 1), _parts.Length - 1);
        if (_parts[step][page] == null) (_parts[step][page], _unseen[step][page]) = (Load(_unseen[step][page]), []);
        Draw(_parts[step][page]);
    }

    public void Dispose()
    {
        foreach (var part in (Geometry[][])[.. _parts.SelectMany(parts => parts), .. _whole])
            foreach (var piece in part ?? []) piece.Dispose();
        Marks.Dispose();
    }

    /// <summary>How many times it has grown simpler at that distance.</summary>
    int Step(float far, Quality quality)
    {
        var (afar, farther) = quality == Quality.Low ? (FarAtLow * _size, FartherAtLow) : (Far * _size, ModelForm.Farther);
        return far <= Near * _size ? 0 : far <= afar ? 1 : 2 + (int)MathF.Log(far / afar, farther);
    }

    void DrawWhole(GpuProgram program, Body body, in Matrix4x4 origin, int step)
    {
        program.Set("model", _skeleton.Afloat < 0 ? origin : body.Parts[_skeleton.Afloat].Matrix);
        Draw(_whole[step]);
    }

    void DrawParts(GpuProgram program, Body body, in Matrix4x4 origin, Geometry[][] parts)
    {
        for (int i = 0; i < _places.Length; i++)
        {
            int parent = _skeleton.Bones[i].Parent;
            _places[i] = body.Parts[i].LocalMatrix * (parent < 0 ? origin : _places[parent]);
            if (parts[i].Length == 0 || !body.Parts[i].IsShown) continue;
            program.Set("model", _places[i]);
            Draw(parts[i]);
        }
    }

    static void Draw(Geometry[] pieces)
    {
        foreach (var piece in pieces) piece.Draw();
    }

    static Geometry[] Load(Mesh[] meshes) => Array.ConvertAll(meshes, mesh => Geometry.Of(mesh));
}
