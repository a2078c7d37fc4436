using Msg;

namespace Korvane;

/// <summary>The pieces of which ships and captains are made.</summary>
static class Pieces
{
    public static readonly ModuleType[] Modules = [ModuleType.MtArmor, ModuleType.MtCannon, ModuleType.MtTorpedo, ModuleType.MtHorns];

    public static int Count(Ship ship, ModuleType module) => module switch
    {
        ModuleType.MtArmor => ship.ArmorPices,
        ModuleType.MtCannon => ship.CannonPices,
        ModuleType.MtTorpedo => ship.TorpedoPices,
        ModuleType.MtHorns => ship.HornsPices,
        _ => 0,
    };

    public static void Add(Ship ship, ModuleType module, int count)
    {
        switch (module)
        {
            case ModuleType.MtArmor: ship.ArmorPices += count; break;
            case ModuleType.MtCannon: ship.CannonPices += count; break;
            case ModuleType.MtTorpedo: ship.TorpedoPices += count; break;
            case ModuleType.MtHorns: ship.HornsPices += count; break;
        }
    }

    public static bool IsActive(Ship ship, ModuleType module) => module switch
    {
        ModuleType.MtArmor => ship.ArmorActive,
        ModuleType.MtCannon => ship.CannonActive,
        ModuleType.MtTorpedo => ship.TorpedoActive,
        ModuleType.MtHorns => ship.HornsActive,
        _ => false,
    };

    public static void Activate(Ship ship, ModuleType module, bool isActive = true)
    {
        switch (module)
        {
            case ModuleType.MtArmor: ship.ArmorActive = isActive; break;
            case ModuleType.MtCannon: ship.CannonActive = isActive; break;
            case ModuleType.MtTorpedo: ship.TorpedoActive = isActive; break;
            case ModuleType.MtHorns: ship.HornsActive = isActive; break;
        }
    }

    /// <summary>Pieces of a ship as answers carry them: of one module, or as many of each.</summary>
    public static IEnumerable<Pice> Of(Prize ship) =>
        (ship.Module == ModuleType.MtErr ? Modules : [ship.Module]).Select(module => new Pice { ShipCfgId = ship.Id, PiceType = module, PiceCnt = (int)ship.Num });

    /// <summary>Gives pieces as answers carry them.</summary>
    public static void Give(Account me, IEnumerable<Pice> pices)
    {
        foreach (var pice in pices)
            if (pice.ShipCfgId != 0) Add(me.Ship(pice.ShipCfgId)!, pice.PiceType, pice.PiceCnt);
            else me.Captain(pice.CapCfgId)!.Pices += pice.PiceCnt;
    }

    /// <summary>A ship that he can have, as rare as the chances of the qualities say.</summary>
    public static Ship AnyShip(Account me, IReadOnlyList<float> chances, Random dice) =>
        Any(me.Ships.FindAll(ship => FleetOffice.IsOpen(me, ship.CfgId)), ship => Config.ships.Of(ship.CfgId).Quality, chances, dice);

    public static Captain AnyCaptain(Account me, IReadOnlyList<float> chances, Random dice) =>
        Any(me.Captains.FindAll(captain => CaptainOffice.IsOpen(me, captain.CfgId)), captain => Config.captains.Of(captain.CfgId).Quality, chances, dice);

    /// <summary>Who hasn't reached any of the drawn quality gets the next lower one.</summary>
    static T Any<T>(List<T> open, Func<T, int> quality, IReadOnlyList<float> chances, Random dice)
    {
        int drawn = dice.Throw(chances) + 1;
        var fitting = open.GroupBy(quality).Where(group => group.Key <= drawn).MaxBy(group => group.Key)!.ToArray();
        return dice.Pick(fitting);
    }

    /// <summary>The flags of four modules with one more taken; null when there is nothing to take.</summary>
    public static string? Take(string state, ModuleType module)
    {
        var flags = state.Split(',');
        int at = (int)module - 1;
        if (at < 0 || at >= flags.Length || flags[at] != "0") return null;
        flags[at] = "1";
        return string.Join(',', flags);
    }
}
