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

    /// <summary>Gives pieces as answers carry them.</summary>
    public static void Give(Account me, IEnumerable<Pice> pices)
    {
        foreach (var pice in pices)
            if (pice.ShipCfgId != 0) Add(me.Ship(pice.ShipCfgId)!, pice.PiceType, pice.PiceCnt);
            else me.Captain(pice.CapCfgId)!.Pices += pice.PiceCnt;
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
