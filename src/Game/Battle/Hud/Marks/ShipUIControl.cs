using static Engine.Place;

namespace Korvane;

/// <summary>
/// Over the masts: whose ship it is, and how much of it is left. Who is far away or in a crowd has only a small bar there,
/// so that no name lies on another.
/// </summary>
public sealed class ShipUIControl : Component
{
    const float TooNear = 30, Usual = 60;

    /// <summary>Names of who is farther away are too small to be read.</summary>
    const float Legible = 280;

    /// <summary>A lone bar has this size, wherever the ship is.</summary>
    const float Lone = 0.36f;

    /// <summary>Who is to tell more again needs so much more room: else it would flicker.</summary>
    const float Slack = 1.15f;

    /// <summary>What a ship carries is hunted: it grows beside a lone bar.</summary>
    const float Prey = 2;

    /// <summary>How far the corners of the mark's frame reach, by its ring: others may come nearer than that to neither.</summary>
    const float Frame = 0.92f;

    /// <summary>The screen's height in the units that the label is drawn in: nearer than that it grows no further.</summary>
    const float ScreenHeight = 1080;

    const float Width = 144, Height = 60, Bar = 18, NameFrom = 46;

    /// <summary>The size of what a ship carries, and how far it hangs from the bar.</summary>
    const float Cargo = 48, Gap = 6;

    /// <summary>Where it hangs on the screen, and what it covers there.</summary>
    Vector2 _at, _middle, _half;

    /// <inheritdoc cref="Follow" path="/param[@name='mark']"/>
    Vector3? _mark;

    /// <summary>Units of the canvas that a pixel spans there.</summary>
    float _pixel;

    /// <summary>Pixels that a unit of the label has at most, and has now while it tells all.</summary>
    float _unit, _whole;
    bool _isLegible, _isSeenThrough;

    public required ShipControl SC { get; init; }
    public required HPSlider HPS { get; init; }
    public required Group CG { get; init; }

    /// <summary>All that is seen.</summary>
    public required Node Look { get; init; }

    /// <summary>What is left out over a far ship.</summary>
    public required Node Person { get; init; }

    /// <summary>Where a mode puts what the ship carries.</summary>
    public required Node StarPos { get; init; }

    /// <summary>How far the name reaches.</summary>
    public required float End { get; init; }

    /// <summary>The middle of its upper edge on the screen.</summary>
    public Vector2 Top => _at + new Vector2(0, Height / 2 * _whole);

    /// <summary>Who has less of it is told of first.</summary>
    public float Rank { get; private set; }

    public static ShipUIControl Build(ShipControl ship)
    {
        bool isFriend = ship.Info.TeamID == BattleInfo.Ins.MyInfo.TeamID;
        var colour = isFriend ? Palette.Own : Palette.Enemy;
        var bar = new HPSlider
        {
            Front = new Image(isFriend ? "Skin/BarOwn" : "Skin/BarEnemy"),
            ShieldProgress = new Image("Skin/BarShield"),
        };
        var name = new Text(Lettering.Title.At(23)) { Content = ship.Info.Name.Plain(), Color = colour.Lighter(0.55f), Align = Align.Left };
        var label = new ShipUIControl
        {
            SC = ship, HPS = bar, CG = new Group { TakesTouches = false }, Look = new Node("Look", Fill), Person = new Node("Person", Fill),
            StarPos = new Node("StarPos", Box(Cargo, Cargo).On(BottomLeft).Around(BottomRight).At(-Gap, 4)), End = Math.Max(Width, NameFrom + name.PreferredWidth),
        };
        label.Person.Add(
        [
            new Node("NFlag", Box(39, 26).On(TopLeft)) { new Image(ShipResources.FlagSpr(GameData.GetFalgName(ship.Info.Region))) },
            new Node("Name", Box(160, 32).On(TopLeft).At(NameFrom, 3)) { name },
        ]);
        label.Look.Add(
        [
            label.Person, label.StarPos,
            new Node("HP", Row(Bar).On(Bottom))
            {
                new Image("Skin/Bar"),
                bar,
                new Node("Front", Fill) { bar.Front },
                new Node("Shield", Inset(0, 10, 0, 0)) { bar.ShieldProgress },
            },
        ]);
        var node = new Node("ShipUI", Box(Width, Height)) { new Canvas { Kind = CanvasKind.World }, label.CG, label, label.Look };
        node.Active = false;
        return label;
    }

    /// <param name="top">The end of her masts on the screen, and how far before the camera it is.</param>
    /// <param name="mark">Of the marked ship: where on the screen the mark lies, and how far it reaches.</param>
    /// <param name="ceiling">No marked ship's name goes above it.</param>
    /// <param name="news">Lines over the sea, the upper ones first: whose name would lie under them has it below.</param>
    public void Follow(Camera cam, float distance, Vector3 top, bool isSeen, Vector3? mark, float ceiling, List<(Vector2 Middle, Vector2 Half)> news)
    {
        if (Node.Active != isSeen) Node.Active = isSeen;
        if (!isSeen) return;
        float scale = 0.1f * MathF.Sqrt(distance / Usual);
        Node.Scale = distance <= Usual ? scale * (distance + 10) / 70 : scale;
        Node.Rotation = cam.Node.Rotation;
        _pixel = cam.UnitsPerPixel(top.Z) / Node.Scale;
        _unit = World.Screen.Size.Y / ScreenHeight;
        _at = new(top.X, top.Y);
        _isSeenThrough = distance <= TooNear;
        _mark = mark;
        if (mark is { } taken)
        {
            (Rank, _isLegible, _whole) = (0, true, _unit);
            _at.Y = Math.Min(Math.Max(top.Y, taken.Y + taken.Z + Height / 2 * _whole), ceiling - Height / 2 * _whole);
        }
        else (Rank, _isLegible, _whole) = (distance, distance <= Legible * (Person.Active ? Slack : 1), Math.Min(1 / _pixel, _unit));
        foreach (var (middle, half) in news)
        {
            _middle = _at + new Vector2(End - Width, 0) / 2 * _whole;
            if (Meets(middle, half, new Vector2(End, Height) / 2 * _whole)) _at.Y = middle.Y - half.Y - Height / 2 * _whole;
        }
        Look.AnchoredY = (_at.Y - top.Y) * _pixel;
    }

    /// <summary>Tells as much as there is room for. One that the camera looks through hardly shows, nor does a bar on another's name.</summary>
    /// <param name="others">Who is told of first.</param>
    public void Settle(ReadOnlySpan<ShipUIControl> others)
    {
        float cargo = BattleInfo.Ins.Carried.GetValueOrDefault(SC.Info.Id) > 0 ? Cargo : 0;
        bool isWhole = _isLegible && Claim(others, cargo, End, Height, _whole, isKept: Person.Active);
        float aside = 0;
        bool hidesName = false;
        if (!isWhole)
        {
            Claim(others, cargo * Prey, Width, Math.Max(Bar, cargo * Prey), _unit * Lone, isKept: true);
            if (others is [{ _mark: { } mark }, ..]) _middle.X += aside = Past(mark);
            foreach (var other in others) hidesName |= other.Person.Active && Meets(other._middle, other._half, _half);
        }
        Look.AnchoredX = aside * _pixel;
        if (Person.Active != isWhole) Person.Active = isWhole;
        StarPos.Scale = isWhole ? 1 : Prey;
        Look.Scale = (isWhole ? _whole : _unit * Lone) * _pixel;
        CG.Alpha = _isSeenThrough || hidesName ? 0.2f : 1;
        if (CG.Alpha < 1) _half = new(float.NegativeInfinity);
    }

    protected override void OnStarted() => HPS.Begin(SC);

    protected override void OnLateFrame() => HPS.Show(SC);

    /// <summary>Takes its place on the screen, if no other label is there.</summary>
    /// <param name="cargo">How wide that is. It hangs to the left of the rest.</param>
    /// <param name="width">From the label's left edge.</param>
    /// <param name="height">From its lower edge.</param>
    bool Claim(ReadOnlySpan<ShipUIControl> others, float cargo, float width, float height, float unit, bool isKept)
    {
        if (cargo > 0) cargo += Gap;
        (_middle, _half) = (_at + new Vector2(width - cargo - Width, height - Height) / 2 * unit, new Vector2(width + cargo, height) / 2 * unit);
        var need = _half * (isKept ? 1 : Slack);
        foreach (var other in others)
        {
            if (Meets(other._middle, other._half, need)) return false;
            if (other._mark is { } mark && Meets(new(mark.X, mark.Y), new(mark.Z * Frame), need)) return false;
        }
        return true;
    }

    /// <summary>How far a lone bar has to move so that it lies beside the corners of the mark, not on them.</summary>
    float Past(Vector3 mark)
    {
        float frame = mark.Z * Frame, x = _middle.X - mark.X, free = frame + _half.X - Math.Abs(x);
        return free > 0 && free < 2 * _half.X && Math.Abs(_middle.Y - mark.Y) < frame + _half.Y ? MathF.CopySign(free, x) : 0;
    }

    bool Meets(Vector2 middle, Vector2 half, Vector2 need)
    {
        var apart = Vector2.Abs(middle - _middle) - half - need;
        return apart.X < 0 && apart.Y < 0;
    }
}
