using System.Numerics;

namespace Engine;

/// <summary>
/// A model in the world: <c>new Node("Ship") { new Body("Ships/uShip_5") }</c>. Its parts and points are nodes below its own,
/// from the moment it is made and without a window too: turn a gun's node to aim it, ask its muzzle's where a shell leaves.
/// </summary>
public sealed class Body : Component
{
    static readonly Zone[] _zones = Enum.GetValues<Zone>();

    readonly Node[] _parts;
    readonly Material?[] _skins = new Material?[_zones.Length];
    string? _cover;

    public Body(string path)
    {
        Path = path;
        Skeleton = Pack.GetSkeleton(path) ?? throw new KeyNotFoundException($"There is no model \"{path}\" among the packed art in {Pack.Folder}.");
        Floats = Skeleton.Afloat >= 0;
        Wake = Floats ? new Wake() : null;
        _parts = new Node[Skeleton.Bones.Length];
        for (int i = 0; i < _parts.Length; i++)
        {
            var bone = Skeleton.Bones[i];
            _parts[i] = new Node(bone.Name) { LocalPosition = bone.At, LocalRotation = bone.Turn, Scale = bone.Scale };
            if (bone.Parent >= 0) _parts[bone.Parent].Add(_parts[i]);
        }
    }

    public string Path { get; }
    public Skeleton Skeleton { get; }

    /// <summary>Whose colours it wears, if it wears any.</summary>
    public Team Team { get; set; }

    /// <summary>The cameras that show it.</summary>
    public uint Layer { get; set; } = 1;

    /// <summary>How its parts stand is to be seen from afar too, where else it is drawn as one shape at rest.</summary>
    public bool IsPosed { get; set; }

    /// <summary>Whether it rides the waves: only its floating part does, never its own node.</summary>
    public bool Floats { get; set; }

    /// <summary>Of what swims.</summary>
    public Wake? Wake { get; }

    /// <summary>By their numbers in the skeleton.</summary>
    public ReadOnlySpan<Node> Parts => _parts;

    /// <summary>By their zones; none where it wears its own paint.</summary>
    public ReadOnlySpan<Material?> Skins => _skins;

    /// <summary>Lies over the skins.</summary>
    public Material? Coating { get; private set; }

    /// <summary>Path of a material that everything is drawn in while it is set, such as "Materials/Outline"; null shows skins and coating again.</summary>
    public string? Cover
    {
        get => _cover;
        set
        {
            _cover = value;
            Covering = value == null ? null : Material.Find(value);
        }
    }

    public Material? Covering { get; private set; }

    /// <summary>Paints one zone. A path that is not known leaves what it had.</summary>
    public void Dress(Zone zone, string skin) => _skins[(int)zone] = Material.Find(skin) ?? _skins[(int)zone];

    /// <summary>Null takes it off.</summary>
    public void Coat(string? coating) => Coating = coating == null ? null : Material.Find(coating);

    /// <summary>A part or point wherever it sits on the model; nothing if it has none of that name.</summary>
    public Node? Part(string name)
    {
        foreach (var part in _parts)
            if (part.Name == name) return part;
        return null;
    }

    internal override void Join(Node node)
    {
        base.Join(node);
        for (int i = 0; i < _parts.Length; i++)
            if (Skeleton.Bones[i].Parent < 0) node.Add(_parts[i]);
    }

    protected override void OnShown() => World.Seen.Bodies.Add(this);

    protected override void OnHidden() => World.Seen.Bodies.Remove(this);

    protected override void OnLateFrame()
    {
        if (Skeleton.Afloat < 0) return;
        Wake!.Follow(Node.Position, Node.Forward, Time.Delta);
        var afloat = _parts[Skeleton.Afloat];
        var (rise, lean) = Floats ? Swim() : (0, Quaternion.Identity);
        afloat.LocalPosition = Skeleton.Bones[Skeleton.Afloat].At + new Vector3(0, rise, 0);
        afloat.LocalRotation = lean;
    }

    /// <summary>A long hull bridges the short waves, so it feels only the mean under bow, stern and sides.</summary>
    (float Rise, Quaternion Lean) Swim()
    {
        float length = Math.Max(2, (Skeleton.High.Z - Skeleton.Low.Z) * 0.36f), width = Math.Max(1, (Skeleton.High.X - Skeleton.Low.X) * 0.3f);
        var at = Node.Position;
        Vector3 ahead = Node.Forward * length, right = Node.Right * width;
        float bow = World.Sea.Height(at + ahead), stern = World.Sea.Height(at - ahead), starboard = World.Sea.Height(at + right), port = World.Sea.Height(at - right);
        float pitch = 0.7f * MathF.Atan2(stern - bow, 2 * length), roll = 0.4f * MathF.Atan2(starboard - port, 2 * width);
        return ((bow + stern + starboard + port) / 4, Quaternion.CreateFromYawPitchRoll(0, pitch, roll));
    }
}
