using Msg;

namespace Korvane;

/// <summary>The yard: ships are built, their modules and grades raised, and trained. Refused answers tell how things stand too.</summary>
sealed class FleetOffice : Office
{
    public FleetOffice(MainServer server) : base(server)
    {
        On<AllShipsR>((me, _) => new AllShipsA { Ships = { me.Ships.Select(ship => Show(me, ship)) } });
        On<BuildShipR>(Build);
        On<UpgradeModuleR>(RaiseModule);
        On<UpgradeShipR>(RaiseGrade);
        On<ChangeShipR>((me, ask) => new ChangeShipA { Ok = Sail(me, (int)ask.ShipId) });
        On<UseThisShipR>((me, ask) => new UseThisShipA
        {
            Rlt = me.Ship(ask.ShipCfgId) == null ? UseThisShipA.Types.Rlt.ErrNotExist
                : Sail(me, ask.ShipCfgId) ? UseThisShipA.Types.Rlt.Success : UseThisShipA.Types.Rlt.ErrNotBuilded,
        });
        On<CostExpPackageR>(OpenBottle);
        On<SellShipPartsR>(Sell);
        On<ExchangeShipPartsR>(Exchange);
        server.OnSnapshot += (me, player) => player.ExpPackageNums = string.Join(',', me.ExpPackages);
    }

    public static void Welcome(Account me)
    {
        var start = Config.player_init.Row;
        var welcome = ServerRules.Of.Welcome;
        var (ship, captain) = (me.Ship(start.DefaultShip)!, me.Captain(start.DefalutCaptain)!);
        (ship.Builded, ship.NowCaptain) = (true, captain.CfgId);
        foreach (var module in Pieces.Modules)
        {
            Pieces.Add(ship, module, welcome.PiecesOfFirstShip);
            // One upgrade is enough to learn how: the others are done.
            Pieces.Activate(ship, module, (int)module != welcome.ModuleToUpgrade);
        }
        (captain.Onwed, captain.Pices) = (true, welcome.PiecesOfFirstCaptain);
        (me.Info.NowShip, me.Info.NowCaptain) = (ship.CfgId, captain.CfgId);
    }

    public static void Complete(Account me)
    {
        foreach (var row in Config.ships.All)
        {
            if (me.Ship(row.Id) != null) continue;
            var cost = Cost(row.Id);
            me.Ships.Add(new Ship { CfgId = row.Id, Lv = cost.StartLv, Grade = cost.StartGrade, CrewFormIndex = 1, Exp = LevelExp(cost.StartLv) });
        }
        foreach (var row in Config.captains.All)
            if (me.Captain(row.Id) == null) me.Captains.Add(new Captain { CfgId = row.Id, Lv = 1 });
        foreach (var row in Config.ship_skin.All)
            if (row.Active != 0 && me.Skins.TrueForAll(skin => skin.CfgId != row.Id)) me.Skins.Add(new ShipSkinM { CfgId = row.Id });
    }

    /// <summary>Whether the player has reached the league of a ship.</summary>
    public static bool IsOpen(Account me, int ship) => Config.ships.Of(ship).UnlockArena <= Growth.BestLeague(me);

    public static void Train(Ship ship, int exp) => (ship.Exp, ship.Lv) = ShipTraining.Learn(ship.Exp, ship.Lv, ship.Grade, exp);

    BuildShipA Build(Account me, BuildShipR ask)
    {
        var ship = me.Ship(ask.ShipCfgId);
        var rlt = TryBuild(me, ship);
        if (rlt == BuildShipA.Types.Rlt.Success) ship!.NowCaptain = me.Info.NowCaptain;     // a ship without one could not sail
        return new BuildShipA { Rlt = rlt, Ship = Show(me, ship), Gold = me.Info.Gold, PlayerLv = me.Info.Lv, PlayerExp = me.Info.Exp };
    }

    static BuildShipA.Types.Rlt TryBuild(Account me, Ship? ship)
    {
        if (ship == null) return BuildShipA.Types.Rlt.ErrNotExist;
        if (ship.Builded) return BuildShipA.Types.Rlt.ErrBuilded;
        if (!IsOpen(me, ship.CfgId)) return BuildShipA.Types.Rlt.Other;
        var (pieces, gold) = Prices.Build(ship.CfgId, ship.Grade);
        if (Pieces.Modules.Any(module => Pieces.Count(ship, module) < pieces)) return BuildShipA.Types.Rlt.ErrNotEnoughPice;
        if (me.Info.Gold < gold) return BuildShipA.Types.Rlt.ErrNotEnoughGold;
        me.Info.Gold -= gold;
        foreach (var module in Pieces.Modules) Pieces.Add(ship, module, -pieces);
        ship.Builded = true;
        return BuildShipA.Types.Rlt.Success;
    }

    UpgradeModuleA RaiseModule(Account me, UpgradeModuleR ask)
    {
        var ship = me.Ship(ask.ShipCfgId);
        var rlt = TryRaise(me, ship, ask.Module);
        if (rlt == UpgradeModuleA.Types.Rlt.Success) Server.Done(me, DailyTasks.Upgrade);
        return new UpgradeModuleA { Rlt = rlt, Ship = Show(me, ship), Gold = me.Info.Gold, PlayerLv = me.Info.Lv, PlayerExp = me.Info.Exp };
    }

    static UpgradeModuleA.Types.Rlt TryRaise(Account me, Ship? ship, ModuleType module)
    {
        if (ship is not { Builded: true }) return UpgradeModuleA.Types.Rlt.ErrNotExist;
        if (!Pieces.Modules.Contains(module)) return UpgradeModuleA.Types.Rlt.Other;
        if (Prices.Module(ship.CfgId, ship.Grade) is not var (pieces, gold)) return UpgradeModuleA.Types.Rlt.ErrFullLv;
        if (Pieces.IsActive(ship, module)) return UpgradeModuleA.Types.Rlt.ErrUpgraded;
        if (Pieces.Count(ship, module) < pieces) return UpgradeModuleA.Types.Rlt.ErrNotEnoughPice;
        if (me.Info.Gold < gold) return UpgradeModuleA.Types.Rlt.ErrNotEnoughGold;
        me.Info.Gold -= gold;
        Pieces.Add(ship, module, -pieces);
        Pieces.Activate(ship, module);
        return UpgradeModuleA.Types.Rlt.Success;
    }

    UpgradeShipA RaiseGrade(Account me, UpgradeShipR ask)
    {
        var ship = me.Ship(ask.ShipCfgId);
        var rlt = TryRaiseGrade(me, ship);
        if (rlt == UpgradeShipA.Types.Rlt.Success) Server.Done(me, DailyTasks.Upgrade);
        return new UpgradeShipA { Rlt = rlt, Ship = Show(me, ship), Gold = me.Info.Gold, PlayerLv = me.Info.Lv, PlayerExp = me.Info.Exp };
    }

    static UpgradeShipA.Types.Rlt TryRaiseGrade(Account me, Ship? ship)
    {
        if (ship is not { Builded: true }) return UpgradeShipA.Types.Rlt.ErrNotExist;
        if (Prices.Grade(ship.CfgId, ship.Grade) is not { Gold: var gold }) return UpgradeShipA.Types.Rlt.ErrFullLv;
        if (!Pieces.Modules.All(module => Pieces.IsActive(ship, module))) return UpgradeShipA.Types.Rlt.ErrNotUpgradeModule;
        if (me.Info.Gold < gold) return UpgradeShipA.Types.Rlt.ErrNotEnoughGold;
        me.Info.Gold -= gold;
        ship.Grade++;
        foreach (var module in Pieces.Modules) Pieces.Activate(ship, module, isActive: false);
        Train(ship, 0);
        return UpgradeShipA.Types.Rlt.Success;
    }

    static bool Sail(Account me, int shipId)
    {
        if (me.Ship(shipId) is not { Builded: true } ship) return false;
        (me.Info.NowShip, me.Info.NowCaptain) = (ship.CfgId, ship.NowCaptain);
        return true;
    }

    static CostExpPackageA OpenBottle(Account me, CostExpPackageR ask)
    {
        if (me.Ship(ask.ShipId) is not { Builded: true } ship) return new CostExpPackageA();
        var rlt = CostExpPackageA.Types.Rlt.Other;
        if (ShipTraining.CanLearn(ship.Exp, ship.Lv, ship.Grade) && Config.ship_exp_package.Find(ask.PackageId) is { } bottle && bottle.Id <= me.ExpPackages.Length)
        {
            rlt = me.ExpPackages[bottle.Id - 1] > 0 ? CostExpPackageA.Types.Rlt.Success : CostExpPackageA.Types.Rlt.ErrNoPackage;
            if (rlt == CostExpPackageA.Types.Rlt.Success)
            {
                me.ExpPackages[bottle.Id - 1]--;
                Train(ship, bottle.Exp);
            }
        }
        return new CostExpPackageA { Rlt = rlt, NowLv = ship.Lv, NowExp = ship.Exp };
    }

    static SellShipPartsA Sell(Account me, SellShipPartsR ask)
    {
        if (me.Ship(ask.ShipCfgId) is not { } ship) return new SellShipPartsA();
        int tokens = Pieces.Modules.Sum(module => Pieces.Count(ship, module)) * Cost(ship.CfgId).SellGet;
        foreach (var module in Pieces.Modules) Pieces.Add(ship, module, -Pieces.Count(ship, module));
        me.Info.ShipPartsToken += tokens;
        return new SellShipPartsA { ShipPartsToken = tokens };
    }

    static ExchangeShipPartsA Exchange(Account me, ExchangeShipPartsR ask)
    {
        var rlt = ExchangeShipPartsA.Types.Rlt.Other;
        if (me.Ship(ask.ShipCfgId) is { Builded: true } ship && Pieces.Modules.Contains(ask.PiceType) && ask.Num > 0
            && ask.Num <= Prices.PiecesToCome(Cost(ship.CfgId).LvPices, ship.Grade, Pieces.IsActive(ship, ask.PiceType)))
        {
            long price = (long)ask.Num * Cost(ship.CfgId).NeedToken;
            rlt = price > me.Info.ShipPartsToken ? ExchangeShipPartsA.Types.Rlt.ErrNotEnoughToken : ExchangeShipPartsA.Types.Rlt.Success;
            if (rlt == ExchangeShipPartsA.Types.Rlt.Success)
            {
                me.Info.ShipPartsToken -= (int)price;
                Pieces.Add(ship, ask.PiceType, ask.Num);
            }
        }
        return new ExchangeShipPartsA { Rlt = rlt, CurShipPartsToken = me.Info.ShipPartsToken };
    }

    /// <summary>A ship as the client gets it. For one that doesn't exist it gets the one that he sails, which changes nothing.</summary>
    Ship Show(Account me, Ship? ship)
    {
        ship ??= me.Ship(me.Info.NowShip)!;
        ship.CoatingOverTime = me.Coatings.TryGetValue(ship.CfgId, out var until) ? Calendar.Until(until) : 0;
        return ship;
    }

    static Config.ship_cost.Types.Record Cost(int ship) => Config.ship_cost.Of(Config.ships.Of(ship).Quality);

    static int LevelExp(int lv) => Config.ships_exp.Of(lv).Exp;
}
