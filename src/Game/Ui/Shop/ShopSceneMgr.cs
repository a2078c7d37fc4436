namespace Korvane;

/// <summary>The shop: a stall with shelves, and special offers in front of it.</summary>
public sealed partial class ShopSceneMgr : Component, ISingle<ShopSceneMgr>, IDraws
{
    const float ScrollTime = 0.3f;

    Tween? _scroll;

    public static ShopSceneMgr? Ins => ISingle<ShopSceneMgr>.Ins;

    public required ScrollView View { get; init; }
    internal PromotionPanelUI Offers { get; init; } = null!;

    /// <summary>Moves to the middle when there are no offers beside it.</summary>
    public required Node Stall { get; init; }

    /// <summary>The shelves, from <see cref="ShopSection.Pieces"/> on.</summary>
    public required IReadOnlyList<Node> Shelves { get; init; }

    /// <summary>On the way to the pieces: the free chest has come, or there are goods that he has not seen.</summary>
    public required Node Dot { get; init; }

    static MenuMgr Menu => MenuMgr.Ins!;

    /// <summary>Whether the player has come so far.</summary>
    public static bool IsUnlocked => GameData.GetArenaLvByScore(GameData.MyPlayerInfo!.BestScore) >= Config.unlock_sys.Row.Shop;

    /// <summary>Whether the player can go there now. Who has not come so far yet is told when.</summary>
    public static bool CanOpen() => Menu.IsOpenFrom(Config.unlock_sys.Row.Shop) && Menu.CanTouch;

    /// <summary>The way to the shop. If it is there already, it turns to that shelf.</summary>
    /// <returns>Whether it leads there now.</returns>
    public static bool Open(ShopSection section)
    {
        if (!CanOpen()) return false;
        SoundMgr.Play("ButtonOn");
        if (Menu.Opened<ShopSceneMgr>() is { } shop) shop.ChangeToIndex(section);
        else Menu.Play(Opening(section));
        return true;
    }

    public void ChangeToIndex(ShopSection section, bool withAnimation = true)
    {
        float from = View.Offset, to = section <= ShopSection.Pieces ? 0 : Math.Min(View.MaxOffset, -Shelves[(int)section - 1].AnchoredY - UnderAwning);
        View.StopMovement();
        _scroll?.Stop();
        if (withAnimation) _scroll = View.Node.Animate(ScrollTime, () => t => View.Offset = float.Lerp(from, to, t));
        else View.Offset = to;
    }

    public void BackMain()
    {
        GameData.SaveShopRefreshDay();
        Menu.Close(this);
    }

    public void Draw()
    {
        Offers.Draw();
        bool hasOffers = Offers.HasOffers;
        Offers.Node.Active = hasOffers;
        Stall.AnchoredX = hasOffers ? Beside : Alone;
    }

    /// <summary>New goods come when their time has, but not while a chest is being opened.</summary>
    protected override void OnCreated() => Node.Add(new Renews(() => GameData.ShopRefreshTime, Refresh) { MayAsk = () => !Menu.OpenBoxCamPanel.Active });

    protected override void OnShown()
    {
        SoundMgr.Stop("TavernSound");
        SoundMgr.Stop("DockSound");
    }

    protected override void OnFrame() => Dot.Active = Due.Shop;

    static async Routine Opening(ShopSection section)
    {
        bool isStale = GameData.ShopChestList.Count == 0 || GameData.ShopRefreshTime <= GameData.Now;
        if (isStale) await Menu.Busy(MainClient.Ins!.RefreshShop());
        if (section == ShopSection.Offers && GameData.IsGiftDue) section = ShopSection.Pieces;
        Menu.Open<ShopSceneMgr>(shop => shop.ChangeToIndex(section, withAnimation: false));
    }

    static async Routine Refresh(MainClient client)
    {
        await Menu.Busy(client.RefreshShop());
        Menu.Opened<PromotionBoxDialog>()?.Node.Destroy();
    }
}
