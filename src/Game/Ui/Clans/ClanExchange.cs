using static Engine.Place;

namespace Korvane;

/// <summary>Something is pressed into something else for the clan. The player chooses how much of it.</summary>
public abstract class ClanExchange : BaseDialog
{
    public HowMany HowMany { get; } = new();
    public Text Cost { get; } = new(Lettering.Number.At(76));
    public Text Num { get; } = new(Lettering.Number.At(76));

    protected static MyPlayer Me => GameData.MyPlayerInfo!;
    protected static MenuMgr Menu => MenuMgr.Ins!;
    protected static MainClient Client => MainClient.Ins!;
    protected static Config.clan.Types.Record Rules => Config.clan.Row;

    /// <summary>As many as can be paid.</summary>
    protected abstract int Most { get; }

    /// <summary>What so many cost, and bring.</summary>
    protected abstract (int Cost, int Gain) Deal(int count);

    /// <summary>Tells who can't pay what he lacks.</summary>
    protected abstract bool CanPay(int count);

    /// <returns>Why it can't be had; null if it can.</returns>
    protected abstract Routine<string?> Buy(int count);

    protected override void OnStarted()
    {
        base.OnStarted();
        HowMany.Changed += Show;
        HowMany.SetRange(1, Math.Max(1, Most));
    }

    void Show(int count)
    {
        var (cost, gain) = Deal(count);
        (Cost.Content, Num.Content) = ($"−{LanguagesTool.Number(cost)}", $"+{LanguagesTool.Number(gain)}");
    }

    void Exchange()
    {
        bool canPay = CanPay(HowMany.Value);
        SoundMgr.Play(canPay ? "ButtonOn" : "ErrorSound");
        if (canPay) Run(IExchange());
    }

    async Routine IExchange()
    {
        string? refusal = await Menu.Busy(Buy(HowMany.Value));
        Menu.ShowTips(refusal ?? "[[exchange_parts_tips]]");
        if (refusal == null) CloseAnim();
    }

    /// <param name="pays">The icon of what it costs.</param>
    protected static Node Make(ClanExchange exchange, string title, string pays, string gets) =>
        Widgets.WithPurses(Widgets.Window(exchange, Area(360, 150, 1200, 888, Middle), new LanguageLabel { Value = title }, () => exchange.CloseAnim("ButtonOff"),
            Widgets.Icon("Owned", Spot(30, 66, 72, 72), "clan-token"),
            new Node("Progress", Spot(114, 60, 240, 54)) { new Text(Lettering.Number.At(44)) { Align = Align.Left }, new Amount { Follows = () => GameData.OwnClan?.Token ?? 0 } },
            Widgets.Words("Owner", Spot(115, 105, 270, 36), "[[clan_tokens]]", Lettering.Small.In(Palette.Wood), Align.Left),
            Widgets.Picture("Press", Spot(386, 78, 380, 402), "Skin/TokenPress"), Widgets.Icon("Pressed", Spot(536, 320, 80, 80), gets),
            Side("Pays", 36, pays, exchange.Cost), Side("Gets", 786, gets, exchange.Num), Widgets.Picture("Table", Spot(18, 474, 1116, 30), "Skin/Workbench"),
            exchange.HowMany.Build(Spot(51, 528, 1050, 96)),
            Widgets.TextButton("Exchange", Box(528, 120).On(Bottom).At(0, 24), "[[clan_exchange]]", Widgets.On(exchange.Exchange), "Action", size: 58)));

    static Node Side(string name, float x, string icon, Text amount) => new(name, Spot(x, 180, 330, 300))
    {
        new Node("Amount", new(TopLeft, TopRight, Top, default, new(0, 96))) { amount },
        Widgets.Icon("Thing1", Box(96, 96).On(Bottom).At(-84, 0), icon),
        Widgets.Icon("Thing2", Box(96, 96).On(Bottom), icon), Widgets.Icon("Thing3", Box(96, 96).On(Bottom).At(84, 0), icon),
        Widgets.Icon("Thing4", Box(96, 96).On(Bottom).At(-42, 62), icon), Widgets.Icon("Thing5", Box(96, 96).On(Bottom).At(42, 62), icon),
    };
}
