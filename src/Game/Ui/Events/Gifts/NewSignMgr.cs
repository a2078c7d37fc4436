using static Engine.Place;

namespace Korvane;

/// <summary>Gifts for the first eight days.</summary>
public sealed class NewSignMgr : GiftDaysPanel
{
    const int Days = 8;

    /// <summary>How much of the height the gifts have, below the picture.</summary>
    const float Below = 0.65f;

    /// <summary>Says what the last one is.</summary>
    public required LanguageLabel Des { get; init; }

    public required Image Best { get; init; }

    protected override IReadOnlyList<Prize> Gifts => [.. Config.new_sign.All.Select(Prize.Of)];
    protected override int Taken => GameData.NewSignIndex;
    protected override bool IsDue => Due.NewSign;
    protected override Routine<bool> Ask(int day) => MainClient.Ins!.ReceiveNewSign(day);

    public override void Draw()
    {
        base.Draw();
        Des.UpdateParams(Gifts[^1].Amount);
        Best.Sprite = Gifts[^1].Sprite;
    }

    [Template("Scenes/NewSignPanel")]
    static Node Build()
    {
        NewSignMgr panel = null!;
        var days = new GiftDayUI[Days];
        Node[] cells = [.. days.Select((_, i) => Day(Spot(12 + i * 154, 0, 144, 306), out days[i]))];
        panel = new NewSignMgr
        {
            Items = days, Best = new Image(), Des = new LanguageLabel { Value = "[[new_sign_des]]" },
            Btn = Widgets.TextButton("Btn", Spot(384, 354, 480, 144), "[[receive]]", Widgets.On(() => panel.Sign()), "Action", size: 64),
        };
        return Frame("NewSignPanel", Fill, panel,
            // The larger the window, the larger is what comes last.
            new Node("Picture", Fill with { AnchorMin = new(0, Below) })
            {
                new Clip(), Widgets.Picture("Sea", Fill, "Skin/Backdrop"),
                new Node("Last", Box(0, 0).On(new(0.78f, 0.5f)))
                {
                    Widgets.Picture("Halo", Box(900, 900), "Skin/Halo"), new Node("Rays", Box(2000, 2000)) { new Image("Skin/Rays"), new Turning() },
                },
                new Node("Best", new(new(0.78f, 0), new(0.78f, 1), Middle, default, new(600, -30))) { panel.Best },
                Widgets.Picture("Depth", Inset(-3, -3, -3, 0), "Skin/Depth"), Widgets.Label("Des", Box(690, 168).On(Left).At(42, 0), panel.Des, Lettering.Title.At(46), Align.Left),
            },
            new Node("Days", Fill with { AnchorMax = new(1, Below) }) { new Node("Row", Box(1248, 498)) { cells, panel.Btn } });
    }

    static Node Day(Place place, out GiftDayUI day)
    {
        var card = PrizeInfo.Card("Gift", Spot(0, 48, 144, 258), out var gift);
        day = new GiftDayUI { Gift = gift, Day = new LanguageLabel { Value = "[[events_day]]" }, Light = Widgets.Picture("Light", Spot(0, 48, 144, 258), "Skin/Chosen") };
        return new Node("Day", place) { day, day.Light, card, Widgets.Label("Text", Spot(0, 3, 144, 36), day.Day, Lettering.Small.At(24)) };
    }
}
