using Msg;
using static Engine.Place;

namespace Korvane;

/// <summary>The clan's store: its goods stand on the counter, for the member's own clan tokens.</summary>
public sealed class ClanShopMgr : BaseDialog, IDraws
{
    const float PlateWidth = 297, Gap = 13;

    readonly List<ClanShopItemUI> _items = [];

    /// <summary>The plates below the goods.</summary>
    public required Node Content { get; init; }

    public required Countdown RemainingTime { get; init; }

    /// <summary>New goods at once, paid by the clan.</summary>
    public required Node ResetBtn { get; init; }
    public required Text ResetCost { get; init; }
    public required Image Banner { get; init; }
    public required Image Icon { get; init; }

    static MyPlayer Me => GameData.MyPlayerInfo!;
    static MenuMgr Menu => MenuMgr.Ins!;
    static int Price => Config.clan.Row.RefreshShopCost;

    public void Draw()
    {
        (Banner.Sprite, Icon.Sprite) = ($"GuildIcon/banner{Me.ClanIcon}", ShipResources.GuildIconIns(Me.ClanIcon));
        foreach (var item in _items) item.Draw();
    }

    public void Init(ClanShopA a)
    {
        RemainingTime.End = GameData.TimeIn(a.RefreshTime);
        ResetBtn.Active = ClanRights.Leads && !a.IsRefreshed;
        ResetCost.Content = LanguagesTool.Number(Price);
        foreach (var item in _items) item.Node.Destroy();
        _items.Clear();
        var goods = a.ShopItems.Where(good => Config.clan_shop.Find(good.CfgId) != null).ToList();
        foreach (var good in goods)
        {
            var item = ClanShopItemUI.Make(Spot((_items.Count - (goods.Count - 1) / 2f) * (PlateWidth + Gap) + 924 - PlateWidth / 2, 0, PlateWidth, 318), good);
            Content.Add(item.Node);
            _items.Add(item);
        }
        Get<ScreenFrame>().Show(ClanHall.Store([.. _items.Select(item => item.Model)]));
        Draw();
    }

    /// <summary>Without goods, or when new ones have come, it asks for them.</summary>
    protected override void OnCreated() => Node.Add(new Renews(() => RemainingTime.End, GetShopInfo));

    async Routine GetShopInfo(MainClient client) => Init(await Menu.Busy(client.GetClanShop()));

    void Refresh()
    {
        bool canPay = GameData.OwnClan?.Fund >= Price;
        SoundMgr.Play(canPay ? "ButtonOn" : "ErrorSound");
        if (canPay) Run(IRefresh());
        else Menu.ShowTips("[[clan_fund_not_enough]]");
    }

    async Routine IRefresh()
    {
        switch (await Menu.Busy(MainClient.Ins!.RefreshClanShop()))
        {
            case RefreshClanShopManuallyA.Types.Rlt.Success: break;
            case RefreshClanShopManuallyA.Types.Rlt.HasRefreshedErr: Menu.ShowTips("[[shop_has_reset]]"); break;
            case RefreshClanShopManuallyA.Types.Rlt.NotLeaderErr: Menu.ShowTips("[[job_not_match]]"); break;
            case RefreshClanShopManuallyA.Types.Rlt.NotEnoughFundErr: Menu.ShowTips("[[clan_fund_not_enough]]"); break;
            default: Menu.ShowTips("[[refused]]"); break;
        }
        await GetShopInfo(MainClient.Ins!);
    }

    [Template("Scenes/ClanShopDialog")]
    static Node Build()
    {
        ClanShopMgr shop = null!;
        var cost = new Text(Lettering.Number);
        shop = new ClanShopMgr
        {
            Content = new Node("Goods", Area(36, 726, 1848, 318, Bottom)), RemainingTime = new Countdown(), ResetCost = cost,
            Banner = new Image(), Icon = new Image(),
            ResetBtn = Widgets.PriceButton("Reset", Area(1464, 126, 420, 108, TopRight),
                new LanguageLabel { Value = "[[clan_shop_renew]]" }, cost, Widgets.On(() => shop.Refresh()), "Plain", "clan-fund"),
        };
        shop.ResetBtn.Active = false;
        return Widgets.Screen(shop, "[[clan_shop]]", () => shop.CloseAnim("ButtonOff"), new ScreenFrame { HasPurses = false, Scenery = _ => ClanHall.Store([]) },
            new Node("Banner", Area(822, 126, 276, 306, Top)) { shop.Banner, new Node("Icon", Box(204, 204).At(0, 12)) { shop.Icon } },
            shop.Content, shop.ResetBtn,
            Widgets.NewGoodsIn("Time", Area(1128, 45, 456, 54, TopRight), shop.RemainingTime),
            Widgets.Purse("Tokens", Area(1620, 42, 264, 60, TopRight), "clan-token", () => Me.ClanToken));
    }
}
