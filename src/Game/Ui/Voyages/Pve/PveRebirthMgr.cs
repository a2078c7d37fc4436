using static Engine.Place;

namespace Korvane;

/// <summary>Once in each run the player's ship can be raised, for gems or a video. The life-buoy counts the seconds that he has for it.</summary>
public sealed class PveRebirthMgr : BaseDialog
{
    /// <summary>Seconds in which it appears and nothing can be pressed: who was just fighting is not to buy by mistake.</summary>
    const float Rise = 0.6f;

    Job? _countdown;

    public required Text RemaingingTime { get; init; }

    /// <summary>Off for who can't pay.</summary>
    public required Node GemBtn { get; init; }

    /// <summary>She sails on. Otherwise the run is over.</summary>
    public bool IsRaised { get; private set; }

    static Config.pve_config.Types.Record Rules => Config.pve_config.Row;
    static PVPMgrPve Battle => (PVPMgrPve)PVPMgr.Ins;

    protected override void OnCreated()
    {
        (CanClose, CloseCallBack) = (false, GiveUp);
        GemBtn.Active = GameData.MyPlayerInfo!.Gem >= Rules.RebirthGem;
        _countdown = Run(IRemaining());
        Run(IAppear());
    }

    async Routine IAppear()
    {
        (CG.Alpha, CG.TakesTouches) = (0, false);
        await CG.FadeTo(1, Rise);
        CG.TakesTouches = true;
    }

    void GiveUp() => Choose(Rebirths.GiveUp);

    void Choose(int kind)
    {
        if (Battle.IsBusy) return;
        SoundMgr.Play("ButtonOn");
        Run(IRebirth(kind));
    }

    /// <summary>Who has begun to watch is not hurried any more. If he stops before the end, he may choose again.</summary>
    async Routine IWatch()
    {
        if (ADUtil.IsReady()) StopCounting();
        if (await Battle.Busy(ADUtil.Watch(Msg.GetChestAdChannelR.Types.AdPos.PveRebirth, Node))) await IRebirth(Rebirths.ForVideo);
    }

    void StopCounting()
    {
        _countdown?.Stop();
        RemaingingTime.Node.Active = false;
    }

    async Routine IRemaining()
    {
        for (float left = Rules.RebirthRemaining; left > 0; left -= Time.Delta)
        {
            RemaingingTime.Content = $"{MathF.Ceiling(left)}";
            await Wait.Frame;
        }
        Run(IRebirth(Rebirths.GiveUp));
    }

    /// <summary>What the server refuses ends the run too: the ship has sunk.</summary>
    async Routine IRebirth(int kind)
    {
        StopCounting();
        var result = await Battle.Ask(client => client.PveReborn(kind));
        IsRaised = kind != Rebirths.GiveUp && result == Msg.PveRebornA.Types.Rlt.Success;
        if (result != Msg.PveRebornA.Types.Rlt.Success) TextTipsMgr.Create(Node.Parent!, $"{result}");
        Node.Destroy();
    }

    [Template("Scenes/PveRebirthDialog")]
    static Node Build()
    {
        PveRebirthMgr raise = null!;
        raise = new PveRebirthMgr
        {
            PlayAnimation = false, RemaingingTime = new Text(Lettering.Heading.At(190)),
            GemBtn = Widgets.PriceButton("Gems", Area(1332, 720, 408, 156, Middle),
                new Text(Lettering.Button) { Content = LanguagesTool.Number(Rules.RebirthGem) }, Widgets.On(() => raise.Choose(Rebirths.ForGems)), "Action"),
        };
        return new Node("PveRebirthDialog", Fill)
        {
            raise, new Group(), new Image { Color = Palette.SeaDeep.Mix(Palette.DeepInk, 0.5f) with { A = 0.6f }, TakesTouches = true },
            // Beside the wreck, which lies in the middle.
            new Node("Bg", Inset(144, 0, -144, 0))
            {
                Widgets.Picture("Buoy", Area(1086, 96, 468, 468, Middle), "Skin/Buoy"),
                new Node("Time", Area(1188, 222, 264, 216, Middle)) { raise.RemaingingTime },
                Widgets.Words("Title", Area(900, 588, 840, 96, Middle), "[[pve_raise]]", Lettering.Heading.At(76)),
                Widgets.TextButton("Video", Area(900, 720, 408, 156, Middle), "", Widgets.On(() => raise.Run(raise.IWatch())), "Confirm", "advert", size: 76),
                raise.GemBtn,
                Widgets.TextButton("GiveUp", Area(1110, 924, 420, 96, Middle), "[[pve_raise_no]]", Widgets.On(raise.GiveUp), size: 40),
            },
        };
    }
}
