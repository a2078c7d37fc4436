using static Engine.Place;

namespace Korvane;

/// <summary>The game has its birthday: there is a cake as large as a house, and its tokens buy presents.</summary>
public sealed class AnniversaryMgr : EventPanel, ISingle<AnniversaryMgr>
{
    public static AnniversaryMgr? Ins => ISingle<AnniversaryMgr>.Ins;

    public required LanguageLabel TimeLabel { get; init; }

    /// <summary>Tokens that today has brought.</summary>
    public required LanguageLabel Des { get; init; }

    public required ListView ListView { get; init; }

    public override void Draw()
    {
        if (GameData.AnniversaryInfo is not { } info) return;
        TimeLabel.Value = Dates.Period(info.ActiveTime);
        Des.UpdateParams($"{info.TodayHasGet}");
        ListView.Show(Math.Min(GameData.AnniversaryHasExchangeNum.Count, Config.sp_active.All.Count));
    }

    [Template("Scenes/AnniversaryPanel")]
    static Node Build()
    {
        var panel = new AnniversaryMgr
        {
            TimeLabel = new LanguageLabel(), Des = new LanguageLabel { Value = "[[anniversary_today]]" },
            ListView = new ListView { Cell = AnniversaryItemUI.Build, Spacing = 12 },
        };
        return Frame("AnniversaryPanel", 1752, 888, panel,
            Widgets.Picture("Light", Spot(-60, 30, 840, 840), "Skin/Halo"),
            Widgets.Picture("Cake", Spot(24, 84, 684, 690), "anniversary_cake"),
            Widgets.Label("Time", Spot(60, 0, 612, 54), panel.TimeLabel, Lettering.Title.At(36)),
            new Node("Today", Spot(84, 798, 564, 84))
            {
                new Image("Skin/Plate"), Widgets.Icon("Icon", Box(60, 60).On(Left).At(24, 0), "anniversary-token"),
                Widgets.Label("Text", Inset(102, 9, 24, 9), panel.Des, Lettering.Body.At(30).In(Palette.Parchment), Align.Left),
            },
            new Node("Presents", Spot(768, 0, 984, 888)) { new Image("Skin/Plate"), new Node("List", Inset(30, 30, 30, 102)) { panel.ListView } },
            Widgets.Purse("Tokens", Spot(1476, 24, 246, 60), "anniversary-token", () => GameData.AnniversaryInfo?.Token ?? 0));
    }
}
