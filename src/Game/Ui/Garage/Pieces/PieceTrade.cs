using Msg;
using static Engine.Place;

namespace Korvane;

/// <summary>Pieces for tokens: how many, and what they cost.</summary>
public abstract class PieceTrade : BaseDialog
{
    int _price;

    public required LanguageLabel Name { get; init; }
    public required Text ProgressText { get; init; }
    public required HowMany HowMany { get; init; }
    public required Text Cost { get; init; }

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

    protected abstract Routine<Enum> Ask(int num);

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
        var rlt = await Menu.Busy(Ask(HowMany.Value));
        if (rlt is ExchangeShipPartsA.Types.Rlt.Success or ExchangeCaptainPartsA.Types.Rlt.Success)
        {
            Menu.ShowTips("[[exchange_parts_tips]]");
            CloseAnim();
        }
        else Menu.ShowTips(rlt is ExchangeShipPartsA.Types.Rlt.ErrNotEnoughToken or ExchangeCaptainPartsA.Types.Rlt.ErrNotEnoughToken ? "[[exchange_parts_token_not_enough]]" : "[[refused]]");
    }

    /// <param name="show">What is traded, above the choice.</param>
    protected static Node Build(PieceTrade dialog, Node choice, string token, params Node[] show) =>
        Widgets.Board(dialog, Area(300, 126, 1320, 894, Middle), dialog.Name, dialog.Close, "RibbonBlue",
        [
            .. show, choice,
            Widgets.PriceButton("Exchange", Box(588, 126).On(Bottom).At(0, 30), dialog.Cost, Widgets.On(dialog.Exchange), "Action", token),
        ]);

    protected static Node Choice(out HowMany howMany) => Widgets.HowMany("HowMany", Box(1056, 96).On(Bottom).At(0, 180), out howMany);
}
