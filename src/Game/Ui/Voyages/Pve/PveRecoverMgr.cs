using static Engine.Place;

namespace Korvane;

/// <summary>The run's clock doesn't wait. After some stages the hourglass can be turned, for a video.</summary>
public sealed class PveRecoverMgr : BaseDialog
{
    static PVPMgrPve Battle => (PVPMgrPve)PVPMgr.Ins;

    protected override void OnCreated() => (CanClose, CloseCallBack) = (false, GiveUp);

    void GiveUp()
    {
        if (Battle.IsBusy) return;
        SoundMgr.Play("ButtonOff");
        Node.Destroy();
    }

    /// <summary>Who stops before the end may choose again.</summary>
    async Routine Recover()
    {
        if (!await Battle.Busy(ADUtil.Watch(Msg.GetChestAdChannelR.Types.AdPos.PveRecover, Node))) return;
        Battle.PTU.AddDur();
        Node.Destroy();
    }

    [Template("Scenes/PveRecoverDialog")]
    static Node Build()
    {
        string seconds = $"{(int)Config.pve_config.Row.AdRecoverHpRate}";
        var recover = new PveRecoverMgr { PlayAnimation = false };
        return new Node("PveRecoverDialog", Fill)
        {
            recover, new Group(), new Image { Color = Palette.SeaDeep.Mix(Palette.DeepInk, 0.4f) with { A = 0.72f }, TakesTouches = true },
            new Node("Bg", Fill)
            {
                Widgets.Picture("Rays", Area(260, -364, 1400, 1400, Middle), "Skin/Rays"),
                Tilted(Widgets.Icon("Glass", Area(708, 66, 504, 504, Middle), "bond-skill-5")),
                new Node("Seconds", Area(560, 580, 800, 190, Middle)) { new Text(Lettering.Heading.At(170).In(Palette.Gold)) { Content = $"+{seconds} s" } },
                Widgets.Label("Text", Area(460, 762, 1000, 56, Middle), new LanguageLabel { Value = "[[pve_more_time]]", Params = [seconds] }, Lettering.Title.At(34)),
                Widgets.TextButton("GiveUp", Area(624, 852, 324, 132, Middle), "[[expedition_sail_on]]", Widgets.On(recover.GiveUp), size: 46),
                Widgets.TextButton("Video", Area(972, 840, 324, 156, Middle), "", Widgets.On(() => recover.Run(recover.Recover())), "Action", "advert", size: 76),
            },
        };
    }

    static Node Tilted(Node glass)
    {
        glass.Roll = -24;
        return glass;
    }
}
