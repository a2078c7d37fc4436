using static Engine.Place;

namespace Korvane;

/// <summary>Two tickets for the season: what each one opens stands on it, and its price on the part that is torn off.</summary>
public sealed class BattlePassVipMgr : BaseDialog, IDraws
{
    const float AskPause = 5;

    float _nextLook;

    /// <summary>The smaller pass, and the premium one.</summary>
    public required PassTicket[] Tickets { get; init; }

    /// <summary>That the premium pass reaches at once.</summary>
    public required Text Levels { get; init; }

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

    protected override void OnFrame()
    {
        base.OnFrame();
        if ((_nextLook -= Time.RealDelta) > 0) return;
        _nextLook = AskPause;
        Levels.Content = $"{Config.battle_pass_config.Row.VipQuickOpenNum}";
        Tickets[0].Show(PriceOf(Passes.Plain));
        Tickets[1].Show(PriceOf(Passes.Premium));
    }

    static string ProductOf(int row) => Config.iaps_shop.Find(row)?.ProductId ?? "";

    /// <summary>Empty until the store has told it.</summary>
    static string PriceOf(int row) => IapMediater.Ins?.GetPriceByID(ProductOf(row)) ?? "";

    void Ask(string question, int row)
    {
        SoundMgr.Play("ButtonOn");
        Menu.ShowPromptDialog(question, 2).SetBtn1ClickedEvent(() => Run(Buy(row)));
    }

    static async Routine Buy(int row) => await IapMediater.Ins!.BuyProductID(ProductOf(row));

    [Template("Scenes/BattlePassVipPanel")]
    static Node Build()
    {
        BattlePassVipMgr dialog = null!;
        var tickets = new PassTicket[2];
        var levels = new Text(Lettering.Number.At(96));
        var plain = PassTicket.Build(Area(264, 216, 648, 828, Middle), "Ticket", "[[bp_vip1]]", ["[[bp_vip_gain1]]", "[[bp_vip_gain2]]", "[[bp_vip_gain3]]"], "Confirm", () => dialog.Btn1Onclick(), out tickets[0]);
        var best = PassTicket.Build(Area(1008, 216, 648, 828, Middle), "TicketGold", "[[bp_vip2]]", ["[[bp_premium_gain1]]", "[[bp_premium_gain2]]", "[[bp_premium_gain3]]"], "Action", () => dialog.Btn2Onclick(), out tickets[1],
            new Node("Levels", Spot(408, 78, 186, 216))
            {
                new Image("Skin/PassShieldOn"), new Node("Number", Inset(18, 54, 18, 24)) { levels },
                Widgets.Icon("Up", Box(90, 90).On(TopRight).Around(Middle).At(-9, 12), "upgrade"),
            });
        dialog = new BattlePassVipMgr { Tickets = tickets, Levels = levels };
        return Widgets.Showcase(dialog, "[[bp_season_name]]", dialog.Close, OpenSea.Frame(hasPurses: false),
            Widgets.Picture("Glow", Area(708, 6, 1248, 1248, Middle), "Skin/Glow"), plain, best);
    }
}
