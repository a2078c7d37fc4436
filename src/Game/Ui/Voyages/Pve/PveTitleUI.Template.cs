using static Engine.Place;

namespace Korvane;

public sealed partial class PveTitleUI
{
    public static Node Build()
    {
        var (name, time) = (new LanguageLabel(), new Text(Lettering.Heading.At(42)));
        PveTitleUI title = null!;
        title = new PveTitleUI
        {
            HPImg = new Image("Skin/BarEnemy"), Loss = new Image("Skin/BarLoss"),
            HpTxt = new Text(Lettering.Number.At(40)), TimeTxt = time, Name = name, Level = new Text(Lettering.Heading.At(60)),
            BuffPanel = new Node("BuffPanel", Area(36, 132, 516, 525, TopLeft)) { new Image("Skin/Plate") { TakesTouches = true } },
            NamePanel = new Node("NamePanel", Area(744, 105, 432, 66, Top))
            {
                new Image("Skin/Plate"),
                Widgets.Label("Name", Inset(27, 6, 186, 4), name, Lettering.Title.At(34)),
                new Node("Time", Inset(250, 6, 20, 4)) { time },
            },
            NoBuffText = Widgets.Words("NoBuffText", Inset(36, 24, 36, 24), "[[perks_none]]", Lettering.Body.In(Palette.ParchmentShade)),
            ListView = new ListView { Cell = PveBuffItemUI.Build, Spacing = 9 },
        };
        title.BuffPanel.Add([title.NoBuffText, new Node("List", Inset(21, 21, 21, 21)) { title.ListView }]);
        title.BuffPanel.Active = false;
        return new Node("PveTitleUI", Fill)
        {
            title,
            HullHeader.Build(title.HPImg, title.Loss, title.HpTxt, new Node("Level", Inset(8, 6, 8, 2)) { title.Level }),
            title.NamePanel,
            Quiet.Button("PauseBtn", 72, "Icon/pause", Widgets.On(title.Pause)),
            Quiet.Button("BuffBtn", 156, "Icon/perk-4", Widgets.On(title.ShowBuff)),
            title.BuffPanel,
        };
    }
}
