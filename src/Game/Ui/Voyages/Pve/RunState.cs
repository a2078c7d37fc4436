using static Engine.Place;

namespace Korvane;

/// <summary>How the run stands: it helps to choose.</summary>
static class RunState
{
    const int Shown = 5;

    public static Node Build(Place place)
    {
        var run = BattleInfo.Ins;
        var (ship, chapter) = (PVPMgr.Ins.MyShipControl, GameData.PveInfo!.PveIndex);
        string stage = chapter < Campaign.EndlessChapter ? $"{run.PveIndex} / {PveStage.Count(chapter)}" : $"{run.PveIndex}";
        var held = run.CurPveBuffList.TakeLast(Shown).Select((id, i) => Held(id, run.CurPveBuffs[id], i));
        return new("Run", place)
        {
            new Image("Skin/Plate"),
            Widgets.Icon("Flag", Spot(30, 30, 60, 60), "flag"),
            new Node("Stage", Spot(102, 24, 150, 72)) { new Text(Lettering.Number.At(44)) { Content = stage } },
            Widgets.Icon("Hull", Spot(270, 30, 60, 60), "armour"),
            Widgets.Bar("Left", Spot(342, 42, 264, 36), new Image { Fill = Math.Clamp((float)ship.CurHP / ship.MaxHP, 0, 1) }, "Own", 5),
            Widgets.Timer("Time", Spot(636, 33, 198, 54), new Text(Lettering.Number) { Content = PveTitleUI.Clock(((PVPMgrPve)PVPMgr.Ins).PTU.GetDur()) }),
            held,
        };
    }

    static Node Held(int id, int taken, int place) => new($"Perk{id}", Spot(861 + place * 93, 21, 78, 78))
    {
        new Image("Skin/Well"), Widgets.Icon("Icon", Inset(9, 9, 9, 9), $"perk-{id}"),
        new Node("Num", Box(40, 36).On(BottomRight).At(8, -8)) { new Text(Lettering.Number.At(28)) { Content = $"{taken}" } },
    };
}
