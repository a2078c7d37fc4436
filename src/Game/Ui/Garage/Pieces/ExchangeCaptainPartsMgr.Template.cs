using static Engine.Place;

namespace Korvane;

public sealed partial class ExchangeCaptainPartsMgr
{
    [Template("Scenes/ExchangeCaptainPartsDialog")]
    static Node Build()
    {
        ExchangeCaptainPartsMgr dialog = null!;
        dialog = new ExchangeCaptainPartsMgr
        {
            Content = new Node("Content", Row(0)) { new Stack { Lanes = 6, Spacing = 30 } },
            Tips = Widgets.Words("Tips", Box(900, 120), "[[captain_pieces_none]]", Lettering.Title),
        };
        return Widgets.Board(dialog, Area(108, 108, 1704, 936, Middle), new LanguageLabel { Value = "[[captain_pieces]]" }, dialog.Close, "Ribbon",
            new Node("View", Inset(36, 30, 36, 108)) { new ScrollView(), dialog.Content }, dialog.Tips,
            Widgets.Purse("Tokens", Box(264, 66).On(TopLeft).At(48, -30), "captain-token", () => GameData.MyPlayerInfo!.CaptainPartsToken));
    }

    static Node Cell()
    {
        ExchangeCaptainItemUI cell = null!;
        cell = new ExchangeCaptainItemUI
        {
            Bg = new Image("Skin/Quality1"), Portrait = ExchangeCaptainPartsDetailMgr.Portrait(), SkillIcon = new Image(),
            ProgressText = new Text(Lettering.Number.At(36)), Cost = new Text(Lettering.Number),
        };
        return new Node("Captain", Box(246, 384))
        {
            cell,
            new Node("Card", Inset(6, 75, 6, 18))
            {
                cell.Bg,
                new Node("Portrait", Inset(12, 66, 12, 12)) { cell.Portrait.Select((piece, i) => new Node($"Piece{i + 1}", Fill) { piece }).ToArray() },
                new Node("SkillIcon", Box(72, 72).On(TopLeft).At(-6, 9)) { cell.SkillIcon },
                new Node("ProgressText", new(BottomLeft, BottomRight, Bottom, new(0, 12), new(-24, 50))) { cell.ProgressText },
            },
            Widgets.PriceButton("Exchange", new(BottomLeft, BottomRight, Bottom, default, new(-12, 66)), cell.Cost, Widgets.On(() => cell.OnClick()), "Plain", "captain-token"),
        };
    }
}
