using Msg;

namespace Korvane;

/// <summary>Hands over whatever somebody wins, buys or is given.</summary>
static class Gifts
{
    /// <summary>Exactly what the client credits by itself.</summary>
    public static void Give(Account me, Prize prize)
    {
        int count = (int)prize.Num;
        switch (prize.Kind)
        {
            case PrizeKind.Gold: me.Info.Gold += count; break;
            case PrizeKind.Gem: me.Info.Gem += count; break;
            case PrizeKind.CrewToken: me.Info.CrewToken += count; break;
            case PrizeKind.SkinToken: me.Info.SkinToken += count; break;
            case PrizeKind.Experience: me.ExpPackages[prize.Id - 1] += count; break;
            case PrizeKind.ShipPieces: Pieces.Give(me, Pieces.Of(prize)); break;
            case PrizeKind.CaptainPieces: me.Captain(prize.Id)!.Pices += count; break;
            case PrizeKind.Skin: WardrobeOffice.Give(me, prize.Id); break;
            case PrizeKind.Sailor: CrewOffice.Own(me, prize.Id, count); break;
        }
    }

    /// <summary>Opens chests and packs, too. The answer must tell what was in them.</summary>
    public static Loot Give(Account me, Prize prize, Random dice)
    {
        switch (prize.Kind)
        {
            case PrizeKind.Chest: return Loot.Open(me, prize.Id, Growth.League(me), dice);
            case PrizeKind.ShipPack:
                var ships = me.Ships.FindAll(ship => Config.ships.Of(ship.CfgId).Quality == prize.Id);
                return Unpack(new Pice { ShipCfgId = dice.Pick(ships).CfgId, PiceType = dice.Pick(Pieces.Modules) });
            case PrizeKind.CaptainPack:
                var captains = me.Captains.FindAll(captain => Config.captains.Of(captain.CfgId).Quality == prize.Id);
                return Unpack(new Pice { CapCfgId = dice.Pick(captains).CfgId });
            default:
                Give(me, prize);
                return new Loot(0, []);
        }

        Loot Unpack(Pice pieces)
        {
            pieces.PiceCnt = (int)prize.Num * ServerRules.Of.Events.PackPieces[prize.Id];
            Pieces.Give(me, [pieces]);
            return new Loot(0, [pieces]);
        }
    }
}
