using static Engine.Place;

namespace Korvane;

public sealed partial class ExchangeShipPartsMgr
{
    [Template("Scenes/ExchangeShipPartsDialog")]
    static Node Build()
    {
        ExchangeShipPartsMgr dialog = null!;
        dialog = new ExchangeShipPartsMgr
        {
            ListView = new ListView { Cell = Ship, Spacing = 21 },
            AttrUIs = [.. ShipPlan.Modules.Select(module => new ExchangeShipPartsAttrUI(module)
            {
                Piece = new Image(), Icon = new Image(), Name = new LanguageLabel(),
                ProgressText = new Text(Lettering.Number.At(40)) { Align = Align.Left }, Cost = new Text(Lettering.Number),
            })],
            Name = new LanguageLabel(),
            Puzzle = new Node("Puzzle", Area(372, 162, 1494, 864, Middle)),
            Tips = Widgets.Words("Tips", Box(900, 120), "[[garage_pieces_none]]", Lettering.Title),
        };
        dialog.Puzzle.Add(Widgets.Picture("Frame", Inset(-15, -15, -15, -15), "Skin/Well"));
        // A gap lies below its neighbours: they reach into it.
        for (int i = 0; i < dialog.AttrUIs.Length; i++) dialog.Puzzle.Add(new Node($"Piece{i + 1}", Fill) { dialog.AttrUIs[i].Piece });
        for (int i = 0; i < dialog.AttrUIs.Length; i++) dialog.Puzzle.Add(Part(dialog.AttrUIs[i], i));
        dialog.Puzzle.Add(new Node("Ship", Box(480, 84).On(Top).At(0, 30))
        {
            new Image("Skin/Plate"), Widgets.Label("Name", Inset(24, 6, 24, 6), dialog.Name, Lettering.Title.At(44)),
        });

        return Widgets.Screen(dialog, "[[garage_pieces]]", () => dialog.CloseAnim("ButtonOff"), null,
            new Node("Table", Fill) { new Image("Skin/Planks") },
            new Node("Ships", Area(36, 144, 276, 900, TopLeft)) { new Image("Skin/Plate"), new Node("List", Inset(24, 18, 24, 18)) { dialog.ListView } },
            dialog.Puzzle, dialog.Tips,
            Widgets.Purse("Tokens", Area(1068, 42, 222, 60, TopRight), "parts-token", () => GameData.MyPlayerInfo!.ShipPartsToken));
    }

    static Node Ship()
    {
        ExchangeShipPartsItemUI cell = null!;
        cell = new ExchangeShipPartsItemUI
        {
            Bg = new Image("Skin/Quality1"), Icon = new Image(), Name = new LanguageLabel(),
            Selected = Widgets.Picture("Selected", Fill, "Skin/Chosen"),
        };
        return new Node("Ship", Row(150).On(Top))
        {
            cell,
            new Node("Face", Inset(9, 6, 9, 6))
            {
                cell.Selected,
                Widgets.Pressed("Press", Fill, null, Widgets.On(() => cell.OnClick()), new Node("Bg", Fill) { cell.Bg },
                    new Node("Icon", Inset(18, 42, 18, 12)) { cell.Icon },
                    Widgets.Label("Name", new(BottomLeft, BottomRight, Bottom, new(0, 9), new(-18, 38)), cell.Name, Lettering.Title.At(28))),
            },
        };
    }

    /// <summary>Its plate lies in its corner of the puzzle.</summary>
    static Node Part(ExchangeShipPartsAttrUI part, int index)
    {
        float x = index % 2 == 0 ? 1 : -1, y = index < 2 ? -1 : 1;
        return new(part.Type.ToString(), Box(300, 216).On(new(index % 2, index < 2 ? 1 : 0)).At(x * 30, y * 30))
        {
            part, new Image("Skin/Plate"),
            new Node("Icon", Spot(18, 18, 84, 84)) { part.Icon },
            Widgets.Label("Name", Spot(108, 15, 177, 38), part.Name, Lettering.Small.At(26).In(Palette.Parchment), Align.Left),
            new Node("ProgressText", Spot(108, 54, 177, 48)) { part.ProgressText },
            Widgets.PriceButton("Exchange", Spot(18, 117, 264, 81), part.Cost, Widgets.On(part.OnClick), "Action", "parts-token"),
        };
    }
}
