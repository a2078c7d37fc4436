using static Engine.Place;

namespace Korvane;

/// <summary>All spare pieces of a ship or a captain for tokens: they lie on one pan of a balance, the tokens on the other.</summary>
public abstract class PieceSale : BaseDialog
{
    /// <summary>What the sale should bring.</summary>
    public required Text Value { get; init; }
    public required Pile Tokens { get; init; }

    /// <summary>What is sold.</summary>
    public required Node Goods { get; init; }

    protected abstract bool IsCaptain { get; }

    string Token => IsCaptain ? "captain-token" : "parts-token";

    public void Sell()
    {
        if (Animationing) return;
        SoundMgr.Play("ButtonOn");
        Run(ISell());
    }

    public void Close() => CloseAnim("ButtonOff");

    /// <summary>The tokens gained; 0 is a refusal.</summary>
    protected abstract Routine<int> Ask();

    protected void Begin(int gain)
    {
        Value.Content = $"+{LanguagesTool.Number(gain)}";
        Tokens.Show("Icon/" + Token, gain);
    }

    async Routine ISell()
    {
        int gain = await MenuMgr.Ins!.Busy(Ask());
        CloseAnim();
        if (gain > 0) MenuMgr.Ins!.Show<GetPartsTokenMgr>().Init(gain, IsCaptain);
    }

    protected static (Node Goods, Pile Tokens) Pans() => (new Node("Goods", Balance.Load), new Pile { Largest = 63 });

    /// <param name="title">A key such as "[[garage_pieces]]".</param>
    protected static Node Build(PieceSale dialog, string title) => Widgets.Board(dialog,
        Area(300, 144, 1320, 840, Middle), new LanguageLabel { Value = title }, dialog.Close, "Ribbon",
        Widgets.Picture("Light", Box(960, 960).On(Top).At(0, 150), "Skin/Halo"),
        Balance.Build(Box(0, 0).On(Top).At(0, -156), out _, dialog.Goods, new Node("Tokens", Balance.Load) { dialog.Tokens }, rest: 3),
        Widgets.PriceButton("Sell", Box(588, 144).On(Bottom).At(0, 30), new LanguageLabel { Value = "[[garage_sell]]" },
            dialog.Value, Widgets.On(dialog.Sell), "Action", dialog.Token));
}
