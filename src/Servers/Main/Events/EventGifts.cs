using Msg;

namespace Korvane;

/// <summary>What events give, by the kinds of their tables: exactly what the client credits by itself.</summary>
static class EventGifts
{
    /// <summary>A gift of the calendars.</summary>
    public static void Give(Account me, int kind, int id, int count, int module)
    {
        switch (kind)
        {
            case 1: me.Info.Gem += count; break;
            case 2: me.Info.Gold += count; break;
            case 3: me.ExpPackages[id - 1] += count; break;
            case 4: WardrobeOffice.Give(me, id); break;
            case 5: me.Info.CrewToken += count; break;
            case 6:
                foreach (var part in Pieces.Modules) Pieces.Add(me.Ship(id)!, part, count);
                break;
            case 7: me.Captain(id)!.Pices += count; break;
            case 8: Pieces.Add(me.Ship(id)!, (ModuleType)module, count); break;
            case 9: CrewOffice.Own(me, id, count); break;
            case 10: me.Info.SkinToken += count; break;
        }
    }

    /// <summary>A reward for score. Packs hold pieces of a ship or captain of a quality; those are returned.</summary>
    public static IReadOnlyList<Pice> GivePack(Account me, int kind, int quality, int count, Random dice)
    {
        const int ShipPack = 4, CaptainPack = 5;
        switch (kind)
        {
            case 1: me.Info.Gem += count; break;
            case 2: me.Info.Gold += count; break;
            case 3: me.Info.CrewToken += count; break;
            case 7: me.Info.SkinToken += count; break;
            case ShipPack:
                var ships = me.Ships.FindAll(ship => Config.ships.Of(ship.CfgId).Quality == quality);
                return Deal(ships[dice.Next(ships.Count)].CfgId, 0);
            case CaptainPack:
                var captains = me.Captains.FindAll(captain => Config.captains.Of(captain.CfgId).Quality == quality);
                return Deal(0, captains[dice.Next(captains.Count)].CfgId);
        }
        return [];

        Pice[] Deal(int ship, int captain)
        {
            var pice = new Pice
            {
                ShipCfgId = ship, CapCfgId = captain, PiceCnt = count * ServerRules.Of.Events.PackPieces[quality],
                PiceType = ship == 0 ? ModuleType.MtErr : Pieces.Modules[dice.Next(Pieces.Modules.Length)],
            };
            Pieces.Give(me, [pice]);
            return [pice];
        }
    }
}
