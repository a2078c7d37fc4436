using static Engine.Place;

namespace Korvane;

/// <summary>Who else could take her out: the captains come where the fleet was.</summary>
public sealed partial class BattleReadySceneMgr
{
    static Node Captains(BattleReadySceneMgr ready)
    {
        ChangeCaptainSceneMgr captains = null!;
        captains = new ChangeCaptainSceneMgr
        {
            Item = () => CaptainCell(captains),
            Panel = new Node("Panel", Row(0).At(18, 0)) { new Stack { Lanes = 2, Spacing = 24, Before = 24, After = 80 } },
            SelectIcon = Widgets.Hidden(Widgets.Picture("SelectIcon", Fill, "Skin/Chosen")),
            CaptainName = new LanguageLabel(), SkillName = new LanguageLabel(), SkillDes = new LanguageLabel(),
            CaptainIcon = new Image(),
            SkillIcon = new Image(),
        };
        return new Node("CaptainView", Fill)
        {
            ready.CaptainView, captains,
            new Node("Captains", _list)
            {
                new Image("Skin/Plate") { TakesTouches = true },
                new Node("List", Inset(15, 15, 15, 15)) { new ScrollView(), captains.Panel, captains.SelectIcon },
                new Node("More", new(BottomLeft, BottomRight, Bottom, new(0, 15), new(-30, 72))) { new Image("Skin/FadeBottom") },
            },
            new Node("About", _about)
            {
                new Image("Skin/Plate"),
                new Node("Picture", Inset(60, 330, 60, 24)) { captains.CaptainIcon },
                Widgets.Ribbon("Name", Box(432, 84).On(Top).At(0, -348), captains.CaptainName, "RibbonBlue"),
                new Node("Skill", Box(102, 102).On(TopLeft).At(30, -480)) { captains.SkillIcon },
                Widgets.Label("SkillName", Inset(150, 198, 24, 474), captains.SkillName, Lettering.Title, Align.Left),
                Widgets.Label("SkillDes", Inset(150, 24, 30, 528), captains.SkillDes, Lettering.Body.At(25).In(Palette.Parchment), Align.TopLeft),
            },
            Widgets.TextButton("Take", _start, "[[battle_ready_take]]", Widgets.On(() => captains.Hire()), "Action", "check", size: 60),
        };
    }

    static Node CaptainCell(ChangeCaptainSceneMgr captains)
    {
        var item = new CaptainItemUI
        {
            Bg = new Image(), CaptainIcon = new Image(), CaptainName = new LanguageLabel(), LV = new Text(Lettering.Number),
        };
        var cell = Widgets.Pressed("Captain", Box(189, 216), null, Widgets.On(() => captains.OnClickItem(item)),
            new Node("Bg", Fill) { item.Bg },
            new Node("Icon", Inset(14, 48, 14, 14)) { item.CaptainIcon },
            Widgets.Label("Name", Inset(56, 10, 8, 166), item.CaptainName!, Lettering.Title.At(28)),
            Widgets.LevelShield("Level", Box(52, 60).On(BottomLeft).At(-4, 2), item.LV!));
        cell.Add(item);
        return cell;
    }
}
