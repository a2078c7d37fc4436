using static Engine.Place;

namespace Korvane;

public sealed partial class SignSceneMgr
{
    /// <summary>The keeper of the light hands out the gifts.</summary>
    const int Keeper = 16;

    [Template("Scenes/SignPanel")]
    static Node Build()
    {
        SignSceneMgr sign = null!;
        var cost = new Text(Lettering.Number);
        sign = new SignSceneMgr
        {
            Rules = new LanguageLabel { Value = "[[sign_rules]]" },
            Des = new LanguageLabel { Value = "[[sign_taken]]" },
            View = new ScrollView(),
            Content = new Node("Content", new(TopLeft, TopRight, Top, default, new(-12, 0))) { new Stack { Lanes = Columns, Spacing = 12, Before = 9, After = 9 } },
            ReceiveBtn = Widgets.TextButton("ReceiveBtn", Box(420, 102).On(BottomRight).At(-30, 24), "[[receive]]", Widgets.On(() => sign.Receive()), "Action", size: 52),
            ReceiveBtn2 = Widgets.PriceButton("ReceiveBtn2", Box(420, 102).On(BottomRight).At(-30, 24),
                new LanguageLabel { Value = "[[receive]]" }, cost, Widgets.On(() => sign.Receive()), "Action", "gems"),
            SignCost = cost, HolidayImage = Widgets.Picture("HolidayImage", Box(120, 120).On(TopLeft).Around(Middle).At(12, 51), "sign_top_icon"),
        };
        var window = Widgets.Window(sign, Area(570, 84, 1296, 960, Middle), new LanguageLabel { Value = "[[sign_title]]" }, sign.Close,
            Widgets.Label("Des", Box(700, 42).On(TopLeft).At(36, -24), sign.Des, Lettering.Body.In(Palette.Wood), Align.Left),
            new Node("Days", Inset(27, 138, 27, 69)) { sign.View, sign.Content },
            Widgets.Label("Rules", Box(720, 72).On(BottomLeft).At(36, 39), sign.Rules, Lettering.Body.In(Palette.Wood), Align.Left),
            sign.ReceiveBtn, sign.ReceiveBtn2, sign.HolidayImage);
        window.Get("Bg").Add(new Node("Keeper", new(BottomLeft, TopLeft, Right, new(-12, -54), new(510, -180)))
        {
            new Image(ShipResources.GetCaptainSprById(Keeper)),
            new Node("Speech", Box(420, 96).On(Top).At(-12, 102)) { new Image("Skin/SpeechBelow"), Widgets.Words("Text", Inset(24, 9, 24, 9), "[[sign_hello]]", Lettering.Body) },
        });
        return window;
    }
}
