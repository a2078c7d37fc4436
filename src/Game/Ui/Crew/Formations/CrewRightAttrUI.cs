using static Engine.Place;

namespace Korvane;

/// <summary>What all who are on duty add up to.</summary>
public sealed class CrewRightAttrUI : CrewSide
{
    readonly SortedList<CrewAttr, float> _attrs = [];

    public required ListView ListView { get; init; }
    public required Node EmptyTips { get; init; }

    /// <summary>By their attributes, in order.</summary>
    public IReadOnlyDictionary<CrewAttr, float> Attrs => _attrs;

    public override void Draw()
    {
        _attrs.Clear();
        foreach (int id in Panel.FormCrewIds.Where(id => id != 0))
            foreach (var (attr, value) in Sailors.Of(id).Gifts())
                _attrs[attr] = _attrs.GetValueOrDefault(attr) + (attr == CrewAttr.CrossbowFiringRate ? FasterBy(value) : value);
        EmptyTips.Active = _attrs.Count == 0;
        ListView.Show(_attrs.Count);
    }

    /// <summary>Sends everybody off duty, if the player is sure.</summary>
    public void Btn1Onclick()
    {
        SoundMgr.Play("ButtonOn");
        if (Panel.FormCrewIds.All(id => id == 0)) return;
        MenuMgr.Ins!.ShowPromptDialog("[[crew_remove_all_prompt]]", 2).SetBtn1ClickedEvent(Panel.ClearCurFormB);
    }

    /// <summary>Shows all who could come on duty.</summary>
    public void Btn2Onclick()
    {
        SoundMgr.Play("ButtonOn");
        Panel.ShowCardsPanel(0, isChange: false);
    }

    /// <summary>The table has the time between two bolts; players count bolts.</summary>
    static int FasterBy(float interval) => Math.Clamp(150 - (int)MathF.Ceiling(0.3f / interval), 0, 150);

    public static CrewRightAttrUI Build()
    {
        CrewRightAttrUI side = null!;
        side = new CrewRightAttrUI
        {
            ListView = new ListView { Cell = Line, Spacing = 9 }, EmptyTips = Widgets.Words("EmptyTips", Inset(60, 240, 60, 240), "[[crew_nobody]]", Lettering.Title),
        };
        _ = new Node("Attributes", Fill)
        {
            side,
            CrewSides.Plate("[[attribute]]", new Node("List", Inset(24, 18, 24, 90)) { side.ListView }, CrewSides.Below(), side.EmptyTips),
            CrewSides.Small("bin", side.Btn1Onclick), CrewSides.Main("[[crew]]", side.Btn2Onclick, "crew"),
        };
        return side;

        Node Line()
        {
            var (icon, name, value) = (new Image(), new LanguageLabel(), new Text(Lettering.Number.At(32)) { Align = Align.Right });
            return new Node("Attribute", Row(72))
            {
                new Image("Skin/Row"),
                new Cell(index =>
                {
                    var (attr, sum) = (side._attrs.GetKeyAtIndex(index), side._attrs.GetValueAtIndex(index));
                    (icon.Sprite, name.Value) = (Sailors.AttrIcon(attr), Sailors.AttrName(attr));
                    value.Content = attr == CrewAttr.CrossbowFiringRate ? $"+{sum}" : Sailors.AttrValue(attr, sum);
                }),
                new Node("Icon", Box(54, 54).On(Left).At(12, 0)) { icon },
                Widgets.Label("Name", Inset(84, 6, 204, 6), name, Lettering.Body.At(28).In(Palette.Parchment), Align.Left),
                new Node("Value", Column(180).On(Right).At(-18, 0)) { value },
            };
        }
    }
}
