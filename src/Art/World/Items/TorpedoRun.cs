namespace Art;

/// <summary>A torpedo on its way along +z, half out of the water, with the road of foam that gives it away.</summary>
public sealed class TorpedoRun : Toy
{
    /// <summary>Of ships with two launchers: they run two abreast and are slimmer.</summary>
    public bool IsSlim { get; init; }

    public override Model Make()
    {
        float size = IsSlim ? 1.35f : 1.8f;
        var ring = Shape.Lathe(10, new(0.85f, 0.1f), new(0.98f, 0.2f), new(0.98f, 0.9f), new(0.85f, 1)).Turn(x: 90).Paint(Palette.Sail(Team));
        return new("torpedo", (Torpedo.Fish() + ring).Scale(size).Move(0, 0.5f, 0)) { new Model("trail", new TorpedoTrail { Team = Team, Phase = 0.7f }.Make().Shape.Scale(size * 0.75f)) };
    }
}
