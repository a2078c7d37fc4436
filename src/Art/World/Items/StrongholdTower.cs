using System.Numerics;

namespace Art;

/// <summary>Stands in the middle of its ring; the guns are the part "guns", the fire on top burns in the holder's colour.</summary>
public sealed class StrongholdTower : Toy
{
    public override Model Make()
    {
        var colour = Palette.Sail(Team);
        var rock = new Island(Soil.Crag, seed: 4).Cliff(21, 19, height: 4).Stack(7, x: -13, z: 3).Make("rock");
        var tower = Fort.Tower(7, 20);
        var roof = Shape.Lathe(8, new(3.4f, 0), new(3.4f, 3.8f), new(5.4f, 3.8f), new(3, 6.6f), new(0.6f, 10), new(0, 10.6f))
            .Flat().Paint(v => v.Position.Y > 3.7f ? colour : Palette.ParchmentShade);
        var fire = Shape.Lathe(8, new(3.5f, 1), new(3.5f, 3.1f)).Paint(colour.Lighter(0.5f)).Finish(Finish.Lamp);
        var banner = new Cloth { UpperLeft = new(-2.2f, 14.5f, -7.4f), UpperRight = new(2.2f, 14.5f, -7.4f),
            LowerLeft = new(-2.2f, 5.5f, -8.8f), LowerRight = new(2.2f, 5.5f, -8.8f), Belly = new(0, 0, -0.6f), Panels = 1, Rows = 3 };
        var cloths = Enumerable.Range(0, 3).Select(i => (banner.Sew(_ => colour) + banner.Lay(Star.Figure(0.5f), new(0.5f, 0.55f), 0.66f, Palette.Parchment))
            .Turn(y: i * 120));
        var guns = Enumerable.Range(0, 3).Select(i => Cannon.Barrel(6).Turn(x: 4).Move(0, 0, 4.6f).Turn(y: i * 120 + 60));
        var model = new Model("stronghold-tower", Shape.Join([tower, .. cloths, (roof + fire).Move(0, 19, 0)])
            .Move(0, 3, 0)) { new Model("guns", Shape.Join(guns)) { At = new(0, 20, 0) }, rock };
        return model.Shaded();
    }
}
