using static Engine.Place;

namespace Korvane;

/// <summary>How the cells of guns and launchers look.</summary>
static class GunCells
{
    public static CannonUI Cannon(float x)
    {
        var cell = new CannonUI { CDImg = Shade(), CDText = Seconds(), ReadyImg = Picture("Icon/main-gun"), Fx = Picture("Icon/main-gun"), UnlockedIcon = Picture("Icon/lock") };
        Build(cell, x, new Node("Unlocked", Box(26, 26).On(TopRight)) { cell.UnlockedIcon });
        return cell;
    }

    public static TorpedoUI Torpedo(int batch, float x)
    {
        var cell = new TorpedoUI { Batch = batch, CDImg = Shade(), CDText = Seconds(), ReadyImg = Picture("Icon/torpedo"), Fx = Picture("Icon/torpedo") };
        Build(cell, x);
        return cell;
    }

    static void Build(LoadingCell cell, float x, params Node[] more)
    {
        var flash = new Node("Fx", Box(48, 48)) { cell.Fx };
        flash.Active = false;
        _ = new Node("Gun", Box(68, 68).On(Left).At(x, 0))
        {
            new Image("Skin/RoundPlain") { TakesTouches = false }, cell,
            new Node("Ready", Box(48, 48)) { cell.ReadyImg },
            new Node("CD", Fill) { cell.CDImg },
            new Node("CDText", Fill) { cell.CDText },
            more, flash,
        };
    }

    static Image Shade() => new("Skin/Shade") { FillKind = FillKind.Radial, TakesTouches = false };

    static Image Picture(string path) => new(path) { TakesTouches = false };

    static Text Seconds() => new(Lettering.Number.At(34));
}
