using static Engine.Place;

namespace Korvane;

/// <summary>Two tickets for the season: what each one opens stands on it, and its price on the part that is torn off.</summary>
public sealed class BattlePassVipMgr : BaseDialog, IDraws
{
    static MenuMgr Menu => MenuMgr.Ins!;

    public void Btn1Onclick() => Ask("[[buy_bp_vip1_tips]]", Passes.Plain);

    /// <summary>Who has nearly finished is warned.</summary>
    public void Btn2Onclick()
    {
        if (BattlePassSceneMgr.Ins != null && !PassLevel.HasRoomForPremium) Ask("[[bp_buy_vip2_tips]]", Passes.Premium);
        else Run(Buy(Passes.Premium));
    }

    /// <summary>Who has a pass has nothing more to buy here, also when he hears of it late.</summary>
    public void Draw()
    {
        if (PassLevel.HasVip) CloseAnim();
    }

    public void Close() => CloseAnim("ButtonOff");

    static string ProductOf(int row) => Config.iaps_shop.Find(row)?.ProductId ?? "";

    void Ask(string question, int row)
    {
        SoundMgr.Play("ButtonOn");
        Menu.ShowPromptDialog(question, 2).SetBtn1ClickedEvent(() => Run(Buy(row)));
    }

    static async Routine Buy(int row) => await IapMediater.Ins!.BuyProductID(ProductOf(row));

    [Template("Scenes/BattlePassVipPanel")]
    static Node Build()
    {
        var dialog = new BattlePassVipMgr();
        var plain = new PassTicket
        {
            Paper = "Ticket", Name = "[[bp_vip1]]", Gains = ["[[bp_vip_gain1]]", "[[bp_vip_gain2]]", "[[bp_vip_gain3]]"],
            Product = ProductOf(Passes.Plain), Buy = dialog.Btn1Onclick, Look = "Confirm",
        };
        var best = new PassTicket
        {
            Paper = "TicketGold", Name = "[[bp_vip2]]", Gains = ["[[bp_premium_gain1]]", "[[bp_premium_gain2]]", "[[bp_premium_gain3]]"],
            Product = ProductOf(Passes.Premium), Buy = dialog.Btn2Onclick, Look = "Action",
        };
        return Widgets.Showcase(dialog, "[[bp_season_name]]", dialog.Close, OpenSea.Frame(hasPurses: false),
            Widgets.Picture("Glow", Area(708, 6, 1248, 1248, Middle), "Skin/Glow"),
            plain.Build(Area(264, 216, 648, 828, Middle)),
            best.Build(Area(1008, 216, 648, 828, Middle), new Node("Levels", Spot(408, 78, 186, 216))
            {
                new Image("Skin/PassShieldOn"), new Node("Number", Inset(18, 54, 18, 24)) { new Text(Lettering.Number.At(96)) { Content = $"{PassLevel.AtOnce}" } },
                Widgets.Icon("Up", Box(90, 90).On(TopRight).Around(Middle).At(-9, 12), "upgrade"),
            }));
    }
}
