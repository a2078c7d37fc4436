using Msg;

namespace Korvane;

/// <summary>What floats on the water for whoever comes first.</summary>
sealed class FloatingItems(Room room)
{
    readonly List<(Item Item, Vector2 At)> _sea = [];
    readonly Recovery _recovery = room.Recovery;
    double _nextAt;
    long _last;

    public static Config.battle_item.Types.Record Row(int kind) => Config.battle_item.Of(kind);

    public void Second()
    {
        Pick();
        if (room.Time < _nextAt) return;
        _nextAt = room.Time + Config.death_match_config.Row.ItemBirthInterval;
        if (room.Time < 1 || _sea.Count >= ServerRules.Of.Battle.ItemsOnSea) return;
        var free = room.Map.Items.Except(_sea.Select(item => item.At)).ToArray();
        if (free.Length == 0) return;
        var at = room.Dice.Pick(free);
        _sea.Add((new Item { ItemID = ++_last, Type = Throw(), X = (int)at.X, Z = (int)at.Y }, at));
        room.Tell(List());
    }

    public void Tell(Fighter me) => me.Caller?.Send(List());

    void Pick()
    {
        foreach (var (item, at) in _sea.ToArray())
        {
            float reach = ServerRules.Of.Battle.PickupRadius;
            var finder = room.Fighters.Where(fighter => fighter.IsAfloat && fighter.Trans != null && Vector2.Distance(fighter.At, at) <= reach)
                .MinBy(fighter => Vector2.Distance(fighter.At, at));
            if (finder == null) continue;
            _sea.Remove((item, at));
            room.Tell(new PickupItem { PlayerId = finder.Id, ItemID = item.ItemID, Type = item.Type, Param = Use(finder, item.Type) });
            room.Tell(List());
        }
    }

    /// <summary>Gives a thing to somebody; tells how many gems it was.</summary>
    int Use(Fighter finder, int kind)
    {
        var row = Row(kind);
        if (kind == BattleItems.Repair) _recovery.Heal(finder, finder.FullHp * row.Param / 100.0);
        if (kind != BattleItems.Gems)
        {
            finder.Items[kind] = Math.Max(room.Now, finder.Items.GetValueOrDefault(kind)) + row.Dur;
            return 0;
        }
        if (finder.IsBot || finder.Info.GemPicks + finder.Record.ItemGemPick >= row.MaxNum) return 0;
        finder.Record.ItemGemPick++;
        finder.Record.ItemGemValue += row.Param;
        return row.Param;
    }

    int Throw()
    {
        var kinds = Config.battle_item.All;
        int dice = room.Dice.Next(kinds.Sum(kind => kind.Rate[0]));
        return kinds.First(kind => (dice -= kind.Rate[0]) < 0).Id;
    }

    ItemSync List() => new() { Items = { _sea.Select(item => item.Item) } };
}
