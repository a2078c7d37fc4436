using Msg;

namespace Korvane;

/// <summary>The tavern: captains are hired, taught, and put on ships.</summary>
sealed class CaptainOffice : Office
{
    public CaptainOffice(MainServer server) : base(server)
    {
        On<AllCaptainsR>((me, _) => new AllCaptainsA { Captains = { me.Captains } });
        On<HireCaptainR>(Hire);
        On<UpgradeCaptainR>(Teach);
        On<ChangeCaptain4ShipR>((me, ask) => new ChangeCaptain4ShipA { Ok = Board(me, me.Ship(ask.ShipId), ask.CaptainCfgId) });
        On<ChangeCaptainR>((me, ask) => new ChangeCaptainA { Ok = Board(me, me.Ship(me.Info.NowShip), (int)ask.CaptainId) });
        On<SellCaptainPartsR>(Sell);
        On<ExchangeCaptainPartsR>(Exchange);
    }

    /// <summary>Whether the player has reached the league of a captain.</summary>
    public static bool IsOpen(Account me, int captain) => Config.captains.Of(captain).UnlockArena <= Growth.BestLeague(me);

    static HireCaptainA Hire(Account me, HireCaptainR ask)
    {
        var captain = me.Captain(ask.CaptainCfgId);
        return new HireCaptainA { Rlt = TryHire(me, captain), Captain = captain ?? me.Captains[0], Gold = me.Info.Gold };
    }

    static HireCaptainA.Types.Rlt TryHire(Account me, Captain? captain)
    {
        if (captain == null) return HireCaptainA.Types.Rlt.ErrNotExist;
        if (captain.Onwed) return HireCaptainA.Types.Rlt.ErrHired;
        if (!IsOpen(me, captain.CfgId)) return HireCaptainA.Types.Rlt.Other;
        if (Prices.Captain(captain.CfgId, captain.Lv) is not var (pieces, gold)) return HireCaptainA.Types.Rlt.Other;
        if (captain.Pices < pieces) return HireCaptainA.Types.Rlt.ErrNotEnoughPice;
        if (me.Info.Gold < gold) return HireCaptainA.Types.Rlt.ErrNotEnoughGold;
        captain.Pices -= pieces;
        me.Info.Gold -= gold;
        captain.Onwed = true;
        return HireCaptainA.Types.Rlt.Success;
    }

    static UpgradeCaptainA Teach(Account me, UpgradeCaptainR ask)
    {
        var captain = me.Captain(ask.CaptainCfgId);
        return new UpgradeCaptainA { Rlt = TryTeach(me, captain), Captain = captain ?? me.Captains[0], Gold = me.Info.Gold };
    }

    static UpgradeCaptainA.Types.Rlt TryTeach(Account me, Captain? captain)
    {
        if (captain is not { Onwed: true }) return UpgradeCaptainA.Types.Rlt.ErrNotExist;
        if (Prices.Captain(captain.CfgId, captain.Lv + 1) is not var (pieces, gold)) return UpgradeCaptainA.Types.Rlt.ErrFullLv;
        if (captain.Pices < pieces) return UpgradeCaptainA.Types.Rlt.ErrNotEnoughPice;
        if (me.Info.Gold < gold) return UpgradeCaptainA.Types.Rlt.ErrNotEnoughGold;
        captain.Pices -= pieces;
        me.Info.Gold -= gold;
        captain.Lv++;
        return UpgradeCaptainA.Types.Rlt.Success;
    }

    static bool Board(Account me, Ship? ship, int captain)
    {
        // For an event she may be lent to him.
        if (ship == null || me.Captain(captain) is not { Onwed: true }) return false;
        ship.NowCaptain = captain;
        if (ship.CfgId == me.Info.NowShip) me.Info.NowCaptain = captain;
        return true;
    }

    static SellCaptainPartsA Sell(Account me, SellCaptainPartsR ask)
    {
        if (me.Captain(ask.CaptainCfgId) is not { } captain) return new SellCaptainPartsA();
        int tokens = captain.Pices * Cost(captain.CfgId).SellGet;
        captain.Pices = 0;
        me.Info.CaptainPartsToken += tokens;
        return new SellCaptainPartsA { CaptainPartsToken = tokens };
    }

    static ExchangeCaptainPartsA Exchange(Account me, ExchangeCaptainPartsR ask)
    {
        var rlt = ExchangeCaptainPartsA.Types.Rlt.Other;
        if (me.Captain(ask.CaptainCfgId) is { Onwed: true } captain && ask.Num > 0 && ask.Num <= Prices.PiecesToCome(Cost(captain.CfgId).LvPices, captain.Lv))
        {
            long price = (long)ask.Num * Cost(captain.CfgId).NeedToken;
            rlt = price > me.Info.CaptainPartsToken ? ExchangeCaptainPartsA.Types.Rlt.ErrNotEnoughToken : ExchangeCaptainPartsA.Types.Rlt.Success;
            if (rlt == ExchangeCaptainPartsA.Types.Rlt.Success)
            {
                me.Info.CaptainPartsToken -= (int)price;
                captain.Pices += ask.Num;
            }
        }
        return new ExchangeCaptainPartsA { Rlt = rlt, CurCaptainPartsToken = me.Info.CaptainPartsToken };
    }

    static Config.captain_cost.Types.Record Cost(int captain) => Config.captain_cost.Of(Config.captains.Of(captain).Quality);
}
