namespace Art;

/// <summary>The engineer's helper: one large gun on a small raft. "turret" turns, "gun" is lifted.</summary>
public sealed class RaftGun : Toy
{
    public override Model Make()
    {
        var colour = Palette.Sail(Team);
        var drum = Shape.Lathe(12, new(3, 0), new(2.9f, 1.6f), new(2.3f, 1.9f), new(0, 1.9f)).Paint(colour.Darker(0.2f), colour)
            + Shape.Lathe(12, new(3, 0.2f), new(3.25f, 0.3f), new(3.2f, 0.8f), new(2.95f, 0.9f)).Paint(Palette.Brass).Finish(Finish.Metal);
        var cheeks = Shape.Plate([new(-1.7f, 0), new(1.7f, 0), new(1, 2.6f), new(-0.6f, 2.6f)], 0.6f)
            .Turn(y: 90).Move(1.5f, 1.8f, 0).WithMirror().Paint(Palette.WoodLight);
        var key = Shape.Tube([new(0, 2.6f, -1.2f), new(0, 3.4f, -3.4f)], 0.2f, 5).Paint(Palette.Brass)
            + Shape.Plate(Outline.Disc(0.95f, 10), 0.35f).Move(0.9f, 3.5f, -3.5f).WithMirror().Paint(Palette.Brass).Finish(Finish.Metal);
        return new Model("raft-gun", Raft.Logs(10, 11) + Cargo.Barrel(colour).Scale(1.1f).Move(-3.7f, 1.2f, -3.6f))
        {
            new Model("turret", drum + cheeks + key) { new Model("gun", Cannon.Barrel(7.6f)) { At = new(0, 3.7f, 0) } }.Placed(new(0, 1.3f, 0.4f)),
        }.Shaded();
    }
}
