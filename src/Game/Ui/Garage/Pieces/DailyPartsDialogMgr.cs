using Msg;

namespace Korvane;

/// <summary>What has come for one ship today: pieces of each of her four modules for gems, each only once.</summary>
public sealed partial class DailyPartsDialogMgr : BaseDialog, IDraws
{
    const string OnOffer = "0";

    public required LanguageLabel Name { get; init; }
    public required Countdown RemaingingTime { get; init; }

    /// <summary>By module.</summary>
    public required DailyPartItem[] Items { get; init; }

    public int ShipId { get; private set; }

    static MenuMgr Menu => MenuMgr.Ins!;

    public void Init(int shipId)
    {
        ShipId = shipId;
        Draw();
    }

    public void Draw()
    {
        if (ShipId == 0) return;
        var plan = new ShipPlan(GameData.AllShips[ShipId]);
        var offer = GameData.DailyShopPiceList.GetValueOrDefault(ShipId);
        Name.Value = plan.Row.Name;
        RemaingingTime.End = GameData.ShopRefreshTime;
        int wanted = MostWanted(plan, offer), price = Price(offer);
        for (int i = 0; i < Items.Length; i++)
            Items[i].Show(plan, ShipPlan.Modules[i], IsOnOffer(offer, i) ? offer!.Num : 0, price, i == wanted);
    }

    public void BuyPart(ModuleType module)
    {
        SoundMgr.Play("ButtonOn");
        if (Menu.CheckDiamondEnough(Price(GameData.DailyShopPiceList.GetValueOrDefault(ShipId)))) Run(Buy(module));
    }

    public void Close() => CloseAnim("ButtonOff");

    protected override void OnCreated() => Node.Add(new Renews(() => GameData.ShopRefreshTime, client => Menu.Busy(client.RefreshShop())));

    static bool IsOnOffer(DailyPice? offer, int module) => offer?.State.Split(',').ElementAtOrDefault(module) == OnOffer;

    /// <summary>The module on offer that waits for most pieces, or -1.</summary>
    static int MostWanted(ShipPlan plan, DailyPice? offer)
    {
        int Lack(int i) => plan.Need(ShipPlan.Modules[i]) is { IsTop: false } need && IsOnOffer(offer, i) && !plan.Ship.Modules[i].IsActived ? need.Need - need.Held : 0;
        int wanted = Enumerable.Range(0, ShipPlan.Modules.Count).MaxBy(Lack);
        return Lack(wanted) > 0 ? wanted : -1;
    }

    static int Price(DailyPice? offer) => offer == null ? 0 : Prices.DailyPieces(offer.ShipId, offer.Num);

    async Routine Buy(ModuleType module)
    {
        if (await Menu.Busy(MainClient.Ins!.BuyDailyPice(ShipId, module)) != BuyDailyPiceA.Types.Rlt.Success) Menu.ShowTips("[[refused]]");
    }
}
