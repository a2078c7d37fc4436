using static Engine.Place;

namespace Korvane;

/// <summary>Over the masts: whose ship it is, and how much of it is left.</summary>
public sealed class ShipUIControl : Component
{
    const float TooNear = 30, Usual = 60;

    /// <summary>The screen's height in the units that the label is drawn in: nearer than that it grows no further.</summary>
    const float ScreenHeight = 1080;

    public required ShipControl SC { get; init; }
    public required HPSlider HPS { get; init; }
    public required Group CG { get; init; }

    /// <summary>All that is seen.</summary>
    public required Node Look { get; init; }

    /// <summary>Where a mode puts what the ship carries.</summary>
    public required Node StarPos { get; init; }

    public static ShipUIControl Build(ShipControl ship)
    {
        bool isFriend = ship.Info.TeamID == BattleInfo.Ins.MyInfo.TeamID;
        var colour = isFriend ? Palette.Own : Palette.Enemy;
        var bar = new HPSlider
        {
            Front = new Image(isFriend ? "Skin/BarOwn" : "Skin/BarEnemy") { TakesTouches = false },
            ShieldProgress = new Image("Skin/BarShield") { TakesTouches = false },
        };
        var label = new ShipUIControl { SC = ship, HPS = bar, CG = new Group { TakesTouches = false }, Look = new Node("Look", Fill), StarPos = new Node("StarPos", Box(48, 48).On(BottomLeft).At(-54, 4)) };
        label.Look.Add(
        [
            label.StarPos,
            new Node("NFlag", Box(39, 26).On(TopLeft)) { new Image(ShipResources.FlagSpr(GameData.GetFalgName(ship.Info.Region))) { TakesTouches = false } },
            new Node("Name", Box(160, 32).On(TopLeft).At(46, 3)) { new Text(Lettering.Title.At(23)) { Content = ship.Info.Name.Plain(), Color = colour.Lighter(0.55f), Align = Align.Left } },
            new Node("HP", Row(18).On(Bottom))
            {
                new Image("Skin/Bar") { TakesTouches = false },
                bar,
                new Node("Front", Fill) { bar.Front },
                new Node("Shield", Inset(0, 10, 0, 0)) { bar.ShieldProgress },
            },
        ]);
        var node = new Node("ShipUI", Box(144, 60)) { new Canvas { Kind = CanvasKind.World }, label.CG, label, label.Look };
        node.Active = false;
        return label;
    }

    /// <summary>Far labels stay readable, and one that the camera looks through hardly shows.</summary>
    /// <param name="depth">How far before the camera, whatever lies aside.</param>
    public void Follow(Camera cam, float distance, float depth, bool isSeen)
    {
        if (Node.Active != isSeen) Node.Active = isSeen;
        if (!isSeen) return;
        float scale = 0.1f * MathF.Sqrt(distance / Usual);
        Node.Scale = distance <= Usual ? scale * (distance + 10) / 70 : scale;
        Node.Rotation = cam.Node.Rotation;
        Look.Scale = Math.Min(1, 2 * depth * MathF.Tan(float.DegreesToRadians(cam.FieldOfView / 2)) / ScreenHeight / Node.Scale);
        CG.Alpha = distance <= TooNear ? 0.2f : 1;
    }

    protected override void OnStarted() => HPS.Begin(SC);

    protected override void OnLateFrame() => HPS.Show(SC);
}
