namespace Korvane;

/// <summary>The sixteen captains as they stand on their ships.</summary>
static class CaptainModels
{
    [Template("Captains/captain_", 1, Captains.Count)]
    static Node Build(int id) => new($"captain_{id}") { Skill(id), new Body(ShipResources.CaptainPath(id)) };

    static Captain Skill(int id) => id switch
    {
        Captains.FireRing => new Captain01 { ID = id },
        Captains.Shield => new Captain02 { ID = id },
        Captains.Wall => new Captain03 { ID = id },
        Captains.Ice => new Captain04 { ID = id },
        Captains.Healing => new Captain05 { ID = id },
        Captains.Slowness => new Captain06 { ID = id },
        Captains.Mines => new Captain07 { ID = id },
        Captains.ShockWave => new Captain08 { ID = id },
        Captains.Invisibility => new Captain09 { ID = id },
        Captains.Frenzy => new Captain10 { ID = id },
        Captains.Turret => new Captain11 { ID = id },
        Captains.Nova => new Captain12 { ID = id },
        Captains.Shark => new Captain13 { ID = id },
        Captains.Seal => new Captain14 { ID = id },
        Captains.CounterShield => new Captain15 { ID = id },
        _ => new Captain16 { ID = id },
    };
}
