using Msg;

namespace Korvane;

/// <summary>What was in a chest.</summary>
sealed record Loot(int Gold, IReadOnlyList<Pice> Pices)
{
    const int Ordinary = 1, Legend = 4, FewKinds = 2;

    /// <summary>Opens a chest for somebody and gives him what it holds by the tables.</summary>
    /// <param name="league">The league in which it was won.</param>
    /// <param name="isMvp">The best player won it: everything in it counts twice.</param>
    public static Loot Open(Account me, int chest, int league, Random dice, bool isMvp = false)
    {
        int times = isMvp ? 2 : 1;
        var row = Config.chest.Of(chest);
        var pices = new List<Pice>();
        int all = row.PicesCount[league] * times, left = all;
        for (int quality = Legend; quality >= Ordinary; quality--)
        {
            // The whole part is certain, the rest is the chance of one more; ordinary ones fill up.
            float most = times * quality switch
            {
                Legend => row.LegendPices[league], 3 => row.EpicPices[league], 2 => row.RarePices[league], _ => left,
            };
            int count = Math.Min(left, (int)most + (dice.NextDouble() < most % 1 ? 1 : 0));
            // Each card is a press: of a great chest's many kinds each quality has only its share.
            int cards = row.MinKind[league], kinds = Math.Max((cards * count + all - 1) / all, Math.Min(cards, FewKinds));
            left -= row.IsForCaptains ? Captains(me, quality, count, kinds, pices, dice) : Ships(me, quality, count, kinds, pices, dice);
        }
        Pieces.Give(me, pices);
        int gold = (int)row.Gold[league] * times;
        me.Info.Gold += gold;
        return new Loot(gold, pices);
    }

    static int Ships(Account me, int quality, int count, int kinds, List<Pice> pices, Random dice)
    {
        var open = me.Ships.FindAll(ship => Config.ships.Of(ship.CfgId).Quality == quality && FleetOffice.IsOpen(me, ship.CfgId));
        return Deal(me, open, ship => ship.Builded, count, kinds, dice, (ship, part) =>
        {
            // They go to the module that lacks most, so that nothing piles up, and to another one each time.
            int Dealt(ModuleType module) => pices.Where(given => given.ShipCfgId == ship.CfgId && given.PiceType == module).Sum(given => given.PiceCnt);
            var module = Pieces.Modules.MinBy(module => (Dealt(module) > 0, Pieces.IsActive(ship, module), Pieces.Count(ship, module) + Dealt(module)));
            Add(pices, new Pice { ShipCfgId = ship.CfgId, PiceType = module, PiceCnt = part });
        });
    }

    static int Captains(Account me, int quality, int count, int kinds, List<Pice> pices, Random dice)
    {
        var open = me.Captains.FindAll(captain => Config.captains.Of(captain.CfgId).Quality == quality && CaptainOffice.IsOpen(me, captain.CfgId));
        return Deal(me, open, captain => captain.Onwed, count, kinds, dice,
            (captain, part) => Add(pices, new Pice { CapCfgId = captain.CfgId, PiceCnt = part }));
    }

    /// <summary>The same again is no card of its own.</summary>
    static void Add(List<Pice> pices, Pice more)
    {
        if (pices.Find(card => (card.ShipCfgId, card.PiceType, card.CapCfgId) == (more.ShipCfgId, more.PiceType, more.CapCfgId)) is { } same) same.PiceCnt += more.PiceCnt;
        else pices.Add(more);
    }

    /// <summary>Deals pieces to some of those that are open to him, rather to ones that he has; tells how many were dealt.</summary>
    static int Deal<T>(Account me, List<T> open, Predicate<T> isOwn, int count, int kinds, Random dice, Action<T, int> give)
    {
        if (count < 1 || open.Count == 0) return 0;
        var rules = ServerRules.Of;
        double ownShare = me.ChestsWon <= rules.Welcome.Chests.Length ? 1 : rules.Chests.OwnShipsShare;
        var own = open.FindAll(isOwn);
        var dealt = new HashSet<T>();
        kinds = Math.Clamp(kinds, 1, count);
        for (int i = 0; i < kinds; i++)
        {
            var from = own.Count > 0 && dice.NextDouble() < ownShare ? own : open;
            if (from.FindAll(one => !dealt.Contains(one)) is { Count: > 0 } others) from = others;
            var next = dice.Pick(from);
            dealt.Add(next);
            give(next, count / kinds + (i < count % kinds ? 1 : 0));
        }
        return count;
    }
}
