namespace Korvane;

/// <summary>Shows where the escorted ship is, and which way she goes.</summary>
public sealed class Mode3ArrowUI : GoalPointer
{
    const float Lift = 150;
    const string Forward = "Icon/arrow-right", Back = "Icon/arrow-left", Stop = "Icon/anchor";

    /// <summary>Tells the direction.</summary>
    public required Image Arrow { get; init; }

    /// <summary>In the colour of whom it helps.</summary>
    public required Image Bg { get; init; }

    /// <inheritdoc cref="Bg"/>
    public required Image Tip { get; init; }

    protected override void Show()
    {
        if (PVPMgr.Ins is not PVPMgrHuSong { HuSongShip: var ship } || !ship.Exists()) return;
        var info = BattleInfo.Ins;
        int way = info.HuSongIn == 1 ? Math.Sign(info.HuSongInNum) : PVPMgrHuSong.IsGoingBack ? -1 : 0;
        Arrow.Sprite = way > 0 ? Forward : way < 0 ? Back : Stop;
        Bg.Color = Tip.Color = PVPMgrHuSong.Holder == info.MyInfo.TeamID ? Palette.Own : way != 0 ? Palette.Enemy : Color.White;
        PointAt(ship.Node.Position, Lift);
    }
}
