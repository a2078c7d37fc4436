using static Engine.Place;

namespace Korvane;

public sealed partial class CrewCardsPanelUI
{
    public static CrewCardsPanelUI Build()
    {
        CrewCardsPanelUI panel = null!;
        var cards = new CrewCardBtnUI[CrewPlace.Count];
        var rooms = Enumerable.Range(0, CrewPlace.Rows).Select(row => Room(row, cards)).ToArray();
        panel = new CrewCardsPanelUI
        {
            Cards = cards, CardsPanel = new Node("CardsBg", Fill) { rooms }, ComparePanel = CrewCardCompareUI.Build(Area(120, 438, 1002, 540, Middle)),
            SelectedIcon = new Node("SelectedIcon", Inset(3, 3, 3, 3)) { new Image("Skin/Chosen") { Color = Palette.Gold } },
            FormName = new LanguageLabel(), LvText = new LanguageLabel { Value = "[[crew_levels]]" }, FormBtnArrow = new Image("Icon/arrow-down"),
            FormsPanel = new Group { Alpha = 0 }, BtnsList = new ListView { Cell = () => CrewBtnItemUI.Build(() => panel.CurFormIndex, index => panel.FormBtnOnclick(index)), Spacing = 9 },
            RenameField = new TextField { Limit = 20 }, RenamePanel = new Node("Rename", Area(396, 171, 576, 84, Middle)),
            RightAttrPanel = CrewRightAttrUI.Build(), RightCardsPanel = CrewRightCardsUI.Build(), RightCardDetailPanel = CrewRightCardDetailUI.Build(),
        };
        panel.RenameField.Submitted += _ => panel.Rename();
        panel.RenamePanel.Add(Widgets.Field("Field", Box(480, 84).On(Left), panel.RenameField, "[[crew_name]]"));
        panel.RenamePanel.Add(Widgets.RoundButton("Ok", Box(84, 84).On(Right), "check", Widgets.On(() => panel.Rename()), "Confirm"));
        panel.SelectedIcon.Active = panel.RenamePanel.Active = false;
        var forms = new Node("Forms", Area(396, 345, 576, 285, Middle))
        {
            panel.FormsPanel, new Image("Skin/DialogPlate") { TakesTouches = true }, new Node("List", Inset(24, 24, 24, 24)) { panel.BtnsList },
        };
        forms.Active = panel.ComparePanel.Node.Active = false;
        panel.CardsPanel.Add(panel.SelectedIcon);
        _ = new Node("Formations", Fill)
        {
            panel, new Follows(() => panel.Draw()),
            Widgets.Picture("Mast", Area(668, 120, 32, 320, Middle), "Skin/CrewMast"),
            Widgets.Picture("Hull", Area(36, 384, 1236, 654, Middle), "Skin/CrewHull"),
            Widgets.Pressed("Sail", Area(396, 138, 576, 228, Middle), null, Widgets.On(() => panel.ShowForms()),
                Widgets.Picture("Cloth", Fill, "Skin/CrewSail"),
                Widgets.Label("Name", Inset(78, 114, 78, 36), panel.FormName, Lettering.Heading),
                Widgets.Label("Levels", Inset(78, 78, 78, 111), panel.LvText, Lettering.Title.At(26)),
                new Node("Arrow", Box(48, 48).On(Right).At(-24, 24)) { panel.FormBtnArrow }),
            Widgets.RoundButton("RenameBtn", Area(996, 186, 80, 80, Middle), "pencil", Widgets.On(() => panel.ShowRename())),
            panel.CardsPanel, panel.ComparePanel.Node, forms, panel.RenamePanel,
            new Node("Side", Area(1308, 144, 576, 900, TopRight).High()) { panel.RightAttrPanel.Node, panel.RightCardsPanel.Node, panel.RightCardDetailPanel.Node },
        };
        return panel;
    }

    /// <summary>A deck inside her, with ten places.</summary>
    static Node Room(int row, CrewCardBtnUI[] cards)
    {
        const float width = 89.7f, gap = 9;
        string[] names = ["[[crew_deck]]", "[[cannon]]", "[[crew_special]]"];
        return new Node($"Room{row + 1}", Area(120, 438 + row * 188, 1002, 164, Middle))
        {
            new Image("Skin/CrewRoom"),
            Widgets.Words("Name", Spot(18, 2, 600, 34), names[row], Lettering.Small.In(Sailors.ColorOf(row + 1).Lighter(0.6f)), Align.Left),
            Enumerable.Range(0, CrewPlace.PerRow).Select(i =>
                CrewCardBtnUI.Build(row * CrewPlace.PerRow + i + 1, Spot(12 + i * (width + gap), 42, width, 110), out cards[row * CrewPlace.PerRow + i])).ToArray(),
        };
    }
}
