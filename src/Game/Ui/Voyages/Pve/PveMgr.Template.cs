using static Engine.Place;

namespace Korvane;

public sealed partial class PveMgr
{
    const float ChartTop = 162, ChartHeight = 654, RodWidth = 68;

    /// <summary>In the middle of what title and buttons leave, also on a high screen.</summary>
    static Place Chart => Row(ChartHeight).On(Middle).At(0, (1080 - ChartHeight) / 2 - ChartTop);

    [Template("Scenes/PvePanel")]
    static Node Build()
    {
        PveMgr pve = null!;
        var (stage, time) = (new Text(Lettering.Number.At(38)), new Countdown());
        var (goOn, begin) = (new Text(Lettering.Number.At(38)), new LanguageLabel { Value = "[[fight]]" });
        pve = new PveMgr
        {
            ListView = new ListView { Cell = PveItemUI.Build, Sideways = true },
            Btn1 = Start("Btn1", Area(1224, 876, 660, 168, BottomRight), "Action", () => pve.Continue(),
                Widgets.Words("Text", Inset(24, 66, 24, 12), "[[expedition_sail_on]]", Lettering.Button.At(72)), new Node("Stage", Inset(24, 18, 24, 96)) { goOn }),
            Btn1Stage = goOn,
            Btn2 = Start("Btn2", Area(780, 876, 408, 168, BottomRight), "Plain", () => pve.Battle(),
                Widgets.Label("Text", Inset(24, 66, 24, 12), begin, Lettering.Button.At(52)), new Node("Stage", Inset(24, 18, 24, 96)) { stage },
                new Node("Time", Inset(24, 18, 24, 96)) { new Text(Lettering.Number.At(38)), time }),
            Btn2Text = begin, Btn2Stage = stage, Btn2Time = time,
        };
        return Widgets.Screen(pve, "[[modes_expedition]]", () => MenuMgr.Ins!.Close(pve), new ScreenFrame { Scenery = _ => Sea(), HasVeil = false },
            new Node("Chart", Chart) { new Image("Skin/Chart") },
            new Node("List", Chart with { Size = new(-RodWidth, ChartHeight) }) { pve.ListView },
            new Node("RodLeft", Area(-34, ChartTop - 36, 68, ChartHeight + 72, Left)) { new Image("Skin/ChartRod") },
            new Node("RodRight", Area(1886, ChartTop - 36, 68, ChartHeight + 72, Right)) { new Image("Skin/ChartRod") },
            Widgets.RoundButton("Rules", Area(600, 40, 68, 68, TopLeft), "help", Widgets.On(ShowRules)),
            new Node("About", Area(36, 876, 708, 168, BottomLeft))
            {
                new Image("Skin/Plate"), Widgets.Icon("Icon", Spot(30, 36, 96, 96), "battle"),
                Widgets.Words("Text", Inset(156, 18, 30, 18), "[[pve_level_des1]]", Lettering.Body.At(28).In(Palette.Parchment), Align.Left),
            },
            pve.Btn2, pve.Btn1);
    }

    static Node Start(string name, Place place, string look, Action press, params Node[] face) => Widgets.Pressed(name, place, "Skin/Button" + look, Widgets.On(press), face);

    static Node Sea() => new("Sea")
    {
        new Surroundings { Weather = Weather.Of("HarbourDay") with { Swell = 0.8f } }, Vista.Eye(new(new(0, 30, -120), new(0, 24, 40), Angle: 42)),
    };
}
