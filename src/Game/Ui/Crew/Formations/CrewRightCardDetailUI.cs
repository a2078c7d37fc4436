using static Engine.Place;

namespace Korvane;

/// <summary>Who serves at the chosen place.</summary>
public sealed class CrewRightCardDetailUI : CrewSide
{
    public required CrewCardUI Card { get; init; }
    public required LanguageLabel Name { get; init; }
    public required GiftPlate[] Gifts { get; init; }

    public override void Draw()
    {
        if (Panel.CurCrewCard is not { CrewId: > 0 and var id }) return;
        Card.Show(Sailors.Of(id));
        Name.Value = Sailors.Name(id);
        GiftPlate.Show(Gifts, Sailors.Of(id));
    }

    public void Btn2OnClick()
    {
        SoundMgr.Play("ButtonOn");
        Panel.ShowChangeCardsPanel();
    }

    public static CrewRightCardDetailUI Build()
    {
        var side = new CrewRightCardDetailUI
        {
            Card = CrewCardUI.Make(), Name = new LanguageLabel(),
            Gifts = [GiftPlate.Build("Attr1", Box(504, 126).On(Bottom).At(0, 168), onParchment: false), GiftPlate.Build("Attr2", Box(504, 126).On(Bottom).At(0, 30), onParchment: false)],
        };
        _ = new Node("Detail", Fill)
        {
            side,
            new Node("Plate", CrewSides.PlatePlace)
            {
                new Image("Skin/Plate"), Widgets.Picture("Light", Box(480, 480).On(Top).At(0, 30), "Skin/Glow"),
                new Node("CardPos", Box(261, 291).On(Top).At(0, -42)) { side.Card.Node },
                Widgets.Label("Name", Box(504, 60).On(Top).At(0, -348), side.Name, Lettering.Heading.At(48)), side.Gifts.Select(gift => gift.Node).ToArray(),
            },
            CrewSides.Small("bin", () => Panel.RemoveCurCrewB()), CrewSides.Main("[[crew_replace]]", side.Btn2OnClick),
        };
        return side;
    }
}
