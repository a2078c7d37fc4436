using Google.Protobuf;
using Msg;

namespace Korvane;

/// <summary>What a player buys.</summary>
sealed partial class Career
{
    /// <param name="Love">How much he wants it.</param>
    readonly record struct Wish(string What, double Love, int Gold, IMessage Request);

    /// <summary>The dearest wish that he can pay, again and again; what is left over goes to the crew.</summary>
    void Buy()
    {
        while (Wishes().Where(wish => wish.Gold <= Me.Info.Gold).OrderByDescending(wish => wish.Love).FirstOrDefault() is { Request: not null } wish)
        {
            Count(wish.What, () => Buy(wish.Request));
            Upgrades.Add(Me.Info.FightTimes);
        }
        int crew = Config.sailor_config.Row.GoldQuintic;
        if (Me.Info.Lv < Opens.Crew || Me.Info.Gold < 2 * crew || Wishes().Any()) return;
        Count("crew", () => Buy(new RecruitCrewR { RecruitType = (int)RecruitKind.GoldFive }));
        Upgrades.Add(Me.Info.FightTimes);
    }

    bool Buy(IMessage request)
    {
        long gold = Me.Info.Gold;
        _ = request switch
        {
            BuildShipR => Ask<BuildShipA>(request),
            UpgradeShipR => Ask<UpgradeShipA>(request),
            UpgradeModuleR => Ask<UpgradeModuleA>(request),
            HireCaptainR => Ask<HireCaptainA>(request),
            UpgradeCaptainR => Ask<UpgradeCaptainA>(request),
            _ => (IMessage)Ask<RecruitCrewA>(request),
        };
        return Me.Info.Gold < gold ? true : throw new InvalidOperationException($"The server refuses {request}.");
    }

    /// <summary>All upgrades whose pieces are there.</summary>
    IEnumerable<Wish> Wishes()
    {
        int best = BestGrade;
        foreach (var ship in Me.Ships)
        {
            if (!ship.Builded)
            {
                var price = Prices.Build(ship.CfgId, ship.Grade);
                if (FleetOffice.IsOpen(Me, ship.CfgId) && Pieces.Modules.All(module => Pieces.Count(ship, module) >= price.Pieces))
                    yield return new("new ships", 2, price.Gold, new BuildShipR { ShipCfgId = ship.CfgId });
                continue;
            }
            double love = ship.Grade == best ? 3 : 1 - (best - ship.Grade) / 20.0;
            if (Prices.Grade(ship.CfgId, ship.Grade) is { } grade && Pieces.Modules.All(module => Pieces.IsActive(ship, module)))
                yield return new("grades", love + 0.5, grade.Gold, new UpgradeShipR { ShipCfgId = ship.CfgId });
            if (Prices.Module(ship.CfgId, ship.Grade) is not { } part) continue;
            foreach (var module in Pieces.Modules)
                if (!Pieces.IsActive(ship, module) && Pieces.Count(ship, module) >= part.Pieces)
                    yield return new("modules", love, part.Gold, new UpgradeModuleR { ShipCfgId = ship.CfgId, Module = module });
        }
        foreach (var captain in Me.Captains)
        {
            if (!CaptainOffice.IsOpen(Me, captain.CfgId) || Prices.Captain(captain.CfgId, captain.Onwed ? captain.Lv + 1 : captain.Lv) is not { } price || captain.Pices < price.Pieces) continue;
            yield return captain.Onwed
                ? new("captains", 1.5 - captain.Lv / 20.0, price.Gold, new UpgradeCaptainR { CaptainCfgId = captain.CfgId })
                : new("captains", 2.2, price.Gold, new HireCaptainR { CaptainCfgId = captain.CfgId });
        }
    }
}
