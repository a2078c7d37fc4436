using static Engine.Place;

namespace Korvane;

/// <summary>A house of the harbour has a gift behind each window. One pair of shutters opens a day.</summary>
public sealed class TimeLimitSignMgr : GiftDaysPanel
{
    const int Days = 7, Upper = 4;

    int _taken;

    public required LanguageLabel Period { get; init; }

    protected override IReadOnlyList<Prize> Gifts => [.. Config.time_limit_sign.All.Select(Prize.Of)];

    /// <summary>The festival's end changes nothing in it.</summary>
    protected override int Taken => _taken;

    protected override bool IsDue => Due.Festival;

    /// <summary>After the last day the festival may count as over at once.</summary>
    protected override async Routine<bool> Ask(int day)
    {
        if (!await MainClient.Ins!.ReceiveTimeLimitSign(day)) return false;
        _taken = day;
        return true;
    }

    public override void Draw()
    {
        if (GameData.TimeLimitSignIndex >= 0) _taken = GameData.TimeLimitSignIndex;
        base.Draw();
        Period.Value = Dates.Period(GameData.TimeLimitSignTimeStr);
    }

    [Template("Scenes/TimeLimitSignPanel")]
    static Node Build()
    {
        TimeLimitSignMgr panel = null!;
        var days = new GiftDayUI[Days];
        Node[] windows = [.. days.Select((_, i) => Window(Spot(144 + i % Upper * 273 + (i < Upper ? 0 : 136), i < Upper ? 321 : 615, 159, 201), out days[i]))];
        panel = new TimeLimitSignMgr
        {
            Items = days, Period = new LanguageLabel(),
            Btn = Widgets.TextButton("Btn", Spot(366, 882, 540, 120), "[[receive]]", Widgets.On(() => panel.Sign()), "Action", size: 70),
        };
        return Frame("TimeLimitSignPanel", 1272, 1032, panel,
        [
            Widgets.Picture("House", Spot(60, 240, 1152, 780), "Skin/House"),
            Widgets.Label("Time", Spot(186, 144, 900, 60), panel.Period, Lettering.Title.At(40)),
            .. windows, panel.Btn,
        ]);
    }

    static Node Window(Place place, out GiftDayUI day)
    {
        var card = PrizeInfo.Card("Gift", Spot(0, 0, 159, 201), out var gift);
        Image[] shutters = [new("Skin/Shutter1"), new("Skin/Shutter1")];
        day = new GiftDayUI { Gift = gift, Day = new LanguageLabel(), Light = Widgets.Picture("Light", Fill, "Skin/HouseWindowLit"), Shutters = shutters };
        gift.Frame.Enabled = false;       // the window is its frame
        return new Node("Window", place)
        {
            day, Widgets.Picture("Dark", Fill, "Skin/HouseWindow"), day.Light,
            new Node("Left", Spot(0, 0, 78, 201)) { shutters[0] }, new Node("Right", Spot(81, 0, 78, 201)) { shutters[1] },
            card,
            new Node("Plaque", Box(60, 60).On(TopLeft).Around(Middle))
            {
                new Image("Skin/PlaceMedal1"), Widgets.Label("Day", Inset(6, 6, 6, 6), day.Day, Lettering.Chapter.At(34)),
            },
        };
    }
}
