using static Engine.Place;

namespace Korvane;

/// <summary>A stage is won: its lamp is lit, and the next buoy is in sight.</summary>
public sealed class PveSuccessMgr : BaseDialog
{
    public bool IsGoingOn { get; private set; }

    protected override void OnCreated()
    {
        (CanClose, CloseCallBack) = (false, Quit);
        var (chapter, won) = (GameData.PveInfo!.PveIndex, BattleInfo.Ins.PveIndex - 1);
        var (vista, marks) = StageCourse.Build(chapter, won, BattleInfo.Ins.PveShipId, isSunk: false);
        Bg.Get("Course").Add([marks, RunTitle.Build(chapter, won)]);
        Node.Add(vista);
    }

    void Continue()
    {
        SoundMgr.Play("ButtonOn");
        IsGoingOn = true;
        Node.Destroy();
    }

    void Quit() => PveExit.Ask(Node);

    [Template("Scenes/PveSuccessDialog")]
    static Node Build()
    {
        var success = new PveSuccessMgr { PlayAnimation = false };
        return new Node("PveSuccessDialog", Fill)
        {
            success, new Group(), new Image { Alpha = 0, TakesTouches = true },
            new Node("Bg", Fill)
            {
                Widgets.Picture("Depth", Row(420), "Skin/DepthTop"), new Node("Course", Fill),
                Widgets.TextButton("Quit", Area(1068, 924, 312, 120, BottomRight), "[[quite]]", Widgets.On(success.Quit), size: 46),
                Widgets.TextButton("Ok", Area(1404, 900, 480, 144, BottomRight), "[[expedition_sail_on]]", Widgets.On(success.Continue), "Action", size: 68),
            },
        };
    }
}
