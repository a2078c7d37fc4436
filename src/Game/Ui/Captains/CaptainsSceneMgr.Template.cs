using static Engine.Place;

namespace Korvane;

public sealed partial class CaptainsSceneMgr
{
    static readonly Place _button = new(BottomLeft, BottomRight, Bottom, default, new(0, 144));

    [Template("Scenes/CaptainsPanel")]
    static Node Build()
    {
        CaptainsSceneMgr tavern = null!;
        tavern = new CaptainsSceneMgr
        {
            Cards = new CardGrid(),
            SelectIcon = Widgets.Picture("SelectIcon", Fill, "Skin/Chosen"),
            InfoUI = Info(() => tavern.ToLvUp()),
        };
        tavern.SelectIcon.Active = false;
        return Widgets.Screen(tavern, "[[home_captains]]", () => tavern.BackMain(), new ScreenFrame { Scenery = _ => CaptainStand.Build() },
            new Node("Captain", Area(690, 150, 588, 700, Middle)) { Widgets.On(() => tavern.TouchCaptain()) },
            new Node("List", Area(36, 144, 576, 900, TopLeft).High())
            {
                new Image("Skin/Plate"),
                new Node("View", Inset(15, 15, 15, 15))
                {
                    new ScrollView(), new Node("Content", Row(0).At(15, 0)) { tavern.Cards, new Stack { Lanes = 3, Spacing = 24, Before = 21, After = 60 } },
                    tavern.SelectIcon,
                },
                new Node("Below", new(BottomLeft, BottomRight, Bottom, new(0, 15), new(-30, 72))) { new Image("Skin/FadeBottom") },
            },
            new Node("Info", Area(1356, 144, 528, 900, TopRight)) { tavern.InfoUI, InfoParts(tavern.InfoUI) },
            tavern.InfoUI.Film.Node);
    }

    static Node Cell()
    {
        var cell = new CaptainItemUI
        {
            Bg = new Image(), CaptainIcon = new Image(), CaptainName = new LanguageLabel(), LV = new Text(Lettering.Number),
            SkillIcon = new Image(), SkillBg = new Image(), StateIcon = new Image(),
            Light = new Image("Skin/Glow"),
            NewTag = new Node("NewTag", Box(84, 39).On(TopLeft).At(-9, 9))
            {
                new Image("Skin/BadgeNew"), Widgets.Words("Text", Inset(6, 2, 6, 2), "[[home_new]]", Lettering.Title.At(22)),
            },
            TaskIcon = Widgets.Icon("TaskIcon", Box(45, 45).On(TopRight).At(6, -57), "tasks"),
        };
        return new Node("Captain", Box(158, 213))
        {
            cell, new Group(),
            new Node("Light", Inset(-36, -36, -36, -36)) { cell.Light },
            Widgets.Pressed("Press", Fill, null, Widgets.On(() => Ins!.OnClickItem(cell)),
                new Node("Bg", Fill) { cell.Bg },
                new Node("Icon", Inset(9, 51, 9, 15)) { cell.CaptainIcon },
                new Node("Skill", Box(48, 48).On(TopRight).At(3, 3)) { cell.SkillBg, new Node("Icon", Inset(3, 3, 3, 3)) { cell.SkillIcon } },
                Widgets.Label("Name", Inset(54, 10, 9, 162), cell.CaptainName!, Lettering.Title.At(25)),
                Widgets.LevelShield("Level", Box(52, 60).On(BottomLeft).At(-4, 2), cell.LV!),
                new Node("State", Box(51, 51).On(Left).At(-3, 6)) { cell.StateIcon }, cell.TaskIcon, cell.NewTag),
        };
    }

    static CaptainInfoUI Info(Action press)
    {
        CaptainInfoUI info = null!;
        var (text, cost) = (new LanguageLabel(), new Text(Lettering.Number));
        var button = Widgets.PriceButton("Btn", _button, text, cost, Widgets.On(press));
        var sell = Widgets.TextButton("Sell", _button with { AnchorMax = new(0.5f, 0), Offset = new(-6, 0), Size = new(-12, 144) },
            "[[garage_sell]]", Widgets.On(() => info.SellParts()), size: 38);
        info = new CaptainInfoUI
        {
            Name = new LanguageLabel(), SkillName = new LanguageLabel(), SkillCd = new LanguageLabel { Value = "[[captain_skill_wait]]" }, SkillDes = new LanguageLabel(), SkillUpDes = new LanguageLabel(),
            NameBg = new Image(), SkillIcon = new Image(), SkillBg = new Image(),
            Lv = new Text(Lettering.Number), Unlock = new Node("Unlock", Spot(27, 39, 132, 66)), UnlockScore = new Text(Lettering.Number.At(32)) { Align = Align.Left },
            ProgressText = new Text(Lettering.Number), Progress = new Image(), Btn = button.Get<Button>(), BtnText = text, CostValue = cost,
            Spare = new Node("Spare", Fill), SellBtn = sell.Get<Button>(), Film = SkillFilm.Build("Film", Area(642, 654, 684, 390, Bottom)),
        };
        info.Spare.Add(sell);
        info.Spare.Add(Widgets.TextButton("Exchange", _button with { AnchorMin = new(0.5f, 0), Offset = new(6, 0), Size = new(-12, 144) },
            "[[clan_exchange]]", Widgets.On(() => info.ExChangeParts()), size: 38));
        info.Unlock.Add(Widgets.Icon("Cup", Box(48, 48).On(Left), "trophy"));
        info.Unlock.Add(new Node("Score", Inset(51, 0, 0, 0)) { info.UnlockScore });
        return info;
    }

    static Node[] InfoParts(CaptainInfoUI info) =>
    [
        new Node("Plate", new(TopLeft, TopRight, Top, default, new(0, 732)))
        {
            new Image("Skin/Plate"),
            new Node("Name", Spot(168, 36, 330, 72)) { info.NameBg, Widgets.Label("Text", Inset(18, 9, 18, 3), info.Name, Lettering.Heading.At(44)) },
            Widgets.LevelShield("Lv", Spot(36, 27, 84, 96), info.Lv), info.Unlock,
            new Node("Skill", Spot(30, 138, 468, 318))
            {
                new Image("Skin/Card"),
                new Node("Icon", Spot(18, 18, 102, 102)) { info.SkillBg, new Node("Image", Inset(6, 6, 6, 6)) { info.SkillIcon } },
                Widgets.Label("Name", Spot(138, 20, 228, 54), info.SkillName, Lettering.Chapter.At(34), Align.Left),
                Widgets.Label("Cd", Spot(138, 72, 228, 39), info.SkillCd, Lettering.Body.At(25).In(Palette.Wood), Align.Left),
                Widgets.RoundButton("Play", Spot(378, 24, 72, 72), "advert", Widgets.On(info.ButtonOnClick)),
                Widgets.Label("Text", Spot(24, 135, 420, 168), info.SkillDes, Lettering.Body, Align.TopLeft),
            },
            new Node("Next", Spot(30, 477, 468, 150))
            {
                new Image("Skin/Row"), Widgets.Icon("Icon", Spot(12, 39, 72, 72), "upgrade"),
                Widgets.Label("Text", Spot(99, 12, 354, 126), info.SkillUpDes, Lettering.Body.In(Palette.Parchment), Align.Left),
            },
            Widgets.Bar("Progress", Spot(84, 657, 414, 39), info.Progress, "Own", figure: info.ProgressText),
            Widgets.Icon("Pieces", Spot(24, 642, 66, 66), "captain-pieces"),
        },
        info.Btn.Node, info.Spare,
    ];
}
