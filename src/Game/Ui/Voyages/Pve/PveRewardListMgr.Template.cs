using static Engine.Place;

namespace Korvane;

public sealed partial class PveRewardListMgr
{
    [Template("Scenes/PveRewardListDialog")]
    static Node Build()
    {
        PveRewardListMgr list = null!;
        list = new PveRewardListMgr
        {
            Title = new LanguageLabel(), Steps = new Node("Steps", Inset(24, 6, 24, 60)),
            EndlessPage = new Node("EndlessPage", Fill), ListView2 = new ListView { Cell = () => PveRewardItemUI.OnChart(() => list.Chapter), Sideways = true },
            Item4Rank = PveFeat.Build("Rank", Box(684, 204).On(BottomLeft), "ranking", () => list.ReceiveReward(EndlessFeats.Place)),
            Item4Bester = PveFeat.Build("Bester", Box(684, 204).On(BottomRight), "crown", () => list.ReceiveReward(EndlessFeats.Best)),
        };
        list.EndlessPage.Add(
        [
            new Node("Sky", Inset(0, 216, 0, 0))
            {
                new Image("Skin/Night"), Widgets.Picture("Chart", new(BottomLeft, new(0.665f, 1), Middle, default, default), "Skin/ChartTorn"),
                new Node("List", Inset(12, 0, 12, 0)) { list.ListView2 },
            },
            list.Item4Rank.Node, list.Item4Bester.Node,
        ]);
        return Widgets.Window(list, Box(1440, 900), list.Title, () => list.CloseAnim("ButtonOff"), list.Steps, list.EndlessPage);
    }
}
