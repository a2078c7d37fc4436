using Google.Protobuf.Collections;

namespace Korvane;

/// <summary>
/// The rows of a configuration table in its newest copy, asked of the table's own name:
/// <c>Config.ships.Of(5).Name</c>, <c>Config.country.Find("de")?.Flag</c>, <c>Config.game_config.Row.MaxLv</c>.
/// </summary>
public static class Rows
{
    extension<TKey, TRow>(Config.Table<TKey, TRow>) where TKey : notnull where TRow : class
    {
        /// <summary>The row that must be there.</summary>
        public static TRow Of(TKey key) => Newest<TKey, TRow>().GetRecord(key) ?? throw new KeyNotFoundException($"{Place<TRow>.Table} has no row {key}");

        /// <summary>Null when there is no such row.</summary>
        public static TRow? Find(TKey key) => Newest<TKey, TRow>().GetRecord(key);

        public static RepeatedField<TRow> All => Newest<TKey, TRow>().Rows;
    }

    extension<TRow>(Config.Table<int, TRow>) where TRow : class
    {
        /// <summary>The rules of a table that has but one row.</summary>
        public static TRow Row => Newest<int, TRow>().GetRecord(1) ?? throw new KeyNotFoundException($"{Place<TRow>.Table} has no row 1");
    }

    static Config.Table<TKey, TRow> Newest<TKey, TRow>() where TKey : notnull where TRow : class =>
        (Config.Table<TKey, TRow>)CfgMgr.GetTable(Place<TRow>.Index);

    /// <summary>A row's class lies within its table's.</summary>
    static class Place<TRow>
    {
        public static readonly string Table = typeof(TRow).DeclaringType!.DeclaringType!.Name;
        public static readonly int Index = CfgMgr.PlaceOf(Table);
    }
}
