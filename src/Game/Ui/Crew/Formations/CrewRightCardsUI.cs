using static Engine.Place;

namespace Korvane;

/// <summary>Who could come on duty. A tap puts him there, or, where somebody is to be replaced, beside that one to be compared.</summary>
public sealed class CrewRightCardsUI : CrewSide
{
    int _type, _placed;

    public required ListView ListView { get; init; }
    public required Node EmptyTips { get; init; }
    public required Button ChangeBtn { get; init; }
    public required Node BackBtn { get; init; }

    /// <summary>Each with the number of those who are not in this formation yet.</summary>
    public List<(int Id, int Free)> Crews { get; } = [];

    /// <summary>Who was picked to replace another; 0 for nobody yet.</summary>
    public int CurSelectedId { get; private set; }

    /// <summary>Somebody is to be replaced.</summary>
    public bool IsChange => _placed != 0;

    /// <param name="type">The row where he is to serve, from 1; 0 for any.</param>
    /// <param name="placed">Who is to be replaced, 0 for nobody.</param>
    public void Init(int type, int placed)
    {
        (_type, _placed, CurSelectedId) = (type, placed, 0);
        ListView.CanDrag = true;
        ChangeBtn.Node.Parent!.Active = IsChange;
        BackBtn.Active = !IsChange;
        ListView.Clear();
    }

    public override void Draw()
    {
        var free = GameData.CrewList.Values.ToDictionary(card => card.Id, card => card.OwnNum);
        foreach (int id in Panel.FormCrewIds)
            if (free.ContainsKey(id)) free[id]--;
        Crews.Clear();
        Crews.AddRange(free.Where(card => card.Value > 0 && (_type == 0 || Sailors.Of(card.Key).Color == _type))
            .OrderByDescending(card => Sailors.Of(card.Key).Level).ThenBy(card => Sailors.Of(card.Key).Color).ThenBy(card => card.Key).Select(card => (card.Key, card.Value)));
        if (!Crews.Exists(card => card.Id == CurSelectedId)) CurSelectedId = 0;
        EmptyTips.Active = Crews.Count == 0;
        ListView.Show(Crews.Count);
        ChangeBtn.Enable(CurSelectedId != 0);
        if (IsChange) Panel.ComparePanel.Show(_placed, CurSelectedId);
    }

    /// <summary>A tap on one of them.</summary>
    public void ChooseItem(int id)
    {
        if (!IsChange) Panel.EquipCrewB(id);
        else if (id != CurSelectedId)
        {
            SoundMgr.Play("ButtonOn");
            CurSelectedId = id;
            Draw();
        }
    }

    public void Change()
    {
        SoundMgr.Play("ButtonOn");
        if (CurSelectedId != 0) Panel.ChangeCurCrewB(CurSelectedId);
    }

    public void Back()
    {
        SoundMgr.Play("ButtonOff");
        Panel.HideChangeCardsPanel();
    }

    public static CrewRightCardsUI Build()
    {
        CrewRightCardsUI side = null!;
        var change = CrewSides.Main("[[crew_replace]]", () => side.Change());
        side = new CrewRightCardsUI
        {
            ListView = new ListView { Cell = Cell, Spacing = 12 }, EmptyTips = Widgets.Words("EmptyTips", Inset(48, 48, 48, 90), "[[crew_none]]", Lettering.Title.At(32)),
            ChangeBtn = change.Get<Button>(),
            BackBtn = Widgets.TextButton("Back", new(BottomLeft, BottomRight, Bottom, default, new(0, 144)), "[[attribute]]", Widgets.On(() => side.Back()), size: 50),
        };
        _ = new Node("Cards", Fill)
        {
            side,
            CrewSides.Plate("[[crew_waiting]]", new Node("List", Inset(24, 24, 24, 90)) { side.ListView }, CrewSides.Below(), side.EmptyTips),
            new Node("Change", Fill) { change, CrewSides.Small("back", () => side.Back()) }, side.BackBtn,
        };
        return side;

        Node Cell()
        {
            var cell = CrewCardItemUI.Build("Sailor", Row(CrewCardItemUI.Height), out var item, id => side.ChooseItem(id));
            cell.Add(new Cell(index => item.Init(side.Crews[index].Id, side.Crews[index].Free, side.Crews[index].Id == side.CurSelectedId)));
            return cell;
        }
    }
}
