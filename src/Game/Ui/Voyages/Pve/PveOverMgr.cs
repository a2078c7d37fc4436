using static Engine.Place;

namespace Korvane;

/// <summary>The run is over. One sees how far it went, and what waited there.</summary>
public sealed class PveOverMgr : Component
{
    /// <summary>Over a chapter that has been sailed to its end.</summary>
    public required Node SuccessDes { get; init; }

    public required Node NewScore { get; init; }

    public void Init(PveEnd end)
    {
        var (chapter, won) = (GameData.PveInfo!.PveIndex, BattleInfo.Ins.PveIndex - 1);
        var (vista, marks) = StageCourse.Build(chapter, won, BattleInfo.Ins.PveShipId, isSunk: end != PveEnd.Cleared);
        (SuccessDes.Active, NewScore.Active) = (end == PveEnd.Cleared, end == PveEnd.Best);
        Node.Get("Course").Add([marks, RunTitle.Build(chapter, won)]);
        Node.Add(vista);
        if (end != PveEnd.Sunk) SoundMgr.Play("Win");
    }

    protected override void OnFrame()
    {
        if (Input.Keys.WentDown(Key.Enter)) Continue();
    }

    static void Continue()
    {
        SoundMgr.Play("ButtonOn");
        ((PVPMgrPve)PVPMgr.Ins).Leave();
    }

    [Template("Scenes/PveOverPanel")]
    static Node Build()
    {
        var over = new PveOverMgr
        {
            SuccessDes = Widgets.Ribbon("SuccessDes", Area(126, 414, 552, 108, TopLeft), new LanguageLabel { Value = "[[pve_state1]]" }, "RibbonGold"),
            NewScore = Widgets.Ribbon("NewScore", Area(126, 414, 552, 108, TopLeft), new LanguageLabel { Value = "[[pve_new_best]]" }, "RibbonBlue"),
        };
        return new Node("PveOverPanel", Fill)
        {
            over, new Image { Alpha = 0, TakesTouches = true }, Widgets.Picture("Depth", Row(420), "Skin/DepthTop"), new Node("Course", Fill), over.SuccessDes, over.NewScore,
            Widgets.TextButton("Ok", Area(1524, 924, 360, 120, BottomRight), "[[result_onward]]", Widgets.On(Continue), "Action", size: 58),
        };
    }
}
