using static Engine.Place;

namespace Korvane;

public sealed partial class AdventureUIMgr
{
    const float PanelWidth = 612, Left = 36, StonesWidth = 468, InRow = 10;

    public static AdventureUIMgr Build()
    {
        AdventureUIMgr quests = null!;
        LanguageLabel Words() => new();
        LanguageLabel name = Words(), title = Words(), content = Words(), receive = Words();
        quests = new AdventureUIMgr
        {
            NameText = name, TaskName = title, TaskContent = content, ReceiveText = receive, ReceiveBtn = Widgets.On(() => quests.ReceiveReward()),
            Stones = new Node("Stones", Spot(72, 174, StonesWidth, 84)), Way = new Image { Color = Palette.Gold, Fill = 0 },
            Progressbar = new Image { Fill = 0 }, ProgressText = new Text(Lettering.Number), RewardBg = new Node("Rewards", Spot(30, 276, 420, 150)),
            ProgressGroup = new Node("Progress", Spot(36, 213, 408, 48)), UnlockIcon = Widgets.Icon("Unlock", Spot(210, 207, 60, 60), "lock"),
            CompletedText = new Node("Completed", Spot(Left, 804, 540, 144))
            {
                Widgets.Icon("Icon", Box(72, 72).At(-120, 0), "check"), Widgets.Words("Text", Inset(210, 24, 24, 24), "[[adventure_done]]", Lettering.Heading, Align.Left),
            },
            Arrow = Widgets.RoundButton("Arrow", Area(1764, 486, 132, 132, Right), "arrow-left", Widgets.On(() => quests.ArrowBtnOnclick()), "Action"),
            Panel = new Node("Panel", Area(1308, 96, PanelWidth, 984, TopRight)), Tips = IslandTips.Build(),
        };
        quests.Arrow.Active = false;
        quests.ProgressGroup.Add(Widgets.Bar("Bar", Box(408, 48), quests.Progressbar, figure: quests.ProgressText));
        quests.Panel.Add(
        [
            new Node("Plate", Spot(Left, 72, 540, 708)) { new Image("Skin/Plate") },
            Widgets.Ribbon("Name", Spot(Left - 18, 48, 576, 102), name),
            new Node("Track", Spot(72 + 39, 207, StonesWidth - 78, 18)) { new Image { Color = Palette.DeepInk }, new Node("Way", Inset(0, 5, 0, 5)) { quests.Way } },
            quests.Stones,
            new Node("Card", Spot(66, 294, 480, 456))
            {
                new Image("Skin/Card"),
                Widgets.Label("Title", Spot(90, 26, 300, 48), title, Lettering.Chapter.At(38).In(Palette.Wood)),
                Widgets.RoundButton("Previous", Spot(18, 18, 62, 62), "arrow-left", Widgets.On(() => quests.ChangTo(toNext: false))),
                Widgets.RoundButton("Next", Spot(400, 18, 62, 62), "arrow-right", Widgets.On(() => quests.ChangTo(toNext: true))),
                Widgets.Label("Content", Spot(30, 92, 420, 110), content, Lettering.Chapter.At(40)),
                quests.ProgressGroup, quests.UnlockIcon, quests.RewardBg,
            },
            Widgets.RoundButton("Hide", Spot(0, 390, 72, 72), "arrow-right", Widgets.On(() => quests.ArrowBtnOnclick())),
            Widgets.TextButton("Receive", Spot(Left, 804, 540, 144), receive, quests.ReceiveBtn, "Action", size: 64),
            quests.CompletedText,
        ]);
        _ = new Node("Quests", Fill) { quests, quests.Tips.Node, quests.Panel, quests.Arrow };
        return quests;
    }

    /// <summary>Ten to a row.</summary>
    Place PlaceOf(int stone)
    {
        float lanes = Math.Min(_quests.Count, InRow);
        return Box(62, 62).On(TopLeft).Around(Middle).At(StonesWidth / lanes * (stone % (int)InRow + 0.5f), -42 - 60 * (stone / (int)InRow));
    }
}
