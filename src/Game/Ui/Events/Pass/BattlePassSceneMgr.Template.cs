using static Engine.Place;

namespace Korvane;

public sealed partial class BattlePassSceneMgr
{
    [Template("Scenes/BattlePassPanel")]
    static Node Build()
    {
        BattlePassSceneMgr pass = null!;
        var highlight = Widgets.Prize("Highlight", Spot(30, 36, 360, 408), out var finest);
        pass = new BattlePassSceneMgr
        {
            Season = new LanguageLabel { Value = "[[bp_season]]" },
            RemainingTime = new Countdown(),
            RemainingText = new Node("RemainingText", Area(936, 46, 336, 60, Top)),
            RemainingLabel = Widgets.Words("RemainingLabel", Area(936, 46, 336, 60, Top), "[[bp_has_end]]", Lettering.Title.At(32)),
            Highlight = finest,
            ProgressText = new LanguageLabel(), Progress = new Image(), Score = new Text(Lettering.Number),
            ScoreIcon = Widgets.Icon("ScoreIcon", Spot(30, 474, 84, 84), "pass-energy"), VipName = new LanguageLabel(),
            VipIcon = new Node("VipIcon", Spot(30, 612, 360, 252)), GetVipPanel = new Node("GetVipPanel", Spot(30, 588, 360, 282)),
            ListView = new ListView { Cell = BattlePassRewardItemUI.Build, Sideways = true },
        };
        var time = new Text(Lettering.Number);
        pass.RemainingText.Add(Widgets.Timer("Timer", Box(336, 60), time));
        time.Node.Add(pass.RemainingTime);
        pass.VipIcon.Add([
            Widgets.Picture("Light", Box(300, 300), "Skin/Glow"), Widgets.Icon("Icon", Box(186, 186).At(0, 24), "ticket"),
            Widgets.Label("Name", Box(360, 60).On(Bottom), pass.VipName, Lettering.Title.At(40)),
        ]);
        string[] gains = ["[[bp_vip_gain1]]", "[[bp_vip_gain2]]", "[[bp_vip_gain3]]"];
        pass.GetVipPanel.Add(gains.SelectMany((gain, i) => (Node[])
        [
            Widgets.Icon($"Check{i + 1}", Spot(4, i * 48, 36, 36), "check"),
            Widgets.Words($"Gain{i + 1}", Spot(54, i * 48, 306, 36), gain, Lettering.Small.In(Palette.Parchment), Align.Left),
        ]).ToArray());
        pass.GetVipPanel.Add(Widgets.TextButton("GetVip", Spot(0, 168, 360, 108), "[[bp_get_vip]]", Widgets.On(() => pass.ShowVipDialog()), "Confirm", "ticket"));
        return Widgets.Screen(pass, "[[bp_season_name]]", () => MenuMgr.Ins!.Close(pass), OpenSea.Frame(),
            Widgets.RoundButton("HelpBtn", Area(636, 44, 66, 66, Top), "help", Widgets.On(pass.ShowRules)),
            Widgets.Label("Season", Area(714, 46, 200, 60, Top), pass.Season, Lettering.Title.At(32), Align.Left),
            pass.RemainingText, pass.RemainingLabel,
            new Node("Standing", Area(36, 144, 420, 900, Left))
            {
                new Image("Skin/Plate"), highlight,
                pass.ScoreIcon,
                Widgets.Label("Level", Spot(132, 470, 258, 48), pass.ProgressText, Lettering.Title.At(40), Align.Left),
                Widgets.Bar("Progress", Spot(134, 522, 250, 34), pass.Progress, "Pass", figure: pass.Score),
                pass.VipIcon, pass.GetVipPanel,
            },
            new Node("Levels", new(new(0, 0.5f), new(1, 0.5f), Middle, new(240, -48), new(-480, 936))) { pass.ListView });
    }
}
