namespace Korvane;

/// <summary>Tokens buy pieces of captains who can still be promoted. Each portrait is a puzzle.</summary>
public sealed partial class ExchangeCaptainPartsMgr : BaseDialog, IDraws, ISingle<ExchangeCaptainPartsMgr>
{
    public static ExchangeCaptainPartsMgr? Ins => ISingle<ExchangeCaptainPartsMgr>.Ins;

    /// <summary>Lines them up.</summary>
    public required Node Content { get; init; }

    public required Node Tips { get; init; }

    /// <summary>By captain. The set stays while the dialog is open.</summary>
    public OrderedDictionary<int, ExchangeCaptainItemUI> Items { get; } = [];

    public void Draw()
    {
        foreach (var item in Items.Values) item.RefreshNum();
    }

    public void Close() => CloseAnim("ButtonOff");

    protected override void OnCreated()
    {
        int league = GameData.GetArenaLvByScore(GameData.MyPlayerInfo!.BestScore);
        foreach (var captain in GameData.AllCaptains.Values
            .Where(captain => captain.Owned && Config.captains.Find(captain.CfgId) is { } row && row.UnlockArena <= league && captain.Lv < row.Sp1.Count - 1)
            .OrderByDescending(captain => captain.Lv).ThenByDescending(captain => Config.captains.Of(captain.CfgId).Quality))
        {
            var cell = Cell();
            Content.Add(cell);
            (Items[captain.CfgId] = cell.Get<ExchangeCaptainItemUI>()).Init(captain);
        }
        Tips.Active = Items.Count == 0;
    }
}
