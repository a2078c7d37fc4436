using System.Numerics;

namespace Art;

/// <summary>White cliffs, and a gate through which one sees the water fall. They belong to the gulls, who say so.</summary>
static class BirdCliffs
{
    const float Fall = -10;

    static readonly Color _white = Palette.Parchment.Mix(Palette.Foam, 0.5f);

    static readonly Soil _chalk = Soil.Meadow with
    {
        Rock = _white.Mix(Palette.Sky, 0.1f), Layer = Palette.ParchmentShade.Mix(_white, 0.25f), Shore = Palette.ParchmentShade.Mix(Palette.SeaShallow, 0.2f), Strand = 1.6f, Rough = 0.7f,
    };

    public static Model Build()
    {
        var land = new Island(_chalk, seed: 62) { Grain = 3.6f }
            .Cliff(96, 50, height: 40, x: 0, z: 102, turn: 4).Cliff(44, 40, height: 55, x: 26, z: 116, turn: -14).Cliff(34, 40, height: 27, x: 46, z: 74, turn: 16)
            .Arch(span: 34, height: 33, x: -10, z: 34, heading: 6, thick: 14)
            .Stack(26, x: 40, z: 32, width: 12).Stack(14, x: 56, z: 26, width: 8).Stack(16, x: -56, z: 44, width: 10);
        // It falls in two steps, over whatever edges the rock has there.
        Vector3 edge = land.Face(Fall, 36, from: 52), lower = land.Face(Fall, 8, from: 52);
        float ledge = land.Ground(Fall, edge.Z - 7);
        return land
            .Moor(Waterfall.Build(edge.Y + 3 - ledge, 11).Move(0, edge.Y + 3, 0), Fall, edge.Z + 1)
            .Moor(Waterfall.Build(ledge, 13).Move(0, ledge + 0.6f, 0), Fall, lower.Z + 1)
            .Grow(Pine.Tree, 9, size: 1.2f).Grow(Bush.Low, 9, size: 1.6f).Make("cliffs");
    }
}
