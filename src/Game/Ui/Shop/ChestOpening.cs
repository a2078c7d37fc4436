namespace Korvane;

/// <summary>Opens a chest that was just got. Its cards lie ready.</summary>
static class ChestOpening
{
    /// <summary>The look of chests that come with a holiday, and that of free ones.</summary>
    public const int Holiday = -1, Free = 2;

    /// <param name="from">The screen that is shown again afterwards.</param>
    /// <param name="look">Instead of what its table says.</param>
    public static void Show(int chestId, TOpenBoxType from, int? league = null, int? look = null)
    {
        var row = CfgMgr.GetTable<Config.chest>().GetRecordById(chestId)!;
        var cards = CardResourceMgr.Ins!;
        cards.LoadBoxObjs(look ?? row.Type - 1, row.Quality[league ?? GameData.MyArenaLv()]);
        cards.LoadCardObjs();
        GameData.OpenBoxType = from;
        MenuMgr.Ins!.ShowOpenBoxPanel();
    }
}
