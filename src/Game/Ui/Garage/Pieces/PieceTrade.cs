using static Engine.Place;

namespace Korvane;

/// <summary>Pieces for tokens: how many, and what they cost.</summary>
public abstract class PieceTrade : BaseDialog
{
    int _price;

    public LanguageLabel Name { get; } = new();
    public Text ProgressText { get; } = new(Lettering.Number.At(46));
    public HowMany HowMany { get; } = new();
    public Text Cost { get; } = new(Lettering.Number);

    protected static MenuMgr Menu => MenuMgr.Ins!;

    /// <summary>Opens the choice of how many, or tells why there is none.</summary>
    /// <param name="complete">Said when no more pieces are needed.</param>
    /// <param name="price">Tokens for one piece.</param>
    public static void Offer<T>(PieceNeed need, string complete, int tokens, int price, Action<T> setUp) where T : PieceTrade
    {
        bool canTrade = !need.IsTop && tokens >= price;
        SoundMgr.Play(canTrade ? "ButtonOn" : "ErrorSound");
        if (canTrade) setUp(Menu.Show<T>());
        else if (need.IsTop) Menu.ShowPromptDialog(complete, 1);
        else Menu.ShowTips("[[exchange_parts_token_not_enough]]");
    }

    public void Exchange()
    {
        SoundMgr.Play("ButtonOn");
        Run(IExchange());
    }

    public void Close() => CloseAnim("ButtonOff");

    /// <summary>Buys so many.</summary>
    /// <returns>Why they can't be had; null if they can.</returns>
    protected abstract Routine<string?> Buy(int num);

    /// <param name="price">Tokens for one piece.</param>
    protected void Begin(string name, PieceNeed need, int tokens, int price)
    {
        (Name.Value, ProgressText.Content, _price) = (name, $"{need}", price);
        HowMany.SetRange(1, Math.Min(tokens / price, need.Remaining));
    }

    /// <summary>Shows the chosen number, and what it costs.</summary>
    protected virtual void Weigh(int num, int cost) => Cost.Content = LanguagesTool.Number(cost);

    protected override void OnCreated() => HowMany.Changed += num => Weigh(num, num * _price);

    async Routine IExchange()
    {
        string? refusal = await Menu.Busy(Buy(HowMany.Value));
        Menu.ShowTips(refusal ?? "[[exchange_parts_tips]]");
        if (refusal == null) CloseAnim();
    }

    /// <param name="show">What is traded, above the choice.</param>
    protected static Node Build(PieceTrade dialog, string token, params Node[] show) =>
        Widgets.Board(dialog, Area(300, 126, 1320, 894, Middle), dialog.Name, dialog.Close, "RibbonBlue",
        [
            .. show, dialog.HowMany.Build(Box(1056, 96).On(Bottom).At(0, 180)),
            Widgets.PriceButton("Exchange", Box(588, 126).On(Bottom).At(0, 30), dialog.Cost, Widgets.On(dialog.Exchange), "Action", token),
        ]);
}
