namespace Korvane;

/// <summary>The sixteen captains as they stand on their ships.</summary>
static class CaptainModels
{
    [Template("Captains/captain_", 1, 16)]
    static Node Build(int id) => new($"captain_{id}") { Skill(id), new Body(ShipResources.CaptainPath(id)) };

    static Captain Skill(int id) => id switch
    {
        1 => new Captain01 { ID = id },
        2 => new Captain02 { ID = id },
        3 => new Captain03 { ID = id },
        4 => new Captain04 { ID = id },
        5 => new Captain05 { ID = id },
        6 => new Captain06 { ID = id },
        7 => new Captain07 { ID = id },
        8 => new Captain08 { ID = id },
        9 => new Captain09 { ID = id },
        10 => new Captain10 { ID = id },
        11 => new Captain11 { ID = id },
        12 => new Captain12 { ID = id },
        13 => new Captain13 { ID = id },
        14 => new Captain14 { ID = id },
        15 => new Captain15 { ID = id },
        _ => new Captain16 { ID = id },
    };
}
