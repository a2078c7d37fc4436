using static Engine.Place;

namespace Korvane;

public sealed partial class YokeSkillDetailMgr
{
    [Template("Scenes/YokeSkillDetailPanel")]
    static Node Build()
    {
        YokeSkillDetailMgr dialog = null!;
        dialog = new YokeSkillDetailMgr
        {
            TopTitle = new LanguageLabel(), Ribbon = new Image("Skin/RibbonBlue"), SkillIcon = new Image(),
            LvText = new Text(Lettering.Number), Des = new LanguageLabel(),
            ListView = new ListView { Cell = () => Cell(dialog), Spacing = 15 }, PlayAnimation = false, Lines = new SignalLines(),
        };
        return new Node("YokeSkillDetailPanel", Fill)
        {
            dialog, new Follows(dialog.Draw), new ScreenFrame { Scenery = _ => BondView.Build([]), HasPurses = false }, new Group(), new Image { Alpha = 0, TakesTouches = true },
            new Node("Bg", Fill)
            {
                new Node("Lines", Fill) { dialog.Lines, dialog.Lines.Line1, dialog.Lines.Line2 },
                new Node("Bond", Area(1188, 108, 696, 936, Right))
                {
                    new Image("Skin/DialogPlate"),
                    new Node("Card", Spot(30, 78, 636, 204))
                    {
                        new Image("Skin/Card"), new Node("SkillIcon", Spot(18, 24, 150, 150)) { dialog.SkillIcon },
                        Widgets.LevelShield("Lv", Spot(114, 114, 66, 76), dialog.LvText),
                        Widgets.Label("Des", Spot(204, 18, 408, 168), dialog.Des, Lettering.Body.At(29), Align.Left),
                    },
                    new Node("Levels", Inset(21, 30, 21, 300)) { dialog.ListView },
                    new Node("Title", Spot(60, -42, 576, 96)) { dialog.Ribbon, Widgets.Label("Text", Inset(96, 25, 96, 6), dialog.TopTitle, Lettering.Heading.At(46)) },
                    Widgets.Cross(() => dialog.CloseAnim("ButtonOff"), Box(78, 78).On(TopRight).Around(Middle).At(-18, -12)),
                },
            },
        };
    }

    static Node Cell(YokeSkillDetailMgr dialog)
    {
        YokeSkillDetailItemUI cell = null!;
        cell = new YokeSkillDetailItemUI(dialog)
        {
            Bg = new Image("Skin/Row"), YokeSkillIcon = new Image(), YokeLvText = new Text(Lettering.Title.At(30)),
            Items = [.. Enumerable.Range(0, 2).Select(i => (new Node($"Ship{i + 1}", Spot(156 + i * 234, 12, 216, 108)), new Image(), new Text(Lettering.Number) { Align = Align.Left }))],
        };
        foreach (var (slot, icon, text) in cell.Items)
        {
            slot.Add(new Node("ShipIcon", Spot(0, 0, 108, 108)) { icon });
            slot.Add(new Node("LvBg", Spot(114, 24, 102, 60)) { text });
        }
        return new Node("Level", Row(138).On(Top))
        {
            cell, new Node("Bg", Inset(9, 3, 9, 3)) { cell.Bg }, Widgets.On(() => cell.OnClick()),
            new Node("Icon", Spot(24, 9, 84, 84)) { cell.YokeSkillIcon }, new Node("Lv", Spot(12, 87, 108, 36)) { cell.YokeLvText },
            cell.Items.Select(item => item.Slot).ToArray(),
        };
    }
}
