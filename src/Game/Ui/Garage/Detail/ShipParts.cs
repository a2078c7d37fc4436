using Msg;

namespace Korvane;

/// <summary>Where a ship's four modules sit on her.</summary>
static class ShipParts
{
    const float HullHeight = 6.4f;

    /// <summary>In the world.</summary>
    public static Vector3 Place(Node ship, ModuleType module)
    {
        var body = ship.Get<Body>();
        if (Part(body, module) is { } part) return part.Position;
        var hull = ShipHull.Get(ship.Get<ShipSkin>().ShipCfgId)!;
        return body.Part("Hull")!.ToWorld(new(hull.Width * 0.42f, HullHeight, hull.Length * -0.36f));
    }

    /// <summary>A module has become better: light flashes where it sits, and it swells for a moment.</summary>
    public static void Celebrate(Node ship, ModuleType module)
    {
        var light = new Node("Light") { new Effect("Skills/Nova") { Size = 0.35f, RemovesItself = true } };
        ship.Parent!.Add(light);
        light.Position = Place(ship, module);
        if (Part(ship.Get<Body>(), module) is not { } part) return;
        float size = part.Scale;
        part.Animate(0.6f, () => share => part.Scale = size * (1 + 0.5f * MathF.Sin(share * MathF.PI))).Eased(Ease.Linear);
    }

    /// <summary>The hull is no part of its own.</summary>
    static Node? Part(Body body, ModuleType module) => module switch
    {
        ModuleType.MtArmor => null,
        ModuleType.MtCannon => body.Part(ShipHull.Get(body.Node.Get<ShipSkin>().ShipCfgId)!.Guns[0].Part),
        ModuleType.MtHorns => body.Part("HornsPoint"),
        _ => body.Part("crossbow") ?? body.Part("mortar") ?? body.Part("flame") ?? body.Part("starboard.torpedo"),
    };
}
