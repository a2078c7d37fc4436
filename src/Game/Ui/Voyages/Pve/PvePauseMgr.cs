using static Engine.Place;

namespace Korvane;

/// <summary>The run stands still: the hourglass lies on its side, and no grain falls.</summary>
public sealed class PvePauseMgr : BaseDialog
{
    public required Text TimeTxt { get; init; }

    protected override void OnCreated()
    {
        (CanClose, CloseCallBack) = (false, Continue);
        TimeTxt.Content = PveTitleUI.Clock(((PVPMgrPve)PVPMgr.Ins).PTU.GetDur());
        // A chapter is left between its stages: in the midst of one, whoever is about to lose it would just begin it anew.
        if (GameData.PveInfo!.PveIndex >= Campaign.EndlessChapter) return;
        Bg.Get("Btn2").Active = false;
        Bg.Get("Btn1").AnchoredX = 0;
    }

    protected override void OnDestroyed() => Time.Scale = 1;

    void Continue()
    {
        SoundMgr.Play("ButtonOn");
        CloseAnim();
    }

    void Quit() => PveExit.Ask(Node);

    [Template("Scenes/PvePauseDialog")]
    static Node Build()
    {
        var pause = new PvePauseMgr { PlayAnimation = false, TimeTxt = new Text(Lettering.Heading.At(132)) };
        return new Node("PvePauseDialog", Fill)
        {
            pause, new Group(), new Image { Color = Palette.SeaDeep.Mix(Palette.DeepInk, 0.3f) with { A = 0.66f }, TakesTouches = true },
            new Node("Bg", Fill)
            {
                Widgets.Picture("Halo", Area(460, -68, 1000, 1000, Middle), "Skin/Halo"),
                Widgets.Icon("Glass", Area(726, 198, 468, 468, Middle), "time-stopped"),
                new Node("Time", Area(660, 624, 600, 144, Middle)) { pause.TimeTxt },
                Widgets.TextButton("Btn2", Area(564, 846, 336, 132, Middle), "[[quite]]", Widgets.On(pause.Quit), size: 52),
                Widgets.TextButton("Btn1", Area(936, 834, 420, 156, Middle), "[[expedition_sail_on]]", Widgets.On(pause.Continue), "Action", size: 64),
            },
        };
    }
}
