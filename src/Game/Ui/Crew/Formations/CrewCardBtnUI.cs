using static Engine.Place;

namespace Korvane;

/// <summary>A place in a formation, with whoever serves there.</summary>
public sealed class CrewCardBtnUI : Component
{
    public required Image Back { get; init; }
    public required Node Icon { get; init; }
    public required Node UnlockLv { get; init; }
    public required LanguageLabel UnlockLvText { get; init; }
    public required Node UnlockDiamond { get; init; }
    public required Text DiamondText { get; init; }
    public required CrewCardUI Card { get; init; }
    public required Button Btn { get; init; }

    /// <summary>From 1 to 30.</summary>
    public required int Index { get; init; }

    /// <summary>Its row, and the colour of who serves there: from 1 to 3.</summary>
    public int Type => CrewPlace.RowOf(Index - 1) + 1;

    public int NeedDiamond => Opening.GemUnlock;

    public CrewPlaceState State { get; private set; }
    public int CrewId { get; private set; }

    Config.sailor_unlock.Types.Record Opening => Config.sailor_unlock.Of(Index);

    public void Show(int crewId, CrewPlaceState state)
    {
        bool isNew = crewId != CrewId && State != 0;
        (CrewId, State) = (crewId, state);
        Btn.Interactable = state != CrewPlaceState.Locked;
        Card.Node.Active = crewId != 0;
        Back.Node.Active = crewId == 0;
        Back.Sprite = "Skin/CrewPlace" + (state switch { CrewPlaceState.Free => "", CrewPlaceState.Locked => "Later", _ => "Next" }) + Type;
        Icon.Active = state == CrewPlaceState.Free;
        UnlockLv.Active = state == CrewPlaceState.Next;
        UnlockDiamond.Active = state == CrewPlaceState.ForGems;
        UnlockLvText.Value = $"[[lv]]\u00A0{Opening.PlayerLevel}";
        DiamondText.Content = $"{NeedDiamond}";
        if (crewId == 0) return;
        Card.Show(Sailors.Of(crewId), need: true);
        if (!isNew) return;
        Card.Node.Scale = 1.35f;
        Card.Node.ScaleTo(1, 0.2f);
    }

    public static Node Build(int index, Place place, out CrewCardBtnUI made)
    {
        var slot = made = new CrewCardBtnUI
        {
            Index = index, Back = new Image(), Icon = Widgets.Icon("Icon", Inset(22, 30, 22, 30), "plus"), Card = CrewCardUI.Make(), Btn = new Button(),
            UnlockLvText = new LanguageLabel(), DiamondText = new Text(Lettering.Title.At(26)),
            UnlockLv = new Node("UnlockLv", Inset(6, 6, 6, 6)), UnlockDiamond = new Node("UnlockDiamond", Fill),
        };
        slot.UnlockLv.Add(new Node("Text", Fill) { new Text(Lettering.Title.At(26)), slot.UnlockLvText });
        slot.UnlockDiamond.Add(Widgets.Icon("Gem", Box(42, 42).On(Top).At(0, -15), "gems"));
        slot.UnlockDiamond.Add(new Node("Text", Inset(4, 9, 4, 60)) { slot.DiamondText });
        slot.Btn.Clicked += () => CrewCardsPanelUI.Ins?.SelectCard(slot, withSound: true);
        return Widgets.Pressed($"Card{slot.Type}_{(index - 1) % CrewPlace.PerRow + 1}", place, null, slot.Btn,
            new Node("Slot", Fill) { slot }, new Node("Empty", Fill) { slot.Back }, slot.Icon, slot.UnlockLv, slot.UnlockDiamond, slot.Card.Node);
    }
}
