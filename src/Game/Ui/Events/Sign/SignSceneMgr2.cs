using static Engine.Place;

namespace Korvane;

/// <summary>
/// Three cards lie face down. One is chosen, lights up, and is turned over by a press. Nothing in the menu leads here: who opens it says
/// what lies under the cards, and takes the chosen one.
/// </summary>
public sealed class SignSceneMgr2 : BaseDialog
{
    static readonly Prize[] _usual = [new(PrizeKind.Gem, 10), new(PrizeKind.Gem, 20), new(PrizeKind.Gem, 30)];

    bool _isAnimationing;

    public required SignBaseItemUI[] Items { get; init; }
    public required Node Light { get; init; }

    /// <summary>Until when the chosen card can be turned over.</summary>
    public required Node RemainingBg { get; init; }
    public required Countdown RemainingTime { get; init; }

    public required Image WhiteBg { get; init; }

    /// <summary>Called with the card that was turned over, from 0.</summary>
    public event Action<int>? Received;

    public void Init(IReadOnlyList<Prize> prizes, DateTimeOffset end)
    {
        RemainingTime.End = end;
        for (int i = 0; i < Items.Length; i++) Items[i].Init(prizes[i]);
    }

    /// <summary>The others dim, and a bubble over the card says how long it waits.</summary>
    public void OnClick(SignBaseItemUI card)
    {
        if (_isAnimationing || Items.Any(item => item.IsChosen)) return;
        SoundMgr.Play("ButtonOn");
        card.IsChosen = true;
        (RemainingBg.AnchoredX, Light.AnchoredX, Light.Active) = (card.Node.AnchoredX, card.Node.AnchoredX, true);
        Run(IChoose(card));
    }

    public void OnReceive(SignBaseItemUI card)
    {
        if (_isAnimationing || !card.IsChosen || card.IsOpen) return;
        SoundMgr.Play("ButtonOn");
        Run(ITurn(card));
    }

    public void Close() => CloseAnim("ButtonOff");

    protected override void OnCreated()
    {
        Init(_usual, GameData.Now.AddDays(1));
        (Light.Active, RemainingBg.Scale, WhiteBg.Alpha) = (false, 0, 0);
        _ = Light.Get<Image>().FadeTo(0.4f, 0.8f).Looping(Loop.PingPong);
    }

    async Routine IChoose(SignBaseItemUI card)
    {
        _isAnimationing = true;
        await Wait.All([.. Items.Select(item => item.Get<Group>().FadeTo(item == card ? 1 : 0.3f, 0.3f))]);
        await RemainingBg.ScaleTo(1.2f, 0.1f);
        await RemainingBg.ScaleTo(1, 0.08f);
        _isAnimationing = false;
    }

    async Routine ITurn(SignBaseItemUI card)
    {
        _isAnimationing = true;
        WhiteBg.Node.AnchoredX = card.Node.AnchoredX;
        card.Node.ToFront();
        WhiteBg.Node.ToFront();
        await Wait.All(card.Node.ScaleTo(1.5f, 0.2f), WhiteBg.FadeTo(1, 0.2f));
        (Light.Active, RemainingBg.Scale) = (false, 0);
        card.Open();
        await WhiteBg.FadeTo(0, 0.3f);
        await Wait.Seconds(0.7f);
        await card.Node.ScaleTo(1.6f, 0.13f);
        await card.Node.ScaleTo(1, 0.25f);
        _isAnimationing = false;
        Received?.Invoke(Array.IndexOf(Items, card));
    }

    [Template("Scenes/SignPanel2")]
    static Node Build()
    {
        SignSceneMgr2 dialog = null!;
        var cards = new SignBaseItemUI[3];
        Node[] nodes = [.. cards.Select((_, i) => SignBaseItemUI.Build(Box(360, 504).At((i - 1) * 410, -36), card => dialog.OnClick(card), card => dialog.OnReceive(card), out cards[i]))];
        var time = new Text(Lettering.Number);
        dialog = new SignSceneMgr2
        {
            Items = cards, Light = Widgets.Picture("Light", Box(640, 780).At(0, -36), "Skin/Glow"), RemainingTime = new Countdown(),
            RemainingBg = Widgets.Timer("RemainingBg", Box(270, 60).At(0, 270), time), WhiteBg = new Image { Color = Palette.Foam, TakesTouches = false },
        };
        time.Node.Add(dialog.RemainingTime);
        return Widgets.Window(dialog, Box(1320, 780), new LanguageLabel { Value = "[[sign_title]]" }, dialog.Close,
            dialog.Light, new Node("Bottom", Fill) { nodes, new Node("WhiteBg", Box(360, 504).At(0, -36)) { dialog.WhiteBg } }, dialog.RemainingBg);
    }
}
