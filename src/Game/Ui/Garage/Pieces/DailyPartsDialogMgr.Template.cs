using static Engine.Place;

namespace Korvane;

public sealed partial class DailyPartsDialogMgr
{
    [Template("Scenes/DailyPartsDialog")]
    static Node Build()
    {
        DailyPartsDialogMgr dialog = null!;
        var items = new DailyPartItem[ShipPlan.Modules.Count];
        var parts = ShipPlan.Modules.Select((module, i) => DailyPartItem.Build(Spot(66 + i * 390, 162, 354, 678), () => dialog.BuyPart(module), out items[i])).ToArray();
        dialog = new DailyPartsDialogMgr { Name = new LanguageLabel(), RemaingingTime = new Countdown(), Items = items };
        return Widgets.WithPurses(Widgets.Board(dialog, Area(132, 132, 1656, 876, Middle), dialog.Name, dialog.Close, "RibbonBlue",
        [
            Widgets.NewGoodsIn("Remaining", Box(480, 60).On(Top).At(0, -81), dialog.RemaingingTime),
            Widgets.Picture("Pier", new(TopLeft, TopRight, Top, new(0, -654), new(-72, 42)), "Skin/Pier"),
            .. parts,
        ]));
    }
}
