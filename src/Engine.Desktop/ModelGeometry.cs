using System.Numerics;
using System.Runtime.CompilerServices;

namespace Desktop;

/// <summary>
/// A model on the graphics card; actors that share a model share this. Near, each part is drawn where it is turned to.
/// Far away the parts are simpler, and at last the whole model is one shape at rest: a turned gun would be a pixel wide.
/// </summary>
public sealed class ModelGeometry
{
    /// <summary>In lengths of the model itself, so that a gull and an island lose detail when they look equally small.</summary>
    const float Near = 1.5f, Far = 2.9f, FarAtLow = 1.9f, NearCell = 0.0082f, FarCell = 0.019f;

    /// <summary>So many times as far away it is once more so many times as coarse: most of a map's islands are seen like that.</summary>
    const float Farther = 1.85f;

    static readonly ConditionalWeakTable<Model, ModelGeometry> _known = [];

    readonly List<(Model Part, int Parent, Geometry[] Fine, Geometry[] Simple)> _parts = [];
    readonly Geometry[] _whole, _hint;
    readonly Matrix4x4[] _places;
    readonly float _size;

    ModelGeometry(Model model)
    {
        var whole = model.Whole();
        var (low, high) = whole.Bounds();
        _size = Vector3.Distance(low, high);
        Reach = 1.1f * Vector3.Max(Vector3.Abs(low), Vector3.Abs(high)).Length();
        _whole = Geometry.Of(whole.Simpler(_size * FarCell));
        _hint = Geometry.Of(whole.Simpler(_size * FarCell * Farther));
        Add(model, -1);
        _places = new Matrix4x4[_parts.Count];
    }

    public static ModelGeometry Of(Model model) => _known.GetValue(model, m => new(m));

    /// <summary>However its parts are turned, it stays within this distance of its origin.</summary>
    public float Reach { get; }

    /// <param name="far">How far away it is seen; 0 asks for every detail.</param>
    public void Draw(GpuProgram program, Actor actor, Matrix4x4 place, float far, Quality quality)
    {
        float atRest = (quality == Quality.Low ? FarAtLow : Far) * _size;
        if (far > atRest)
        {
            program.Set("model", place);
            foreach (var piece in far > atRest * Farther ? _hint : _whole) piece.Draw();
            return;
        }
        for (int i = 0; i < _parts.Count; i++)
        {
            var (part, parent, fine, simple) = _parts[i];
            var turn = actor.PoseOf(part) is { } pose ? pose * part.Turn : part.Turn;
            _places[i] = Matrix4x4.CreateFromQuaternion(turn) * Matrix4x4.CreateTranslation(part.At) * (parent < 0 ? place : _places[parent]);
            program.Set("model", _places[i]);
            foreach (var piece in far > Near * _size ? simple : fine) piece.Draw();
        }
    }

    void Add(Model part, int parent)
    {
        int index = _parts.Count;
        _parts.Add((part, parent, Geometry.Of(part.Shape), Geometry.Of(part.Shape.Simpler(_size * NearCell))));
        foreach (var child in part.Parts) Add(child, index);
    }
}
