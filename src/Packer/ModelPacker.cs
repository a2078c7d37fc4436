namespace Packer;

/// <summary>Turns a model of the art library into what the game loads.</summary>
static class ModelPacker
{
    /// <summary>Sizes of the smallest detail that is left, as shares of the whole model.</summary>
    const float MiddleDetail = 0.0082f, FarDetail = 0.019f, HintDetail = FarDetail * 1.85f;

    public static void Save(string path, Recipe recipe)
    {
        var model = recipe.Make();
        var all = Number(model);
        var whole = model.Whole();
        var (low, high) = whole.Triangles.Length > 0 ? whole.Bounds() : default;
        var zones = model.All().GroupBy(p => p.Part.Zone).Select(g => (Shape: Shape.Join(g.Select(p => p.Part.Shape.Place(p.Place))), Zone: g.Key)).ToArray();
        float size = Vector3.Distance(low, high);
        var skeleton = new Skeleton
        {
            Bones = [.. all.Select(p => new Bone(p.Part.Name, p.Parent, p.Part.At, p.Part.Turn, p.Part.Scale, p.Part.Zone))],
            Afloat = all.FindIndex(p => p.Part.IsAfloat), Low = low, High = high, Waterline = recipe.Film != null ? [] : [.. Waterline.Of(whole, size > 15 ? 2 : 0.3f)],
            Film = recipe.Film,
        };
        bool isFilm = recipe.Film != null;      // over before one is far away, and its pages are no whole
        Pack.SaveModel(path, skeleton, new Form
        {
            Near = [.. all.Select(p => MeshPacker.Pack((p.Part.Shape, p.Part.Zone)))],
            Middle = isFilm ? [] : [.. all.Select(p => MeshPacker.Pack((p.Part.Shape.Simpler(size * MiddleDetail), p.Part.Zone)))],
            Far = isFilm ? [] : MeshPacker.Pack(zones.Select(z => (z.Shape.Simpler(size * FarDetail), z.Zone))),
            Hint = isFilm ? [] : MeshPacker.Pack(zones.Select(z => (z.Shape.Simpler(size * HintDetail), z.Zone))),
        });
        PhotoPacker.Take(path, model);
    }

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
