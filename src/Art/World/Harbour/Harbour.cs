using System.Numerics;

namespace Art;

/// <summary>
/// The home bay. The town stands on stilts around the head of a cove that opens to -z and climbs the terraces behind;
/// three ships lie at <see cref="Berths"/> in front of it, and between them one looks at tavern and slipway.
/// </summary>
public sealed class Harbour : Toy
{
    /// <summary>Houses are larger here than on the maps: they stand farther from the eye than the ships.</summary>
    const float Large = 1.3f, Quay = 40, High = 6;

    public static View View { get; } = new(new(0, 25, -196), new(0, 28, 0), Angle: 34);

    static readonly Color _blue = Palette.OwnSail.Darker(0.08f), _red = Palette.EnemySail,
    _amber = Palette.Action.Mix(Palette.EnemySail, 0.25f), _teal = Palette.SeaBright.Darker(0.15f);

    public override Model Make() => StageSet.For(new("harbour")
    {
        new Model("town", Shape.Join([.. Waterfront(), .. Ropes(), .. Foreground()])).Shaded(),
        Hill().Make("hill"), Arm(-1).Make("west"), Arm(1).Make("east"),
    }, View.Eye);

    /// <summary>Three steps that rise from the quay, so that every house sees the water.</summary>
    /// <param name="grain">The size of the land's triangles.</param>
    internal static Island Hill(float grain = 2.7f) => new Island(Soil.Meadow, seed: 6) { Grain = grain }
        .Beach(220, 60, z: 66)
        .Cliff(170, 34, height: 14, z: 76, turn: 2)
        .Cliff(62, 40, height: 32, x: -56, z: 106, turn: 12)
        .Cliff(70, 40, height: 30, x: 56, z: 106, turn: -10)
        .Cliff(88, 44, height: 52, x: -28, z: 140, turn: 5)
        .Cliff(70, 44, height: 42, x: 44, z: 142, turn: -8)
        .Put(LightTower.Build().Scale(0.8f), x: -38, z: 132)
        .Put(House(9, 8, _amber), x: -63, z: 95, heading: 22).Put(House(10, 9, _blue), x: -43, z: 94, heading: 4)
        .Put(House(8, 7, _teal), x: -70, z: 68, heading: 26).Put(House(8, 6, _red), x: -22, z: 70, heading: 8)
        .Put(House(10, 9, _red), x: 45, z: 94, heading: -6).Put(House(8, 7, _blue), x: 66, z: 96, heading: -20)
        .Put(House(8, 7, _amber), x: 22, z: 70, heading: -6).Put(House(9, 8, _teal), x: 72, z: 68, heading: -24)
        .Put(House(8, 7, _amber), x: 40, z: 130, heading: -14)
        .Moor(Waterfall.Build(30, 7).Move(0, 31, 0), x: 9, z: 122)
        .Grow(Pine.Tree, 18, size: 1.25f)
        .Grow(Bush.Tree, 10, size: 1.1f);

    /// <summary>The rocks that shelter the cove on both sides.</summary>
    static Island Arm(int side) => new Island(Soil.Meadow, seed: side + 12) { Grain = 2.7f }
        .Cliff(60, 90, height: side < 0 ? 44 : 36, x: side * 146, z: 66, turn: side * 12)
        .Cliff(46, 46, height: side < 0 ? 20 : 26, x: side * 126, z: 6, turn: side * -20)
        .Stack(side < 0 ? 22 : 30, x: side * 112, z: -34)
        .Put(side < 0 ? Fort.Tower(6, 17, Palette.OwnSail) : House(8, 6, _red), x: side * 124, z: 4, heading: side * -25)
        .Grow(Pine.Tree, 15, size: 1.25f);

    internal static Shape House(float width, float height, Color roof, float stilts = 0) =>
        new House(width, width * 1.1f, height) { Roof = roof, Rise = width * 0.72f, Stilts = stilts }.Build().Scale(Large);

    internal static IEnumerable<Shape> Waterfront()
    {
        Shape OnStilts(float width, float height, Color roof, float x, float z, float heading) =>
            House(width, height, roof, High).Turn(y: heading).Move(x, High, z);
        yield return Tavern.Build().Scale(1.15f).Turn(y: 10).Move(-42, High, Quay + 6);
        yield return Slipway.Build().Move(44, 4.2f, Quay);
        yield return Slipway.Crane().Scale(Large).Move(68, High, Quay + 4);
        yield return OnStilts(9, 8, _blue, -74, Quay, 22);
        yield return OnStilts(8, 6, _amber, -93, Quay - 12, 38);
        yield return OnStilts(9, 9, _teal, -6, Quay + 8, 6);
        yield return OnStilts(8, 7, _blue, 14, Quay + 8, -6);
        yield return OnStilts(8, 6, _red, 92, Quay - 10, -36);

        var raised = new Vector3(0, High - Pier.Height - 0.4f, 0);
        yield return Pier.Build(46, 8, lamp: false).Turn(y: 90).Move(raised).Move(24, 0, Quay - 4);
        yield return Pier.Build(40, 6).Move(-20, 0, Quay - 8);
        yield return Pier.Build(30, 6).Move(-80, 0, Quay - 16);
        yield return Pier.Build(26, 6).Move(84, 0, Quay - 20);
        yield return Cargo.Heap().Scale(Large).Move(-20.5f, Pier.Height, Quay - 44);
        yield return Cargo.Heap(1).Scale(Large).Move(-80, Pier.Height, Quay - 40);
        yield return Cargo.Heap(2).Scale(Large).Move(84, Pier.Height, Quay - 40);

        (float X, float Z, float Heading, Color Paint)[] boats = [(-32, 10, 60, _red), (-50, 4, -20, _blue), (26, 12, 30, _amber), (-66, 14, 100, _teal)];
        foreach (var (x, z, heading, paint) in boats) yield return Rowboat.Build(paint).Scale(Large).Turn(y: heading).Move(x, 0, z);
    }

    /// <summary>Close to the eye, at the edge of the picture: it makes the bay deep.</summary>
    static IEnumerable<Shape> Foreground() => [Pier.Build(34, 7).Turn(y: -90).Move(-78, 0, -92), Cargo.Heap(1).Turn(y: 30).Scale(1.2f).Move(-52, Pier.Height, -91)];

    internal static IEnumerable<Shape> Ropes()
    {
        yield return Lamp.Row(new(-32, 25, 42), new(-2, 24, 44), 5, sag: 4, radius: 1.2f);
        yield return Lamp.Row(new(-74, 22, 36), new(-54, 28, 42), 4, sag: 3, radius: 1.2f);
        yield return Bunting.Between(new(14, 23, 44), new(64, 24, 42), 11, sag: 5, size: 3.2f);
        yield return Bunting.Between(new(-43, 50, 92), new(44, 48, 92), 24, sag: 12, size: 3.4f);
    }
}
