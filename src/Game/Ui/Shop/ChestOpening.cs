namespace Korvane;

/// <summary>Opens a chest that was just got. Its cards lie ready.</summary>
static class ChestOpening
{
    /// <summary>The look of chests that come with a holiday, and that of free ones.</summary>
    public const int Holiday = -1, Free = 2;

    /// <param name="look">Instead of what its table says.</param>
    public static void Show(int chestId, int? league = null, int? look = null)
    {
        var row = Config.chest.Of(chestId);
        var cards = CardResourceMgr.Ins!;
        cards.LoadBoxObjs(look ?? row.Type - 1, row.Quality[league ?? GameData.MyArenaLv()]);
        cards.LoadCardObjs();
        MenuMgr.Ins!.ShowOpenBoxPanel();
    }
}
