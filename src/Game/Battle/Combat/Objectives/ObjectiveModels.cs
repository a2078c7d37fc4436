namespace Korvane;

/// <summary>What the battles for stars and for flags are about.</summary>
static class ObjectiveModels
{
    const float StarSize = 7.5f, FlyingSize = 5, FlagReach = 16, OctopusGirth = 17;
    const int OctopusSides = 8;

    /// <summary>Where no ship gets through, around its middle.</summary>
    public static Vector2[] OctopusOutline(Vector2 at) => [.. Enumerable.Range(0, OctopusSides).Select(i =>
    {
        var (sin, cos) = MathF.SinCos(i * MathF.Tau / OctopusSides);
        return at + new Vector2(cos, sin) * OctopusGirth;
    })];

    [Template("Items/Star")]
    static Node Star()
    {
        var star = new Star
        {
            AppearFx = new Node("Appear") { new Effect("Particles/Splash") },
            StarObj = new Node("Star")
            {
                new Node("Model") { new Body("Scenery/Star") }, new Node("Ring") { new SeaMark(Pattern.Ring) { Size = new(26, 26), Color = Palette.Gold } },
            },
            FlyFx = new Node("Fly") { new Node("Model") { new Body("Scenery/Star") }, new Trail { Color = Palette.Gold, Width = 3 } },
            CatchFx = new Node("Catch") { new Effect("Skills/SkillBlessing") },
        };
        star.StarObj.Get("Model").Scale = StarSize;
        star.FlyFx.Get("Model").Scale = FlyingSize;
        Node[] parts = [star.AppearFx, star.StarObj, star.FlyFx, star.CatchFx];
        foreach (var part in parts) part.Active = false;
        return new Node("Star") { star, parts };
    }

    [Template("Items/Flag")]
    static Node Flag() => new("Flag")
    {
        new Flag(), new Body("Scenery/FreeFlag"), new Collider { Shape = RoundedHull.Ball(FlagReach), Layer = Layers.PickUp },
        new Node("Ring") { new SeaMark(Pattern.Ring) { Size = new(2 * FlagReach), Color = Palette.Action } },
    };

    /// <summary>Rings that its arms stir up.</summary>
    static Node Foam()
    {
        var foam = new Node("LangFx");
        for (int i = 0; i < 3; i++) foam.Add(new Node("Ring")
        {
            new SeaMark(Pattern.Ring) { Size = new Vector2(44 + 22 * i), Color = Palette.Foam with { A = 0.5f - 0.14f * i } },
        });
        return foam;
    }

    /// <summary>At the place from which the stars come.</summary>
    public static Node Octopus(Vector2 at)
    {
        var body = new Body("Scenery/Octopus");
        var octopus = new StarZhangYu(body) { PaoFx = new Node("PaoFx") { new Effect("Particles/BowWave") }, LangFx = Foam() };
        var node = new Node("StarZhangYu")
        {
            octopus, new Node("Body") { body }, octopus.PaoFx, octopus.LangFx,
            new Collider { Shape = RoundedHull.Ball(OctopusGirth), Layer = Layers.ZhangYu },
        };
        (node.Position, node.Heading) = (new(at.X, 0, at.Y), 180);
        return node;
    }
}
