namespace Korvane;

/// <summary>
/// The moment of joy: the chest springs open and gives out a card at each press, and at last all of them lie there together.
/// What is in it waits in <see cref="CardResourceMgr"/>; who opened the chest has seen to that.
/// </summary>
public sealed class OpenBoxSceneMgr : Component, IPress
{
    /// <summary>Steps of the grid in which the cards lie at last.</summary>
    const float Unit = 222, Step = 1.5f;
    const int Lanes = 3;

    const float FlightTime = 0.5f, SoundAfter = 0.3f, BigCard = 1.42f;
    const int Whirls = 4;
    const int Coins = 16, ManyCoins = 34;

    readonly List<Node> _cards = [];
    Job? _turning;
    Node? _box;

    /// <summary>Where the chest stands, in the world behind the canvas.</summary>
    public required Node Pos { get; init; }

    /// <summary>Single cards rise to this point, out of <see cref="Mouth"/>.</summary>
    public required Node CardP { get; init; }
    public required Fountain Mouth { get; init; }

    /// <summary>Light that bursts out when the lid flies up.</summary>
    public required Image Flash { get; init; }

    public required Node AllCardPanel { get; init; }

    /// <summary>Darkens the chest behind them.</summary>
    public required Node Shade { get; init; }

    public required Node Ribbon { get; init; }
    public required LanguageLabel Remaining { get; init; }
    public required Node TakeAll { get; init; }

    /// <summary>The card that is shown, from 1; one more than there are when all lie there.</summary>
    public int Num { get; private set; }

    static List<MyCard> Queue => CardResourceMgr.Ins!.Cards;

    bool IsLanding => _box != null && _cards.Count == 0 && !AllCardPanel.Active;

    protected override void OnShown()
    {
        Num = 1;
        foreach (var late in (Node[])[AllCardPanel, Shade, Ribbon, TakeAll]) late.Active = false;
        Remaining.Value = "";
        _box = CardResourceMgr.Ins!.BoxIns()!;
        _box.Get<Body>().Layer = OpenBoxView.Layer;
        _box.Add(new WonChest());
        Pos.Add(_box);
        Run(Begin());
    }

    protected override void OnFrame()
    {
        if (Input.Back || Input.Keys.WentDown(Key.Enter) || Input.Keys.WentDown(Key.Space)) GoOn();
    }

    protected override void OnHidden()
    {
        _box?.Destroy();
        _box = null;
        foreach (var card in _cards.Concat(AllCardPanel.Children)) card.Destroy();
        _cards.Clear();
    }

    /// <summary>Shows the next card, then all of them, then leaves.</summary>
    public void GoOn()
    {
        if (Num > Queue.Count) Close();
        else if (IsLanding) return;
        else if (Num < Queue.Count)
        {
            Num++;
            Give();
        }
        else if (_turning is not { IsRunning: true }) LayOut();
    }

    void IPress.OnPress(Pointer pointer) => GoOn();

    void IPress.OnRelease(Pointer pointer) { }

    async Routine Begin()
    {
        await _box!.Get<WonChest>().Land();
        if (Queue.Count > 0) Give();
        else Num = Queue.Count + 1;
    }

    void Give()
    {
        SoundMgr.Play("OpenBox");
        Play(_box!.Get<WonChest>().Give());
        var won = Queue[Num - 1];
        var card = CardResourceMgr.CardIns(won)!;
        var mgr = card.Get<CardMgr>();
        mgr.Init(won);
        mgr.IsBig = true;
        CardP.Add(card);
        _cards.Add(card);
        Ribbon.Active = false;
        Remaining.Value = Num < Queue.Count ? "[[chest_more]]" : "";
        Remaining.UpdateParams($"{Queue.Count - Num}");
        _turning = Play(TurnOver(_cards.Count - 1, won));
    }

    /// <summary>Out of the chest, turning as it rises, and a little too far before it rests.</summary>
    async Routine TurnOver(int index, MyCard won)
    {
        bool isBest = won.Index > 0 && won.Index % 4 == 0;
        Mouth.Burst(isBest ? ManyCoins : Coins);
        Flare(isBest ? 1.6f : 1);
        var card = _cards[index];
        var flight = Play(Rise(card));
        await Wait.Seconds(SoundAfter);
        SoundMgr.Play(isBest ? "GoodCard" : "NormalCard");
        await Wait.Until(() => !flight.IsRunning);
        Ribbon.Active = IsNewCaptain(won);
        if (index > 0) _cards[index - 1].Active = false;
    }

    void Flare(float size)
    {
        Flash.Node.StopTweens();
        (Flash.Node.Scale, Flash.Alpha) = (0.3f * size, 1);
        _ = Flash.Node.ScaleTo(size, 0.45f);
        _ = Flash.FadeTo(0, 0.45f);
    }

    async Routine Rise(Node card)
    {
        var from = CardP.ToLocal(Mouth.Node.Position);
        await card.Animate(FlightTime, () => t =>
        {
            card.LocalPosition = Vector3.Lerp(from, default, Ease.Out(t)) + new Vector3(0, 90 * MathF.Sin(t * MathF.PI), 0);
            // It whirls, and its face is on both sides.
            float size = float.Lerp(0.2f, BigCard * 1.08f, t);
            card.LocalScale = new(size * MathF.Abs(MathF.Cos((1 - t) * Whirls * MathF.PI)), size, size);
        });
        await card.ScaleTo(BigCard, 0.12f);
    }

    /// <summary>His first pieces have just come.</summary>
    static bool IsNewCaptain(MyCard won) =>
        won.Type == MyCard.CaptainPice && GameData.AllCaptains.TryGetValue(won.Id, out var captain) && !captain.Owned && captain.Pices == won.Num;

    void LayOut()
    {
        Num++;
        StopRoutines();
        foreach (var card in _cards) card.Destroy();
        _cards.Clear();
        Ribbon.Active = false;
        AllCardPanel.Active = Shade.Active = TakeAll.Active = true;
        SoundMgr.Play("ButtonOn");
        int count = Queue.Count, rows = (count + Lanes - 1) / Lanes;
        AllCardPanel.Scale = Math.Min(1, 3f / rows);
        for (int i = 0; i < count; i++)
        {
            var card = CardResourceMgr.CardIns(Queue[i])!;
            card.Get<CardMgr>().Init(Queue[i]);
            AllCardPanel.Add(card);
            card.Anchored = Unit * Step * PlaceOf(i, count);
            card.Get<CardMgr>().StartRotation(i * 0.03f);
        }
    }

    /// <summary>One row in the middle, or rows of three from the top; in steps of the grid.</summary>
    internal static Vector2 PlaceOf(int i, int count)
    {
        if (count <= Lanes) return new(i - count * 0.5f + 0.5f, 0);
        int rows = (count + Lanes - 1) / Lanes;
        return new(i % Lanes - 1, rows * 0.5f - i / Lanes - 0.5f);
    }

    void Close()
    {
        if (AllCardPanel.All<CardMgr>().Any(card => card.IsAnimationing)) return;
        SoundMgr.Play("ButtonOff");
        MenuMgr.Ins!.HideOpenBoxPanel();
    }
}
