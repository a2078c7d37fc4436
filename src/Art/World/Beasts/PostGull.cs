using System.Numerics;

namespace Art;

/// <summary>A gull near enough to have a face, with the cap of the post; she carries parcels. She looks to +z.</summary>
public sealed class PostGull : Toy
{
    public override Model Make()
    {
        var body = new Clay { Soft = 0.2f }
            .Add(Lump.Ball(0.62f).Move(0, 0.42f, 1.05f).Paint(Palette.Foam))
            .Add(Lump.Ellipsoid(0.62f, 0.5f, 0.8f).Move(0, 0.05f, 0.2f).Paint(Palette.Foam))
            .Add(Lump.Ellipsoid(0.36f, 0.12f, 0.5f).Move(0, 0.1f, -0.7f).Paint(Palette.Foam)).Mold(0.08f);
        var beak = Shape.Lathe(8, new(0.2f, 0), new(0.16f, 0.3f), new(0.05f, 0.62f), new(0, 0.66f)).Aim(new(0, -0.16f, 1), Vector3.UnitY).Move(0, 0.34f, 1.55f).Paint(Palette.Action);
        var eye = Shape.Ball(0.17f, 10).Move(0.27f, 0.62f, 1.48f).Paint(Palette.DeepInk) + Shape.Ball(0.06f, 6).Move(0.3f, 0.7f, 1.62f).Paint(Palette.Foam);
        var foot = Shape.Tube([new(0.2f, -0.3f, 0.1f), new(0.14f, -0.75f, 0.2f)], 0.07f, 5).Paint(Palette.Action);
        var cap = Shape.Ball(0.64f, 14).Scale(1.02f, 0.62f, 1).Move(0, 0.68f, 0.98f).Paint(Palette.OwnSail) + Shape.Ball(0.12f, 8).Move(0, 1.1f, 0.98f).Paint(Palette.Gold);
        return new Model("post-gull", Shape.Join(body, beak, cap, (eye + foot + Wing()).WithMirror())).Shaded();
    }

    /// <summary>Raised, with three long feathers at its dark end.</summary>
    static Shape Wing()
    {
        Vector2[] edge = [new(0.3f, -0.3f), new(1.3f, -0.15f), new(2.1f, 0.05f), new(2.7f, 0.2f), new(2.65f, 0.42f), new(3.2f, 0.62f), new(3.05f, 0.84f), new(3.5f, 1.16f), new(2.5f, 1.3f), new(1.4f, 0.95f), new(0.3f, 0.35f)];
        return Shape.Plate(edge, 0.14f, 0.04f).Paint(Palette.Foam).PaintWhere(v => v.Position.X - 2.4f, Palette.Ink).Turn(x: -18).Move(0, 0.1f, 0.3f);
    }
}
