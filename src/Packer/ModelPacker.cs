namespace Packer;

/// <summary>Turns a model of the art library into what the game loads.</summary>
static class ModelPacker
{
    /// <summary>Sizes of the smallest detail that is left, as shares of the whole model: of its parts, and of what is seen from afar.</summary>
    const float Middle = 0.005f, Far = 0.019f;

    /// <summary>In the last of them a ship is a spot.</summary>
    const int StepsAfar = 5;

    public static void Save(string path, Recipe recipe)
    {
        var model = recipe.Make();
        var all = Number(model);
        var whole = model.Whole();
        var (low, high) = whole.Triangles.Length > 0 ? whole.Bounds() : default;
        var zones = model.All().Where(p => p.Part is { IsVariant: false, GivesWay: false }).GroupBy(p => p.Part.Zone).Select(g => (Shape: Shape.Join(g.Select(p => p.Part.Shape.Place(p.Place))), Zone: g.Key)).ToArray();
        float size = Vector3.Distance(low, high);
        var skeleton = new Skeleton
        {
            Bones = [.. all.Select(p => new Bone(p.Part.Name, p.Parent, p.Part.At, p.Part.Turn, p.Part.Scale, p.Part.Zone))],
            Afloat = all.FindIndex(p => p.Part.IsAfloat), Low = low, High = high, Waterline = recipe.Film != null ? [] : [.. Waterline.Of(whole, size > 15 ? 2 : 0.3f)],
            Film = recipe.Film,
        };
        bool isFilm = recipe.Film != null;
        Mesh[][] parts = Parts(shape => shape), simpler = Parts(shape => shape.Simpler(size * Middle));
        var cells = Enumerable.Range(0, StepsAfar).Select(step => size * Far * MathF.Pow(ModelForm.Farther, step));
        Pack.SaveModel(path, skeleton, new ModelForm
        {
            Parts = isFilm ? [parts, simpler, .. cells.Select(cell => Parts(shape => FromAfar(shape, cell)))] : [parts, simpler],
            Whole = isFilm ? [] : [.. cells.Select(cell => MeshPacker.Pack(zones.Select(z => (FromAfar(z.Shape, cell), z.Zone))))],
        });
        PhotoPacker.Take(path, model);

        Mesh[][] Parts(Func<Shape, Shape> seen) => [.. all.Select(p => MeshPacker.Pack((seen(p.Part.Shape), p.Part.Zone)))];
    }

    /// <summary>Simpler by far, but as large as it is: a shell must not vanish because it is small.</summary>
    static Shape FromAfar(Shape shape, float cell)
    {
        const float kept = 0.6f;
        var simpler = shape.Simpler(cell);
        return Extent(simpler) >= kept * Extent(shape) ? simpler : FromAfar(shape, cell / ModelForm.Farther);
    }

    static float Extent(Shape shape) => shape.Triangles.Length > 0 && shape.Bounds() is var (low, high) ? Vector3.Distance(low, high) : 0;

    /// <summary>Parents first. The model's own node is no part of the list when nothing is to be seen on it.</summary>
    static List<(Model Part, int Parent)> Number(Model model)
    {
        var all = new List<(Model, int)>();
        if (model.Shape.Triangles.Length > 0) Add(model, -1);
        else foreach (var part in model.Parts) Add(part, -1);
        return all;

        void Add(Model part, int parent)
        {
            int index = all.Count;
            all.Add((part, parent));
            foreach (var child in part.Parts) Add(child, index);
        }
    }
}
