namespace Korvane;

/// <summary>The speed-up. While it lasts, experienced players carry a ram.</summary>
public sealed partial class ShipControl
{
    float _speedUpLeft;
    int _hornsNum;
    Playing? _sailSound;

    /// <summary>Seconds until it may speed up again.</summary>
    public float CurSpeedUpCd { get; set; }

    /// <summary>Seconds left of the speed-up. A strike with the ram, ice and death end it.</summary>
    public float SpeedUpRemainingTime
    {
        get => _speedUpLeft;
        set
        {
            bool wasOn = _speedUpLeft > 0;
            _speedUpLeft = Math.Max(0, value);
            if (wasOn && _speedUpLeft == 0) EndSpeedUp();
        }
    }

    /// <summary>Rams mounted just now. Without its last one the speed-up ends.</summary>
    public int HornsNum
    {
        get => _hornsNum;
        set
        {
            _hornsNum = Math.Max(0, value);
            if (_hornsNum == 0) SpeedUpRemainingTime = 0;
        }
    }

    /// <summary>A wake of wind and foam.</summary>
    public required Node SpeedFx { get; init; }

    /// <param name="delay">Seconds since it was ordered; so everywhere.</param>
    public void SkillSpeedUp(float delay)
    {
        if (Die) return;
        QuietDur = SkillRd?.Id == ShipSkills.SteadyRecovery ? QuietTime : 0;
        InvisibleDur = 0;
        if (!Moving) Moving = true;
        CurSpeedUpCd = Math.Max(0, SpeedUpCd - delay);
        SpeedUpRemainingTime = Rd.SpeedUpDur + Info.GetCrewAddAttr(CrewAttr.HornsDuration) - delay;
        if (SpeedUpRemainingTime <= 0) return;

        SpeedFx.Active = true;
        if (IsMine) _sailSound ??= SoundMgr.Play("Sailflapping");
        if (Info.BestScore >= Rules.RamUnlockScore || Lesson.IsAboutRam) MountRam();
    }

    void MountRam()
    {
        var ram = BattleResources.Ins.HornsIns(Info.ShipHornsSkin);
        ram.Get<Horns>().Init(this, Skin.HornPlace(Info.ShipHornsSkin), SpeedUpRemainingTime);
    }

    void EndSpeedUp()
    {
        _hornsNum = 0;
        SpeedFx.Active = false;
        _sailSound?.Stop();
        _sailSound = null;
    }
}
