using Msg;
using static Engine.Place;

namespace Korvane;

/// <summary>A port in the ship's side that nobody looks out of yet. Gems open it at once.</summary>
public sealed class QuickOpenCrewDialogMgr : BaseDialog
{
    const int Ports = 4;

    CrewCardBtnUI _place = null!;

    public required LanguageLabel Title { get; init; }
    public required LanguageLabel ContentText { get; init; }
    public required Text CostText { get; init; }

    /// <summary>The last two places that are open, the next one, and the one after it.</summary>
    public required (Image Port, Image Face, Node Lock)[] Sights { get; init; }

    static MenuMgr Menu => MenuMgr.Ins!;

    public void Init(CrewCardBtnUI place)
    {
        _place = place;
        Title.Value = place.Type switch { 1 => "[[crew_deck]]", 2 => "[[cannon]]", _ => "[[crew_special]]" };
        ContentText.Value = $"[[cost_diamond_open_crew{place.Type}]]";
        CostText.Content = $"{place.NeedDiamond}";
        int next = (place.Index - 1) % CrewPlace.PerRow, first = Math.Clamp(next - 2, 0, CrewPlace.PerRow - Ports);
        for (int i = 0; i < Ports; i++)
        {
            var (port, face, padlock) = Sights[i];
            port.Sprite = first + i < next ? "Skin/PortOpen" : "Skin/PortShut";
            port.Material = first + i > next ? "grey" : null;
            face.Node.Active = first + i < next;
            padlock.Active = first + i == next;
        }
    }

    public void Btn1Onclick()
    {
        bool canPay = Menu.CheckDiamondEnough(_place.NeedDiamond);
        SoundMgr.Play(canPay ? "ButtonOn" : "ErrorSound");
        if (canPay) Run(QuickOpen());
    }

    async Routine QuickOpen()
    {
        if (await Menu.Busy(MainClient.Ins!.OpenCrewPosByGem(_place.Index)) == OpenCrewPosByGemA.Types.Rlt.Success) CloseAnim();
        else Menu.ShowTips("[[refused]]");
    }

    [Template("Scenes/QuickOpenCrewDialog")]
    static Node Build()
    {
        QuickOpenCrewDialogMgr dialog = null!;
        dialog = new QuickOpenCrewDialogMgr
        {
            Title = new LanguageLabel(), ContentText = new LanguageLabel(), CostText = new Text(Lettering.Number),
            Sights = [.. Enumerable.Range(0, Ports).Select(i => (new Image(), new Image($"Icon/face-{i * 2 + 6}"), Widgets.Icon("Lock", Box(168, 168).At(0, -6), "lock")))],
        };
        return Widgets.WithPurses(Widgets.Board(dialog, Area(324, 168, 1272, 804, Middle), dialog.Title, () => dialog.CloseAnim("ButtonOff"), "RibbonGreen",
            new Node("ShipSide", Spot(24, 24, 1224, 444))
            {
                new Image("Skin/ShipSide"),
                dialog.Sights.Select((sight, i) => new Node($"Port{i + 1}", Spot(48 + i * 297, 162, 237, 228))
                {
                    sight.Port, new Node("Face", Inset(15, 0, 15, 18)) { sight.Face }, sight.Lock,
                }).ToArray(),
            },
            Widgets.Label("Text", Spot(60, 492, 1152, 90), dialog.ContentText, Lettering.Title.At(46)),
            Widgets.PriceButton("Open", Box(588, 144).On(Bottom).At(0, 42), dialog.CostText, Widgets.On(dialog.Btn1Onclick), "Action")));
    }
}
